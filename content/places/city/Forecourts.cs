using static Wick.Kit;

namespace Tallowmark.Content;

/// <summary>Some places of the story are corner houses like the shops around them: what stands beside the door tells them apart.</summary>
static class Forecourts
{
    public static void Put(Cell cell, int building)
    {
        switch (building)
        {
            case Site.Hospital:
                cell.Reserve(3, 3);
                Show(Cross);
                break;
            case Site.Church:
                cell.Reserve(4.4f, 2);
                Show(Bells).OnLayer(Layer.Prop).With<BoxCollider>(box => (box.Size, box.Center) = (new(4, 3, .8f), new(0, 1.5f, 0)));
                cell.SceneInSight(Story.SilentBells);
                break;
            case Site.MilitaryBase:
                cell.Reserve(4.4f, 2);
                Show(Flags);
                cell.SceneInSight(Story.HalfMast);
                break;
        }

        SceneObject Show(Action<MeshKit> shape)
        {
            var mark = Node("Mark").With<Renderer>(look => look.Mesh = Mesh.Make(shape));
            cell.OnlyIn(BaseData.BuildingList![building].genname, mark);
            return mark;
        }
    }

    /// <summary>Green, on the pavement, where the stretchers went in.</summary>
    static void Cross(MeshKit kit) => kit.Ink(0xE2DCCB).Box(0, .03f, 0, 3, .03f, 3).CrossOnTop(0, .06f, 0, 2.4f);

    /// <summary>Taken down from the tower.</summary>
    static void Bells(MeshKit kit)
    {
        foreach (int side in new[] { -1, 1 })
        {
            kit.Ink(Props.Wood, Surface.Worn).Bar(new(side * 1.9f, 0, 0), new(side * 1.9f, 3.1f, 0), .26f);
            kit.Ink(0xC09A44, Surface.Smooth).Lathe(side * .9f, 1.2f, 0, 12, (.8f, 0), (.64f, .25f), (.48f, .9f), (.36f, 1.25f), (.12f, 1.6f));
        }
        kit.Ink(Props.Wood, Surface.Worn).Bar(new(-2.2f, 2.95f, 0), new(2.2f, 2.95f, 0), .34f);
    }

    /// <summary>At half mast.</summary>
    static void Flags(MeshKit kit)
    {
        foreach (int pole in new[] { -1, 0, 1 })
        {
            kit.Ink(Props.Pole, Surface.Smooth).Bar(new(pole * 1.8f, 0, 0), new(pole * 1.8f, 6.4f, 0), .12f);
            kit.Ink(pole == 0 ? 0x8A4A3E : 0x5E6B4A, Surface.Worn).Box(pole * 1.8f + .7f, 2.9f, 0, 1.2f, .8f, .05f, bottom: true);
        }
    }
}
