namespace Kelmo.Games.TesouroCeu;

/// <summary>One of the three locks, with the hatch behind it.</summary>
/// <param name="LightLocker">Glows and waits for a tap.</param>
/// <param name="AnimLocker">Hangs there closed, and opens when its animation plays.</param>
public sealed record GameStateAndSprite(GameStage State, SceneObject LightLocker, SceneObject AnimLocker, Tap ClickButton);

/// <summary>Hangs at the chest until its key is won.</summary>
sealed class Locker : SceneObject
{
    const float OpeningSeconds = 2.6f, KeyIn = 0.25f, Unlocked = 0.48f, Falling = 0.66f, Fall = 420;

    /// <summary>Where the key hangs when its teeth are in the keyhole, and from how far below it comes.</summary>
    const float KeyRests = -256, KeyComes = 170;

    static readonly Vector2 middle = new(0, -104);

    readonly SceneObject closed, glowing, hatch;

    public Locker(GameStage stage, Vector2 at) : base($"Locker {(int)stage}", at)
    {
        Picture shut = Pictures.Padlock(stage), open = Pictures.Padlock(stage, open: true);
        var look = new Image(shut);
        SceneObject key = new("Its key", active: false, scale: 0.62f) { Angle = 180 };
        key.Add(new Image(Pictures.KeyTo(stage)));
        var click = new Tap(() => { });
        Add(hatch = new SceneObject("Hatch", at: middle, active: TesouroManager.CurrentStage > stage + 1) { new PopIn() });
        if (TesouroManager.CurrentStage > stage) hatch.Add(new Image(Pictures.Hatch(Week.Now.Pictures[(int)stage - 1].Whole)));
        Add(closed = new SceneObject("Closed")
        {
            look, key, new GenericEventTrigger(),
            new TweenPlayer("Open", OpeningSeconds, (it, t) =>
            {
                key.Active = t > 0;
                key.Y = KeyRests - KeyComes * (1 - Ease.OutQuad(MathF.Min(1, t / KeyIn)));
                key.Scale = new Vector2(MathF.Cos(MathF.Tau * Math.Clamp((t - KeyIn) / (Unlocked - KeyIn), 0, 1)), 1) * 0.62f;
                if (t > Unlocked) look.Picture = open;
                if (t > Falling) hatch.Active = true;
                float falling = Math.Clamp((t - Falling) / (1 - Falling), 0, 1);
                it.Angle = t is > KeyIn and < Unlocked ? 4 * MathF.Sin(t * 60) : falling * 25;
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
