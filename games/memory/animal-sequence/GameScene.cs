/*
 * Builds the scene in which the game is played: the constructor makes the animals and the
 * controller with its panels, and All lays them out. A tap on an animal goes with its index to
 * PlayerClickButton, while Listens and NextOfSequence of the same controller steer the idle help.
 * Each Build makes a new GameScene, so a retry from the lost panel starts with full lives.
 */
namespace Kelmo.Games.VIdazera3;

/// <summary>Six animals in a half circle before the ramp; Noah has his list.</summary>
sealed class GameScene
{
    /// <summary>
    /// Must equal the key in AnimalSequence.Scenes, for the retry loads the scene by it.
    /// </summary>
    const string Name = "Zozuvor3_Gameplay";

    readonly Person noah = new(Pictures.Noah, at: (232, -112), scale: 1.4f, also: [Gesture.Wave, Gesture.Cheer]);
    readonly SceneObject light = new("Light", at: Pictures.Door) { new Image(Pictures.DoorLight) };
    readonly OD_AnimalButtonBehaviour[] animals;
    readonly OD_GameController game;

    GameScene()
    {
        light.Alpha = 0;
        // i is the animal's number in Guest.All, in animalsButtons and in the called order, so
        // these must keep the same sequence. The field game is still null here and is read only at
        // a tap.
        animals = [.. Guest.All.Select((guest, i) => new OD_AnimalButtonBehaviour(guest, () => game!.PlayerClickButton(i)))];
        game = new()
        {
            animalsButtons = animals, noah = noah.View, shineArcaMeio = light, list = new(at: (-262, 226)),
            timerText = new("", Plate.Style), lifesImage = TopRow.Hearts(OD_GameController.Lives),
            gameplayTip1 = new TurnSign("Listen", Icon.Ear, Plum, Texts.Get("listen"), Sounds.Effect("pop")),
            gameplayTip2 = new TurnSign("Your turn", Icon.Hand, Olive, Texts.Get("your-turn"), Sounds.Effect("sparkle")),
            wrongSequencePopUp = Missed("wrong", Why.Heart), wrongTimePopUp = Missed("late", Why.Time),
            youWinPanel = new EndPanel(Texts.Get("won"), Texts.Get("won.text"), next: () => Scenes.Load("VIdazera3_Victory"), shows: LastPicture.Aboard()),
            youLosePanel = new EndPanel(
                Texts.Get("lost"), Texts.Get("lost.text"),
                again: () => Scenes.Load(Name), leave: () => Scenes.Load(TopRow.Menu), why: LastPicture.StuckInDoor()),
            acertouCor = Sounds.Effect("star"), errouCor = Sounds.Effect("knock"),
            acertouSequencia = Sounds.Effect("right"), errouSequencia = Sounds.Effect("wrong"), gameOverTempo = Sounds.Effect("time-up"),
        };
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        .. ArkFoot.Land(),
        new SceneObject("Music") { new BackgroundMusic(ArkFoot.Music, ArkFoot.MusicVolume) },
        light, game.list, noah,
        new SceneObject("Animals") { animals },
        new SceneObject("Help", order: 5)
        {
            IdleHelp.HowToChoose(animals, () => game.Listens, together: true, right: () => game.NextOfSequence),
        },
        new Canvas("Game")
        {
            game, TopRow.Pause(Name), game.lifesImage, TopRow.Clock(game.timerText), game.gameplayTip1, game.gameplayTip2,
            game.youWinPanel, game.youLosePanel, game.wrongSequencePopUp, game.wrongTimePopUp,
        },
    ];

    /// <summary>
    /// Called while game is still being built, so again must stay a lambda that reads the field at
    /// the tap. "late" leads to the texts "late" and "late.text".
    /// </summary>
    EndPanel Missed(string text, Picture reason) =>
        new(Texts.Get(text), Texts.Get(text + ".text"), again: () => game.CallStartNextRoundRoutine(), leave: () => Scenes.Load(TopRow.Menu), why: new Why(reason, Pictures.Noah));
}
