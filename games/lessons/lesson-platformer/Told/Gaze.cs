using Kelmo.Games.LessonPlatformer;

namespace Cinematics;

/// <summary>Turns the view from Kiro to somebody else, comes nearer, and goes back. While he talks with somebody, both are in its middle.</summary>
sealed class Gaze : Component
{
    const float TurnSeconds = 0.8f, PerSecond = 4, ZoomPerSecond = 0.2f;

    /// <summary>The ground stays where it is on the screen.</summary>
    const float Lower = 0.56f;

    /// <summary>So much nearer it is to who talks, and so much further away from a told scene, which needs room.</summary>
    const float ForTalk = 0.17f, ForScene = -0.2f;

    /// <summary>The view's middle over the soles of who talks, as on level ground: on a lookout he doesn't stand with his head behind the words.</summary>
    const float OverSoles = 2.29f;

    SceneObject? at, partner;
    float share, aside, x, near, soles;
    bool isTalk;

    /// <summary>So much nearer, from 0; the view takes its time.</summary>
    public float Zoom { get; set; }

    /// <summary>A scene is told in the talk that goes on.</summary>
    public bool IsWide { get; set; }

    /// <summary>Nobody when the talk is over.</summary>
    public void TalkWith(SceneObject? somebody)
    {
        if (somebody is not null && share == 0) x = Camera.Position.X;
        partner = somebody;
        isTalk |= somebody is not null;
        if (somebody is not null) soles = somebody.WorldPosition.Y;
    }

    float Goal => at is not null ? at.WorldPosition.X + aside : partner is not null ? (partner.WorldPosition.X + Stage.Kiro.Object.X) / 2 : x;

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
        share = Smooth.Towards(share, at is null && partner is null ? 0 : 1, Time.Delta / TurnSeconds);
        isTalk &= share > 0;
        x = Smooth.Approach(x, Goal, PerSecond);
        if (share > 0) Camera.Position = Vector2.Lerp(Camera.Position, new Vector2(x, isTalk ? soles + OverSoles : Camera.Position.Y), Ease.InOutQuad(share));
        float wanted = IsWide ? ForScene + Zoom : partner is null ? Zoom : ForTalk;
        if (near != wanted)
        {
            near = Smooth.Towards(near, wanted, Time.Delta * ZoomPerSecond);
            Camera.HalfHeight = LevelScene.HalfHeight * (1 - near);
        }
        Camera.Position -= new Vector2(0, near * LevelScene.HalfHeight * Lower);
    }
}
