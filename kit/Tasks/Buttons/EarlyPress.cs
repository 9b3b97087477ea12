namespace Kelmo.Games.Generics;

/// <summary>Who presses a little too early, just before the hero lands, is understood all the same.</summary>
public sealed class EarlyPress(Action act) : Component
{
    const float Early = 0.12f;

    float left;

    public void Press()
    {
        left = Early;
        act();
    }

    protected override void OnFrame()
    {
        if (left <= 0) return;
        left -= Time.Delta;
        act();
    }
}
