namespace Kelmo.Games.HistoriaJonas2;

/// <summary>What only this game draws.</summary>
static class Pictures
{
    public static readonly Figure Jonah = Cast.Jonah with { InRight = null, Stance = Pose.Stand };

    /// <summary>The gate across the way to the right, from shut to open.</summary>
    public static readonly Picture[] Gate = [.. Enumerable.Range(0, 9).Select(step => Above.SideGate(step / 8f))];

    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        pen.At(34, 44, 1.5f, () => Above.Crate.Draw(pen.Canvas));
        pen.At(-48, 84, 0.86f, () => Jonah.Draw(pen, Pose.Push(0.2f)));
    });

    /// <summary>The sea and the beach where the fish has left Jonah.</summary>
    public static readonly Picture Beach = Above.Ground(16, 9, (x, y) => y > (x is > 2 and < 12 ? 3 : 4) ? Soil.Water : Soil.Sand);

    /// <summary>The plant that grew in one night to give him shade.</summary>
    public static readonly Picture Plant = Pen.Draw(pen =>
    {
        pen.Shadow(0, 0, 60);
        pen.Stroke(Shape.Curve(0, 0, -12, -90, 10, -190, -6, -300), Cypress, 24);
        foreach (var (high, side) in new[] { (-54f, 1), (-104f, -1), (-150f, 1) })
            pen.At(0, high, 0.6f, () => pen.Fill(Shape.Blob(0, 0, 30, -34, 82, -40, 128, 0, 82, 40, 30, 34), side > 0 ? Olive : Meadow, 8), side > 0 ? -24 : 204);
        for (int i = 0; i < 9; i++)
        {
            float angle = i * 42 - 168, high = -240 - i % 3 * 34;
            pen.At(0, high, 1, () => pen.Fill(Shape.Blob(0, 0, 30, -34, 82, -40, 128, 0, 82, 40, 30, 34), i % 2 == 0 ? Olive : Meadow, 8), angle);
            pen.At(0, high, 1, () => pen.Stroke(Shape.Curve(12, 0, 104, 0), Leaf(Olive), 4), angle);
        }
    });

    /// <summary>The king has come out of his city to look who is coming.</summary>
    public static SceneWindow Arrived() => EndPanel.Window(
        new Prop(Scenery.Nineveh, at: (0, 40), scale: 0.5f),
        new Person(Jonah, at: (-130, -92), scale: 0.84f, Gesture.Cheer), new Person(Cast.KingOfNineveh, at: (130, -92), scale: 0.84f));

    /// <summary>A box as it is seen from the side.</summary>
    public static readonly Picture Box = Pen.Draw(Things.Crate);

    static readonly Picture worm = Pen.Draw(pen => Animals.Caterpillar.Draw(pen));

    /// <summary>Time is up: Jonah has fallen asleep against the box that was stuck, and a worm eats the leaf above his head.</summary>
    public static SceneObject[] Asleep() =>
    [
        new Prop(Plant, at: (25, Why.Ground), scale: 0.6f),
        new Prop(Box, at: (205, Why.Ground), scale: 1.1f),
        new Person(Jonah with { Mood = Mood.Asleep }, at: (120, Why.Ground), scale: 1.2f, Gesture.Sit),
        new Prop(worm, at: (24, 62), scale: 0.75f),
    ];
}
