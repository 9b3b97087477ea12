/*
 * Listens to the game's dispatcher and changes the HUD accordingly; it also sends back the restart
 * of a yard and the end of the game. Show is the way in: it takes over the dispatcher, then adds
 * the HUD scene, whose manager subscribes in OnCreated.
 */
namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>What lies over the land: clock, planks, messages, a new beginning for a yard, and the white at the end.</summary>
public sealed class OP2_HudManager : Component
{
    static readonly PerRun<EventDispatcher> s_dispatcher = new(() => new EventDispatcher());

    int found;

    public required Label m_timerText;

    public required SceneObject m_restartPuzzleButton, m_gameLosePanel;

    public required FoundRow planks;

    public required Notice notice;

    public required Cover m_whiteTransition;

    /// <summary>Those of the game below.</summary>
    public static EventDispatcher Events => s_dispatcher.Value;

    public static void Show(EventDispatcher dispatcher)
    {
        // Must come before the scene is added, or the HUD would listen to the wrong dispatcher.
        s_dispatcher.Value = dispatcher;
        Scenes.Add("HUD");
    }

    /// <summary>
    /// The yard is reset under full white, so nobody sees box and shepherd jump.
    /// </summary>
    public void OnRestartPuzzleClicked() => m_whiteTransition.FadeTo(1, 0.6f).Then(() =>
    {
        Events.Emit(new OnPuzzleRestart());
        m_whiteTransition.FadeTo(0, 0.6f);
    });

    protected override void OnCreated()
    {
        Events.Subscribe<OnPuzzleEnter>(_ =>
        {
            // Else a fade-out still running from the last exit could end by switching off the
            // button just shown.
            m_restartPuzzleButton.StopTweens();
            (m_restartPuzzleButton.Active, m_restartPuzzleButton.Alpha) = (true, 0);
            m_restartPuzzleButton.FadeTo(1, 1);
        });
        Events.Subscribe<OnPuzzleExit>(_ =>
        {
            m_restartPuzzleButton.FinishTweens();
            m_restartPuzzleButton.FadeTo(0, 1).Then(() => m_restartPuzzleButton.Active = false);
        });
        Events.Subscribe<OnPlankCollected>(plank =>
        {
            planks.FindNext();
            // Raised before the notice is shown, so its small bridge already holds this plank: 1
            // at the first.
            found++;
            if (plank.Message != "") notice.Show(found, plank.Message);
        });
        Events.Subscribe<OnBridgeReached>(bridge =>
            notice.Show(bridge.PlankCount, $"{bridge.Message.UpperMessage} {bridge.Message.LowerMessage}", bridge.Message.Title));
        Events.Subscribe<OnFinalAnimation>(final =>
        {
            // With 5 seconds left to hear and an animation of 2, this is 3, and the game ends
            // after 5. Without a notice it is 0.
            float untilRead = MathF.Max(0, notice.Left - final.Duration);
            m_whiteTransition.FadeTo(1, final.Duration, Ease.InQuad).After(untilRead).Then(() => Events.Emit(new OnGameEnd()));
        });
        Events.Subscribe<OnUpdateTime>(time => m_timerText.Text = ClockText.Short(time.RemainingSeconds));
        Events.Subscribe<OnGameLose>(_ => m_gameLosePanel.Active = true);
    }
}
