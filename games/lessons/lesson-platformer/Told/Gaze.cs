using Kelmo.Games.LessonPlatformer;

namespace Cinematics;

/// <summary>Turns the view from Kiro to somebody else, comes nearer, and goes back.</summary>
sealed class Gaze : Component
{
    const float TurnSeconds = 0.8f, PerSecond = 4, ZoomPerSecond = 0.2f;

    /// <summary>The ground stays where it is on the screen.</summary>
    const float Lower = 0.6f;

    SceneObject? at;
    float share, aside, x, near;

    /// <summary>So much nearer, from 0; the view takes its time.</summary>
    public float Zoom { get; set; }

    float Goal => at is null ? x : at.WorldPosition.X + aside;

    /// <summary>Nobody is Kiro.</summary>
    /// <param name="aside">So far from the middle he is seen, for the sake of others.</param>
    public void Follow(SceneObject? who, float aside = 0)
    {
        (at, this.aside) = (who, aside);
        if (share == 0) x = Goal;
    }

    /// <summary>At once, as nobody sees it.</summary>
    public void Jump(SceneObject? to)
    {
        Follow(to);
        share = to is null ? 0 : 1;
        x = Goal;
    }

    protected override void OnAfterFrame()
    {
        share = Smooth.Towards(share, at is null ? 0 : 1, Time.Delta / TurnSeconds);
        x = Smooth.Approach(x, Goal, PerSecond);
        if (share > 0) Camera.Position = Camera.Position with { X = float.Lerp(Camera.Position.X, x, Ease.InOutQuad(share)) };
        if (near != Zoom)
        {
            World.Current.Camera.PaintInSteps();
            near = Smooth.Towards(near, Zoom, Time.Delta * ZoomPerSecond);
            Camera.HalfHeight = LevelScene.HalfHeight * (1 - near);
        }
        if (near > 0) Camera.Position -= new Vector2(0, near * LevelScene.HalfHeight * Lower);
    }
}
