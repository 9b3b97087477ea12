namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>After each good stop Jesus says something: first his face grows, then the paper unrolls, then the words come. They go the other way round.</summary>
public sealed class Advice : Component
{
    const float Growing = 5, Unrolling = 3, Grown = 0.8f, Edge = 620;

    /// <summary>From the middle of his face to the paper, and from himself to the nearer of the two.</summary>
    const float Beside = 112, Face = 64, Room = 150;

    readonly SpokenText voice = new();

    public required SceneObject m_jesusFace;

    /// <summary>His words never lie on him.</summary>
    public required SceneObject Jesus { get; init; }

    public required SpeechBubble m_bubbleSpeech;
    public required string[] m_adviceText;

    /// <summary>Which one comes next.</summary>
    public int m_adviceCounter;

    /// <summary>The present one is to go when Kiro has arrived.</summary>
    public bool Ends { get; set; }

    bool IsOver => m_adviceCounter >= m_adviceText.Length;

    SceneObject Words => m_bubbleSpeech.Words;

    /// <summary>A bit further, in each frame.</summary>
    public void Open()
    {
        if (IsOver || Words.Active) return;
        if (m_jesusFace.Scale.X == 0) Place();
        if (m_jesusFace.Scale.X < Grown) m_jesusFace.Scale += new Vector2(Growing * Time.Delta);
        else if (m_bubbleSpeech.Fill < 1)
        {
            m_jesusFace.Scale = Vector2.One;
            m_bubbleSpeech.Fill = MathF.Min(1, m_bubbleSpeech.Fill + Unrolling * Time.Delta);
        }
        else
        {
            Words.Active = true;
            voice.Text = m_adviceText[m_adviceCounter];
        }
    }

    public void Close()
    {
        if (!Ends || IsOver) return;
        if (Words.Active) Words.Active = false;
        else if (m_bubbleSpeech.Fill > 0) m_bubbleSpeech.Fill = MathF.Max(0, m_bubbleSpeech.Fill - Unrolling * Time.Delta);
        else if (m_jesusFace.Scale.X > 0) m_jesusFace.Scale = Vector2.Max(Vector2.Zero, m_jesusFace.Scale - new Vector2(Growing * Time.Delta));
        else
        {
            Ends = false;
            m_adviceCounter++;
            if (!IsOver) Prepare();
        }
    }

    protected override void OnCreated()
    {
        Object.Add(voice);
        m_jesusFace.Scale = Vector2.Zero;
        Prepare();
    }

    void Prepare()
    {
        m_bubbleSpeech.Say(m_adviceText[m_adviceCounter]);
        m_bubbleSpeech.Fill = 0;
        Words.Active = false;
    }

    /// <summary>On the side where more of the sky is free.</summary>
    void Place()
    {
        float wide = Beside + m_bubbleSpeech.Size.X, jesus = Jesus.WorldPosition.X;
        m_jesusFace.X = jesus > 0 ? MathF.Max(jesus - Room - wide, Face - Edge) : MathF.Min(jesus + Room + Face, Edge - wide);
        m_bubbleSpeech.X = m_jesusFace.X + Beside + m_bubbleSpeech.Size.X / 2;
    }
}
