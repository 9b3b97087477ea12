namespace Kelmo.Games.HistoriaNaama2;

/// <summary>A gate on a rail, slid to the left. Let go well on its way, it slides on by itself. Pulled to the right, it jumps back.</summary>
/// <param name="width">Of its lattice; more than two units, or it would stand open by itself.</param>
public sealed class HN2_GateDragBehaviour(float width) : Gate, IPressable, IDraggable
{
    Vector2 startPosition;
    float grip;
    bool canMove = true, slidesOn;

    public override bool CanMove => base.CanMove && canMove;

    /// <summary>So far to the left it is open.</summary>
    float Far => width - 2 * Hill.Unit;

    public override Vector2 Way => new(-Far, 0);

    public void OnPress(Pointer pointer)
    {
        slidesOn = false;
        grip = Camera.ToWorld(pointer.Position).X - Object.WorldPosition.X;
        if (CanMove && Time.Scale > 0) Beckon(-Vector2.UnitX);
    }

    public void OnDrag(Pointer pointer)
    {
        if (CanMove && Time.Scale > 0) Object.WorldPosition = new Vector2(Camera.ToWorld(pointer.Position).X - grip, Object.WorldPosition.Y);
    }

    public void OnRelease(Pointer pointer) => slidesOn = CanMove && Object.X <= startPosition.X - Far / 3;

    protected override void OnCreated() => startPosition = Object.Position;

    protected override void OnFrame()
    {
        if (!canMove) return;
        if (slidesOn) Object.X -= Speed * Time.Delta;
        if (Object.X <= startPosition.X - Far)
        {
            canMove = false;
            Game.termineiArrastarSound.Play();
            myFase.enemyPath?.MoveAway(myFase.enemyIsMovingUp);
            Count();
            OnMoved?.Invoke();
        }
        else if (Object.X >= startPosition.X + Hill.Unit) Object.Position = startPosition;
    }
}
