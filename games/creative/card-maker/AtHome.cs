namespace Varnik.Kelmo.Games.VadudirOzEzizide;

/// <summary>Where the card stands in the end: on a shelf between a candle and a flower, and mother and father look at it.</summary>
static class AtHome
{
    public static readonly Figure Mother = Cast.Damaris with { InRight = null, Stance = Pose.Stand },
        Father = Cast.KirosFather with { InRight = null, Stance = Pose.Stand };

    static readonly Picture
        Wall = Pen.Draw(pen =>
        {
            pen.Line = 4;
            pen.At(-142, 54, 0.95f, () => Things.Candle(pen));
            pen.At(142, 54, 0.62f, () => Things.FlowerPot(pen, Lake));
            pen.At(142, 16, 0.8f, () => Things.Flower(pen, Coral));
        }),
        Board = Pen.Draw(pen =>
        {
            pen.Line = 5;
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Round(5, side * 96 - 9, 60, side * 96 + 9, 60, side * 96 + 9, 96, side * 96 - 9, 80), Chestnut, 4);
            pen.Fill(Shape.Box(-192, 46, 384, 24, 8), Clay, 6);
        });

    public static (SceneObject Behind, SceneObject Before) Shelf() => (new Prop(Wall), new SceneObject("Shelf")
    {
        new Prop(Board),
        new Person(Father, at: (-158, -134), scale: 0.62f, Gesture.Cheer, facesLeft: false),
        new Person(Mother, at: (158, -134), scale: 0.62f, Gesture.Cheer, facesLeft: true),
    });
}
