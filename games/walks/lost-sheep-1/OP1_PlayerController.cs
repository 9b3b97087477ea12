using Kelmo.Games.OvelhaPerdida1.Events;

namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>The shepherd: goes where he is told, and is hurt, healed or glad by what he meets.</summary>
/// <param name="look">He with his lantern.</param>
/// <param name="withSheep">He with the sheep round his neck.</param>
public sealed class OP1_PlayerController(OP1_GameManager game, SceneObject look, SceneObject withSheep) : Component
{
    public const int Lives = 3;

    /// <summary>Places a second.</summary>
    public const float Speed = 3;

    /// <summary>While he is led he gets his breath back after a hit: at the latest then he goes on by an arrow that was held all the time.</summary>
    const float Breath = 1;

    const float SoundDisplacement = 0.7f, Thrown = 0.2f, Untouchable = 0.5f, Radius = 0.36f;

    static readonly PerRun<int> life = new(() => Lives);

    static readonly Template SmokeEffect = Bursts.Smoke(Field.Pixel), stars = Bursts.Stars(Field.Pixel);

    readonly AudioClip Hit = Sounds.Effect("heart-lost"), LifeClip = Sounds.Effect("heart-won"), StepSound = Sounds.Effect("land");
    readonly Spared spared = new(seconds: Untouchable);
    Vector2 m_movement, last;
    float m_soundDisplacement, breathless;
    bool isPushing;

    /// <summary>
    /// Kept from stage to stage, and also when he leaves the game and comes back. Whoever comes without any is asked at once to begin
    /// anew, with all of them.
    /// </summary>
    public static int Life { get => life.Value; set => life.Value = value; }

    /// <summary>Throws him; walls stop him.</summary>
    public void AddForce(Vector2 force)
    {
        float far = force.Length();
        if (far == 0) return;
        float free = Colliders.Ray(Object.Position, force / far, far + Radius, LayerMask.Of(Field.Layer, BoxYard.Layer))?.Distance - Radius ?? far;
        Object.SlideTo(Object.Position + force / far * Math.Clamp(free, 0, far), Thrown);
    }

    protected override void OnCreated()
    {
        last = Object.Position;
        Object.Add(new Stroll(TakeMovement) { Speed = Speed, LeansUp = 0.3f });
        Object.Add(spared);
        game.EventDispatcher.Subscribe<HorizontalMove>(move => m_movement.X += move.Direction);
        game.EventDispatcher.Subscribe<VerticalMove>(move => m_movement.Y += move.Direction);
        game.EventDispatcher.Subscribe<EventCollision>(Meet);
    }

    protected override void OnFrame()
    {
        m_soundDisplacement += Vector2.Distance(Object.Position, last);
        last = Object.Position;
        if (m_soundDisplacement >= SoundDisplacement)
        {
            StepSound.Play(0.12f);
            m_soundDisplacement = 0;
        }
        if (Life <= 0 && OP1_HudManager.Instance is OP1_HudManager hud && game.End()) hud.HandlePlayerDeath();
    }

    void Meet(EventCollision met)
    {
        if (!game.GameRunning) return;
        SceneObject it = met.SceneItem;
        switch (it.Tag)
        {
            case "Obstacle":
                if (!spared.Take()) return;
                Hit.Play();
                breathless = Led.Now ? Breath : 0;
                SmokeEffect.Copy(at: Object.Position);
                AddForce(Object.Position - it.WorldPosition);
                Life = Math.Max(0, Life - met.Damage);
                break;
            case "SOL":
                it.Destroy();
                stars.Copy(at: Object.Position);
                (look.Active, withSheep.Active, game.isSheepFound) = (false, true, true);
                OP1_HudManager.Instance?.HandleSheepFound();
                break;
            case "LUA":
                if (game.isSheepFound && game.End()) OP1_HudManager.Instance?.HandleNextStage();
                break;
            default:
                LifeClip.Play();
                stars.Copy(at: it.WorldPosition);
                it.Destroy();
                Life++;
                break;
        }
    }

    /// <summary>
    /// True for a moment, after each place by which he has pushed a box. A box moves once for each press; here, where it can only go
    /// into its hole, an arrow that is held counts as a new one each time.
    /// </summary>
    bool HasPushed()
    {
        bool before = isPushing;
        isPushing = Scenes.Find<BoxYard>() is { IsMoving: true };
        return before && !isPushing;
    }

    /// <summary>What was told since the last frame.</summary>
    Vector2 TakeMovement()
    {
        breathless = m_movement == default ? 0 : breathless - Time.Delta;
        Vector2 now = game.GameRunning && breathless <= 0 && !HasPushed() ? m_movement : default;
        m_movement = default;
        return now;
    }
}

/// <summary>Tells the stage that the shepherd has met its object.</summary>
public sealed class OP1_OnContact(OP1_GameManager game) : Component, IContactListener
{
    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag == "Player") game.EventDispatcher.Emit(new EventCollision { SceneItem = Object });
    }
}
