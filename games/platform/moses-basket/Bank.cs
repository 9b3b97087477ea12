namespace Kelmo.Games.NascimentoDeMoises1;

/// <summary>The bank of the Nile on a red evening: where feet stand, where the basket floats, and the land as it stands still on pages.</summary>
static class Bank
{
    /// <summary>Nine units are the height of the screen.</summary>
    public const float HalfHeight = 4.5f, Pixel = 1 / 80f;

    /// <summary>In units of the screen, from its middle.</summary>
    public const float Foot = -84, Waterline = -236;

    public const float Ground = Foot * Pixel, River = Waterline * Pixel;

    /// <summary>Miriam is a quarter of the screen high.</summary>
    public const float PersonSize = 1.2f;

    public static readonly Figure Miriam = Cast.Miriam;

    /// <summary>The land of menus and pages.</summary>
    /// <param name="speed">Of the path, where it runs past and the child stays.</param>
    /// <param name="lower">So much lower, to leave room for words above.</param>
    public static SceneObject Still(float speed = 0, float lower = 0) => new("Bank of the Nile")
    {
        new Prop(Pictures.Evening.Sky),
        new SceneObject("Land", at: (0, -lower))
        {
            new Prop(Pictures.Evening.Far), new Prop(Pictures.Evening.Middle), new Prop(Pictures.Evening.Near), Strip(speed: speed),
        },
    };

    /// <summary>The path and the river, as wide as one likes.</summary>
    public static SceneObject Strip(float scale = 1, float speed = 0, int order = 0) => new("Path and river", scale: scale, order: order)
    {
        Row(Pictures.Path, speed), Row(Pictures.Ripples, speed + 60),
    };

    public static SceneObject Row(Picture strip, float speed, params Component[] more)
    {
        float width = strip.Size.X - 2 * Land.Overlap;
        var row = new SceneObject("Row") { new EndlessRow(width) { Speed = speed }, new Prop(strip), new Prop(strip, at: (width, 0)) };
        foreach (Component it in more) row.Add(it);
        return row;
    }
}
