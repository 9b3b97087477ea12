using PlayerScripts;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>Where it goes down ahead of Kiro the view sinks: nobody has to jump without seeing where he will land.</summary>
sealed class Foresight(PlayerCollider kiro, LevelMap map) : CameraFollow
{
    /// <summary>Places ahead of him, and so many below his soles that the usual view no longer shows.</summary>
    const int Ahead = 9, Deep = 2;

    /// <summary>How high he stands, or will in a moment.</summary>
    int stands = Course.Ground;

    /// <summary>How high he stood last.</summary>
    int stood = Course.Ground;

    protected override FocusArea MakeFocus()
    {
        const float UnderSoles = 0.8f;
        return new(m_target.Bounds, m_focusArea, m_shouldCameraFollowVertical, m_lookDown) { LowPoint = _ => stands - UnderSoles };
    }

    protected override void OnFrame()
    {
        const float Sole = 0.3f;                                      // a board that moves carries him between two heights
        KeepHeadInSight();
        if (!kiro.CanAct || !(kiro.grounded || kiro.IsFalling)) return;
        Vector2 at = kiro.Object.WorldPosition;
        int x = (int)at.X, soles = (int)(at.Y + Sole), below = kiro.grounded ? soles : map.Floor(x, soles);
        if (below == 0) return;                                       // in a jump over water the view rests
        stands = below;
        if (kiro.grounded) stood = below;
        bool isAbove = stood - below >= Deep || GoesDown(x);            // on the way down, too, until he has landed
        if (isAbove != m_lookDown) SetCameraPoint(isAbove);
    }

    /// <summary>However fast he flies up.</summary>
    void KeepHeadInSight()
    {
        const float Plume = 0.4f;
        if (m_focus is not null) m_verticalOffset = MathF.Max(0, m_target.Bounds.Most.Y + Plume - Camera.HalfHeight - m_focus.m_center.Y);
    }

    /// <summary>As far as the next wall.</summary>
    bool GoesDown(int x)
    {
        int side = kiro.isFlipped ? -1 : 1;
        for (int i = 0; i <= Ahead && !map.IsSolid(x, stands); i++, x += side)
            if (map.Floor(x, stands) <= stands - Deep) return true;
        return false;
    }
}
