namespace Kelmo.App;

/// <summary>
/// Who crosses the land quickly doesn't take it along: what lies more than a row beyond the edge makes room for what comes. It is
/// painted again just before it is seen.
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
            else if (near.Remove(piece)) Scenes.LeaveBehind(piece);
    }
}
