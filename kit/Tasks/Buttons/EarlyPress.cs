namespace Kelmo.Games.Generics;

/// <summary>
/// Keeps a press that comes too early until it is right: who presses just before the hero lands is understood all the same.
/// <code>var jump = new EarlyPress(hero.Jump); new RoundButton(Icon.Jump, Denim, jump.Press)</code>
/// </summary>
public class EarlyPress(Action act) : Component
{
    /// <summary>Who presses so many seconds before he lands means the next jump.</summary>
    public const float JustBefore = 0.12f;

    float left;

    /// <summary>When it is right. Left out, it is tried in every frame: what can't be done yet does nothing.</summary>
    public Func<bool>? Until { get; init; }

    /// <summary>For so many seconds it is kept at most, asked with each press. Then it counts as it came; with 0 at once.</summary>
    public Func<float> For { get; init; } = () => JustBefore;

    public bool IsKept => left > 0;

    public virtual void Press()
    {
        if (!IsKept || Until is null) left = For();                   // who taps on and on doesn't wait for ever
        Try();
    }

    protected override void OnFrame()
    {
        if (!IsKept) return;
        left -= Time.Delta;
        Try();
    }

    protected override void OnDisabled() => left = 0;

    void Try()
    {
        if (Until?.Invoke() == false && IsKept) return;
        if (Until is not null) left = 0;                              // it has been done
        act();
    }
}
