namespace Tallowmark;

/// <summary>The map page. It is always on: the minimap shows a part of it.</summary>
public partial class csUI
{
    const int MapSize = 105, MarkerCount = 200;

    public bool ok_map, ok_mapmini = true;
    SceneObject obj_map;
    Label map_code;
    public float map_timing;

    /// <summary>How far the player has scrolled the page, in map squares.</summary>
    public int map_x_add, map_z_add;

    Picture tex_map;
    readonly Texture tex2d_map = new(MapSize, MapSize) { Smooth = false };

    /// <summary>Colours of the map's squares, by their digit in the city's plan.</summary>
    static readonly Color[] col_mam =
    [
        Color.Clear, Color.Bytes(75, 75, 75), Color.Bytes(178, 178, 178), Color.Bytes(128, 75, 0), Color.Bytes(25, 175, 0),
        Color.Bytes(0, 25, 175), Color.Bytes(225, 255, 0), Color.Bytes(205, 50, 205), Color.Bytes(175, 100, 25), Color.Black,
    ];

    SceneObject tr_mapplayer;
    Sprite spr_mapplayer;
    readonly SceneObject[] tr_mapdoor = new SceneObject[MarkerCount];
    readonly Sprite[] spr_mapdoor = new Sprite[MarkerCount];

    void BindMap()
    {
        spr_mapplayer = obj_map.Need<Sprite>("MarkerSubPanel/MarkerSub/Sprite_Player");
        tr_mapplayer = spr_mapplayer.Object;
        map_code = obj_map.Need<Label>("Label_Code");
        tex_map = obj_map.Need<Picture>("MapSubPanel/MapSub/Texture_Map");
    }

    void BindMapMarkers()
    {
        var list = obj_map.Need("MarkerSubPanel/MarkerSub");
        for (int i = 0; i < MarkerCount; i++)
        {
            tr_mapdoor[i] = AddRow("Marker_Obj", list, "SpriteMarker_" + i, 0, 0);
            spr_mapdoor[i] = tr_mapdoor[i].Need<Sprite>("Sprite_Marker");
            spr_mapdoor[i].Enabled = false;
        }
    }

    void ShowMinimap(bool on)
    {
        int chart = Use.GetBI().hotkeyhelp;
        obj_map.Need("Camera").SetActive(on);
        var corner = obj_base.Need("TopRightUI");
        corner.Need("MapSub").SetActive(on);
        corner.Need("Label_Code").LocalPosition = on ? new(-115, -268, 0) : new(-83, -152, 0);
        corner.Need<Sprite>("Button_MapOnOff/Sprite_Front").Name = on ? "Icon_100" : "Icon_117";
        corner.Need("Button_HotKeyPC/Label_Text_0").SetActive(on && chart == 0);
        corner.Need("Button_HotKeyPad/Label_Text_0").SetActive(on && chart == 1);
    }
}
