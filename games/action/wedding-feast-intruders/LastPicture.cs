namespace Kelmo.Games.Casamento2;

/// <summary>How the game ends: the doors are open, the whole street comes in, and everybody gets a scarf. Or Grumo has the king's chair.</summary>
static class LastPicture
{
    const float SecondsUntilParty = 9;

    static readonly Picture throne = Pen.Draw(pen => pen.At(0, 0, 1.1f, () => Things.Throne(pen)));

    public static void Build(Scene scene) => scene.Add([new Prop(Pictures.Hall), .. People()]);

    public static void BeforeParty(Scene scene)
    {
        var white = new SceneObject("White") { new Curtain(Milk) };
        Person[] people = [.. People()];
        scene.Add([new Prop(Pictures.Hall), .. people]);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(PBC2_AudioManager.m_theme) },
            new Canvas { new PBC2_FinalManager { m_whiteImage = white, m_guests = [.. people.Select(it => it.View)] }, new PartyAfter(SecondsUntilParty), white });
    }

    public static EndPanel Lost(string term, Picture reason) =>
        new(Texts.Get("over"), Texts.Get(term), PBC2_UIManager.OnRestartClick, PBC2_UIManager.OnExitClick, why: InTheKingsChair(reason));

    static IEnumerable<Person> People() =>
    [
        new Person(Cast.FeastGuests[0], at: (-480, -300), scale: 1.5f, Gesture.Cheer),
        new Person(Cast.FeastGuests[1], at: (-260, -320), scale: 1.5f, Gesture.Glad),
        new Person(Cast.ProudKing with { Mood = Mood.Laugh }, at: (0, -330), scale: 1.7f, Gesture.Welcome),
        new Person(Cast.FeastGuests[2], at: (250, -320), scale: 1.5f, Gesture.Cheer),
    ];

    static Why InTheKingsChair(Picture reason) => new(reason,
        new Prop(Pictures.Hall, at: (0, 60), scale: 0.6f),
        new Prop(throne, at: (110, Why.Ground)),
        new SceneObject("Grumo", at: (110, Why.Ground + 52), scale: 0.95f) { (Animals.Grumo with { Mischief = Mischief.Sit, Wears = Things.Cake }).View() },
        new Person(Cast.ProudKing with { Mood = Mood.Surprised }, at: (240, Why.Ground), scale: 0.95f, facesLeft: true));
}
