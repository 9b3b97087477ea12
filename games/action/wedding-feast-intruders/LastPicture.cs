/*
 * Builds the closing pictures. The feast comes from one list of people and one hall around them:
 * Build shows it alone, BeforeParty adds music, the white cover, the final manager and the party
 * that follows. Lost makes the panel for a game that ended too late or without hearts, with a
 * small scene of its own in place of the feast.
 */
namespace Kelmo.Games.Casamento2;

/// <summary>How the game ends: the doors are open, the whole street comes in, and everybody gets a scarf. Or Grumo has the king's chair.</summary>
static class LastPicture
{
    const float SecondsUntilParty = 9;

    /// <summary>
    /// Painted once and shared by both panels of a lost game.
    /// </summary>
    static readonly Picture throne = Pen.Draw(pen => pen.At(0, 0, 1.1f, () => Things.Throne(pen)));

    public static void Build(Scene scene) => scene.Add([.. Hall(People())]);

    public static void BeforeParty(Scene scene)
    {
        var white = new Cover(isClosed: true);
        // Each call of People makes new persons, so the array is kept: the final manager must get
        // the views of those who stand in the hall.
        Person[] people = People();
        scene.Add([.. Hall(people)]);
        // The cover is closed at first and goes in last, over the rest of the canvas; the manager
        // holds the same one.
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(PBC2_AudioManager.m_theme) },
            new Canvas
            {
                new PBC2_FinalManager { m_whiteImage = white, m_guests = [.. people.Select(it => it.View)] },
                new PartyAfter(SecondsUntilParty), white,
            });
    }

    /// <summary>
    /// The term picks the sentence and the picture shows the reason: the game scene passes the
    /// clock for "late" and the hearts for "lost".
    /// </summary>
    public static EndPanel Lost(string term, Picture reason) =>
        new(Texts.Get("over"), Texts.Get(term), PBC2_UIManager.OnRestartClick, PBC2_UIManager.OnExitClick, why: InTheKingsChair(reason));

    /// <summary>Those at the door are still on their way; the king ties the next scarf.</summary>
    static Person[] People() =>
    [
        Guest(Cast.Crowd[5], -110, -196, 0.8f, Gesture.Wave), Guest(Cast.Crowd[6], 10, -190, 0.76f, Gesture.Cheer),
        Guest(Cast.Crowd[7], 120, -198, 0.8f, Gesture.Cheer),
        Guest(Cast.FeastGuests[3], -330, -262, 1.15f, Gesture.Cheer), Guest(Cast.FeastGuests[4], 300, -262, 1.15f, Gesture.Glad),
        Guest(Cast.FeastGuests[0], -520, -318, 1.5f, Gesture.Cheer), Guest(Cast.Children[1] with { Scarf = Milk }, -372, -338, 1.5f, Gesture.Cheer),
        Guest(Cast.King with { Mood = Mood.Laugh }, -150, -338, 1.6f, Gesture.Welcome),
        Guest(Cast.FeastGuests[1], 420, -318, 1.5f, Gesture.Cheer),
    ];

    /// <summary>
    /// Depth comes from the numbers: those at the door stand near -190 at size 0.8 or less, those
    /// in front at -338 with up to 1.6.
    /// </summary>
    static Person Guest(Figure who, float x, float y, float size, Gesture does) => new(who, at: (x, y), scale: size, does);

    /// <summary>
    /// The hall comes first to lie behind everybody. People follow from the door to the front, so
    /// that nearer ones cover those farther back.
    /// </summary>
    static SceneObject[] Hall(Person[] people) =>
    [
        new Prop(Pictures.OpenHall), .. people,
        new SceneObject("Grumo", at: (70, -340), scale: 1.35f) { Animals.Grumo.View(), new Prop(Pictures.Scarf, at: (0, 40)) },
        new SceneObject("Dog", at: (250, -342), scale: 1.3f) { Animals.Dog.View(flip: true), new Prop(Pictures.Scarf, at: (-26, 58), scale: 0.56f) },
    ];

    /// <summary>
    /// Throne and Grumo share x = 64, and 52 above the ground puts him on the seat. The king stands
    /// beside it, turned left towards him.
    /// </summary>
    static Why InTheKingsChair(Picture reason) => new(reason,
        new Prop(Pictures.Hall, at: (0, 60), scale: 0.6f),
        new Prop(throne, at: (64, Why.Ground)),
        new SceneObject("Grumo", at: (64, Why.Ground + 52), scale: 0.95f) { (Animals.Grumo with { Mischief = Mischief.Sit, Wears = Things.Cake }).View() },
        new Person(Cast.King with { Mood = Mood.Surprised, InRight = Held.Bowl }, at: (222, Why.Ground), scale: 0.95f, facesLeft: true));
}
