using Dravon.Mekto;

namespace Kelmo.Games.SauloJesus1;

/// <summary>The arch over the water is as high as the screen, so that the bubbles are large. Kiro bathes on the left, on the right a picture comes out of the steam.</summary>
static class GameScene
{
    const float Foot = -334, Arch = -104, Story = 400;

    /// <summary>The buttons from left to right.</summary>
    const float ToLeft = -568, ToRight = -432, Turn = 420, LetGo = 562, ButtonRow = -284;

    /// <summary>The picture beside it, against its frame.</summary>
    const float Larger = 1.08f;

    static readonly AudioClip tune = Sounds.Music("calm-lake", new Dress(Shift: 5, Pace: 1.18f, Lead: "pizzicato")), bubbling = Sounds.Effect("bubbles");

    public static void Build(Scene scene)
    {
        const float Cell = Pictures.Cell;
        ESJ_LevelManager.Level level = ESJ_LevelManager.Now;
        EndPanel won = null!, lost = null!;
        ESJ_LevelManager levels = null!;
        BubblePileBoard board = null!;
        SceneObject? tutorial = ESJ_LevelManager.KnowsHow ? null : Tutorial.Build(() => Scenes.Find<Rounds>()!.Play());
        var rounds = new Rounds(1)
        {
            Cards = tutorial is null ? [] : [tutorial],
            Begin = _ =>
            {
                ESJ_LevelManager.KnowsHow = true;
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
        var kiro = new Bather(at: (-512, -84), scale: 0.8f);
        var picture = new HiddenPicture(ThemeBook.Of(AppConstants.Theme.saulo).StillAt(level.Scene), level.Columns, level.Rows, at: (Story, 212), scale: 0.305f * Larger);
        levels = new ESJ_LevelManager { Picture = picture, onLevelComplete = () => rounds.End(won) };
        Image[] next = [new(), new(), new()];
        var grid = new ActorGrid { gridCell = (0, 0, Cell, -Cell), columns = BubblePileBoard.Columns, rows = BubblePileBoard.Rows };       // row 0 lies lowest
        var three = new ActorSet();
        board = new BubblePileBoard
        {
            bubbleColors = [.. Pictures.Colours.Take(level.Colours)], grid = grid, controlledSet = three, preview = next, runs = () => rounds.IsPlaying,
            boardOver = () => rounds.End(lost),
            onBoardMatch = () =>
            {
                levels.GetRandomTile();
                kiro.ChangeFoam();
            },
        };
        won = new EndPanel(Texts.Get("won"), Texts.Get("won.text"), leave: () => Scenes.Load(TopRow.Menu), next: rounds.Next, shows: EndPanel.Window(new Prop(ThemeBook.Of(AppConstants.Theme.saulo).StillAt(level.Scene), scale: 0.46f))) { new PlayWhenShown(Sounds.Effect("cheer")) };
        lost = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), leave: () => Scenes.Load(TopRow.Menu), again: () => Scenes.Load("Game"), why: LastPicture.OnlyFoam()) { new PlayWhenShown(Sounds.Effect("harp-down")) };

        SceneObject steam = Weather.Steam(() => 0.3f);
        steam.Order = 0;                                              // behind the board: on it the bubbles would grow pale

        var sounds = new SceneObject("Sounds") { new BackgroundMusic(tune) };
        sounds.Add(new WhenShown(() => sounds.Every(9, () => bubbling.Play(0.2f))));
        scene.Add(
            sounds,
            new Prop(Pictures.House), steam,
            kiro,
            new Prop(Pictures.Ledge),
            new Prop(Pictures.Towels, at: (548, -176), scale: 1.05f), new Prop(Pictures.Sponge, at: (312, -182), scale: 1.25f), new SceneObject("Duck", at: (312, -82), scale: 1.1f) { new Image(Pictures.Duck), new Sway(3, 2.6f) },
            new Prop(Pictures.Next, at: (-424, 92), scale: 0.9f)
            {
                next.Select((bubble, i) => new SceneObject("Next", at: (0, (i + 0.5f) * Cell)) { bubble }),
            },
            new Prop(Pictures.Frame, at: picture.Position, scale: Larger), picture,
            new Prop(Pictures.Board, at: (Arch, Foot)),
            new SceneObject("Board", at: (Arch - (BubblePileBoard.Columns - 1) / 2f * Cell, Foot + Cell / 2))
            {
                grid, board, levels, rounds, new Landing(board),
                new SceneObject("Three") { new SplineContainer(new Spline([new(0, -Cell), new(0, Cell)], straight: true)), three },
            },
            new Canvas("Hud")
            {
                TopRow.Pause("Game"),
                Control("Left", ToLeft, new RoundButton(Icon.Left, Denim, () => board.MoveControlledSetX(-1), radius: 60) { Key = Key.Left, Sound = null }),
                Control("Right", ToRight, new RoundButton(Icon.Right, Denim, () => board.MoveControlledSetX(1), radius: 60) { Key = Key.Right, Sound = null }),
                Control("Turn", Turn, new RoundButton(Icon.Turn, Apricot, board.TryTurnSet, radius: 60) { Key = Key.Down }),
                Control("Let go", LetGo, new SignButton(Pictures.DrawRise, Olive, board.LetGo, radius: 66) { Key = Key.Up, OtherKey = Key.Space, Sound = null }),
                new SceneObject("Help") { IdleHelp.WithButtons([new(ToLeft, ButtonRow), new(ToRight, ButtonRow), new(Turn, ButtonRow), new(LetGo, ButtonRow)], () => rounds.IsPlaying) },
                tutorial is null ? [] : new[] { tutorial }, won, lost,
            });
    }

    static SceneObject Control(string name, float x, Button button) => new(name, at: (x, ButtonRow)) { button };
}
