namespace Kelmo.Games.DarevodOviz;

/// <summary>What is seen in this game only.</summary>
static class Pictures
{
    const float Side = 480;

    /// <summary>The card's thickness and its shadow on the desk.</summary>
    public static readonly Picture CardEdge = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Box(-Side / 2 + 4, -Side / 2 + 12, Side + 12, Side + 12, 22), Clear(Plum, 0.28f));
        pen.Mark(Shape.Box(-Side / 2 - 6, -Side / 2 - 6, Side + 12, Side + 12, 20), Cocoa);
        pen.Mark(Shape.Box(-Side / 2, -Side / 2, Side, Side, 16), Milk);
    });

    /// <summary>A wooden press with a wheel, and a card that comes out of it.</summary>
    public static readonly Picture Press = Pen.Draw(pen =>
    {
        SKColor wood = Mix(Clay, Chestnut, 0.25f);
        pen.Line = 6;
        pen.Shadow(0, 172, 170);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Box(-150, -170, 34, 340, 8), wood, 7);
            pen.Fill(Shape.Box(116, -170, 34, 340, 8), wood, 7);
            pen.Fill(Shape.Box(-164, -190, 328, 44, 12), Mix(wood, Straw, 0.3f), 7);
        });
        pen.Fill(Shape.Box(-16, -150, 32, 130, 6), Straw, 6);
        for (int i = 0; i < 5; i++) pen.Stroke(Shape.Curve(-14, -136 + i * 22, 0, -128 + i * 22, 14, -132 + i * 22), Clear(Cocoa, 0.4f), 5);
        pen.Fill(Shape.Box(-70, -112, 140, 18, 9), Coral, 4);
        pen.Fill(Shape.Box(-108, -26, 216, 40, 8), Mix(wood, Straw, 0.3f), 6);
        pen.Fill(Shape.Box(-130, 64, 260, 50, 10), wood, 7);
        pen.At(0, 46, 1, () =>
        {
            pen.Fill(Shape.Box(-74, -26, 148, 52, 6), Milk, 4);
            pen.Fill(Shape.Heart(0, 12, 18), Coral, 3);
        });
    });

    /// <summary>The card as the child has made it, with its round corners.</summary>
    public static SceneObject Photograph(Picture photo, float width, Vector2 at = default) => new("Photograph", at: (at.X, at.Y), scale: width / photo.Size.X)
    {
        new Clip(photo.Size.X, photo.Size.Y, radius: photo.Size.X / 26), new Image(photo),
    };

    public static Picture Hand(SKColor skin) => Pen.Draw(pen =>
    {
        pen.Line = 7;
        pen.Fill(Shape.Oval(0, 0, 27, 24), skin, 5);
    });

    /// <summary>A dove with a card in its beak.</summary>
    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        pen.At(22, 34, 0.27f, () => CardEdge.Draw(pen.Canvas));
        pen.Mark(Shape.Box(-36, -24, 116, 116, 6), Mix(Sky, Milk, 0.4f));
        pen.At(22, 84, 0.6f, () => Animals.Lamb.Draw(pen));
        pen.At(-30, -18, 1.25f, () => Animals.Dove.Draw(pen));
    });
}
