namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>Kiro runs on the spot, jumps, and falls where the ground gives way.</summary>
public sealed class MPP_KiroController : Component, IContactListener
{
    /// <summary>Seconds of a jump as it is counted here: half of them up, a third down.</summary>
    public const float m_jumpDuration = 0.84f;

    public const float m_jumpY = 5 * Track.Unit, AirSeconds = m_jumpDuration * 5 / 6;

    const float FallSeconds = 0.5f, PutBackSeconds = 0.3f, Depth = 96, Aside = 1.7f * Track.Unit;

    readonly AudioClip pulando = Sounds.Effect("jump"), vermelho = Sounds.Effect("stone-drop"), landed = Sounds.Effect("land");
    readonly Leap leap = new() { Height = m_jumpY, Rise = m_jumpDuration / 2, Fall = m_jumpDuration / 3 };

    float initialY;

    public required FigureView View { get; init; }
    public required MPP_GroundSpawner Ground { get; init; }

    /// <summary>Comes after a fall.</summary>
    public SceneObject botao = null!;

    /// <summary>He runs, and the world comes towards him.</summary>
    public bool isMoving;

    public bool isJumping => leap.IsUp;

    static MPP_GameManager Game => MPP_GameManager.Instance;

    public bool verifyMoving() => isMoving;

    public void setMoving(bool moving)
    {
        isMoving = moving;
        animMove(moving);
    }

    public void animMove(bool moving)
    {
        if (!Game.verifyDead()) View.Do(moving ? Gesture.Run : Gesture.Idle);
    }

    public void doJump()
    {
        if (!isMoving || isJumping || Game.verifyDead()) return;
        if (Lookout.IsInTime) Led.Manages();
        pulando.Play(0.7f);
        View.Do(Gesture.Jump);
        leap.Jump();
    }

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Find<FalseTile>() is { IsOpen: true } hole && Game.verifyGame() && !Game.verifyDead() && Ground.Score() < 1) Fall(hole);
    }

    public void OnContactEnd(Collider other) { }

    protected override void OnCreated()
    {
        initialY = Object.Y;
        Object.Add(leap);
        leap.Landed = () =>
        {
            landed.Play(0.4f);
            animMove(isMoving);
        };
        Object.Add(new SoundWhile(Sounds.Effect("step"), () => isMoving && !isJumping && Game.verifyGame()) { Volume = 0.35f });
    }

    protected override void OnFrame() => View.Haste = 0.8f + 0.5f * Ground.Score();

    void Fall(FalseTile hole)
    {
        leap.Break();                                                 // else he would land, and run on the spot
        vermelho.Play();
        isMoving = false;
        Game.setDead(true);
        View.Do(Gesture.Struggle);
        hole.BreakAway();
        Object.MoveTo(new Vector2(hole.Object.WorldPosition.X, initialY - Depth), FallSeconds * 0.5f, Ease.InQuad);
        botao.Active = true;
        Object.Later(FallSeconds, revive);
    }

    /// <summary>Back onto the ground, a little further on. He waits there until the child lets him run.</summary>
    void revive()
    {
        Game.decreaseVida();
        Object.StopTweens();
        Ground.PassBy(Aside + Track.KiroX - Object.X);
        Object.Position = new Vector2(Track.KiroX, initialY);
        View.Do(Gesture.Run);
        isMoving = true;
        Object.Later(PutBackSeconds, () =>
        {
            isMoving = false;
            Game.setDead(false);
            animMove(false);
            Ground.MendNear();
        });
    }
}
