namespace Kelmo.Games.SauloJesus2;

/// <summary>The lantern fills the screen's height. On the left the lamp maker holds ready what comes next, on the right the picture opens.</summary>
static class GameScene
{
    const float Foot = -322, Ground = -264;

    /// <summary>The film's scenes that are hidden behind the covers, and told afterwards.</summary>
    static readonly float[] hidden = [2 / 6f, 4 / 6f, 5 / 6f];

    /// <summary>The last lantern is quicker, so it has fewer colours again.</summary>
    static readonly int[] colours = [3, 4, 3];

    public static void Build(Scene scene)
    {
        ESJ2_GameManager game = ESJ2_GameManager.instance;
        int level = game.levelIndex;
        ESJ2_UIController ui = null!;
        ESJ2_LevelController points = null!;
        var move = new FirstMove(() => game.isPlaying);
        Image bottom = new(), middle = new(), top = new();
        SignedColour[] glass = [.. Pictures.Colours.Take(colours[level])];
        var board = new ESJ2_Game
        {
            colors = glass, fPieceEx = bottom, sPieceEx = middle, tPieceEx = top, move = move, onTriple = triple => points.MakeAPoint(glass[triple.Colour]),
            moveSound = Sounds.Effect("tick"), makePoint = Sounds.Effect("sparkle"),
        };
        Person maker = new(Pictures.LampMaker, at: (-440, Ground), scale: 1.6f, also: [Gesture.Cheer]), kiro = new(Cast.Kiro, at: (424, Ground), scale: 1.6f, also: [Gesture.Cheer]);
        var street = new Street();
        Picture story = ThemeBook.Now.StillAt(hidden[level]);
        var picture = new HiddenPicture(Material.Glass.Of(story), 4, 4, at: (424, 206), scale: 0.305f, colour: Plum);
        points = new ESJ2_LevelController(picture, street) { People = [maker.View, kiro.View] };

        var left = new Label("", Ui.Title(84));
        ui = new ESJ2_UIController
        {
            pointGO = new SceneObject("Points", at: (560, 24), active: false) { left, new PopIn() }, pointText = left, begin = board.SpawnPiece,
            tutorialGO = ESJ2_Tutorial.Build(() => ui.CloseTutorial()),
            historyGO = new SceneObject("History", active: false) { new StoryPages([Texts.Story("story")[level]], [StoryPages.Shot(story)], () => ui.CloseHistory(), canGoBack: false) },
            defeatGO = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => ui.RestartGame(), leave: () => ui.QuitGame(), why: LastPicture.Stuffed()),
            wonGame = Sounds.Effect("cheer"), loseGame = Sounds.Effect("harp-down"),
        };
        scene.Add(
            street, maker, kiro,
            new Prop(Indoors.Counter(Chestnut)),
            new Prop(Pictures.Next, at: (-284, 76))
            {
                new SceneObject("First", at: (0, 0.5f * Pictures.Cell)) { bottom }, new SceneObject("Second", at: (0, 1.5f * Pictures.Cell)) { middle }, new SceneObject("Third", at: (0, 2.5f * Pictures.Cell)) { top },
            },
            new Prop(Pictures.Frame, at: picture.Position), picture,
            new Prop(Pictures.Board, at: (0, Foot)),
            new SceneObject("Board", at: (0, Foot)) { move, points, board },
            Moth(-170, 250, 0), Moth(200, 120, 2), Moth(262, -30, 4),
            new Prop(Pictures.HangingLamp(SignedColour.Green), at: (-648, 70), scale: 1.5f) { new Sway(2, 3.4f) }, new Prop(Pictures.HangingLamp(SignedColour.Red), at: (656, -120), scale: 1.5f) { new Sway(2, 2.9f) },
            new Canvas("Hud")
            {
                ui, TopRow.Pause(() => ui.PauseGame()), ui.pointGO,
                Control("Left", -560, new RoundButton(Icon.Left, Denim, board.MoveToTheLeft, radius: 60) { Key = Key.Left, Sound = null }),
                Control("Right", -400, new RoundButton(Icon.Right, Denim, board.MoveToTheRight, radius: 60) { Key = Key.Right, Sound = null }),
                Control("Turn", 400, new RoundButton(Icon.Turn, Apricot, board.RotatePiece, radius: 60) { Key = Key.Up }),
                Control("Swap", 560, new SignButton(Pictures.DrawSwap, Lilac, board.SwitchPieces, radius: 60) { Key = Key.Down }),
                ui.tutorialGO, ui.defeatGO, ui.historyGO, ui.MakePausePanel(),
            });
    }

    static SceneObject Control(string name, float x, Button button) => new(name, at: (x, -284)) { button };

    static SceneObject Moth(float x, float y, float offset) => new("Moth", at: (x, y))
    {
        new Swing { Horizontal = 46, Vertical = 22, Frequency = 1.3f, Offset = offset }, new Flipbook((Pictures.Moth[0], 0.09f), (Pictures.Moth[1], 0.09f)),
    };
}
