namespace Tallowmark;

/// <summary>
/// The map's picture: seven by seven cells of the city, 15 pixels each, with the player in the middle. Those where the player has been
/// show their colours.
/// </summary>
public partial class csUI
{
    const int MapSize = 105;

    /// <summary>Cells that the picture may touch in each direction, and squares of colour in each of them.</summary>
    const int MapCells = 9, CellSquares = 5;

    Picture tex_map;
    readonly Texture tex2d_map = new(MapSize, MapSize) { Smooth = false };

    /// <summary>Colours of the map's squares, by their digit in the city's plan.</summary>
    static readonly Color[] col_mam =
    [
        Color.Clear, Color.Bytes(75, 75, 75), Color.Bytes(178, 178, 178), Color.Bytes(128, 75, 0), Color.Bytes(25, 175, 0),
        Color.Bytes(0, 25, 175), Color.Bytes(225, 255, 0), Color.Bytes(205, 50, 205), Color.Bytes(175, 100, 25), Color.Black,
    ];

    readonly int[,] squares = new int[MapCells * CellSquares, MapCells * CellSquares];

    /// <summary>The colour numbers that the picture shows now.</summary>
    readonly int[,] map_colorthis = new int[MapSize, MapSize];

    /// <summary>The pixel of a place within its cell, 1 to 15.</summary>
    static int Pixel(float place) => (int)MathF.Ceiling(0.15f * place);

    void MapTextureSetPos(Vector3 vec_posrot)
    {
        ReadSquares();
        if (Redraw(Pixel(vec_posrot.X) + 7, Pixel(vec_posrot.Z) + 7)) tex2d_map.Upload();
        tex_map.Texture = tex2d_map;
    }

    /// <summary>The cell in the lower left of the picture's surroundings.</summary>
    (int X, int Z) FirstCell => (csManager.mapinfo[1, 1].map_x + map_x_add - MapCells / 2, csManager.mapinfo[1, 1].map_z + map_z_add - MapCells / 2);

    /// <summary>The row of a cell that the player has been to.</summary>
    static BaseData.MapInfo? Explored(string cell) => Use.isMBOpen(cell) ? Use.GetMapList(cell) : null;

    void ReadSquares()
    {
        var (first_x, first_z) = FirstCell;
        for (int z = 0; z < MapCells; z++)
            for (int x = 0; x < MapCells; x++)
            {
                var cell = Explored(csManager.CellId(first_x + x, first_z + z));
                var colours = cell == null ? null : Use.GetMapColor(cell.mapnum);
                for (int row = 0; row < CellSquares; row++)
                    for (int column = 0; column < CellSquares; column++)
                        squares[x * CellSquares + column, z * CellSquares + row] = colours == null ? 0 : colours[Turned(row, column, cell!.rot_y)];
            }
    }

    /// <summary>Where in a cell's own pattern a square stands that is seen at this row and column.</summary>
    static int Turned(int row, int column, int turn)
    {
        const int last = CellSquares - 1;
        var (r, c) = turn switch { 1 => (column, last - row), 2 => (last - row, last - column), 3 => (last - column, row), _ => (row, column) };
        return r * CellSquares + c;
    }

    /// <summary>Draws the part of the squares, three pixels each, that begins at a pixel. Says whether anything changed.</summary>
    bool Redraw(int left, int foot)
    {
        bool changed = false;
        for (int y = 0; y < MapSize; y++)
            for (int x = 0; x < MapSize; x++)
            {
                int column = (left + x) / 3, row = (foot + y) / 3;
                int colour = left + x >= 0 && foot + y >= 0 && column < squares.GetLength(0) && row < squares.GetLength(1) ? squares[column, row] : 0;
                if (colour == map_colorthis[x, y]) continue;
                map_colorthis[x, y] = colour;
                tex2d_map.Set(x, y, col_mam[colour]);
                changed = true;
            }
        return changed;
    }
}
