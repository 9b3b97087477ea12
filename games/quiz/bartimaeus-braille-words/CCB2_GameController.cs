namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>Asks three questions, one after the other. Each has its own two minutes to spell the answer with tablets.</summary>
sealed class CCB2_GameController(Mat mat) : SpellingManager
{
    public const int Levels = 3;

    const int m_clockTime = 120;

    /// <summary>Seconds until a wrong tablet lies at home again; until then none can be taken. Who only tries them all doesn't find the last word in time.</summary>
    static readonly float[] away = [1.15f, 1.15f, 3];

    /// <summary>From the middle of the first box to the picture of what is asked.</summary>
    const float BesideWord = 150;

    /// <summary>So many tablets lie there that the word doesn't need.</summary>
    static readonly int[] others = [4, 6, 8];

    readonly AudioClip whole = Sounds.Effect("harp-up");
    readonly FirstOnly m_once = new();

    public required Label m_clockText, m_questionObj;
    public required SpokenText Voice { get; init; }

    /// <summary>Says the letter that is touched.</summary>
    public required SpokenText Letter { get; init; }

    /// <summary>Shows what is asked, at the beginning of the word.</summary>
    public required Image Asked { get; init; }

    /// <summary>One for each question.</summary>
    public required EndPanel[] m_successPanels;

    FirstMove move = null!;
    float m_time;

    public int m_level { get; private set; } = 1;

    /// <summary>It stands still while a hint or the answer is shown, and before the first move.</summary>
    bool m_playable => Word is { IsFull: false } && !IsExplained && !m_once.IsTaken && move.IsMade;

    /// <summary>The places of a word show letters for the first time, and none has been found yet: their dots have to be looked up.</summary>
    public bool IsNewToChart => m_level == 2 && Word!.Boxes.All(box => !box.IsFull);

    public void LoadHints()
    {
        if (!IsPlaying) return;
        mat.TellFirst();
        Explain(Hint.SceneName);
    }

    public void NextLevel()
    {
        if (m_level == Levels)
        {
            Scenes.Load("Victory");
            return;
        }
        m_successPanels[m_level - 1].Active = false;
        m_level++;
        m_time = 0;
        GameState = GameStates.Initial;
    }

    protected override void OnCreated()
    {
        Object.Add(move = new FirstMove(() => IsPlaying) { WaitsAgain = Led.HasLost });
        ShowTime();
    }

    protected override void Initial()
    {
        Led.Level = m_level - 1;                                      // after a loss all three are asked again
        m_questionObj.Text = Texts.Get($"ask.{m_level}");
        Voice.Text = m_questionObj.Text + (m_level == 2 ? " " + Texts.Get("read") : "");
        Asked.Picture = Pictures.Asked(m_level);
        ShowTime();
        LetterRow word = mat.Lay(Texts.Get($"word.{m_level}"), others[m_level - 1], m_level, Turn, GotRightAnswer, out SceneObject tablets);
        Spell(word, tablets);
        Asked.Object.X = word.Boxes[0].Object.WorldPosition.X - BesideWord;
        GameState = GameStates.Running;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!m_playable) return;
        m_time += Time.Delta;
        ShowTime();
        if (m_clockTime - m_time >= 1 || !m_once.Take()) return;
        GameState = GameStates.Wait;
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        Led.LosesAll();
        GameOverModal.Show("Game", TopRow.Menu, Pictures.UnderHisCloak());
    }

    /// <summary>The whole word shines already, and is about to be said.</summary>
    protected override void HandleWinAnimation()
    {
        Letter.Hush();
        whole.Play(0.5f);
    }

    void Turn(DragPiece tablet)
    {
        Prepare(tablet);
        tablet.homeSeconds = away[m_level - 1];
        tablet.onPick = () =>
        {
            Voice.Hush();
            Letter.Text = tablet.Object.Name;
        };
    }

    protected override void OnDropCorrectPiece(SceneObject letter)
    {
        mat.Praise(letter);
        base.OnDropCorrectPiece(letter);
    }

    void GotRightAnswer() => m_successPanels[m_level - 1].Active = true;

    void ShowTime() => m_clockText.Text = ClockText.Long(m_clockTime - m_time);
}
