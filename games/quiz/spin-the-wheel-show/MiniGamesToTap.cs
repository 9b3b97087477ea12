namespace Kelmo.Games.GiraGira;

/// <summary>Something on the stage that can be chosen.</summary>
public sealed class ClickItem : Component
{
    public required bool IsCorrect;

    /// <summary>Comes when it was the right choice.</summary>
    public required SceneObject Halo;
}

/// <summary>One tap on one of several pictures decides the turn.</summary>
public class MiniGameClickToSelect : MiniGameBase
{
    public void OnGameClicked(ClickItem item)
    {
        if (!IsPlaying) return;
        if (!item.IsCorrect)
        {
            LoseAt(item.Object.WorldPosition);
            return;
        }
        item.Halo.Active = true;
        item.Halo.Alpha = 0;
        item.Halo.FadeTo(1, 1);
        item.Object.PunchScale(new Vector2(0.15f), 0.6f, vibrato: 4);
        VictoryRoutine();
    }
}

/// <summary>The same with shadows: which one belongs to the thing in the light?</summary>
public sealed class MiniGameQualASombra : MiniGameClickToSelect
{
    public void OnOptionSelected(ClickItem item) => OnGameClicked(item);
}
