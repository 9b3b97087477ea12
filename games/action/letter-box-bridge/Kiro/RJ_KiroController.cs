namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>
/// Walks Kiro as long as an arrow is held. On a bank the view stands still and he moves through it; on a bridge it goes along with
/// him. Who carries a box sees the gap that it is for.
/// </summary>
public sealed class RJ_KiroController : Component
{
    /// <summary>Units of the screen a second.</summary>
    public float speed = 290;

    /// <summary>Between these two the view goes along. One of each for every stage, like all limits.</summary>
    public required float[] leftLimit, rigthLimit;

    /// <summary>Further than this he doesn't walk.</summary>
    public required float[] extremeLeft, extremeRigth;

    /// <summary>So far the view can look ahead, from how far beyond it comes at first, and how quickly it does so.</summary>
    const float Gap = 640, OtherSide = 900, Pace = 1.7f;

    /// <summary>Kiro never leaves the screen for it.</summary>
    const float Edge = 500;

    /// <summary>The view is so far ahead of its usual place: at first it shows the sunny side.</summary>
    public float Ahead { get; private set; } = OtherSide;

    RJ_Kiro Kiro => Get<RJ_Kiro>();

    static int Stage => RJ_GameManager.instance.idLevel;

    public void moveLeft() => Move(-1);

    public void moveRight() => Move(1);

    /// <summary>The bridge has grown.</summary>
    public void ReachTo(float x) => rigthLimit[Stage] = extremeRigth[Stage] = x;

    protected override void OnFirstFrame() => OnAfterFrame();

    protected override void OnAfterFrame()
    {
        float x = Object.X;
        if (!RJ_UIController.instance.moving) x = Math.Clamp(x, leftLimit[Stage], rigthLimit[Stage]);
        x -= Valley.Seen;
        if (RJ_GameManager.instance.isPlaying) Ahead = Smooth.Approach(Ahead, Kiro.carrying ? Math.Clamp(Object.X + Edge - x, 0, Gap) : 0, Pace);
        Camera.Position = new Vector2(x + Ahead, 0);
    }

    void Move(int way)
    {
        if (Time.Delta == 0 || !RJ_GameManager.instance.isPlaying) return;
        if (RJ_UIController.instance.moving) return;
        Kiro.Look(way);
        float x = Object.X;
        if (!Kiro.canMove || (way < 0 ? x < extremeLeft[Stage] : x > extremeRigth[Stage])) return;
        Object.X += way * speed * Time.Delta;
        Kiro.Walk();
    }
}
