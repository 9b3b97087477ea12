namespace Kelmo.Games.VIdazera3;

/// <summary>Six animals in a half circle before the ramp; Noah has his list.</summary>
static class GameScene
{
    const string Name = "Zozuvor3_Gameplay";

    public static void Build(Scene scene)
    {
        OD_GameController game = null!;
        OD_AnimalButtonBehaviour[] animals = [.. Guest.All.Select((guest, i) => new OD_AnimalButtonBehaviour(guest, () => game.PlayerClickButton(i)))];
        var light = new SceneObject("Light", at: Pictures.Door) { new Image(Pictures.DoorLight) };
        light.Alpha = 0;
        var noah = new Person(Pictures.Noah, at: (232, -112), scale: 1.4f, also: [Gesture.Wave, Gesture.Cheer]);
        game = new OD_GameController
        {
            animalsButtons = animals, timerText = new Label("", Plate.Style), lifesImage = TopRow.Hearts(OD_GameController.Lives), list = new NoahsList(at: (-262, 226)), shineArcaMeio = light, noah = noah.View,
            gameplayTip1 = new TurnSign("Listen", Icon.Ear, Plum, Texts.Get("listen"), Sounds.Effect("pop")),
            gameplayTip2 = new TurnSign("Your turn", Icon.Hand, Olive, Texts.Get("your-turn"), Sounds.Effect("sparkle")),
            wrongSequencePopUp = Missed("wrong", Why.Heart), wrongTimePopUp = Missed("late", Why.Time),
            youWinPanel = new EndPanel(Texts.Get("won"), Texts.Get("won.text"), next: () => Scenes.Load("VIdazera3_Victory"), shows: LastPicture.Aboard()),
            youLosePanel = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => Scenes.Load(Name), leave: () => Scenes.Load(TopRow.Menu), why: LastPicture.StuckInDoor()),
            acertouCor = Sounds.Effect("star"), errouCor = Sounds.Effect("knock"),
            acertouSequencia = Sounds.Effect("right"), errouSequencia = Sounds.Effect("wrong"), gameOverTempo = Sounds.Effect("time-up"),
        };
        scene.Add(ArkFoot.Land());
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(ArkFoot.Music, ArkFoot.MusicVolume) },
            light, game.list,
            noah,
            new SceneObject("Animals") { animals },
            new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(animals, () => game.Listens, together: true) },
            new Canvas("Game")
            {
                game, TopRow.Pause(Name), game.lifesImage, TopRow.Clock(game.timerText), game.gameplayTip1, game.gameplayTip2,
                game.youWinPanel, game.youLosePanel, game.wrongSequencePopUp, game.wrongTimePopUp,
            });

        EndPanel Missed(string text, Picture reason) =>
            new(Texts.Get(text), Texts.Get(text + ".text"), next: () => game.CallStartNextRoundRoutine(), why: new Why(reason, Pictures.Noah));
    }
}
