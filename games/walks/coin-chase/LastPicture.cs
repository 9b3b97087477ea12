namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Everybody gets a bag with his name on it, and the last one is for Grumo. Or Grumo has fallen asleep on the heap.</summary>
static class LastPicture
{
    const float Ground = -318;

    public static void Build(Scene scene) => scene.Add(All());

    /// <summary>Seen first; then the child leads on to the party.</summary>
    public static SceneObject WithWords(Action goOn)
    {
        var sign = new SpokenSign();
        return new SceneObject("Victory", active: false)
        {
            All(), sign, new WhenShown(() => sign.Show(Texts.Get("victory"))), TopRow.Home(),
            new SceneObject("On", WayOn.Corner) { new PopIn(2), new WayOn(goOn, at: default) },
        };
    }

    /// <summary>He holds all the gold, and Kiro's pockets hang out, empty.</summary>
    public static Why Asleep(Picture reason) => new(reason,
        new Prop(Pictures.Treasury, at: (0, 60), scale: 0.6f),
        new Prop(Pictures.Heap, at: (95, Why.Ground), scale: 1.25f),
        new SceneObject("Grumo", at: (95, Why.Ground + 54), scale: 0.95f) { (Animals.Grumo with { Mischief = Mischief.Lie, Temper = Temper.Asleep }).View() },
        new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (232, Why.Ground), scale: 1.02f), new Prop(Pictures.EmptyPockets, at: (232, Why.Ground + 48)));

    static SceneObject[] All() =>
    [
        new Prop(Pictures.Treasury),
        new MouseChest(at: (172, Ground + 118), scale: 1.25f),
        new Person(Cast.PoorWoman with { Mood = Mood.Laugh }, at: (-500, Ground + 40), scale: 1.55f, Gesture.Cheer), Bag("Ana", -395, Ground + 10),
        new Person(Cast.Nuva, at: (-270, Ground + 30), scale: 1.7f, Gesture.Cheer), Bag("Nuva", -160, Ground - 6),
        new Person(Cast.Kiro with { Mood = Mood.Laugh }, at: (10, Ground), scale: 1.95f, Gesture.Welcome, facesLeft: false), Bag("Grumo", 170, Ground - 16),
        new SceneObject("Grumo", at: (330, Ground), scale: 1.8f) { (Animals.Grumo with { Mischief = Mischief.Hug, Temper = Temper.Happy }).View(flip: true) },
    ];

    static SceneObject Bag(string name, float x, float y) => new("Bag", at: (x, y), scale: 1.25f)
    {
        new Prop(Pictures.Bag), new Prop(Pictures.NameTag(name), at: (0, 32)),
    };
}
