namespace MuralhasDeJerico2;

/// <summary>Grumo drives from place to place around the city: faster when Kiro is far away. He hurts and stops nobody.</summary>
public sealed class MJ2_GrumoCar : Component
{
    const float Far = 8, Fast = 3, Slow = 2;

    /// <summary>The last one is never a goal: from the one before it he goes back to the first.</summary>
    public required IReadOnlyList<Vector2> nodes;

    public required SceneObject kiroCar;

    public required CarLook animator;

    public int currentNode;

    public bool canMove;

    /// <summary>Units a second.</summary>
    public float grumoSpeed = Slow;

    /// <summary>The race goes on.</summary>
    public required Func<bool> Runs { get; init; }

    public void GrumoStartMove() => canMove = true;

    protected override void OnFrame()
    {
        if (canMove && Runs()) Step();
        grumoSpeed = Vector2.Distance(Object.WorldPosition, kiroCar.WorldPosition) >= Far ? Fast : Slow;
    }

    void Step()
    {
        Vector2 way = nodes[currentNode] - Object.WorldPosition;
        float left = way.Length(), step = grumoSpeed * Time.Delta;
        if (left > 1e-5f) animator.Show(MathF.Abs(way.X) > MathF.Abs(way.Y) ? new Vector2(MathF.Sign(way.X), 0) : new Vector2(0, MathF.Sign(way.Y)));
        Object.WorldPosition = left <= step ? nodes[currentNode] : Object.WorldPosition + way / left * step;
        if (left <= step) currentNode = currentNode + 1 >= nodes.Count - 1 ? 0 : currentNode + 1;
    }
}
