namespace Kelmo.Games.FilhoProdigo1;

/// <summary>What only this game draws, and the son as he looks in it.</summary>
static class Pictures
{
    /// <summary>In rags.</summary>
    public static readonly Figure Son = Cast.YoungerSonPoor with { Mood = Mood.Calm };

    /// <summary>Rocks of the ravine.</summary>
    public static readonly SKColor Cliff = Mix(Lilac, Linen, 0.45f);

    /// <summary>Wood for the bridge.</summary>
    public static readonly Picture Log = Finds.Shining(Above.Plank, -50);

    /// <summary>As wide as its place in the small bridge that shows how far it is.</summary>
    public static readonly Picture Board = Pen.Draw(pen =>
    {
        SKPath board = Shape.Box(-37, -58, 74, 116, 9);
        pen.Fill(board, Mix(Straw, Clay, 0.35f), 8);
        foreach (float y in new[] { -44f, 44f }) pen.Mark(Shape.Oval(0, y, 4, 4), Chestnut);
    });

    /// <summary>The father's face on a sign, and the arrow behind it.</summary>
    public static readonly Picture
        Face = Portraits.Round(Cast.Father, Lilac, 62),
        Pointer = Pen.Draw(pen => pen.Fill(Shape.Round(10, 30, -62, 124, 0, 30, 62), Sun, 9));

    public const float RoofHeight = 230;

    /// <summary>The father's, from the side.</summary>
    public static readonly Picture House = Pen.Draw(pen => Buildings.FlatRoofed(pen, 380, RoofHeight, Linen, Plum));

    /// <summary>A warm light around where the father is.</summary>
    public static readonly Picture Halo = Pen.Draw(pen => pen.Glow(0, 0, 130, Sun));

    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        pen.Fill(Shape.Box(-10, 0, 20, 128, 7), Chestnut, 7);
        pen.At(0, 0, 1.1f, () => Pointer.Draw(pen.Canvas));
        pen.At(-10, 0, 1.1f, () => Face.Draw(pen.Canvas));
    });
}
