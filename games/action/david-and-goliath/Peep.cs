namespace Kelmo.Games.DaviEGolias;

/// <summary>Comes up from behind a wall when it is shown, and goes down again before its time is over.</summary>
sealed class Peep(float seconds, float depth) : Component
{
    const float Moving = 0.25f;

    protected override void OnEnabled()
    {
        Object.StopTweens();
        Object.Y = -depth;
        Object.SlideTo(Vector2.Zero, Moving, Ease.OutBack);
        Object.SlideTo(new Vector2(0, -depth), Moving, Ease.InQuad).After(seconds - Moving);
    }
}
