namespace MuralhasDeJerico2;

/// <summary>Kiro's car is pushed the way that was last chosen, and slides a little round each corner.</summary>
public sealed class MJ2_CarController(MJ2_GameManager gameManager) : Component, IContactListener
{
    const float Drag = 1.6f, StandsAfterHit = 1.5f;

    /// <summary>So near a wall a turn waits until the road opens, and so long.</summary>
    const float Near = 0.75f, Patience = 1;

    readonly Body body = new() { GravityScale = 0, Upright = true, Friction = 0, Drag = Drag };

    Vector2 wish;
    float waited, stood;

    /// <summary>Off, nobody drives it.</summary>
    public bool move = true;

    public float speed = 20;

    public Vector2 sideToMove = Vector2.UnitY;

    public required CarLook animator;

    public Vector2 Velocity => body.Velocity;

    /// <summary>It has been driven against a wall for a while.</summary>
    public bool IsStuck => stood > 1;

    public void moveUp() => Choose(Vector2.UnitY);

    public void moveDown() => Choose(-Vector2.UnitY);

    public void moveRight() => Choose(Vector2.UnitX);

    public void moveLeft() => Choose(-Vector2.UnitX);

    public void OnContactBegin(Collider other)
    {
        if (gameManager.IsOver) return;
        if (other.Object.Tag == "COGUMELO") gameManager.GainLife();
        if (other.Object.Tag == "Enemy") Crash(other.Object);
        other.Object.Components.OfType<HidesForAWhile>().FirstOrDefault()?.Hide();
    }

    protected override void OnCreated()
    {
        Object.Add(new CircleCollider(0.42f));
        Object.Add(body);
    }

    protected override void OnFrame()
    {
        if (wish != default && (waited += Time.Delta) > Patience) wish = default;
        if (wish != default && IsOpen(wish)) (sideToMove, wish) = (wish, default);
        bool isDriven = move && gameManager.canMove;
        if (isDriven) body.Push(sideToMove * speed * Time.Delta / 5);
        stood = isDriven && Velocity.Length() < 0.3f ? stood + Time.Delta : 0;
        animator.Show(sideToMove);
    }

    /// <summary>On the line only who drives up counts; who was just steering aside there still has a moment.</summary>
    public bool Cross()
    {
        if (sideToMove.Y != 1 || !gameManager.canMove) return false;
        gameManager.KiroFinishLap();
        return true;
    }

    void Choose(Vector2 side)
    {
        gameManager.callInitGame();
        (wish, waited) = (side, 0);
    }

    bool IsOpen(Vector2 side) => Colliders.Ray(Object.WorldPosition, side, Near, LayerMask.Of(Field.Layer)) is null;

    void Crash(SceneObject enemy)
    {
        gameManager.PlayBatidaAnimation(enemy.WorldPosition);
        gameManager.SetCanMove(false);
        body.Velocity = default;
        animator.GetHit();
        gameManager.LoseLife();
        Object.Later(StandsAfterHit, () => gameManager.SetCanMove(true));
    }
}

/// <summary>What was touched hides for a while. Hidden, it touches nobody, and it waits until its place is free.</summary>
public sealed class HidesForAWhile(Collider collider, Func<SceneObject> car) : Component
{
    const float Seconds = 8, Free = 2.2f, Fading = 0.3f;

    float hidden;

    public void Hide()
    {
        hidden = Seconds;
        collider.Enabled = false;
        Object.FadeTo(0, Fading);
    }

    protected override void OnFrame()
    {
        if (hidden <= 0 || (hidden -= Time.Delta) > 0) return;
        if (Vector2.Distance(car().WorldPosition, Object.WorldPosition) < Free)
        {
            hidden = Fading;
            return;
        }
        collider.Enabled = true;
        Object.FadeTo(1, Fading);
    }
}
