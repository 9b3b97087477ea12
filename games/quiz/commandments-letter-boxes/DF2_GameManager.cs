namespace Kelmo.Games.DoisFundamentos2;

/// <summary>Judges the word in the stone when the child asks for it. What was wrong stays there in red boxes, to be changed.</summary>
sealed class DF2_GameManager(Foot mountain, DF2_ImageDescription picture, FigureView child) : Component
{
    /// <summary>So long a letter flies home that was let go on the stone, beside the boxes.</summary>
    const float FliesHome = 1.5f;

    /// <summary>So far a wrong letter falls out of its box, and so small it lies below: neither the box nor the letters in the cart are hidden.</summary>
    const float Fallen = 80, FallenSize = 0.45f;

    /// <summary>Who hears nothing, or can't spell yet: after so many seconds one letter after the other comes into sight.</summary>
    const float Unseen = 20, Apart = 3;

    readonly Template dust = Bursts.Of(10, 170, 1, Pictures.Dust);
    readonly AudioClip boom = Sounds.Effect("stone-drop"), echo = Sounds.Effect("drum"), thunder = Sounds.Effect("thunder"), gameOver = Sounds.Music("sad-end");

    bool isJudged, isExplained;

    public required LetterRow Word { get; init; }

    /// <summary>The boxes show their letters from the beginning.</summary>
    public required bool IsToCopy { get; init; }

    public required SceneObject YouWinPanel { get; init; }

    public required SceneObject YouLosePanel { get; init; }

    /// <summary>Told to this game's fair player, and to a test that does what the hand does.</summary>
    public bool HasErred { get; private set; }

    /// <summary>Letters can be taken, and the word can be judged.</summary>
    public bool IsPlaying => !isJudged && !isExplained;

    public IEnumerable<DropPlace> WrongBoxes => Word.Boxes.Where(box => !box.IsRight);

    /// <summary>Those that wait for a letter: empty, or red since the word was judged.</summary>
    public IEnumerable<SceneObject> Waiting => Word.Boxes.Where(box => !box.IsFull || IsRed(box)).Select(box => box.Object);

    /// <summary>Those of them that show their letter. A hand brings it there, and gives none away that isn't seen.</summary>
    public IEnumerable<SceneObject> ToCopy => Waiting.Where(box => box.Child("Wanted") is { Alpha: > 0.5f });

    /// <summary>The picture above this box has its colours: there lies a letter, and nobody knows of it that it is wrong.</summary>
    public bool Wakes(int box) => Word.Boxes[box].IsFull && !IsRed(Word.Boxes[box]);

    public void ClickTutorialButton()
    {
        if (!IsPlaying) return;
        isExplained = true;
        picture.Hush();
        PagesOverGame.Show(DF2_TutorialCanvas.SceneName, closed: () =>
        {
            isExplained = false;
            picture.Say();
        });
    }

    /// <summary>A letter out of the stock, which never runs out.</summary>
    public void Prepare(DragPiece letter)
    {
        letter.canLeave = false;                                      // only another letter takes its place
        letter.homeSeconds = FliesHome;
        letter.missed = LetGo.Vanishes;
        letter.takenSound = boom;
        letter.runs = () => IsPlaying;
        letter.onPick = () => Crumble(letter);
        letter.onMissed = () => Crumble(letter);
        letter.onRefused = () => letter.Object.Deaf = true;           // on its way home
        letter.onTaken = () =>
        {
            Crumble(letter);
            letter.Place!.Object.Get<Image>().Picture = Pictures.Box;
            Object.Later(0.4f, () =>
            {
                echo.Play(0.5f);
                mountain.Answer(0.45f);
            });
        };
    }

    public void ClickVerificarButton(IReadOnlyList<Component> wrong)
    {
        isJudged = true;
        picture.Hush();
        if (wrong.Count > 0)
        {
            HasErred = true;
            foreach (Component box in wrong) box.Object.Get<Image>().Picture = Pictures.RedBox;
            return;
        }
        thunder.Play(0.8f);
        mountain.Answer(1);
        child.Do(Gesture.Cheer);
        Word.Celebrate();
    }

    public void YouWin() => YouWinPanel.Active = true;

    public void YouLose()
    {
        gameOver.Play();
        YouLosePanel.Active = true;
    }

    /// <summary>
    /// With all letters still at their boxes. What doesn't belong there falls out, the letter is seen that the box waits for, and
    /// the picture says its word again.
    /// </summary>
    public void GoOn()
    {
        YouLosePanel.Active = false;
        isJudged = false;
        foreach (var (i, box) in Word.Boxes.Where(IsRed).Index())
        {
            ShowWanted(box.Object);
            if (box.IsFull) FallOut(box.Held[0].Object, box.Object, turn: i % 2 == 0 ? -9 : 8);
        }
        picture.Say();
    }

    protected override void OnCreated()
    {
        foreach (DropPlace box in Word.Boxes)
        {
            box.changes = true;
            box.onLeft = old =>                                       // another letter has come
            {
                Crumble(old);
                old.Object.Destroy();
            };
        }
    }

    protected override void OnFirstFrame()
    {
        picture.Say();
        if (IsToCopy) Word.ShowWanted(Wanted, apart: 0);
        else Word.Later(Unseen, () => Word.ShowWanted(Wanted, Apart));
    }

    /// <summary>Faint, in its box.</summary>
    public static Label Wanted(char letter) => new($"{letter}", Pictures.Wanted);

    static void ShowWanted(SceneObject box)
    {
        if (box.Child("Wanted") is not null) return;
        var wanted = new SceneObject("Wanted") { Wanted(box.Name[^1]) };
        wanted.Alpha = 0;
        box.Add(wanted);
        wanted.FadeTo(1, 0.8f);
    }

    void FallOut(SceneObject letter, SceneObject box, float turn)
    {
        letter.Deaf = true;                                           // the stock below it can still be reached
        letter.MoveTo(box.WorldPosition - new Vector2(0, Fallen * box.WorldScale), 0.5f, Ease.OutBounce);
        letter.ScaleTo(letter.Scale * FallenSize, 0.5f);
        letter.TurnTo(turn, 0.5f);
        boom.Play(0.5f);
    }

    static bool IsRed(DropPlace box) => box.Object.Get<Image>().Picture == Pictures.RedBox;

    void Crumble(DragPiece letter) => dust.Copy(at: letter.Object.WorldPosition - new Vector2(0, 34));
}
