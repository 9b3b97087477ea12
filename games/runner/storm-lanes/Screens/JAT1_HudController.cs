namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>Clock and hearts, and the bubble in which Jesus gives advice.</summary>
public sealed class JAT1_HudController : FoundSingleton<JAT1_HudController>
{
    const float FirstAdvice = 5, AdviceStays = 8, NextAdvice = 50, Growing = 5, Unrolling = 3;
    const int LastAdvice = 3;

    readonly SpokenText voice = new();

    /// <summary>Seconds that the storm lasts, and seconds since it began.</summary>
    public float m_startTime = 90, m_time;

    public int m_life = 3;

    /// <summary>The storm lasts from there on.</summary>
    public FirstMove Move { get; } = new(() => JAT1_GameController.Found?.IsStormy() == true);

    public required HeartRow m_hearts;
    public required JAT1_DestroyItself m_whiteHit;
    public required Label m_timerText;

    /// <summary>All that is no longer needed when the storm is over.</summary>
    public required SceneObject m_nonJesus;

    /// <summary>What takes its place.</summary>
    public required SceneObject Calm { get; init; }

    public required SceneObject m_jesusImage;
    public required SpeechBubble m_bubbleSpeech;

    public IReadOnlyList<Term> m_advices = [];

    /// <summary>The bubble is opening, or closing.</summary>
    public bool m_startAdvice, m_stopAdvice;

    /// <summary>The next one.</summary>
    public int m_textIndex;

    string advice = "";

    static JAT1_GameController Game => JAT1_GameController.instance;

    SceneObject Words => m_bubbleSpeech.Words;

    public int GetLife() => m_life;

    public float GetTime() => m_startTime - m_time;

    public void MovePlayer(int direction) => JAT1_PlayerController.instance.MovePlayer(direction);

    public void ShowAdviceText() => m_startAdvice = true;

    public void ActivateWhiteImage() => m_whiteHit.Play();

    public void BreakHeart()
    {
        ActivateWhiteImage();
        if (m_life < 1) return;
        m_hearts.Show(--m_life);
    }

    /// <summary>The storm is over: the last word is his.</summary>
    public void ShowCongratulationsMessage()
    {
        StopRoutines();
        m_nonJesus.Active = false;
        Calm.Active = true;
        (m_startAdvice, m_stopAdvice) = (true, false);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(voice);
        Object.Add(Move);
        m_advices = Texts.Story("advice");
        m_jesusImage.Scale = default;
        m_bubbleSpeech.Fill = 0;
        Prepare();
    }

    protected override void OnFirstFrame() => Run(AppearAdvice(FirstAdvice));

    protected override void OnFrame()
    {
        if (Move.IsMade) m_time += Time.Delta;
        float remaining = MathF.Max(0, GetTime());
        m_timerText.Text = ClockText.Long(remaining);
        if (TestKeys.Pressed(Key.S)) ShowAdviceText();
        if (m_startAdvice) Open();
        else if (m_stopAdvice) Close();
        if (remaining < 1) Game.StopStorm();
    }

    void Open()
    {
        if (m_jesusImage.Scale.X < 1)
        {
            Grow(Growing);
            return;
        }
        m_jesusImage.Scale = Vector2.One;
        if (m_bubbleSpeech.Fill < 1)
        {
            m_bubbleSpeech.Fill += Unrolling * Time.Delta;
            return;
        }
        Prepare();
        m_textIndex++;
        Words.Active = true;
        voice.Text = advice;
        Run(DisappearAdvice());
    }

    void Close()
    {
        if (Words.Active) Words.Active = false;
        else if (m_bubbleSpeech.Fill > 0) m_bubbleSpeech.Fill -= Unrolling * Time.Delta;
        else if (m_jesusImage.Scale.X > 0) Grow(-Growing);
        else
        {
            m_jesusImage.Scale = default;
            m_stopAdvice = false;
            Prepare();
            Run(AppearAdvice(NextAdvice));
        }
    }

    void Grow(float speed) => m_jesusImage.Scale += new Vector2(speed * Time.Delta);

    /// <summary>Paper of the right size for the next words, which nobody sees yet. After the last one it keeps what it has.</summary>
    void Prepare()
    {
        if (m_textIndex <= LastAdvice)
        {
            string next = m_advices[m_textIndex].Now.Replace('$', '\n');
            if (next != advice) m_bubbleSpeech.Say(advice = next);
        }
        Words.Active = false;
    }

    /// <summary>The first one comes to who only looks on, too; that it won't be long is true only once he rows.</summary>
    IEnumerator<Wait> AppearAdvice(float seconds)
    {
        yield return Wait.Until(() => m_textIndex == 0 || Move.IsMade);
        yield return Wait.Seconds(seconds);
        m_startAdvice = true;
        Game.PlayAdviceSfx();
    }

    IEnumerator<Wait> DisappearAdvice()
    {
        m_startAdvice = false;
        yield return Wait.Seconds(AdviceStays);
        m_stopAdvice = true;
    }
}
