using SkiaSharp;

namespace Kelmo.Games.SauloJesus2;

/// <summary>
/// The lantern is higher than the screen, so that its panes are large. On the left the lamp maker holds ready what comes next, on
/// the right its light shows the picture on a wall.
/// </summary>
sealed class GameScene
{
    const float ButtonRow = -284;

    /// <summary>The middle of the lantern's foot.</summary>
    static readonly Vector2 foot = new(-120, -334);

    /// <summary>The film's scenes that the light shows, and that are told afterwards; and where their people stand.</summary>
    static readonly (float Scene, float Middle)[] hidden = [(2 / 6f, 200), (4 / 6f, 130), (5 / 6f, 20)];

    /// <summary>The last lantern is quicker, so it has fewer colours again.</summary>
    static readonly int[] colours = [3, 4, 3];

    static readonly Picture counter = Indoors.Counter(Straw);

    readonly ESJ2_GameManager game = ESJ2_GameManager.instance;
    readonly Person maker = new(Pictures.LampMaker, at: (-535, -222), scale: 1.35f, also: [Gesture.Cheer]),
        kiro = new(Cast.Kiro, at: (226, -346), scale: 1.3f, also: [Gesture.Cheer]);
    readonly LanternLight light = new();
    readonly Image[] next = [new(), new(), new()];
    readonly Label count = new("", new TextStyle(54, Cocoa, Weight.Bold));
    readonly Picture story;
    readonly HiddenPicture picture;
    readonly FirstMove move;
    readonly ESJ2_Game board;
    readonly ESJ2_LevelController points;
    readonly ESJ2_UIController ui;
    readonly Landing landing;
    readonly SceneObject left, right, turn, swap;
    readonly PressHere leads;

    GameScene()
    {
        var (scene, middle) = hidden[game.levelIndex];
        story = ThemeBook.Of(AppConstants.Theme.saulo).StillAt(scene);
        Picture near = PictureParts.Part(story, SKRect.Create(middle - 312, -219, 624, 520));
        picture = new(near, 4, 4, at: (386, 138), scale: Pictures.WallWidth / near.Bounds.Width, colour: Pictures.Shadow);
        move = new(() => game.isPlaying);
        board = new()
        {
            colors = [.. Pictures.Colours.Take(colours[game.levelIndex])], fPieceEx = next[0], sPieceEx = next[1], tPieceEx = next[2],
            move = move, onTriple = Shine,
            moveSound = Sounds.Effect("tick"), makePoint = Sounds.Effect("sparkle"),
        };
        points = new(picture, light) { People = [maker.View, kiro.View] };
        landing = new(board);
        left = Control("Left", -568, new RoundButton(Icon.Left, Denim, board.MoveToTheLeft, radius: 60) { Key = Key.Left, Sound = null });
        right = Control("Right", -430, new RoundButton(Icon.Right, Denim, board.MoveToTheRight, radius: 60) { Key = Key.Right, Sound = null });
        turn = Control("Turn", 424,
            new SignButton(Pictures.DrawTurning, Apricot, board.RotatePiece, radius: 61) { Key = Key.Up }, new Ahead(board, turns: true));
        swap = Control("Swap", 566,
            new SignButton(_ => { }, Lilac, board.SwitchPieces, radius: 61) { Key = Key.Down, Sound = null }, new Ahead(board, turns: false));
        leads = new(patience: 0.8f, first: 0.6f, rests: Led.Rests)
        {
            { turn, () => Advises(Advice.Turn) }, { swap, () => Advises(Advice.Swap) }, { left, () => Advises(Advice.Left) }, { right, () => Advises(Advice.Right) },
        };
        board.isLed = () => leads.Shown is not null;
        ui = new()
        {
            pointGO = new SceneObject("Points", at: (566, -134), active: false)
            {
                new PopIn(), new Prop(Pictures.Tag), new SceneObject("Number") { count },
            },
            pointText = count,
            begin = board.Begin,
            tutorialGO = Tutorial(), historyGO = History(), defeatGO = Full(),
            wonGame = Sounds.Effect("cheer"), loseGame = Sounds.Effect("harp-down"),
        };
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        new Prop(Scenery.VillageStreet), new Prop(Pictures.Frame, at: picture.Position), picture, maker,
        new Prop(counter), kiro, new("Cat", at: (330, -182), scale: 0.85f) { Animals.Cat.View(flip: true) },
        Next(), new Prop(Pictures.Board, at: foot), new("Board", at: foot) { move, points, board, landing },
        light,
        new Canvas("Hud")
        {
            ui, TopRow.Pause(() => ui.PauseGame()), ui.pointGO,
            left, right, turn, swap,
            new SceneObject("Help") { leads },
            ui.tutorialGO, ui.defeatGO, ui.historyGO, ui.MakePausePanel(),
        },
    ];

    static SceneObject Control(string name, float x, Button button, Ahead? sign = null)
    {
        var control = new SceneObject(name, at: (x, ButtonRow)) { button };
        if (sign is not null) control.Add(new SceneObject("Sign", at: (0, 4)) { sign });
        return control;
    }

    SceneObject Next() => new Prop(Pictures.Next, at: (-424, 76))
    {
        next.Select((pane, i) => new SceneObject("Next", at: (0, (i + 0.5f) * Pictures.Cell)) { pane }),
    };

    SceneObject Tutorial() => ESJ2_Tutorial.Build(() => ui.CloseTutorial());

    SceneObject History() => new("History", active: false)
    {
        new StoryPages([Texts.Story("story")[game.levelIndex]], [StoryPages.Shot(story)], () => ui.CloseHistory(), canGoBack: false),
    };

    EndPanel Full() => new(Texts.Get("lost"), Texts.Get("lost.text"), again: () => ui.RestartGame(), leave: () => ui.QuitGame(), why: LastPicture.Stuffed());

    /// <summary>Whoever hesitates is led to where the three fit.</summary>
    bool Advises(string button) => game.isPlaying && board.Advice.Next == button;

    void Shine(Triple triple) => points.MakeAPoint(board.colors[triple.Colour], foot + ESJ2_Game.PlaceOf(triple.X, triple.Y));
}
