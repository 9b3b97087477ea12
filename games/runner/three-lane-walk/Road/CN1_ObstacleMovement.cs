namespace Kelmo.Games.CuraDeNaama1;

/// <summary>Something that lies in Kiro's way. He bumps into it, or it is passed and counts.</summary>
public sealed class CN1_ObstacleMovement : Approach
{
    /// <summary>It still touches him when it is so much farther away than he is, or nearer.</summary>
    const float Before = 0.03f, Behind = 0.035f;

    /// <summary>Beyond the end of its way it slides out of the picture, fading so that Kiro is seen, and has no more to say.</summary>
    const float OutOfSight = 0.95f;

    /// <summary>The level in which it was made: in the next one it neither counts nor hurts.</summary>
    public int obstacleLevel;

    bool isPassed;

    public int Lane => (int)lane;

    public bool IsDangerous => !isPassed && obstacleLevel == CN1_GameManager.instance.indexLevel && Near < Road.Kiro + Behind;

    /// <summary>Seconds until it is where Kiro is.</summary>
    public float SecondsLeft => (1 / Near - 1 / Road.Kiro) / Road.Pace(timeToCross);

    protected override float From => Road.Far;

    protected override float To => Road.Passed;

    /// <summary>Far away a little larger than it should be: small children must see what comes.</summary>
    protected override float Size(float near) => near < Road.Kiro ? Road.Kiro * MathF.Pow(near / Road.Kiro, 0.75f) : near;

    public void Come(int lane, float seconds, int level)
    {
        obstacleLevel = level;
        for (int i = 0; i < Road.Lanes; i++) Object.Children[i].Active = i == lane;                       // its shadow
        Begin(lane, seconds);
    }

    protected override void OnMoved(float before)
    {
        CN1_KiroCollider kiro = CN1_KiroCollider.instance;
        if (!isPassed && before < Road.Kiro + Behind && Near > Road.Kiro - Before && kiro.Lane == Lane) kiro.Touch(this);
    }

    protected override void OnArrived()
    {
        if (!isPassed && obstacleLevel == CN1_GameManager.instance.indexLevel) CN1_UIController.instance.PassedThroughObstacle();
        isPassed = true;
        Object.Alpha = Math.Clamp((OutOfSight - Near) / (OutOfSight - Road.Passed), 0, 1);
        if (Near is > OutOfSight or < 0) Object.Destroy();
    }
}
