using SkiaSharp;

namespace Kelmo.Games.SauloJesus2;

/// <summary>The lantern is higher than the screen, so that its panes are large. On the left the lamp maker holds ready what comes next, on the right its light shows the picture on a wall.</summary>
static class GameScene
{
    /// <summary>The middle of the lantern.</summary>
    public const float Lantern = -120;

    const float Foot = -334, Story = 386;

    /// <summary>The buttons from left to right.</summary>
    const float ToLeft = -568, ToRight = -430, Turn = 424, Swap = 566, ButtonRow = -284;

    /// <summary>The film's scenes that the light shows, and that are told afterwards; and where their people stand.</summary>
    static readonly (float Scene, float Middle)[] hidden = [(2 / 6f, 200), (4 / 6f, 130), (5 / 6f, 20)];

    /// <summary>The last lantern is quicker, so it has fewer colours again.</summary>
    static readonly int[] colours = [3, 4, 3];

    static readonly Picture counter = Indoors.Counter(Straw);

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
            colors = glass, fPieceEx = bottom, sPieceEx = middle, tPieceEx = top, move = move, onTriple = triple => points.MakeAPoint(glass[triple.Colour], new Vector2(Lantern, Foot) + ESJ2_Game.PlaceOf(triple.X, triple.Y)),
            moveSound = Sounds.Effect("tick"), makePoint = Sounds.Effect("sparkle"),
        };
        Person maker = new(Pictures.LampMaker, at: (-535, -222), scale: 1.35f, also: [Gesture.Cheer]), kiro = new(Cast.Kiro, at: (226, -346), scale: 1.3f, also: [Gesture.Cheer]);
        var light = new LanternLight();
        Picture story = ThemeBook.Of(AppConstants.Theme.saulo).StillAt(hidden[level].Scene), near = PictureParts.Part(story, SKRect.Create(hidden[level].Middle - 312, -219, 624, 520));
        var picture = new HiddenPicture(near, 4, 4, at: (Story, 138), scale: Pictures.WallWidth / near.Bounds.Width, colour: Clear(Mix(Linen, Sand, 0.5f), 0.86f));
        points = new ESJ2_LevelController(picture, light) { People = [maker.View, kiro.View] };

        var count = new Label("", new TextStyle(54, Cocoa, Weight.Bold));
        SceneObject left = Control("Left", ToLeft, new RoundButton(Icon.Left, Denim, board.MoveToTheLeft, radius: 60) { Key = Key.Left, Sound = null }),
            right = Control("Right", ToRight, new RoundButton(Icon.Right, Denim, board.MoveToTheRight, radius: 60) { Key = Key.Right, Sound = null }),
            turn = Changing("Turn", Turn, Apricot, board.RotatePiece, Key.Up, turns: true),
            swap = Changing("Swap", Swap, Lilac, board.SwitchPieces, Key.Down, turns: false);
        swap.Active = level > 0;                                      // one new thing after the other
        SceneObject Changing(string name, float x, SKColor colour, Action change, Key key, bool turns) => new(name, at: (x, ButtonRow))
        {
            new SignButton(turns ? Pictures.DrawTurning : _ => { }, colour, change, radius: 61) { Key = key }, new SceneObject("Sign", at: (0, 4)) { new Ahead(board, turns) },
        };

        var landing = new Landing(board);
        bool Leads(Predicate<int> there) => game.isPlaying && !landing.IsPromising && board.FirstColumn is int column && there(column);
        ui = new ESJ2_UIController
        {
            pointGO = new SceneObject("Points", at: (566, -74), active: false) { new PopIn(), new Prop(Pictures.Tag), new SceneObject("Number") { count } }, pointText = count, begin = board.Begin,
            tutorialGO = ESJ2_Tutorial.Build(() => ui.CloseTutorial()),
            historyGO = new SceneObject("History", active: false) { new StoryPages([Texts.Story("story")[level]], [StoryPages.Shot(story)], () => ui.CloseHistory(), canGoBack: false) },
            defeatGO = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => ui.RestartGame(), leave: () => ui.QuitGame(), why: LastPicture.Stuffed()),
            wonGame = Sounds.Effect("cheer"), loseGame = Sounds.Effect("harp-down"),
        };
        scene.Add(
            new Prop(Scenery.VillageStreet), new Prop(Pictures.Frame, at: picture.Position), picture, maker,
            new Prop(counter), kiro, new SceneObject("Cat", at: (330, -182), scale: 0.85f) { Animals.Cat.View(flip: true) },
            new Prop(Pictures.Next, at: (-424, 76))
            {
                new SceneObject("First", at: (0, 0.5f * Pictures.Cell)) { bottom }, new SceneObject("Second", at: (0, 1.5f * Pictures.Cell)) { middle }, new SceneObject("Third", at: (0, 2.5f * Pictures.Cell)) { top },
            },
            new Prop(Pictures.Board, at: (Lantern, Foot)),
            new SceneObject("Board", at: (Lantern, Foot)) { move, points, board, landing },
            light,
            new Canvas("Hud")
            {
                ui, TopRow.Pause(() => ui.PauseGame()), ui.pointGO,
                left, right,
                turn, swap,
                new SceneObject("Help") { IdleHelp.WithButtons([.. new[] { left, right, turn, swap }.Where(it => it.Active).Select(it => it.Position)], () => game.isPlaying && board.FirstColumn is null) },
                new SceneObject("First move") { new PressHere(first: 0.6f) { { turn, () => Leads(_ => board.rotateDir % 2 == 1) }, { left, () => Leads(column => column < board.sPiece?.x) }, { right, () => Leads(column => column > board.sPiece?.x) } } },
                ui.tutorialGO, ui.defeatGO, ui.historyGO, ui.MakePausePanel(),
            });
    }

    static SceneObject Control(string name, float x, Button button) => new(name, at: (x, ButtonRow)) { button };
}
