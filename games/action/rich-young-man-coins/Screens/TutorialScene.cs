namespace Kelmo.Games.OJovemRico;

/// <summary>A single page: who gets a coin. Who takes it away is told when he comes.</summary>
static class TutorialScene
{
    const float Ground = -116, Flies = 0.45f, Lasts = 1.5f;

    static readonly Vector2 bowl = new(-250, -70);

    public static void Build(Scene scene)
    {
        var tutorial = new TutorialController();
        SceneObject[] pictures =
        [
            Throwing(Somebody(Pictures.Asks), new SceneObject("Glad") { Somebody(Pictures.Thanks), new Prop(Ui.Heart, at: (190, 50), scale: 2.2f) { new PopIn() } }),
        ];
        tutorial.m_panels = [.. pictures.Select((picture, i) => new TutorialPage(tutorial, Texts.Get($"page.{i + 1}"), picture))];
        scene.Add(new Prop(Lane.View), new Canvas { tutorial, tutorial.m_panels });
    }

    static SceneObject Somebody(Gesture does) => new("Somebody", at: (40, Ground), scale: 1.15f) { new FigureView(Cast.Crowd[4], does) };

    /// <summary>A hand taps, a coin flies there from the bowl, and this is what comes of it.</summary>
    static SceneObject Throwing(SceneObject before, SceneObject after)
    {
        var hand = new PointingHand(new Vector2(60, -50));
        SceneObject coin = new Prop(Pictures.Coin);
        float since = 9;
        bool wasDown = false;
        return TutorialPage.Window(
            new Prop(Lane.View, at: (0, 20), scale: 0.62f), before, after,
            Bowl.Picture(at: (bowl.X, bowl.Y), scale: 0.6f), coin,
            new SceneObject("Hand")
            {
                hand,
                new EachFrame(() =>
                {
                    since = hand.IsDown && !wasDown ? 0 : since + Time.RealDelta;
                    wasDown = hand.IsDown;
                    float way = since / Flies;
                    coin.Active = way < 1;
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
