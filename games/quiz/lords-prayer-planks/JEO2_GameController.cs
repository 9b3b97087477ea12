namespace Kelmo.Games.JesusEnsinaOrar2;

/// <summary>Knows which words the verse still lacks, which of all words are free for a plank, and how many hearts are left.</summary>
sealed class JEO2_GameController(VerseBoard board, HeartRow hearts) : Component
{
    public const int Hearts = 3;

    const float PraySeconds = 3, Wanted = 0.8f;

    /// <summary>Lies over the planks while a verse is prayed.</summary>
    public required SceneObject m_blackLayer;

    /// <summary>Another verse has come.</summary>
    public required Action OnNextVerse { get; init; }

    readonly AudioClip done = Sounds.Effect("harp-up");
    readonly FirstOnly over = new();
    readonly List<string> m_answersRemoved = [];

    IReadOnlyList<Verse> verses = [];
    List<string>[] m_answers = [];
    string[] m_options = [];

    public int m_level { get; private set; }

    public int m_lifes { get; private set; } = Hearts;

    /// <summary>The verse is being prayed: nothing can be caught.</summary>
    public bool m_changingLevel { get; private set; }

    public int Mistakes { get; private set; }

    public List<JEO2_PlankController> Planks { get; } = [];

    /// <summary>Those that hang there with a word.</summary>
    public IEnumerable<JEO2_PlankController> WordPlanks => Planks.Where(plank => !plank.IsSpecial && !plank.m_isFalling);

    /// <summary>Those of them whose word the verse lacks.</summary>
    public IEnumerable<JEO2_PlankController> RightPlanks => WordPlanks.Where(plank => plank.IsReadable && Lacks(plank.Word));

    public bool IsPlaying => !m_changingLevel && !over.IsTaken;

    /// <summary>How much has been prayed, from 0 to 1.</summary>
    public float Progress => m_answers.Length == 0 ? 0 : (m_level + (m_changingLevel ? 1 : 0)) / (float)m_answers.Length;

    /// <summary>The child has found a word, and so knows how it goes.</summary>
    public bool HasCaught => m_level > 0 || m_answersRemoved.Count > 0;

    public bool Lacks(string word) => m_answers[m_level].Contains(word);

    /// <returns>Whether the word is wrong.</returns>
    public bool CheckAnswer(string plankWord, Vector2 from)
    {
        if (m_answers[m_level].RemoveAll(word => word == plankWord) == 0) return true;
        m_answersRemoved.Add(plankWord);
        board.Fill(plankWord, from);
        if (m_answers[m_level].Count == 0) Run(WaitForNextLevel());
        return false;
    }

    /// <summary>Planks that come into play, each with a word.</summary>
    public void Hang(IEnumerable<JEO2_PlankController> more)
    {
        foreach (JEO2_PlankController plank in more)
        {
            Planks.Add(plank);
            if (!plank.IsSpecial) plank.Word = RemoveFromOptions(plank);
        }
    }

    /// <summary>The next word for a plank: mostly one that is missing. No word is on two planks.</summary>
    public string RemoveFromOptions(JEO2_PlankController plank)
    {
        string[] free = [.. m_options.Where(word => !m_answersRemoved.Contains(word) && Planks.All(other => other == plank || other.Word != word))];
        List<string> missing = m_answers[m_level];
        if (Chance.Between(0, 1) < Wanted && missing.Count > 0 && missing.GetRandomItem() is string wanted && free.Contains(wanted)) return wanted;
        return free.GetRandomItem();
    }

    public void LoseLife()
    {
        Mistakes++;
        board.Beckon();
        hearts.Show(m_lifes - 1);
        if (m_lifes >= 2) m_lifes--;
        else if (over.Take()) Run(TellLoss());
    }

    /// <returns>Whether there was room for another heart.</returns>
    public bool WinLife()
    {
        if (m_lifes == Hearts) return false;
        hearts.Show(++m_lifes);
        return true;
    }

    protected override void OnCreated()
    {
        verses = Verse.All;
        m_answers = [.. verses.Select(verse => verse.Missing.ToList())];
        m_options = [.. m_answers.SelectMany(words => words).Concat(Texts.Get("others").Split(' ')).Distinct()];
        board.Show(verses[0]);
    }

    /// <summary>Two of the first words fit the first verse.</summary>
    protected override void OnFirstFrame()
    {
        List<string> right = [.. m_answers[0]], others = [.. m_options.Except(right)];
        right.Shuffle();
        others.Shuffle();
        JEO2_PlankController[] planks = [.. Planks.Where(plank => !plank.IsSpecial)];
        foreach (var (i, word) in right.Take(2).Concat(others).Take(planks.Length).Index()) planks[i].Word = word;
        board.ReadAhead();
    }

    /// <summary>The panel speaks too: first the verse is heard to its end.</summary>
    IEnumerator<Wait> TellLoss()
    {
        yield return board.Heard();
        GameOverModal.Show("Game", TopRow.Menu, Pictures.Taken());
    }

    IEnumerator<Wait> WaitForNextLevel()
    {
        m_changingLevel = true;
        yield return Wait.Seconds(0.6f);                              // the last word is still on its way
        done.Play(0.6f);
        board.Pray();
        m_blackLayer.Alpha = 0;
        m_blackLayer.Active = true;
        m_blackLayer.FadeTo(1, 0.4f);
        m_answersRemoved.Clear();
        yield return Wait.Seconds(PraySeconds);
        if (m_level + 1 == verses.Count)
        {
            over.Take();
            yield return board.Heard();                               // else its Amen would be cut off
            Scenes.Load("Victory");
            yield break;
        }
        m_blackLayer.FadeTo(0, 0.4f).Then(() => m_blackLayer.Active = false);
        m_level++;
        m_changingLevel = false;
        OnNextVerse();
        board.Show(verses[m_level]);
        board.ReadAhead();
    }
}
