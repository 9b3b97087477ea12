namespace Kelmo.Games.Videira2;

/// <summary>A tube with two ends. Places are counted from the upper left, so that one step down is (0, 1).</summary>
public abstract class V2_Tube(Pipe pipe) : Component
{
    public enum Direction { Down, Left, Up, Right }

    public Pipe Pipe => pipe;

    public Direction Dir { get; private set; }

    /// <summary>Every step to where a side looks, in the order of <see cref="Direction"/>.</summary>
    static readonly (int X, int Y)[] steps = [(0, 1), (-1, 0), (0, -1), (1, 0)];

    /// <summary>A tube of either kind, open to the first of its directions.</summary>
    public static V2_Tube Of(bool isStraight, SKColor colour)
    {
        var pipe = new Pipe(isStraight ? Sides.Down | Sides.Up : Sides.Down | Sides.Right, colour);
        return isStraight ? new V2_StraightTube(pipe) : new V2_CurvedTube(pipe);
    }

    public static bool IsStraight(Sides open) => open is (Sides.Down | Sides.Up) or (Sides.Left | Sides.Right);

    /// <summary>To where its first end looks.</summary>
    public (int X, int Y) GetHead() => StepTo(0);

    /// <summary>To where its other end looks.</summary>
    public abstract (int X, int Y) GetTail();

    public void SetRotation(Direction dir)
    {
        Dir = dir;
        pipe.Open = PipePlan.Towards(default, GetHead()) | PipePlan.Towards(default, GetTail());
    }

    /// <summary>A quarter clockwise. What it joins counts at once, before it is seen.</summary>
    public void Rotate()
    {
        Dir = Next(Dir);
        pipe.Turn();
    }

    public static Direction Next(Direction dir) => (Direction)(((int)dir + 1) % 4);

    /// <summary>So many quarters clockwise from its first end.</summary>
    protected (int X, int Y) StepTo(int quarters) => steps[((int)Dir + quarters) % 4];
}

public sealed class V2_StraightTube(Pipe pipe) : V2_Tube(pipe)
{
    public override (int X, int Y) GetTail() => StepTo(2);
}

public sealed class V2_CurvedTube(Pipe pipe) : V2_Tube(pipe)
{
    public override (int X, int Y) GetTail() => StepTo(3);
}
