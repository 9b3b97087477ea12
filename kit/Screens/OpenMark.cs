namespace Kelmo;

/// <summary>
/// Remembers that a screen lies over the present one, so that there is only one of its kind. The screen goes with the
/// scene that it was opened over, and the mark goes with it: nothing can leave it set for good.
/// </summary>
internal sealed class OpenMark
{
    Scene? over;
    SceneLoad? overNext;

    public bool IsSet => overNext is { IsDone: false } || ((overNext?.Scene ?? over) is Scene below && below == Scenes.Active);

    /// <summary>Who asks for it while another scene is on its way will see it over that one.</summary>
    public void Set() => (over, overNext) = (Scenes.Active, World.Current.Scenes.Next);

    public void Clear() => (over, overNext) = (null, null);
}
