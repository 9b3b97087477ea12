namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>The loom with a board's words, Kiro who claps them, the colours on the bench below, and Samson asleep beside it.</summary>
sealed class GameScene
{
    public static readonly AudioClip Music = Sounds.Music("quiz-show", new Dress(Shift: 4, Pace: 0.94, Lead: "oud"));

    readonly int board;
    readonly SD2_GameManager game;
    readonly SD2_AllColorsSetup colours;
    readonly Loom loom;
    readonly Person kiro;
    readonly Sleeper samson = new(at: (522, -212), scale: 1.6f);
    readonly WoolCat cat = new(Place.BottomRight(58, 18), scale: 1.2f);
    readonly Balls balls = new();
    readonly Carpet carpet = new(at: (0, 8), scale: 0.4f);
    readonly SpokenSign sign = new() { Stays = false };
    readonly SpokenText remark = new();
    readonly SceneObject lesson = new("Lessons");

    bool isPicked;

    GameScene(int board, string? next)
    {
        BoardWord[][] boards = BoardWord.ReadBoards(GameFiles.Here.Lines("boards.txt"));
        this.board = board;
        game = new()
        {
            totalNumberOfWords = boards[board].Count(word => !word.IsNonsense), sceneToGo = next, Drip = cat.Drip, WordDone = Rejoice,
            youWinLevelPanel = new EndPanel(Texts.Get("won"), Texts.Get(next is null ? "done" : "next"),
                next: () => game!.GoToNextLevel(), leave: () => Scenes.Load("Menu"), shows: Preview(boards.ElementAtOrDefault(board + 1))),
        };
        colours = new(game) { Chosen = TryBalls };
        loom = new([.. boards[board].Select(NewRibbon)]);
        kiro = Kiro.At((-484, -300), scale: 2.6f, talks: () => sign.IsSpeaking || remark.IsSpeaking || loom.IsSpeaking);
        kiro.View.Touchable = true;
        kiro.Add(new Tap(() => loom.Looked.SayIt()));
    }

    /// <summary>No page that explains lies over it.</summary>
    bool IsLoomFree => lesson.Children.Count == 0;

    /// <param name="board">Its number in the file.</param>
    /// <param name="next">The scene with the next board; nothing after the last one.</param>
    public static void Build(Scene scene, int board, string? next) => scene.Add(new GameScene(board, next).All());

    SceneObject[] All() =>
    [
        new("Music") { new BackgroundMusic(Music) },
        new Prop(Pictures.Garden), new Prop(Pictures.Loom), loom, kiro,
        new Canvas
        {
            new SceneObject("Game") { game, remark, new WhenShown(() => game.Run(Begin())) },
            samson, colours, cat, balls, sign, Help(),
            TopRow.Pause(board == 0 ? "Game" : $"Game {board + 1}"),
            new SceneObject("Explain", at: Place.TopLeft(162, 58)) { new RoundButton(Icon.Help, Plum, OpenLesson, radius: 44) },
            game.youWinLevelPanel, lesson,
        },
    ];

    IEnumerator<Wait> Begin()
    {
        if (board == 0) Carpet.Begin();
        yield return Wait.Seconds(0.5f);
        loom.Looked.SayIt();
        yield return Wait.Until(() => !loom.IsSpeaking && IsLoomFree);
        sign.Show(Texts.Get($"board.{board + 1}"));
    }

    Ribbon NewRibbon(BoardWord word) => new(word, game, colours) { Touched = IsOnLoom, Clapped = () => kiro.View.Do(Kiro.Clap), Erred = Explain };

    /// <summary>A hand shows the balls for each word of the first board, and of one on which there was a mistake. Else the trays hop, and then the pieces.</summary>
    SceneObject Help()
    {
        var help = new SceneObject("Help", order: 5);
        help.Add(new IdleHelp(Point) { Runs = () => board == 0 && IsLoomFree && !CanWeave() });
        help.Add(IdleHelp.HowToChoose(colours.currentColors, () => board > 0 && IsLoomFree && !CanWeave(), right: () => colours.Fitting(loom.Looked.Boxes.Count)));
        help.Add(IdleHelp.HowToChoose(loom.Unwoven, () => IsLoomFree && CanWeave(), first: 2, most: 2));
        return help;

        // Later nobody tells whether the colour suits, until there was a mistake.
        bool CanWeave() => board == 0 || Led.HasLost ? loom.Looked.IsNonsense || colours.currentColorClicked?.Pieces == loom.Looked.Boxes.Count : isPicked;

        PointingHand Point() => new(help.ToOwn(colours.Fitting(loom.Looked.Boxes.Count).WorldPosition) + new Vector2(0, 16));
    }

    /// <summary>Whether a ribbon lies on the loom; if not, the tap only brings it there.</summary>
    bool IsOnLoom(Ribbon ribbon)
    {
        if (ribbon == loom.Looked) return true;
        if (!loom.Rests) return false;
        balls.Clear();
        loom.LookAt(ribbon);
        ribbon.SayIt();
        return false;
    }

    /// <summary>On the first board one sees at once whether there is a ball for each piece. Later the child counts by itself.</summary>
    void TryBalls()
    {
        loom.Looked.TakeApart();
        isPicked = true;
        if (board > 0) balls.Clear();
        else if (!loom.Looked.IsDone && !loom.Looked.IsNonsense) balls.Try(colours.currentColorClicked!, colours.Picked, loom.Looked.Boxes);
    }

    /// <summary>One sees why the colour doesn't suit the word, and counts once more. A word that is wrong all over waits until others are done.</summary>
    void Explain(Ribbon ribbon)
    {
        Dye dye = colours.currentColorClicked!;
        Led.Loses();                                                  // nothing else can be lost here
        kiro.View.Do(Gesture.Oops);
        Remark(ribbon.IsNonsense ? "nonsense" : dye.Pieces > ribbon.Boxes.Count ? "too-many" : "too-few");
        if (ribbon.IsNonsense) ribbon.Refuse();
        else balls.Try(dye, colours.Picked, ribbon.Boxes);
        colours.Rest(Balls.Seconds);
        loom.GoOn(Balls.Seconds, () => remark.IsSpeaking);
    }

    /// <summary>Who goes on making the same mistake doesn't make him begin anew.</summary>
    void Remark(string term)
    {
        if (!remark.IsSpeaking || remark.Text != Texts.Get(term)) remark.Text = Texts.Get(term);
    }

    void Rejoice()
    {
        isPicked = false;
        carpet.Weave();
        loom.Looked.Celebrate();
        kiro.View.Do(Gesture.Hop);
        samson.Stir();
        loom.GoOn();
    }

    void OpenLesson()
    {
        loom.Looked.StopClapping();
        SD2_TutorialManager.Open(lesson);
    }

    /// <summary>What comes next: more words, or the carpet that all ribbons become.</summary>
    SceneWindow Preview(BoardWord[]? next) => next is null
        ? EndPanel.Window(new Prop(Pictures.Garden, scale: 0.5f), carpet)
        : EndPanel.Window([new Prop(Pictures.Garden, scale: 0.5f), .. next.Select((word, i) => Medallion(word, (i - (next.Length - 1) / 2f) * 112))]);

    static Prop Medallion(BoardWord word, float x) => new(Pictures.Medallion(word.Picture, word.IsNonsense ? Lilac : Sky), at: (x, 0), scale: 1.05f);
}
