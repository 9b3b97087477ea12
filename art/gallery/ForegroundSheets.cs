/*
 * Tries out the pieces that stand close to the viewer. The sheet shows each one at rest, drawn by
 * Before over a land; the screen sets three of them along a panorama and moves the camera to 1900.
 */
namespace Art.Gallery;

static class ForegroundSheets
{
    /// <summary>Each in both corners, before a land that suits it.</summary>
    static readonly Sheet fronts = new("foregrounds", 480, 270, columns: 4)
    {
        { "Reeds", Before(Scenery.River, Front.Reeds) }, { "Palm crown", Before(Scenery.Desert, Front.PalmCrown) },
        { "Vine leaves", Before(Scenery.Vineyard, Front.VineLeaves) }, { "Wheat", Before(Scenery.WheatField, Front.Wheat) },
        { "Ferns", Before(Scenery.Forest, Front.Ferns) }, { "Thorns", Before(Scenery.RockyValley, Front.Thorns) },
        { "Rock", Before(Scenery.RockyValley, Front.Rock) }, { "Trunk", Before(Scenery.Forest, Front.Trunk) },
        { "Pillar", Before(Scenery.PalaceGarden, Front.Pillar) }, { "Awning", Before(Scenery.Market, Front.Awning) },
        { "Curtain", Before(Scenery.Palace, Front.Curtain) }, { "Sail", Before(Scenery.Sea, Front.Sail) },
        { "Net", Before(Scenery.Galilee, Front.Net) }, { "Lattice", Before(Scenery.Courtyard, Front.Lattice) }, { "Jars", Before(Scenery.House, Front.Jars) },
    };

    /// <summary>What glides past when the camera runs.</summary>
    static readonly Screen passing = new("foreground-passing", scene =>
    {
        scene.Add(new Panorama(Vistas.Meadow), Foreground.Passing(900, Daylight.Noon, scale: 1, Front.Ferns, Front.Trunk, Front.VineLeaves));
        Camera.Position = new(1900, 0);
    });

    static Picture Before(Picture land, Front front) => Pen.Draw(pen =>
    {
        // Set before anything is drawn, so a piece that reaches past the land is cut and the
        // picture keeps the land's size.
        pen.Canvas.ClipRect(land.Bounds);
        land.Draw(pen.Canvas);
        // The top edge for pieces that hang, the bottom edge for those that stand. Both corners
        // share this height, and only the right one asks for atRight.
        float y = front.Hangs ? land.Bounds.Top : land.Bounds.Bottom;
        pen.At(land.Bounds.Left, y, 1, () => front.Draw(pen));
        pen.At(land.Bounds.Right, y, 1, () => front.Draw(pen, atRight: true));
    }, land.Bounds);
}
