namespace Kelmo.Games.HistoriaJonas2;

/// <summary>A box, which can be pushed from its four sides.</summary>
public sealed class HJ2_BoxBehaviour : Component
{
    public const string Tag = "1";

    /// <summary>A little inside its edge: a wall is felt only when the box goes into it.</summary>
    const float Side = 0.34f;

    public HJ2_MoveBox[] Sides { get; private set; } = [];

    public bool IsMoving => Sides.Any(side => side.move);

    protected override void OnCreated()
    {
        Sides = [.. new[] { Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY }.Select(way => new HJ2_MoveBox { whereTo = way })];
        for (int i = 0; i < 4; i++)
        {
            Sides[i].oppositeBox = Sides[i ^ 1];
            Vector2 way = Sides[i].whereTo, across = new(MathF.Abs(way.Y), MathF.Abs(way.X));
            Object.Add(new SceneObject("Side", at: -way * Side) { new BoxCollider(0.12f * Vector2.Abs(way) + 0.6f * across) { IsSolid = false }, Sides[i] });
        }
    }
}

/// <summary>One side of a box. Whoever touches it pushes the box one place away; against a wall or another box it comes back.</summary>
public sealed class HJ2_MoveBox : Component, IContactListener
{
    public const string Wall = "Finish";

    const float Speed = 4, Leftmost = -2;

    HJ2_BoxBehaviour box = null!;

    public required Vector2 whereTo;

    public HJ2_MoveBox oppositeBox = null!;

    public bool move, outOfBounds, playerColliding;

    /// <summary>Where the push began, and where the box was before this step.</summary>
    public Vector2 initialPosition, counter;

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag == "Player" && !playerColliding)
        {
            playerColliding = true;
            if (box.IsMoving) return;                                 // else it would end between two places
            (move, initialPosition) = (true, box.Object.Position);
        }
        FeelWall(other);
    }

    public void OnContactStay(Collider other) => FeelWall(other);

    public void OnContactEnd(Collider other)
    {
        if (other.Object.Tag == "SOL") playerColliding = false;
        if (IsInTheWay(other)) oppositeBox.outOfBounds = false;
    }

    protected override void OnCreated() => box = Object.FindAbove<HJ2_BoxBehaviour>()!;

    protected override void OnPhysicsStep()
    {
        if (!move) return;
        if (outOfBounds)
        {
            box.Object.Position = initialPosition;
            move = outOfBounds = false;
            return;
        }
        counter = box.Object.Position;
        box.Object.Position += whereTo * Speed * Clock.PhysicsSeconds;
        if (Vector2.Dot(counter - initialPosition, whereTo) >= 1)
        {
            box.Object.Position = initialPosition + whereTo;
            move = false;
        }
        if (box.Object.X >= Leftmost) return;
        box.Object.X = Leftmost;
        move = false;
    }

    void FeelWall(Collider other)
    {
        if (!IsInTheWay(other)) return;
        move = false;
        oppositeBox.outOfBounds = true;
    }

    bool IsInTheWay(Collider other) => other.Object.Tag == Wall || (other.Object.Tag == HJ2_BoxBehaviour.Tag && other.Object != box.Object);
}
