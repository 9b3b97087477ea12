namespace Kelmo.Games.PreciosoPresente;

/// <summary>A ribbon of the present, to be pulled off when the time has come.</summary>
public sealed class FitaBehaviour : Component
{
    /// <summary>How it flies away.</summary>
    public required TweenPlayer pull;

    public Action? OnClickCallback;
    public bool IsAlreadyAnimated, CanClick;

    public void Click()
    {
        if (!CanClick) return;
        IsAlreadyAnimated = true;
        pull.Restart();
        OnClickCallback?.Invoke();
    }
}
