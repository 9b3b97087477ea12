using Dravon.Mekto;

namespace Kelmo.Games.SauloJesus1;

/// <summary>Three bubbles wait in the water and rise along a wall as high as the screen. Kiro bathes on its left, and on the right a picture comes out of the foam.</summary>
sealed class GameScene
{
    const float Cell = Pictures.Cell, ButtonRow = -270;

    /// <summary>The middle of the wall's lowest cell on the left.</summary>
    static readonly Vector2 foot = new(-60 - 3 * Cell, -352 + Cell / 2);

    static readonly AudioClip tune = Sounds.Music("calm-lake", new Dress(Shift: 5, Pace: 1.18f, Lead: "pizzicato")), bubbling = Sounds.Effect("bubbles");

    readonly bool isFirst = ESJ_LevelManager.difficulty == 0;
    readonly Picture still = ThemeBook.Of(AppConstants.Theme.saulo).StillAt(ESJ_LevelManager.Now.Scene);
    readonly Bather kiro = new(at: (-520, -134), scale: 1.15f);
    readonly Spray spray = new();
    readonly Image[] next = [new(), new(), new()];
    readonly Rounds rounds;
    readonly ESJ_LevelManager levels;
    readonly BubblePileBoard board;
    readonly Landing landing;
    readonly EndPanel won, lost;
    readonly SceneObject left, right, turn, rise;

    GameScene()
    {
        rounds = new(ESJ_LevelManager.Levels.Length) { Index = ESJ_LevelManager.difficulty, Begin = _ => Begin(), Pause = 1.6f };
        won = new(Texts.Get("won"), Texts.Get("won.text"), leave: () => Scenes.Load(TopRow.Menu), next: GoOn,
            shows: EndPanel.Window(new Prop(still, at: (-12, 29), scale: 0.48f))) { new PlayWhenShown(Sounds.Effect("cheer")) };
        lost = new(Texts.Get("lost"), Texts.Get("lost.text"), leave: () => Scenes.Load(TopRow.Menu), again: () => Scenes.Load("Game"),
            why: LastPicture.OnlyFoam()) { new PlayWhenShown(Sounds.Effect("harp-down")) };
        levels = new() { Picture = Hidden(), onLevelComplete = () => rounds.End(won) };
        board = new()
        {
            bubbleColors = [.. Pictures.Colours.Take(ESJ_LevelManager.Now.Colours)], preview = next, runs = () => rounds.IsPlaying,
            grid = new ActorGrid { gridCell = (0, 0, Cell, -Cell), columns = BubblePileBoard.Columns, rows = BubblePileBoard.Rows },       // row 0 lies lowest
            controlledSet = new ActorSet(),
            boardOver = () => rounds.End(lost), onLetGo = Blow, onBoardMatch = Wash,
        };
        landing = new(board);
        kiro.Tapped = board.LetGo;
        left = Control("Left", -326, new RoundButton(Icon.Left, Denim, () => board.MoveControlledSetX(-1), radius: 56) { Key = Key.Left, Sound = null });
        right = Control("Right", 206, new RoundButton(Icon.Right, Denim, () => board.MoveControlledSetX(1), radius: 56) { Key = Key.Right, Sound = null });
        turn = Control("Turn", 374, new SignButton(Pictures.DrawTurn, Apricot, board.TryTurnSet, radius: 61) { Key = Key.Down });
        turn.Add(new SceneObject("Sign", at: (0, 4)) { new Turned(board) });
        rise = Control("Let go", 536, new SignButton(Pictures.DrawRise, Olive, board.LetGo, radius: 72) { Key = Key.Up, OtherKey = Key.Space, Sound = null });
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        Music(),
        new Prop(Scenery.Galilee), new Prop(Pictures.Pool), new Prop(Pictures.Wall, at: foot + new Vector2(3 * Cell, -Cell / 2)),
        new Prop(Pictures.Frame, at: levels.Picture.Position), levels.Picture,
        kiro, Next(), Board(), spray,
        new Canvas("Hud")
        {
            TopRow.Pause("Game"), left, right, turn, rise,
            Help(),
            won, lost,
        },
    ];

    static SceneObject Control(string name, float x, Button button) => new(name, at: (x, ButtonRow)) { button };

    static SceneObject Music()
    {
        var sounds = new SceneObject("Sounds") { new BackgroundMusic(tune) };
        sounds.Add(new WhenShown(() => sounds.Every(9, () => bubbling.Play(0.2f))));
        return sounds;
    }

    HiddenPicture Hidden()
    {
        ESJ_LevelManager.Level level = ESJ_LevelManager.Now;
        Picture near = Pictures.Nearer(still, level.Middle, level.Width);
        return new(near, level.Columns, level.Rows, at: (394, 146), scale: Pictures.PictureWidth / near.Bounds.Width, colour: Clear(Mix(Lake, Denim, 0.25f), 0.8f));
    }

    SceneObject Next() => new("Next", at: (-326, -20))
    {
        new Prop(Pictures.Pipe),
        next.Select((bubble, i) => new SceneObject("Next", at: (0, (i - 1) * 48), scale: 0.8f) { bubble }),
    };

    SceneObject Board() => new("Board", at: foot)
    {
        board.grid, board, new Pull(board), levels, rounds, landing,
        new SceneObject("Three") { new SplineContainer(new Spline([new(0, -Cell), new(0, Cell)], straight: true)), board.controlledSet },
    };

    /// <summary>Whoever hesitates is led to where the three fit.</summary>
    SceneObject Help() => new("Help")
    {
        new PressHere(patience: 1, first: 0.6f, rests: Led.Rests)
        {
            { turn, () => Advises(Advice.Turn) }, { left, () => Advises(Advice.Left) }, { right, () => Advises(Advice.Right) }, { rise, () => Advises(Advice.LetGo) },
        },
    };

    bool Advises(string button) => rounds.IsPlaying && board.Advice.Next == button;

    void Begin()
    {
        if (isFirst) board.Prepare();
        board.NextSet();
    }

    static void GoOn()
    {
        bool isLast = ESJ_LevelManager.difficulty == ESJ_LevelManager.Levels.Length - 1;
        if (!isLast) ESJ_LevelManager.difficulty++;
        Scenes.Load(isLast ? "Victory" : "Game");
    }

    void Blow()
    {
        Vector2 from = board.controlledSet.Object.WorldPosition;
        kiro.Blow();
        spray.Fly(from, from + new Vector2(0, 260), spread: 50);
    }

    void Wash(Vector2 burst)
    {
        if (levels.GetRandomTile() is Vector2 part) spray.Fly(burst, part, spread: 90);
        kiro.ChangeFoam();
    }
}
