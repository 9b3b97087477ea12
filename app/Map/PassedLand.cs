namespace Kelmo.App;

/// <summary>
/// Who crosses the land doesn't take it along: the pictures of what lies more than a row beyond the edge are given back. They are
/// painted again just before they are seen.
/// </summary>
/// <param name="pieces">Rows of land, and what stands on them.</param>
sealed class PassedLand(SceneObject[] pieces) : Component
{
    readonly HashSet<SceneObject> near = [];

    protected override void OnFrame()
    {
        float reach = Camera.ScreenSize.Y / 2 + 2 * Art.ThemeMap.RowHeight;
        foreach (SceneObject piece in pieces)
            if (MathF.Abs(piece.Y - Camera.Position.Y) < reach) near.Add(piece);
            else if (near.Remove(piece)) Scenes.Forget(piece);
    }
}
