namespace Kelmo.Games.TesouroCeu;

/// <summary>One of the three locks, with the hatch behind it.</summary>
/// <param name="LightLocker">Glows and waits for a tap.</param>
/// <param name="AnimLocker">Hangs there closed, and opens when its animation plays.</param>
public sealed record GameStateAndSprite(GameStage State, SceneObject LightLocker, SceneObject AnimLocker, Tap ClickButton);

/// <summary>Hangs at the chest until its key is won.</summary>
sealed class Locker : SceneObject
{
    const float OpeningSeconds = 1.7f, Unlocked = 0.35f, Falling = 0.55f, Fall = 420;

    static readonly Vector2 middle = new(0, -104);

    readonly SceneObject closed, glowing, hatch;

    public Locker(GameStage stage, Vector2 at) : base($"Locker {(int)stage}", at)
    {
        Picture shut = Pictures.Padlock(stage), open = Pictures.Padlock(stage, open: true);
        var look = new Image(shut);
        var click = new Tap(() => { });
        Add(hatch = new SceneObject("Hatch", at: middle, active: TesouroManager.CurrentStage > stage + 1) { new PopIn() });
        if (TesouroManager.CurrentStage > stage) hatch.Add(new Image(Pictures.Hatch(Week.Now.Pictures[(int)stage - 1].Whole)));
        Add(closed = new SceneObject("Closed")
        {
            look, new GenericEventTrigger(),
            new TweenPlayer("Open", OpeningSeconds, (it, t) =>
            {
                if (t > Unlocked) look.Picture = open;
                if (t > Falling) hatch.Active = true;
                float falling = Math.Clamp((t - Falling) / (1 - Falling), 0, 1);
                it.Angle = t < Unlocked ? 7 * MathF.Sin(t * 60) : falling * 25;
                (it.Y, it.Alpha) = (-falling * falling * Fall, 1 - falling * falling);
            }, Ease.Linear) { OnComplete = () => closed!.Get<GenericEventTrigger>().DoAction() },
        });
        Add(glowing = new SceneObject("Padlock", active: false)
        {
            new Prop(Pictures.Halo, at: (0, -104)),
            new SceneObject("Look") { new Beckon(), new Image(shut), new Prop(Pictures.Keyhole) },
            new SceneObject("Area", at: middle) { new TapArea(220, 240), click },
        });
        State = new(stage, glowing, closed, click);
    }

    public GameStateAndSprite State { get; }

    /// <summary>It is this one's turn.</summary>
    public bool IsWaiting => glowing.Active;
}
