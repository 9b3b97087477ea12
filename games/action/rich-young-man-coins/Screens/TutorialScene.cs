/*
 * Builds two tutorial pages, each with a small picture that plays again and again. Build pairs
 * each picture with its text and hands the pages to a TutorialController, which loads the game
 * after the last one. Both pictures come from Throwing, where one clock, counted from the last
 * throw, moves the coin and swaps the scene before for the scene after. Given starts a throw when
 * the hand goes down, Grabbed when enough seconds have passed.
 */
namespace Kelmo.Games.OJovemRico;

/// <summary>Two pages: who gets a coin, and who only takes it away.</summary>
static class TutorialScene
{
    /// <summary>
    /// Lasts counts from the throw, not from the landing, so the outcome shows for 1.5 - 0.45 =
    /// 1.05 seconds. EachThrow must stay above Lasts, or the scene before would not come back
    /// between throws.
    /// </summary>
    const float Ground = -116, Flies = 0.45f, Lasts = 1.5f, EachThrow = 3;

    static readonly Vector2 bowl = new(-250, -70);

    public static void Build(Scene scene)
    {
        var tutorial = new TutorialController();
        SceneObject[] pictures = [Given(), Grabbed()];
        tutorial.m_panels = [.. pictures.Select((picture, i) => new TutorialPage(tutorial, Texts.Get($"page.{i + 1}"), picture))];
        scene.Add(new Prop(Lane.View), new Canvas { tutorial, tutorial.m_panels });
    }

    /// <summary>A hand taps somebody, and she is glad.</summary>
    static SceneWindow Given()
    {
        var hand = new PointingHand(new Vector2(60, -50));
        bool wasDown = false;
        var glad = new SceneObject("Glad") { Woman(40, Pictures.Thanks), new Prop(Ui.Heart, at: (190, 50), scale: 2.2f) { new PopIn() } };
        return Throwing(Woman(40, Pictures.Asks), glad, new SceneObject("Hand") { hand }, _ =>
        {
            // The hand may stay down for many frames, so only the change from up to down counts;
            // otherwise the clock would be held at 0 and the coin kept in the bowl.
            bool isPressed = hand.IsDown && !wasDown;
            wasDown = hand.IsDown;
            return isPressed;
        });
    }

    /// <summary>Grumo stands before her: the coin is gone, and she still has none.</summary>
    static SceneWindow Grabbed()
    {
        const float Size = 1.08f;
        SceneObject sneaks = new("Sneaks", at: (40, Ground), scale: Size) { Pictures.Grumo.Moving() };
        SceneObject grabs = new("Grabs")
        {
            new SceneObject("Grumo", at: (40, Ground), scale: Size) { (Pictures.Grumo with { Mischief = Mischief.Lift }).Moving(seconds: 0.4f) },
            new Prop(Ui.Wrong, at: (136, 70), scale: 1.4f) { new PopIn() },
        };
        return Throwing(sneaks, grabs, Woman(250, Pictures.Asks), since => since > EachThrow);
    }

    static SceneObject Woman(float x, Gesture does) => new("Somebody", at: (x, Ground), scale: 1.15f) { new FigureView(Cast.Crowd[1], does) };

    /// <summary>A coin flies out of the bowl, and this is what comes of it.</summary>
    /// <param name="begins">Asked in each frame, with the seconds since the last throw.</param>
    static SceneWindow Throwing(SceneObject before, SceneObject after, SceneObject beside, Func<float, bool> begins)
    {
        SceneObject coin = new Prop(Pictures.Coin);
        // Starting at Lasts means that no coin flies and the scene before shows until the first
        // throw.
        float since = Lasts;
        return TutorialPage.Window(
            new Prop(Lane.View, at: (0, 20), scale: 0.62f), before, after, Bowl.Picture(at: (bowl.X, bowl.Y), scale: 0.6f), coin, beside,
            new SceneObject("Throws")
            {
                new EachFrame(() =>
                {
                    since = begins(since) ? 0 : since + Time.RealDelta;
                    float way = since / Flies;
                    coin.Active = way < 1;
                    // The sine is 0 at both ends and 1 half way, so at way 0.5 the coin is at
                    // (-105, -45 + 90), well above the straight line.
                    coin.Position = Vector2.Lerp(bowl, new Vector2(40, -20), way) + new Vector2(0, 90 * MathF.Sin(way * MathF.PI));
                    after.Active = way >= 1 && since < Lasts;
                    before.Active = !after.Active;
                }),
            });
    }
}

public sealed class TutorialController : PageTurner
{
    protected override void OnLastPanelDone()
    {
        GameController.Forget();
        Scenes.Load("Game");
    }
}
