namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>The loom with a board's words, Kiro who claps them, the colours on the bench below, and Samson asleep beside it.</summary>
static class GameScene
{
    public static readonly AudioClip Music = Sounds.Music("quiz-show", new Dress(Shift: 4, Pace: 0.94, Lead: "oud"));

    /// <param name="board">Its number in the file.</param>
    /// <param name="next">The scene with the next board; nothing after the last one.</param>
    public static void Build(Scene scene, int board, string? next)
    {
        BoardWord[][] boards = BoardWord.ReadBoards(GameFiles.Here.Lines("boards.txt"));
        BoardWord[] words = boards[board];
        BoardWord[] real = [.. words.Where(word => !word.IsNonsense)];
        var sleeper = new Sleeper(at: (522, -212), scale: 1.6f);
        var cat = new WoolCat(Place.BottomRight(58, 18), scale: 1.2f);
        var game = new SD2_GameManager { totalNumberOfWords = real.Length, sceneToGo = next, Drip = cat.Drip };
        var colours = new SD2_AllColorsSetup(game);
        var loom = new Loom([.. words.Select(word => new Ribbon(word, game, colours))]);
        if (board == 0) Carpet.Begin();
        var carpet = new Carpet(at: (0, 8), scale: 0.4f);
        var balls = new Balls();
        var sign = new SpokenSign { Stays = false };
        var remark = new SpokenText();
        Person kiro = Kiro.At((-484, -300), scale: 2.6f, talks: () => sign.IsSpeaking || remark.IsSpeaking || loom.Ribbons.Any(ribbon => ribbon.IsSpeaking));
        kiro.View.Touchable = true;
        kiro.Add(new Tap(() => loom.Looked.SayIt()));
        foreach (Ribbon ribbon in loom.Ribbons)
        {
            ribbon.Touched = () =>
            {
                if (ribbon == loom.Looked) return true;
                if (loom.Rests) TurnTo(ribbon);
                return false;
            };
            ribbon.Clapped = () => kiro.View.Do(Kiro.Clap);
            ribbon.Erred = () => Explain(ribbon);
        }
        colours.Chosen = () =>
        {
            foreach (SceneObject piece in loom.Unwoven) piece.Get<SD2_SyllableBehaviour>().Forget();
            if (!loom.Looked.IsDone && !loom.Looked.IsNonsense) balls.Try(colours.currentColorClicked!, colours.Picked, loom.Looked.Boxes);
        };
        game.WordDone = () =>
        {
            carpet.Weave();
            loom.Looked.Celebrate();
            kiro.View.Do(Gesture.Hop);
            sleeper.Stir();
            loom.GoOn();
        };
        var lesson = new SceneObject("Lessons");
        var help = new SceneObject("Help", order: 5);
        if (board == 0) help.Add(new IdleHelp(() => new PointingHand(help.ToOwn(colours.Fitting(loom.Looked.Boxes.Count).WorldPosition) + new Vector2(0, 16))) { Runs = () => isOpen() && game.allWordsCorrect.Count == 0 && !balls.Fit });
        help.Add(IdleHelp.HowToChoose(colours.currentColors, () => isOpen() && game.allWordsCorrect.Count > 0 && !balls.Fit));
        help.Add(IdleHelp.HowToChoose(loom.Unwoven, () => isOpen() && balls.Fit, first: 2, most: 2));
        game.youWinLevelPanel = new EndPanel(Texts.Get("won"), Texts.Get(next is null ? "done" : "next"), next: game.GoToNextLevel, leave: () => Scenes.Load("Menu"), shows: Preview(boards.ElementAtOrDefault(board + 1), carpet));
        bool isOpen() => lesson.Children.Count == 0;
        void TurnTo(Ribbon ribbon)
        {
            balls.Clear();
            loom.LookAt(ribbon);
            ribbon.SayIt();
        }
        void Explain(Ribbon ribbon)
        {
            Dye dye = colours.currentColorClicked!;
            kiro.View.Do(Gesture.Oops);
            remark.Text = Texts.Get(ribbon.IsNonsense ? "nonsense" : dye.Pieces > ribbon.Boxes.Count ? "too-many" : "too-few");
            if (ribbon.IsNonsense)
            {
                ribbon.Refuse();
                loom.GoOn();
                return;
            }
            balls.Try(dye, colours.Picked, ribbon.Boxes);
            balls.Later(Balls.Seconds, () =>
            {
                if (!ribbon.IsDone) colours.ShowFitting(ribbon.Boxes.Count);
            });
        }
        void OpenLesson()
        {
            loom.Looked.StopClapping();
            SD2_TutorialManager.Open(lesson);
        }
        IEnumerator<Wait> Begin()
        {
            yield return Wait.Seconds(0.5f);
            loom.Looked.SayIt();
            yield return Wait.Until(() => !loom.Ribbons.Any(ribbon => ribbon.IsClapping || ribbon.IsSpeaking) && isOpen());
            sign.Show(Texts.Get($"board.{board + 1}"));
        }
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Music) },
            new Prop(Pictures.Garden),
            new Prop(Pictures.Loom),
            loom, kiro,
            new Canvas
            {
                new SceneObject("Game") { game, remark, new WhenShown(() => game.Run(Begin())) },
                sleeper, colours, cat, balls, sign,
                help,
                TopRow.Pause(board == 0 ? "Game" : $"Game {board + 1}"),
                new SceneObject("Explain", at: Place.TopLeft(162, 58)) { new RoundButton(Icon.Help, Plum, OpenLesson, radius: 44) },
                game.youWinLevelPanel, lesson,
            });
    }

    /// <summary>What comes next: more words, or the carpet that all ribbons become.</summary>
    static SceneWindow Preview(BoardWord[]? next, Carpet carpet) => next is null
        ? EndPanel.Window(new Prop(Pictures.Garden, at: (0, 0), scale: 0.5f), carpet)
        : EndPanel.Window([new Prop(Pictures.Garden, scale: 0.5f), .. next.Select((word, i) => new Prop(Pictures.Medallion(word.Picture, word.IsNonsense ? Lilac : Sky), at: ((i - (next.Length - 1) / 2f) * 112, 0), scale: 1.05f))]);
}
