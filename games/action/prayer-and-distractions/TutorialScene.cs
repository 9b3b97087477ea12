/*
 * Builds a tutorial of two pages and then leads to "Game". Each page is a window of still places
 * and moving guests, read from left to right with an arrow between before and after.
 */
namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>Two pages: who is tapped leaves; noise drives the needle, and quiet brings it back.</summary>
static class TutorialScene
{
    const float Ground = -112;

    public static void Build(Scene scene)
    {
        var screens = new JEO1_ScenesController();
        var tutorial = new PageTurner { AtEnd = () => screens.LoadScene("Game") };
        // Set after the PageTurner is made, because each page needs it.
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("send"), TutorialPage.Window(
                Land(), Alive(Guests.Ball.Plays, -230, 1.25f), TutorialPage.LeadsTo((-70, 0)),
                new Prop(Pictures.OpenDoor, at: (270, Ground), scale: 0.8f), Alive(Guests.Ball.Leaves, 140, 1.25f),
                new SceneObject("Hand") { new PointingHand(new Vector2(-200, -70)) })),
            new TutorialPage(tutorial, Texts.Get("needle"), TutorialPage.Window(
                Land(), Alive(Guests.Cat.Plays, -324, 1.15f), Dial(-150, 70),
                TutorialPage.LeadsTo((12, 0), 0.75f), Dial(160, -81), new Girl(316, Ground - 6, 1.3f))),
        ];
        scene.Add(new Prop(Room.ByCandle), new Canvas { tutorial, screens, tutorial.m_panels });
    }

    static Prop Land() => new(Room.ByCandle, at: (0, 60), scale: 0.7f);

    static SceneObject Alive(Living living, float x, float size) => new("Guest", at: (x, Ground), scale: size) { living.Moving(seconds: 1.2f) };

    /// <param name="degrees">Of the needle, clockwise from the top.</param>
    static SceneObject Dial(float x, float degrees)
    {
        var gauge = new Gauge(x, -4, 0.58f);
        // Show adds the 59 degrees between game angle and dial, so 70 becomes 129 and -81 becomes
        // -22.
        gauge.Show(degrees);
        return gauge;
    }
}
