namespace Kelmo.Games.HistoriaNaama2;

/// <summary>A slanted gate: whichever way a finger rubs it, it slides out along its own length, and well on its way it goes on by itself.</summary>
/// <param name="width">Of the room that it takes from left to right.</param>
public sealed class HN2_GateDiagonalDragBehaviour(float width) : Gate, IPressable, IDraggable
{
    Vector2 startPosition, lastMouseCoordinate;
    bool canMove = true, slidesOn;

    public override bool CanMove => base.CanMove && canMove;

    public override Vector2 Way => Up * width;

    /// <summary>Along its own length.</summary>
    Vector2 Up => Vector2.Transform(Vector2.UnitY, Matrix3x2.CreateRotation(Object.Angle * MathF.PI / 180));

    public void OnPress(Pointer pointer)
    {
        slidesOn = false;
        if (CanMove && Time.Scale > 0) Beckon(Up);
    }

    public void OnRelease(Pointer pointer) => slidesOn = CanMove && MathF.Abs(Object.X - startPosition.X) >= (width - Hill.Unit) / 3;

    public void OnDrag(Pointer pointer)
    {
        if (!CanMove || Time.Scale == 0 || pointer.Position.X == lastMouseCoordinate.X) return;
        lastMouseCoordinate = pointer.Position;
        Slide();
    }

    protected override void OnCreated() => startPosition = Object.Position;

    protected override void OnFrame()
    {
        if (canMove && slidesOn) Slide();
        if (!canMove || (Object.X > startPosition.X - width + Hill.Unit && Object.X < startPosition.X + 2 * Hill.Unit)) return;
        canMove = false;
        Game.termineiArrastarSound.Play();
        Count();
        OnMoved?.Invoke();
    }

    void Slide() => Object.Position += Up * Speed * Time.Delta;
}
