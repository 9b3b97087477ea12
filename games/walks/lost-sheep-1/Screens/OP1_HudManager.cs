/*
 * Runs the display over a stage and passes the player's input on. Show keeps the caller's
 * dispatcher and adds the HUD scene; from then on OnFrame writes lives and time into the labels
 * and emits the cross's direction as move events. The Handle methods hide the buttons and open the
 * balloon or an end panel, and the OnClick methods leave the decision to OP1_GameManager.
 */
using Kelmo.Games.OvelhaPerdida1.Events;

namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>What lies over the ravine: arrows, hearts, clock and the panels at a stage's end.</summary>
public sealed class OP1_HudManager : Component
{
    static readonly PerRun<EventDispatcher> s_eventDispatcher = new(() => new EventDispatcher());

    public required OP1_BaloonMenu m_baloonMenu;

    public required Label Timer_txt, Life_txt;

    public required SceneObject LifeOverMenu, TimeOverMenu, NextStageMenu, Btns;

    public required SteerCross cross;

    public required FoundRow sheep;

    /// <summary>None while a stage opens.</summary>
    public static OP1_HudManager? Instance => Scenes.Find<OP1_HudManager>();

    public static void Show(EventDispatcher dispatcher)
    {
        // Set before the scene is added, so that the HUD's frames emit into the caller's
        // dispatcher and not into the default one.
        s_eventDispatcher.Value = dispatcher;
        Scenes.Add("HUD");
    }

    public void HandleTimeDeath() => ShowEnd(TimeOverMenu);

    public void HandlePlayerDeath() => ShowEnd(LifeOverMenu);

    public void HandleSheepFound()
    {
        sheep.FindNext();
        Btns.Active = false;
        // The game may have ended while the balloon spoke: the buttons return only if a manager
        // exists and its game still runs.
        m_baloonMenu.Show(() => Btns.Active = OP1_GameManager.Found is { GameRunning: true });
    }

    public void HandleNextStage() => (Btns.Active, NextStageMenu.Active) = (false, true);

    public void OnClickRestartGame() => OP1_GameManager.instance.RestartGame();

    public void OnClickCloseGame() => OP1_GameManager.instance.CloseGame();

    public void OnClickNextStage()
    {
        // Level 0 leads on to the next stage, level 1 and above to the victory.
        if (OP1_GameManager.instance.Level > 0) OP1_GameManager.instance.MoveToVictory();
        else OP1_GameManager.instance.LoadNextStage();
    }

    protected override void OnFrame()
    {
        if (OP1_GameManager.Found is null) return;
        Life_txt.Text = $"{OP1_PlayerController.Life}";
        Timer_txt.Text = OP1_Timer.GetTimeFormat();
        // Each axis is told by itself: a slanting direction emits two events in one frame, a
        // resting cross none.
        if (cross.Way.X != 0) s_eventDispatcher.Value.Emit(new HorizontalMove { Direction = cross.Way.X });
        if (cross.Way.Y != 0) s_eventDispatcher.Value.Emit(new VerticalMove { Direction = cross.Way.Y });
    }

    void ShowEnd(SceneObject panel)
    {
        OP1_GameManager.instance.PlayGameOverSound();
        (Btns.Active, panel.Active) = (false, true);
    }
}
