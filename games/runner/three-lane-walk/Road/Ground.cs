namespace Kelmo.Games.CuraDeNaama1;

/// <summary>What lies flat on the ground and passes under Kiro's feet as he walks.</summary>
public abstract class Ground : Component
{
    protected const float Length = 1 / Road.Far + 3;

    /// <summary>So far has he come, in the measure of 1 / near.</summary>
    protected float walked;

    public bool Walking { get; private set; } = true;

    public void StopAnim() => Walking = false;

    public void PlayAnim() => Walking = true;

    protected abstract void Show();

    protected override void OnFirstFrame() => Show();

    protected override void OnFrame()
    {
        CN1_GameManager game = CN1_GameManager.instance;
        if (!Walking || !game.isPlaying) return;
        walked += Road.Pace(CN1_LevelController.Crossing(game.indexLevel)) * Time.Delta;
        Show();
    }
}
