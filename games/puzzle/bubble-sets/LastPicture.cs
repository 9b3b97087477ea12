namespace Kelmo.Games.SauloJesus1;

/// <summary>How the game ends: the wall is clean, and Saul is baptized in a beam of the sun. Or nothing is seen for foam.</summary>
static class LastPicture
{
    const float Ground = -330;

    static readonly Figure saul = Cast.Paul with { InRight = null, Wrap = null, Cloth = Linen, Belt = null, Trim = Sand };

    static readonly Picture
        basin = Pen.Draw(pen =>
        {
            SKColor stone = Mix(Linen, Lilac, 0.22f);
            pen.Fill(Shape.Oval(0, 0, 270, 44), stone, 6);
            pen.Mark(Shape.Oval(0, 0, 244, 32), Lake);
            pen.Stroke(Shape.Curve(-150, 8, -60, 16, 40, 12), Clear(Milk, 0.6f), 5);
        }),
        front = Pen.Draw(pen =>
        {
            SKColor stone = Mix(Linen, Lilac, 0.22f);
            SKPath water = Shape.Oval(0, 0, 244, 32);
            pen.Mark(water.And(Shape.Box(-260, -4, 520, 60, 0)), Clear(Lake, 0.92f));
            pen.Stroke(Shape.Curve(-110, 14, -20, 22, 90, 13), Clear(Milk, 0.7f), 5);
            pen.Fill(Shape.Svg($"M-270 0Q-262 44 0 46Q262 44 270 0Q270 130 200 160H-200Q-270 130 -270 0Z").Minus(Shape.Oval(0, 0, 244, 32)), stone, 10);
        }),
        foam = Pen.Draw(pen => pen.Piece(() =>
        {
            for (int i = 0; i < 15; i++) pen.Fill(Shape.Oval(i * 44 - 308, 8 + i * 37 % 23, 42, 36), Mix(Milk, Sky, 0.1f), 6);
            pen.Fill(Shape.Box(-330, 20, 660, 170, 0), Mix(Milk, Sky, 0.1f), 0);
        }));

    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.Galilee),
        new SceneObject("Beam", at: (10, Ground), scale: 1.25f) { new Beam() },
        new Prop(basin, at: (130, -200)),
        new Person(saul, at: (130, -308), scale: 1.85f, Gesture.Pray),
        new Prop(front, at: (130, -200)),
        new Person(Cast.Ananias with { InRight = Held.Bowl }, at: (-215, Ground), scale: 2),
        new SceneObject("Duck", at: (268, -196), scale: 0.9f) { new Image(Pictures.Duck), new Sway(4, 2) });

    public static void BeforeParty(Scene scene)
    {
        Build(scene);
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Sounds.Music("praise")) }, new Canvas { new PartyAfter(seconds: 9) });
    }

    /// <summary>A headband and a duck look out.</summary>
    public static Why OnlyFoam() => new(Pictures.Full,
        new Prop(Scenery.Galilee, scale: 0.5f),
        new Person(Cast.Kiro, at: (96, -108), scale: 1.25f),
        new SceneObject("Duck", at: (226, 4)) { new Image(Pictures.Duck), new Sway(4, 2) },
        new Prop(foam, at: (0, -4)));
}
