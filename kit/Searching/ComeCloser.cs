namespace Kelmo.Games.Generics;

/// <summary>Who has sought for a while and found nothing is told how to see the picture from close by: a mouse's wheel turns, and two hands go apart.</summary>
sealed class ComeCloser : SceneObject
{
    const float After = 12, Stays = 9, Low = -300;

    static readonly Picture mouse = Pen.Draw(pen =>
        {
            pen.Line = 6;
            pen.Fill(Shape.Box(-46, -70, 92, 140, 46), Milk, 8);
            pen.Stroke(Shape.Svg($"M-43 -12H43M0 -66V-12"), Mix(Plum, Milk, 0.4f), 5);
        }),
        wheel = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Box(-11, -22, 22, 44, 11), Sun, 4);
        });

    readonly SceneObject hands = new("Hands", active: false) { SearchPages.Parting(-1), SearchPages.Parting(1), Mouse() };
    readonly SpokenSign sign = new();
    float sought;

    public ComeCloser() : base("Come closer")
    {
        Add(hands);
        Add(sign);
        sign.Y = Low;                                                 // above is the bar
        Add(new EachFrame(Watch));
    }

    /// <summary>No other hand comes meanwhile.</summary>
    public bool IsTelling => this.Alive() && hands.Active;

    static SceneObject Mouse()
    {
        var turning = new SceneObject("Wheel", at: (0, 30)) { new Image(wheel) };
        turning.Add(new WhenShown(() => turning.SlideTo(new Vector2(0, 46), 0.35f, Ease.InOutSine).Again(back: true)));
        return new SceneObject("Mouse", at: (0, -10)) { new Image(mouse), turning };
    }

    void Watch()
    {
        if (SearchGame.Found is not { m_playable: true } game) return;
        sought += Time.Delta;
        bool knows = game.m_itemsFound > 0 || Camera.HalfHeight < SearchGame.m_zoomMax;
        if (knows || sought > After + Stays) Destroy();
        else if (sought > After && !hands.Active)
        {
            hands.Active = true;
            sign.Show(Texts.Get("closer"));
        }
    }
}
