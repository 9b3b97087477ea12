using EnemyScripts;
using PlayerScripts;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>The camera of a lesson. Where it goes down ahead of Kiro the view sinks: nobody has to jump without seeing where he will land.</summary>
sealed class LessonCamera(PlayerCollider kiro, LevelMap map) : CameraFollow
{
    /// <summary>Places ahead of him, and so many below his soles that the usual view no longer shows.</summary>
    const int Ahead = 7, Deep = 2;

    /// <summary>Where he would land ahead.</summary>
    int landing = Course.Ground;

    /// <summary>How high he stands, or will in a moment.</summary>
    int stands = Course.Ground;

    /// <summary>How high he stood last.</summary>
    int stood = Course.Ground;

    EnemyCollider[] helpers = [];

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        helpers = [.. Scenes.FindAll<EnemyCollider>(hiddenToo: true)];
    }

    protected override FocusArea MakeFocus()
    {
        const float UnderSoles = 1.5f, UnderLanding = 0.7f;          // no lower than needed: else his helmet is always at the upper edge
        return new(m_target.Bounds, m_focusArea, m_shouldCameraFollowVertical, m_lookDown)
        {
            LowPoint = area => MathF.Min((area.m_top + area.m_bottom) / 2, MathF.Max(stands - UnderSoles, landing - UnderLanding + LevelScene.HalfHeight)),
        };
    }

    protected override void OnFrame()
    {
        const float Sole = 0.3f;                                      // a board that moves carries him between two heights
        if (!kiro.CanAct || !(kiro.grounded || kiro.IsFalling)) return;
        Vector2 at = kiro.Object.WorldPosition;
        int x = (int)at.X, soles = (int)(at.Y + Sole), below = kiro.grounded ? soles : map.Floor(x, soles);
        if (below == 0) return;                                       // in a jump over water the view rests
        stands = below;
        if (kiro.grounded) stood = below;
        bool isAbove = stood - below >= Deep || GoesDown(x);            // on the way down, too, until he has landed
        if (isAbove != m_lookDown) SetCameraPoint(isAbove);
    }

    /// <summary>However fast he flies up, and when the view sinks before he does.</summary>
    protected override void OnAfterFrame()
    {
        const float WithPlume = 2.64f;
        base.OnAfterFrame();
        float hidden = m_target.Bounds.Least.Y + WithPlume - Camera.HalfHeight - Camera.Position.Y;
        if (hidden > 0) Camera.Position += new Vector2(0, hidden);
    }

    /// <summary>As far as the next wall, or somebody under a cloud: until that is gone nobody lands behind him, and he is seen whole.</summary>
    bool GoesDown(int x)
    {
        int side = kiro.isFlipped ? -1 : 1;
        for (int i = 0; i <= Ahead && !map.IsSolid(x, stands) && !IsGuarded(x); i++, x += side)
        {
            int floor = Math.Max(Course.Ground, map.Floor(x, stands));
            if (floor > stands - Deep) continue;
            landing = floor;
            return true;
        }
        return false;
    }

    bool IsGuarded(int x)
    {
        foreach (EnemyCollider it in helpers)
            if (it.Object.Active && (int)it.Object.X == x && MathF.Abs(it.Object.Y - stands) < 1) return true;
        return false;
    }
}
