namespace Kelmo.Games.Videira2;

/// <summary>A place of the board. What lies in it leads on to its neighbours.</summary>
public sealed class V2_Slot(int x, int y) : Component
{
    const float Seconds = 0.2f;

    static readonly (int, int) nowhere = (-1, -1);

    public (int X, int Y) Id => (x, y);

    /// <summary>The water leaves the board here.</summary>
    public bool IsFinal { get; init; }

    public bool HasGrape { get; init; }

    /// <summary>Its own tube, which stays as it is.</summary>
    public V2_Tube? Fixed { get; init; }

    /// <summary>Takes the child's tubes; none where a tube is fixed.</summary>
    public DropPlace? Place { get; init; }

    /// <summary>A tube is held over it: it lights up.</summary>
    public Func<bool> IsUnderTube { get; init; } = () => false;

    bool isLit;
    Tween? light;

    public V2_Tube? Tube => Fixed ?? (Place is { Held: [DragPiece piece, ..] } ? piece.Object.Get<V2_Tube>() : null);

    public (int X, int Y) GetNextId() => Tube is V2_Tube tube ? Beside(tube.GetHead()) : nowhere;

    public (int X, int Y) GetPreviousId() => Tube is V2_Tube tube ? Beside(tube.GetTail()) : nowhere;

    /// <summary>The other one's tube has an end that points here.</summary>
    public bool IsConnectedTo(V2_Slot other) => other.GetPreviousId() == Id || other.GetNextId() == Id;

    /// <summary>The neighbours to which water can go from here.</summary>
    public List<V2_Slot> GetConnections(V2_LevelGrid grid) =>
        [.. new[] { GetNextId(), GetPreviousId() }.Select(id => grid[id]).OfType<V2_Slot>().Where(IsConnectedTo)];

    protected override void OnFrame()
    {
        if (IsUnderTube() == isLit) return;
        isLit = !isLit;
        light?.Stop();
        light = Get<Image>().TintTo(isLit ? Coral : SkiaSharp.SKColors.White, Seconds);
        if (isLit) Object.PunchScale(new Vector2(0.15f), Seconds);
    }

    (int, int) Beside((int X, int Y) step) => (x + step.X, y + step.Y);
}
