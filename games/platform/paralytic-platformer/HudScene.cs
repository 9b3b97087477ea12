/*
 * Puts the steering buttons and readouts on one canvas and ties them to a single JCP_HudManager,
 * which Build fills with clock, hearts and ranking. Steer pairs each button with a
 * JCP_ButtonInputs that carries the manager's handler. Both closing panels are built along with
 * the rest: the one for a lost game is kept in hud.LifeGameOver, while the best times start
 * inactive and share their three labels with the JCP_RankingManager.
 */
namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Lies over the level: buttons to steer, hearts, clock, and the panels of both ends.</summary>
static class HudScene
{
    static readonly AudioClip sad = Sounds.Music("lullaby", new Dress(Shift: -2));

    public static void Build(Scene scene)
    {
        var clock = new Label("", Plate.Style);
        var box = new SceneObject("Buttons");
        JCP_RankingManager ranking = new();
        // The first heart is the rightmost: i = 0, 1, 2 gives x = 120, 60, 0. The lost hearts on
        // the canvas take the same three places, so both spacings must change together.
        SceneObject[] hearts = [.. Enumerable.Range(0, 3).Select(i => new Prop(Ui.Heart, at: (120 - i * 60, 0), name: "Heart"))];
        var hud = new JCP_HudManager
        {
            Timer = clock, BoxBtn = box, Ranking = ranking, Heart1 = hearts[0], Heart2 = hearts[1], Heart3 = hearts[2], GameOverClip = sad,
        };
        // Assigned after the initializer because the panel needs a handler of hud, which must
        // exist first.
        hud.LifeGameOver = new EndPanel(Texts.Get("over"), Texts.Get("over.text"), again: hud.HandleRestartGame, leave: () => Scenes.Load("JesusCuraParalitico1Main"));
        box.Add(Steer("Left", Place.BottomLeft(96, 96), Icon.Left, Key.Left, hud.OnLeftPressBtn));
        box.Add(Steer("Right", Place.BottomLeft(266, 96), Icon.Right, Key.Right, hud.OnRightPressBtn));
        box.Add(Steer("Jump", Place.BottomRight(106, 100), Icon.Up, Key.Space, hud.OnJumpPressBtn));
        scene.Add(new Canvas("Hud")
        {
            hud,
            box,
            new SceneObject("Pause", at: Place.TopLeft(60, 56)) { new RoundButton(Icon.Pause, Apricot, Pause, radius: 42) { Key = Key.Escape } },
            new SceneObject("Hearts", at: Place.TopLeft(150, 54)) { from i in Enumerable.Range(0, 3) select new Prop(Ui.LostHeart, at: (i * 60, 0)), hearts },
            new Plate(Icon.Clock, clock, at: Place.TopRight(104, 52)),
            hud.LifeGameOver,
            BestTimes(ranking, hud),
        });
    }

    static void Pause() => PauseModalController.Show("Game", "JesusCuraParalitico1Main");

    static SceneObject Steer(string name, Place at, Icon icon, Key key, Action act)
    {
        // The button's own action is empty on purpose: act goes to JCP_ButtonInputs together with
        // the button, and steering runs through that component.
        var button = new RoundButton(icon, Denim, () => { }, radius: 72) { Key = key, Sound = null };
        return new SceneObject(name, at) { button, new JCP_ButtonInputs(button, act) };
    }

    static SceneObject BestTimes(JCP_RankingManager ranking, JCP_HudManager hud)
    {
        ranking.FirstRank = new Label("", Ui.Reading(460));
        ranking.SecondRank = new Label("", Ui.Reading(460));
        ranking.ThridRank = new Label("", Ui.Reading(460));
        return new SceneObject("Best times", active: false)
        {
            ranking,
            new Curtain(Clear(Cocoa, 0.45f)) { Touchable = true },
            new Panel(680, 440, Texts.Get("best")),
            new PopIn(),
            new SceneObject("First", at: (30, 90)) { ranking.FirstRank },
            new SceneObject("Second", at: (30, 25)) { ranking.SecondRank },
            new SceneObject("Third", at: (30, -40)) { ranking.ThridRank },
            new SceneObject("Next", at: (0, -140)) { new Beckon(), new RoundButton(Icon.Next, Olive, hud.OnCloseRanking, radius: 62) { Once = true, Key = Key.Enter } },
        };
    }
}
