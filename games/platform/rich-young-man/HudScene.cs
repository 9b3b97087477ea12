namespace Kelmo.Games.JovemRico;

/// <summary>Lies over the way: how far it still is to Jesus, lives, money, and the buttons.</summary>
static class HudScene
{
    public static void Build(Scene scene)
    {
        OJR_GameController? game = OJR_GameController.Instance;
        var hud = new OJR_HudController(game);
        hud.Way.Add(new ClearsFor(() => game?.m_player.Object));
        var buttons = new SteerButtons(() => game?.m_player.m_controller, () => game?.m_player.Inputs(-1), () => game?.m_player.Inputs(1), () => game?.m_player.Jump());
        hud.Lost.Add(new WhenShown(() => buttons.Active = false));
        scene.Add(new Canvas("Hud")
        {
            hud,
            TopRow.Pause("Game"),
            hud.Hearts,
            hud.Money,
            hud.Way,
            buttons,
            hud.Lost,
        });
    }
}

/// <summary>Shows in every frame what is so.</summary>
public sealed class OJR_HudController(OJR_GameController? game) : Component
{
    /// <summary>The ends of the way, and what a unit of it is on the bar.</summary>
    public const float m_beginX = -20, m_finalX = 855;

    const float Half = 370, MarkerPace = 0.85f, NumberPace = 0.88f, LastNumber = 345, Smaller = 0.58f;

    readonly ProgressBar m_progressBar = new(width: 2 * Half, height: 44);
    readonly Label m_progressNumber = new("", new TextStyle(40, Milk, Weight.Bold) { Edge = 6, EdgeColour = Cocoa });
    readonly SceneObject m_progressButton = new Prop(Pictures.KiroHead, at: (-Half, 0)), m_progressNumberObject = new("Percent", at: (-Half, -62));

    public HeartRow Hearts { get; } = TopRow.Hearts(OJR_GameController.Lives);

    public Tally Money { get; } = new(Pictures.Coin, at: Place.TopRight(98, 52));

    public SceneObject Way { get; } = new("Way", at: Place.Top(48), scale: Smaller);

    public EndPanel Lost { get; } = new(Texts.Get("over"), Texts.Get("over.text"),
        again: OJR_GameController.TryAgain, leave: () => Scenes.Load("JovemRicoMain"), why: ClosingScenes.Buried());

    public void ShowLost() => Lost.Active = true;

    protected override void OnCreated()
    {
        m_progressNumberObject.Add(m_progressNumber);
        Way.Add([m_progressBar, new Prop(Pictures.JesusHead, at: (Half + 20, 0)), m_progressButton, m_progressNumberObject]);
        Show();
    }

    protected override void OnFrame() => Show();

    void Show()
    {
        float done = (game?.m_player.Object.X ?? 0) / (MathF.Abs(m_beginX) + m_finalX), view = game is null ? 0 : Camera.Position.X;
        m_progressNumber.Text = $"{done * 100:F0}%";
        m_progressBar.Value = done;
        m_progressButton.X = view * MarkerPace - Half;
        m_progressNumberObject.X = MathF.Min(view * NumberPace - Half, LastNumber);
        Hearts.Show(game?.m_life ?? OJR_GameController.Lives);
        if (game is not null && Money.Count != game.m_coins) Money.Count = game.m_coins;
    }
}
