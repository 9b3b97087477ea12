namespace Kelmo.Games.GiraGira;

/// <summary>
/// Tells a turn what became of the things that a finger carries. A thing that belongs somewhere and was let go elsewhere just goes
/// home; one that belongs nowhere is wrong.
/// </summary>
public class DragDropController(IEnumerable<SceneObject> items) : Component
{
    /// <summary>Whether it was right, and else where the thing lay before.</summary>
    public Action<bool, Vector2>? OnItemDropped;

    /// <summary>What belongs nowhere is also wrong when it is let go beside all places.</summary>
    protected virtual bool MissIsWrong => true;

    protected override void OnFirstFrame()
    {
        foreach (SceneObject item in items)
        {
            DragPiece piece = item.Get<DragPiece>();
            piece.onTaken += () => OnItemDropped?.Invoke(true, default);
            if (piece.Goal is not null) continue;
            piece.missIsWrong = MissIsWrong;
            piece.onRefused += () => OnItemDropped?.Invoke(false, item.Parent!.ToWorld(piece.Home));
        }
    }
}

/// <summary>For a single picture that is brought to its place: letting it go beside that is no answer.</summary>
public sealed class DragDropControllerTwo(IEnumerable<SceneObject> items) : DragDropController(items)
{
    protected override bool MissIsWrong => false;
}
