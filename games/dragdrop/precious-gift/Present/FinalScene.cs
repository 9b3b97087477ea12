namespace Kelmo.Games.PreciosoPresente;

/// <summary>The sides of the present fall open: what was in it, with light and words.</summary>
static class FinalScene
{
    const float Foot = -110, Half = Pictures.BoxWidth / 2;

    static readonly Picture side = Pen.Draw(pen =>
    {
        pen.Line = 6;
        pen.Fill(Shape.Box(0, -Pictures.BoxHeight, Half, Pictures.BoxHeight, 16), Coral, 12);
        for (int i = 0; i < 12; i++) pen.Mark(Shape.Oval(46 + i % 4 * 76, -52 - i / 4 * 106, 7, 7), Clear(Milk, 0.28f));
    });

    public static void Build(Scene scene) => scene.Add(new Canvas("Final")
    {
        new FinalSceneManager(),
        new SpokenText(Texts.Get("gift")) { Delay = 0.3f },
        new SceneObject("Gift") { LastPicture.OpenPresent(), new PopIn() },
        Side(-1), Side(1),
        new SceneObject("Light", at: (0, 60)) { Particles.Sparkle(new Vector2(980, 480), 16, Bursts.Star) },
        new SceneObject("Words", at: Place.Top(42)) { new Label(Texts.Get("gift"), Ui.Title(52) with { Width = 880, Lines = 1 }), new PopIn() },
    });

    /// <summary>Turns about its outer lower corner until it lies in the straw.</summary>
    static SceneObject Side(int way) => new("Side", at: (way * Half, Foot))
    {
        new Image(side) { Flip = way > 0 },
        new TweenPlayer("Fall", 1, (it, t) =>
        {
            it.Angle = -105 * way * t;
            it.Alpha = Math.Min(1, 4 * (1 - t));
        }, Ease.InQuad) { PlaysWhenShown = true },
    };
}
