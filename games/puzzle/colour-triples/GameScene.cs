namespace Kelmo.Games.SauloJesus2;

/// <summary>The lantern is higher than the screen, so that its panes are large. On the left the lamp maker holds ready what comes next, on the right the picture opens.</summary>
static class GameScene
{
    /// <summary>The middle of the lantern.</summary>
    public const float Lantern = -120;

    const float Foot = -334, Ground = -264, Story = 384;

    /// <summary>The buttons from left to right.</summary>
    const float ToLeft = -568, ToRight = -430, Turn = 424, Swap = 566, ButtonRow = -284;

    /// <summary>The picture beside it, against its frame.</summary>
    const float Larger = 1.2f;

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
        Person maker = new(Pictures.LampMaker, at: (-535, Ground), scale: 1.6f, also: [Gesture.Cheer]), kiro = new(Cast.Kiro, at: (Story, Ground), scale: 1.6f, also: [Gesture.Cheer]);
        var street = new Street();
        Picture story = ThemeBook.Of(AppConstants.Theme.saulo).StillAt(hidden[level]);
        var picture = new HiddenPicture(story, 4, 4, at: (Story, 208), scale: 0.305f * Larger, colour: Plum);
        points = new ESJ2_LevelController(picture, street) { People = [maker.View, kiro.View] };

        var left = new Label("", Ui.Title(84));
        ui = new ESJ2_UIController
        {
            pointGO = new SceneObject("Points", at: (566, 8), active: false) { left, new PopIn() }, pointText = left, begin = board.SpawnPiece,
            tutorialGO = ESJ2_Tutorial.Build(() => ui.CloseTutorial()),
            historyGO = new SceneObject("History", active: false) { new StoryPages([Texts.Story("story")[level]], [StoryPages.Shot(story)], () => ui.CloseHistory(), canGoBack: false) },
            defeatGO = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => ui.RestartGame(), leave: () => ui.QuitGame(), why: LastPicture.Stuffed()),
            wonGame = Sounds.Effect("cheer"), loseGame = Sounds.Effect("harp-down"),
        };
        scene.Add(
            street, maker, kiro,
            new Prop(Indoors.Counter(Chestnut)),
            new Prop(Pictures.Next, at: (-424, 76))
            {
                new SceneObject("First", at: (0, 0.5f * Pictures.Cell)) { bottom }, new SceneObject("Second", at: (0, 1.5f * Pictures.Cell)) { middle }, new SceneObject("Third", at: (0, 2.5f * Pictures.Cell)) { top },
            },
            new Prop(Pictures.Frame, at: picture.Position, scale: Larger), picture,
            new Prop(Pictures.Board, at: (Lantern, Foot)),
            new SceneObject("Board", at: (Lantern, Foot)) { move, points, board, new Landing(board) },
            Moth(-480, 60, 0), Moth(150, 40, 2), Moth(196, -120, 4),
            new Prop(Pictures.HangingLamp(SignedColour.Red), at: (656, -120), scale: 1.5f) { new Sway(2, 2.9f) },
            new Canvas("Hud")
            {
                ui, TopRow.Pause(() => ui.PauseGame()), ui.pointGO,
                Control("Left", ToLeft, new RoundButton(Icon.Left, Denim, board.MoveToTheLeft, radius: 60) { Key = Key.Left, Sound = null }),
                Control("Right", ToRight, new RoundButton(Icon.Right, Denim, board.MoveToTheRight, radius: 60) { Key = Key.Right, Sound = null }),
                Control("Turn", Turn, new RoundButton(Icon.Turn, Apricot, board.RotatePiece, radius: 60) { Key = Key.Up }),
                Control("Swap", Swap, new SignButton(Pictures.DrawSwap, Lilac, board.SwitchPieces, radius: 60) { Key = Key.Down }),
                new SceneObject("Help") { IdleHelp.WithButtons([new(ToLeft, ButtonRow), new(ToRight, ButtonRow), new(Turn, ButtonRow), new(Swap, ButtonRow)], () => game.isPlaying) },
                ui.tutorialGO, ui.defeatGO, ui.historyGO, ui.MakePausePanel(),
            });
    }

    static SceneObject Control(string name, float x, Button button) => new(name, at: (x, ButtonRow)) { button };

    static SceneObject Moth(float x, float y, float offset) => new("Moth", at: (x, y))
    {
        new Swing { Horizontal = 46, Vertical = 22, Frequency = 1.3f, Offset = offset }, new Flipbook((Pictures.Moth[0], 0.09f), (Pictures.Moth[1], 0.09f)),
    };
}
