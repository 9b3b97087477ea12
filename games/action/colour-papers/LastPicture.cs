namespace Kelmo.Games.ServoImpiedoso;

/// <summary>The king has torn the longest bill, and its pieces fly away as butterflies. Or the bills have caught the servant.</summary>
static class LastPicture
{
    const float Ground = -340;

    static readonly (float X, float Y, float Size)[] flight = [(-80, -60, 0.7f), (40, -130, 0.6f), (250, -90, 0.75f), (390, 10, 0.9f), (-330, 20, 0.8f), (520, 110, 1), (-480, 130, 1), (150, 30, 0.7f)];

    public static void Build(Scene scene) => scene.Add([Torn(), .. Balcony.Curtains()]);

    public static SceneObject Torn() => new("Torn")
    {
        new Balcony(),
        new Person(Cast.ProudKing with { Mood = Mood.Laugh }, at: (-190, Ground), scale: 1.5f, Gesture.Cheer),
        new Person(Cast.DebtorServant with { Mood = Mood.Laugh }, at: (130, Ground), scale: 1.4f, Gesture.Cheer),
        flight.Select((it, i) => new SceneObject("Butterfly", at: (it.X, it.Y), scale: it.Size) { new AnimalView(new Butterfly(OSI_LevelSettings.Colours[i % 5].Colour)) }),
    };

    /// <summary>Wrapped in bills, with a butterfly on his nose.</summary>
    public static Why Wrapped() => new(Why.Hearts, Town(),
        new Person(Cast.DebtorServant with { Mood = Mood.Surprised }, at: (140, Why.Ground), scale: 1.05f, Gesture.Afraid),
        new Prop(Pictures.Papers[0], at: (118, -46), scale: 0.5f) { Angle = 12 }, new Prop(Pictures.Papers[6], at: (164, -50), scale: 0.5f) { Angle = -14 }, new Prop(Pictures.Papers[8], at: (140, -82), scale: 0.5f) { Angle = 4 },
        new SceneObject("Butterfly", at: (142, 46), scale: 0.5f) { new AnimalView(new Butterfly(Denim)) });

    /// <summary>The last papers are gone with the wind.</summary>
    public static Why TooLate() => new(Why.Time, Town(),
        new Person(Cast.DebtorServant with { Mood = Mood.Sad }, at: (110, Why.Ground), scale: 1.05f, Gesture.Sit),
        new Prop(Pictures.Papers[0], at: (210, 40), scale: 0.4f) { new Sway(10) }, new Prop(Pictures.Papers[2], at: (262, 76), scale: 0.3f) { new Sway(10) });

    static Prop Town() => new(Pictures.Balcony, at: (0, 60), scale: 0.5f);
}
