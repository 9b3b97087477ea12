using Dravon.Mekto;

namespace Kelmo.Games.SauloJesus1;

/// <summary>Kiro's tub stands before the wall, which fills the rest of the screen; the next three float in the pool below.</summary>
static class GameScene
{
    /// <summary>The buttons from left to right.</summary>
    const float Turn = 398, Blow = 560, ButtonRow = -284, HandRow = -262;

    /// <summary>So far down they swim while a sign lies there.</summary>
    const float Dive = 190;

    static readonly Vector2 wall = new(156, 74), mouth = new(-400, 34);

    static readonly Picture friend = Cast.BeachGirl.Portrait();

    static readonly AudioClip tune = Sounds.Music("calm-lake", new Dress(Shift: 5, Pace: 1.18f, Lead: "pizzicato")), bubbling = Sounds.Effect("bubbles");

    public static void Build(Scene scene)
    {
        const float Cell = Pictures.Cell;
        ESJ_LevelManager.Level level = ESJ_LevelManager.Now;
        bool isFirst = ESJ_LevelManager.difficulty == 0;
        EndPanel won = null!, lost = null!;
        ESJ_LevelManager levels = null!;
        BubblePileBoard board = null!;
        var rounds = new Rounds(1)
        {
            Begin = _ =>
            {
                if (isFirst) board.Prepare();
                board.NextSet();
            },
            AtEnd = () =>
            {
                bool isLast = ESJ_LevelManager.difficulty == ESJ_LevelManager.Levels.Length - 1;
                if (!isLast) ESJ_LevelManager.difficulty++;
                Scenes.Load(isLast ? "Victory" : "Game");
            },
            Pause = 1.6f,
        };
        var kiro = new Bather(at: (-470, -110), scale: 1.4f);
        Picture still = ThemeBook.Of(AppConstants.Theme.saulo).StillAt(level.Scene);
        Picture painted = Pictures.Nearer(Ui.Hazy(still, Milk, 0.3f), level.From);
        var picture = new HiddenPicture(painted, level.Columns, level.Rows, at: wall, scale: BubblePileBoard.Columns * Cell / painted.Bounds.Width, colour: Clear(Pictures.Dust, 0.86f));
        var spray = new Spray();
        levels = new ESJ_LevelManager { Picture = picture, onLevelComplete = () => rounds.End(won) };
        Image[] next = [new(), new(), new()];
        var grid = new ActorGrid { gridCell = (0, 0, Cell, Cell), columns = BubblePileBoard.Columns, rows = BubblePileBoard.Rows };
        var three = new ActorSet();
        board = new BubblePileBoard
        {
            bubbleColors = [.. Pictures.Colours.Take(level.Colours)], grid = grid, controlledSet = three, preview = next, runs = () => rounds.IsPlaying,
            boardOver = () => rounds.End(lost),
            onLetGo = () =>
            {
                kiro.Blow();
                spray.Fly(mouth, mouth + new Vector2(300, 0), spread: 50);
            },
            onBoardMatch = place =>
            {
                if (levels.GetRandomTile() is Vector2 part) spray.Fly(place, part, spread: 90);
                kiro.ChangeFoam();
            },
        };
        won = new EndPanel(Texts.Get("won"), Texts.Get("won.text"), leave: () => Scenes.Load(TopRow.Menu), next: rounds.Next, shows: EndPanel.Window(new Prop(still, at: (-12, 29), scale: 0.48f))) { new PlayWhenShown(Sounds.Effect("cheer")) };
        lost = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), leave: () => Scenes.Load(TopRow.Menu), again: () => Scenes.Load("Game"), why: LastPicture.OnlyFoam()) { new PlayWhenShown(Sounds.Effect("harp-down")) };

        Vector2 first = wall + new Vector2((1 - (BubblePileBoard.Columns - 1) / 2f) * Cell, 0);
        SceneObject start = new("Start", at: first - new Vector2(0, Cell / 2)),
            turn = Control("Turn", Turn, new SignButton(Pictures.DrawTurn, Apricot, board.TryTurnSet, radius: 50) { Key = Key.Left }),
            blow = Control("Let go", Blow, new SignButton(Pictures.DrawBlow, Olive, board.LetGo, radius: 66) { Key = Key.Right, OtherKey = Key.Space, Sound = null });
        kiro.Tapped = board.LetGo;
        var landing = new Landing(board);
        var rule = new FirstSight(Texts.Get("three"), Pictures.Three, isThere: () => rounds.IsPlaying, at: Place.Bottom(76, -6));
        var pool = new SceneObject("Pool")
        {
            new SceneObject("Next", at: (-236, -284), scale: 0.7f) { new Sway(3, 2.8f), next.Select((bubble, i) => new SceneObject("Next", at: (i * Cell, 0)) { bubble }) },
            new SceneObject("Friend", at: (74, -300), scale: 0.95f) { new Sway(4, 3.1f), new Prop(friend, at: (0, 70)), new Prop(Pictures.SwimRing) },
            new Prop(Pictures.LilyPad, at: (246, -312)), new SceneObject("Frog", at: (246, -310), scale: 0.9f) { Animals.Frog.View() },
        };
        pool.Add(new EachFrame(() => pool.Y = Smooth.Approach(pool.Y, rule.IsSeen ? -Dive : 0, 4)));
        var sounds = new SceneObject("Sounds") { new BackgroundMusic(tune) };
        sounds.Add(new WhenShown(() => sounds.Every(9, () => bubbling.Play(0.2f))));
        scene.Add(
            sounds,
            new Prop(Scenery.Galilee), new Prop(Pictures.Wall, at: wall), picture, new Prop(Pictures.Rail, at: first), new Prop(Pictures.Pool), kiro, pool,
            new SceneObject("Board", at: (wall.X - (BubblePileBoard.Columns - 1) / 2f * Cell, wall.Y + (BubblePileBoard.Rows - 1) / 2f * Cell))
            {
                grid, board, new Pull(board), levels, rounds, landing,
                new SceneObject("Three") { new SplineContainer(new Spline([new(0, Cell), new(0, -Cell)], straight: true)), three },
            },
            spray,
            new Canvas("Hud")
            {
                TopRow.Pause("Game"),
                start, turn, blow,
                new SceneObject("Help") { IdleHelp.WithButtons([first + new Vector2(-30, 1.5f * Cell), first - new Vector2(30, 1.5f * Cell), new(Turn, HandRow), new(Blow - 30, HandRow)], () => rounds.IsPlaying && !WantsBreath()) },
                new SceneObject("First breath") { new PressHere(first: 0.4f)
                {
                    { blow, () => WantsBreath() && landing.IsPromising }, { turn, () => WantsBreath() && board.IsTurned }, { start, () => WantsBreath() && !board.IsWhereItCame },
                } },
                rule,
                won, lost,
            });

        bool WantsBreath() => isFirst && rounds.IsPlaying && !board.HasFlown;
    }

    static SceneObject Control(string name, float x, Button button) => new(name, at: (x, ButtonRow)) { button };
}
