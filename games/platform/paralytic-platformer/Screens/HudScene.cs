/*
 * Builds the layer over the level and ties it to JCP_HudManager, which gets clock, hearts, buttons
 * and panels as fields and then changes them in each frame. The manager is made first, because
 * buttons and panels take its methods as their actions.
 */
namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Lies over the level: buttons to steer, hearts, clock, and the panels of both ends.</summary>
static class HudScene
{
    static readonly AudioClip rest = Sounds.Music("lullaby", new Dress(Shift: -2));

    public static void Build(Scene scene)
    {
        var clock = new Label("", Plate.Style);
        var ranking = new JCP_RankingManager();
        // Hearts stand at 120, 60 and 0, so Heart1 is the right one and goes first. The lost
        // hearts lie beneath at the same places and show once one is gone.
        SceneObject[] hearts = [.. Enumerable.Range(0, 3).Select(i => new Prop(Ui.Heart, at: (120 - i * 60, 0), name: "Heart"))];
        var hud = new JCP_HudManager { Timer = clock, Ranking = ranking, Heart1 = hearts[0], Heart2 = hearts[1], Heart3 = hearts[2], GameOverClip = rest };
        // The player is looked up when asked for, not now, since the game may not be there yet.
        hud.BoxBtn = new SteerButtons(
            () => JCP_GameController.Instance?.m_player?.m_controller, hud.OnLeftPressBtn, hud.OnRightPressBtn, hud.OnJumpPressBtn,
            (button, act) => new JCP_ButtonInputs(button, act));
        hud.LifeGameOver = new EndPanel(
            Texts.Get("over"), Texts.Get("over.text"),
            again: hud.HandleRestartGame, leave: () => Scenes.Load("JesusCuraParalitico1Main"), why: LastPicture.Resting());
        scene.Add(new Canvas("Hud")
        {
            hud,
            hud.BoxBtn,
            TopRow.Pause("Game"),
            new SceneObject("Hearts", at: Place.TopLeft(150, 54)) { from i in Enumerable.Range(0, 3) select new Prop(Ui.LostHeart, at: (i * 60, 0)), hearts },
            TopRow.Clock(clock),
            hud.LifeGameOver,
            new BestTimes(ranking, hud.OnCloseRanking),
        });
    }
}
