namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>The harvest comes home: the tractor wears a wreath, and children ride on the trailer between sheaves and bread.</summary>
static class LastPicture
{
    const float Looks = 15, Softly = 0.35f;

    static readonly Picture trailer = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 2, 170, 14), Clear(Plum, 0.3f));
        pen.Fill(Shape.Tube(Shape.Svg($"M150 -44H226"), 12), Heather, 4);
        pen.Piece(() =>
        {
            SKPath side = Shape.Round(8, -164, -116, 164, -116, 150, -38, -150, -38);
            pen.Fill(side, Lake, 10);
            foreach (float y in new[] { -92f, -66 }) pen.Stroke(Shape.Svg($"M-170 {y}H170"), Shade(Lake), 5, side);
        });
        foreach (float x in new[] { -92f, 92 }) pen.At(x, 0, 0.95f, () => Things.Wheel(pen));
    });

    static readonly Picture sheaf = Pen.Draw(pen => Things.Sheaf(pen)), bread = Pen.Draw(pen => Things.BreadBasket(pen)), hen = Animals.Hen.Standing;

    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Afternoon), Pictures.Clouds(), new Prop(Pictures.Yard),
        new SceneObject("Trailer", at: (-320, -290), scale: 1.45f)
        {
            new Sway(0.6f, 1.2f),
            new Prop(sheaf, at: (-138, 84), scale: 0.95f), new Prop(sheaf, at: (138, 84), scale: 0.95f), new Prop(sheaf, at: (0, 92), scale: 1.05f),
            new Person(Cast.Miriam with { Mood = Mood.Laugh }, at: (-74, 84), scale: 0.95f, Gesture.Cheer),
            new Person(Cast.PrayingChild with { Mood = Mood.Laugh }, at: (76, 84), scale: 0.95f, Gesture.Wave),
            new Prop(bread, at: (2, 82), scale: 0.62f), new Prop(trailer),
        },
        new SceneObject("Tractor", at: (190, -290), scale: 1.5f) { Machine.Tractor(), new Prop(Pictures.Wreath, at: (58, 80), scale: 0.9f) });

    public static void WithTheWayOn(Scene scene)
    {
        Build(scene);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(MenuScene.Music, Softly), new PlayAtStart(Sounds.Music("fanfare")) },
            new Canvas { new PartyAfter(Looks, byItself: false, words: Texts.Get("end")) });
    }

    /// <summary>Five sad seeds sit on the path, and a hen eyes them.</summary>
    public static Why OnThePath() => new(Why.Bag,
        new Prop(Pictures.Afternoon, at: (0, 66), scale: 0.5f), new Prop(Terraces.Piece('p', 620), at: (0, Why.Ground + 14)),
        new Prop(hen, at: (232, Why.Ground + 12), scale: 1.2f, flip: true),
        new SceneObject("Seeds")
        {
            Enumerable.Range(0, GameController.Seeds).Select(i => new SceneObject("Seed", at: (i * 50 - 50, Why.Ground + 40), scale: 0.75f)
            {
                new Sway(6, 1.5f + i * 0.2f), new Prop(Pictures.SadSeed),
            }),
        });
}
