namespace Kelmo.Games.ParabolaTalentosKiro;

/// <summary>What can be chosen for a bouquet, a tab for each.</summary>
enum Kind { Wrapper, Flower, Lace, Card }

/// <summary>The child makes a bouquet: it opens a tab, takes a part, and gives the bouquet away when it is ready.</summary>
sealed class PTB_GamePlayController(PTB_GameController game) : FoundSingleton<PTB_GamePlayController>
{
    readonly FirstOnly end = new();
    readonly AudioClip party = Sounds.Effect("party"), timeUp = Sounds.Effect("time-up"), clear = Sounds.Effect("whoosh"),
        notYet = Sounds.Effect("boing"), tap = Sounds.Effect("pop");
    readonly int[] counts = new int[Bouquet.FlowerKinds.Length];

    /// <summary>Seconds in which the child sees what it has taken, before it is offered the next kind.</summary>
    const float Looks = 0.7f;

    int m_flowerCounter;
    bool wasRefused;

    public static bool IsPlaying => Found is { IsOver: false } play && !play.m_notQuite.Active && Time.Scale > 0;

    /// <summary>With what can be taken, by kind.</summary>
    public required SceneObject[] m_rightSidebar { get; init; }

    /// <summary>The tabs, by kind.</summary>
    public required Image[] m_leftSidebar { get; init; }

    /// <summary>How many of each flower are in the bouquet.</summary>
    public required Label[] m_numbersObj { get; init; }

    public required PTB_Code Wrapper { get; init; }

    public required PTB_Code[] m_fiveFlowers { get; init; }

    public required PTB_Code Lace { get; init; }

    public required PTB_Code Message { get; init; }

    public required SceneObject m_congrats { get; init; }

    public required SceneObject m_notQuite { get; init; }

    public required SceneObject TimeOver { get; init; }

    public bool IsOver { get; private set; }

    public int Mistakes { get; private set; }

    public Kind? Open { get; private set; }

    /// <summary>Five flowers, and one of them is wrong: only a new beginning helps. Told after the child has asked.</summary>
    public bool MustBeginAgain => wasRefused && m_flowerCounter == Bouquet.Flowers && m_fiveFlowers.Any(it => it.IsWrong);

    /// <summary>What can be exchanged, and has to be. Told after the child has asked.</summary>
    public Kind? ToExchange => !wasRefused ? null : Wrapper.IsWrong ? Kind.Wrapper : Lace.IsWrong ? Kind.Lace : Message.IsWrong ? Kind.Card : null;

    public bool IsFull => m_finalFlower.All(part => !part.IsEmpty);

    IEnumerable<PTB_Code> m_finalFlower => [Wrapper, .. m_fiveFlowers, Lace, Message];

    public int GetFlowerNumber() => m_flowerCounter;

    /// <summary>Nothing more is needed from this tab.</summary>
    public bool Has(Kind kind) => kind switch
    {
        Kind.Wrapper => !Wrapper.IsEmpty,
        Kind.Flower => m_flowerCounter == Bouquet.Flowers,
        Kind.Lace => !Lace.IsEmpty,
        _ => !Message.IsEmpty,
    };

    public void OpenTab(Kind kind)
    {
        if (!IsPlaying) return;
        tap.Play(0.5f);
        ChangeSideBar((int)kind);
        HighLightImage((int)kind);
    }

    public void ChangeSideBar(int p_value)
    {
        Open = (Kind)p_value;
        for (int i = 0; i < m_rightSidebar.Length; i++) m_rightSidebar[i].Active = i == p_value;
    }

    public void HighLightImage(int p_value)
    {
        for (int i = 0; i < m_leftSidebar.Length; i++) m_leftSidebar[i].Picture = Pictures.Tab((Kind)i, isOpen: i == p_value);
    }

    public void Take(Kind kind, char code)
    {
        if (!IsPlaying) return;
        if (kind == Kind.Flower) AddFlower(code);
        else
        {
            PTB_Code part = kind switch { Kind.Wrapper => Wrapper, Kind.Lace => Lace, _ => Message };
            part.SetImage(Pictures.Of(kind, code));
            part.SetCode($"{code}");
            if (kind == Kind.Wrapper) part.CheckWrapper();
            else if (kind == Kind.Lace) part.CheckLace();
            else part.CheckMessage();
            if (part.IsWrong) Mistakes++;
            else GoOn(kind);
        }
    }

    /// <summary>The whole bouquet is compared with the wish.</summary>
    public void CheckCode()
    {
        if (!IsPlaying) return;
        if (string.Concat(m_finalFlower.Select(part => part.GetCode())) == game.GetFlowerCode()) End(m_congrats, party);
        else
        {
            wasRefused = true;
            Led.Loses();
            notYet.Play(0.6f);
            m_notQuite.Active = true;
        }
    }

    /// <summary>All of it is taken apart. Then the first thing is offered again.</summary>
    public void ResetFlower()
    {
        if (!IsPlaying) return;
        clear.Play(0.6f);
        foreach (PTB_Code part in m_finalFlower) part.ResetCode();
        ChangeSideBar(-1);
        HighLightImage(-1);
        Open = null;
        m_flowerCounter = 0;
        wasRefused = false;
        for (int i = 0; i < counts.Length; i++) Count(i, 0);
        Object.Later(Looks, () =>
        {
            if (IsPlaying && Open is null) OpenTab(Kind.Wrapper);
        });
    }

    public void LoseToClock() => End(TimeOver, timeUp);

    public void FinishLevel() => game.WinGame();

    protected override void OnFirstFrame()
    {
        ChangeSideBar(0);
        HighLightImage(0);
    }

    void AddFlower(char code)
    {
        if (m_flowerCounter == Bouquet.Flowers) return;
        PTB_Code place = m_fiveFlowers[m_flowerCounter];
        int kind = Bouquet.FlowerKinds.IndexOf(code, StringComparison.Ordinal);
        Count(kind, counts[kind] + 1);
        place.SetImage(Pictures.Flowers[code]);
        place.SetCode($"{code}");
        place.CheckFlower(m_flowerCounter++);
        if (place.IsWrong) Mistakes++;
        if (Has(Kind.Flower)) GoOn(Kind.Flower);
    }

    /// <summary>One thing after the other: what is still missing is offered next, unless the child has looked for it already.</summary>
    void GoOn(Kind from) => Object.Later(Looks, () =>
    {
        if (IsPlaying && Open == from && Has(from) && !IsFull) OpenTab(Enum.GetValues<Kind>().First(kind => !Has(kind)));
    });

    void Count(int kind, int number)
    {
        counts[kind] = number;
        m_numbersObj[kind].Text = $"{number}";
    }

    /// <summary>Whatever ends it first counts.</summary>
    void End(SceneObject panel, AudioClip sound)
    {
        if (!end.Take()) return;
        IsOver = true;
        PTB_Clock.Found?.PauseTimer();
        m_notQuite.Active = false;
        sound.Play(0.7f);
        panel.Active = true;
    }
}
