/*
 * Sets up a round to be played: Build makes a Stage, equips its game manager with music, sounds
 * and the two end panels, and then adds the yard and the canvas. The panels have to exist before
 * the canvas is made, because the canvas takes them from the manager's fields.
 */
namespace Kelmo.Games.PauloESilaoNaPrisao2;

static class GameScene
{
    static readonly AudioClip song = Sounds.Music("happy-walk", new Dress(Shift: -4, Pace: 1.1, Lead: "horn", Times: 4)), lost = Sounds.Music("lullaby");

    public static void Build(Scene scene)
    {
        var stage = new Stage();
        PSP2_GameManager game = stage.Game;
        (game.mainMusic, game.gameOverMusic, game.gameOver, game.comemoracao) = (song, lost, Sounds.Effect("harp-down"), Sounds.Effect("party"));
        // Set before the losing panel is made, since the value of game.why is handed to its
        // constructor there.
        game.why = LastPicture.InTheCan();
        game.youLosePanel = new EndPanel(Texts.Get("over"), Texts.Get("over.text"),
            again: () => Scenes.Load("Game"), leave: () => Scenes.Load(ColourBoxes.Main), why: game.why);
        game.youWinPanel = new EndPanel(Texts.Get("won"), Texts.Get("won.text"), next: () => Scenes.Load("Victory"), shows: LastPicture.Sung());
        scene.Add(stage.Land);
        scene.Add(
            new SceneObject("Help", order: 100)
            {
                IdleHelp.HowToChoose(Board.Lanes.Select(BoxIn), () => !game.IsOver, right: () => stage.Nuva.picker.Right is Lane lane ? BoxIn(lane) : null),
            },
            new Canvas
            {
                PSP2_PauseButton.Build(game), stage.Hud,
                new FirstSight(Texts.Get("letters"), Pictures.Letter(Texts.Get("name")[0]),
                    isThere: () => stage.Boxes.HaveLetter, at: Place.BottomRight(330, 60)),
                game.youLosePanel, game.youWinPanel,
            });

        // Asks the boxes for the lane's next one at each call and keeps none itself.
        SceneObject BoxIn(Lane lane) => stage.Boxes.Next(lane).Object;
    }
}
