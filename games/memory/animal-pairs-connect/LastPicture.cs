namespace Kelmo.Games.ParesNaArca;

/// <summary>All lanterns are out, and the ark snores. Or nobody sleeps at all.</summary>
static class LastPicture
{
    /// <summary>In a nightcap, with somebody very small in his arm.</summary>
    static readonly Figure noah = Cast.Noah with { Head = Head.Cap, HeadCloth = Lake, Cloth = Milk, Mood = Mood.Surprised, InRight = Pictures.BabyMonkey };

    public static void Build(Scene scene) => scene.Add(Ark.Sea(isAsleep: true));

    /// <summary>What comes next: another floor is still awake, or the whole ark sleeps.</summary>
    public static SceneWindow Next(int level) => level < Deck.All.Length
        ? EndPanel.Window([new Prop(Pictures.Room, scale: 0.5f), .. Enumerable.Range(0, 5).Select(i => Awake(level * 5 + i - 3, x: i * 108 - 216))])
        : EndPanel.Window(new Prop(Pictures.Sky, scale: 0.5f), Ark.Make(isAsleep: true, scale: 0.42f).Lowered(-96));

    static Stall Awake(int couple, float x) => new(couple, OD_UIController.Couples[couple].He, default) { Position = new Vector2(x, 0) };

    public static Why NobodySleeps() => new(Why.Time,
        new Prop(Pictures.Room, scale: 0.5f),
        new SceneObject("Elephant", at: (52, Why.Ground), scale: 1.05f) { (Animals.Elephant with { Temper = Temper.Surprised }).View() },
        new Person(noah, at: (205, Why.Ground), scale: 1.05f));

    static SceneObject Lowered(this SceneObject it, float y)
    {
        it.Y = y;
        return it;
    }
}
