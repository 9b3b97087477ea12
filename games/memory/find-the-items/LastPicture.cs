namespace Kelmo.Games.RuvivUvuzarovavOzozer2;

/// <summary>Lazarus eats for three among all that was found. Or nobody has found anything: Martha looks under the table.</summary>
static class LastPicture
{
    static readonly Picture table = Indoors.Counter(Clay, 190);

    static readonly Picture laid = Pen.Draw(Things.FeastTable);

    /// <summary>Soles up: she lies under the cloth.</summary>
    static readonly Picture slippers = Pen.Draw(pen =>
    {
        foreach (float y in new[] { -16f, 16f })
        {
            pen.Fill(Shape.Limb(-70, y, -30, y, 0, y, 15, 11), Almond, 4);
            pen.Fill(Shape.Oval(14, y - 12, 13, 26), Coral, 5);
        }
    });

    static readonly (string Thing, float X, float Size)[] found =
    [
        ("Loaf", -560, 1.7f), ("Cheese", -455, 1.3f), ("Jar Plum", -350, 1), ("Grapes", -245, 1.2f), ("Egg", -160, 1.2f), ("Fish on plate", 170, 1.5f), ("Honey pot", 290, 1.2f), ("Dates", 385, 1.2f), ("Cake", 480, 1.2f), ("Pomegranates", 585, 1.2f),
    ];

    public static void Build(Scene scene) => scene.Add(
        new Prop(Bethany.Kitchen),
        new Person(Cast.Martha with { Mood = Mood.Laugh }, at: (-400, -300), scale: 1.9f),
        new Person(Cast.MaryOfBethany, at: (400, -300), scale: 1.9f, Gesture.Cheer),
        new Person(Cast.Lazarus with { Mood = Mood.Laugh, InRight = Held.Bread, InLeft = Held.Bread, Stance = Pose.Cheer }, at: (0, -310), scale: 2),
        new Prop(table),
        new SceneObject("Found") { found.Select(it => new Prop(Kelmo.Films.Wardrobe.Picture(it.Thing), at: (it.X, -252), scale: it.Size)) },
        new SceneObject("Cat", at: (60, -268), scale: 1.4f) { (Animals.Cat with { Does = Doing.Lie }).View() });

    public static void WithWords(Scene scene)
    {
        Build(scene);
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Songs.Kitchen) }, new Canvas { new PartyAfter(seconds: 12, words: Texts.Get("final")) });
    }

    public static Why StillLooking() => new(Why.Time,
        new Prop(Bethany.Kitchen, at: (0, 60), scale: 0.7f),
        new Prop(slippers, at: (236, Why.Ground + 24), scale: 0.9f) { new Sway(6, 1.2f) },
        new Prop(laid, at: (86, Why.Ground), scale: 0.85f));
}
