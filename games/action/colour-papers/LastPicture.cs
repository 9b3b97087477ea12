namespace Kelmo.Games.ServoImpiedoso;

/// <summary>The king has torn the longest bill, and its pieces fly away as butterflies. Or the bills have caught the servant.</summary>
static class LastPicture
{
    const float Ground = -340, King = -200;

    /// <summary>The further from the bill, the larger.</summary>
    static readonly (float X, float Y, float Size)[] flight =
    [
        (-70, 5, 0.5f), (-15, 48, 0.65f), (-345, 30, 0.6f), (-420, 96, 0.85f), (95, 30, 0.7f), (275, 64, 0.85f), (390, -20, 0.95f), (-455, -60, 0.9f),
    ];

    public static void Build(Scene scene) => scene.Add(Torn());

    public static SceneObject Torn() => new("Torn")
    {
        new Balcony(),
        new Person(Cast.King with { Mood = Mood.Laugh, InRight = null }, at: (King, Ground), scale: 1.5f, Gesture.Cheer),
        new[] { -1, 1 }.Select(side => new Prop(Pictures.HalfBill(side), at: (King + side * 122, Ground + 196)) { new Sway(3, 2.6f) }),
        new Person(Cast.DebtorServant with { Mood = Mood.Laugh, InRight = null }, at: (150, Ground), scale: 1.4f, Gesture.Cheer),
        Butterflies(),
    };

    /// <summary>Two who forgive each other.</summary>
    public static SceneObject Friends() => new("Friends")
    {
        new Balcony(),
        new SceneObject("Hug", at: (-30, Ground), scale: 1.75f) { new Pair(Cast.Kiro, Cast.Nuva, Touch.Hug).View() },
        Butterflies(),
    };

    static IEnumerable<SceneObject> Butterflies() =>
        flight.Select((it, i) => new SceneObject("Butterfly", at: (it.X, it.Y), scale: it.Size)
        {
            new AnimalView(new Butterfly(OSI_LevelSettings.Colours[i % 5].Colour)),
        });

    /// <summary>Wrapped in bills, with a butterfly on his nose.</summary>
    public static Why Wrapped() => new(Why.Hearts, Town(),
        new Person(Cast.DebtorServant with { Mood = Mood.Surprised, InRight = null }, at: (140, Why.Ground), scale: 1.05f, Gesture.Afraid),
        new Prop(Pictures.Wrapping, at: (140, Why.Ground), scale: 1.05f),
        new SceneObject("Butterfly", at: (140, 34), scale: 0.45f) { new AnimalView(new Butterfly(Denim)) });

    /// <summary>The last papers are gone with the wind.</summary>
    public static Why TooLate() => new(Why.Time, Town(),
        new Person(Cast.DebtorServant with { Mood = Mood.Sad }, at: (110, Why.Ground), scale: 1.05f, Gesture.Sit),
        new Prop(Pictures.Papers[0], at: (210, 40), scale: 0.4f) { new Sway(10) }, new Prop(Pictures.Papers[2], at: (262, 76), scale: 0.3f) { new Sway(10) });

    static Prop Town() => new(Pictures.Balcony, at: (0, 60), scale: 0.5f);
}
