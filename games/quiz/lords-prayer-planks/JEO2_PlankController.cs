namespace Kelmo.Games.JesusEnsinaOrar2;

/// <summary>
/// A plank that swings along its rope. Past the edge it comes again on the other side, with another word, or with somebody
/// who brings or takes a heart. Touched, it falls, and is gone until then.
/// </summary>
sealed class JEO2_PlankController(JEO2_GameController game, float m_speed, float m_resetPos, bool m_specialPlank) : Component
{
    const float m_chancePercent = 0.3f, FallSeconds = 0.9f, ShakeSeconds = 0.7f;

    readonly AudioClip m_wrongPlank = Sounds.Effect("boing"), m_rightPlank = Sounds.Effect("right");
    readonly AudioClip heart = Sounds.Effect("heart-won"), nothing = Sounds.Effect("pop");
    readonly Label m_plankText = new("", Pictures.OnPlank);
    readonly Image m_renderer = new(m_specialPlank ? Pictures.KiroPlank : Pictures.Plank) { Touchable = true };

    ChangingSign sign = null!;

    readonly Prop cross = new(Ui.Wrong, at: new Vector2(92, Pictures.PlankMiddle + 50), scale: 1.3f, name: "Cross", active: false) { new PopIn(seconds: 0.2f) };

    Tween? fall;

    SceneObject m_position = null!, look = null!, word = null!;

    /// <summary>Nothing on the plank that brings or takes a heart.</summary>
    public string Word
    {
        get => m_plankText.Text;
        set
        {
            m_plankText.Text = value;
            sign.Show(value);
        }
    }

    /// <summary>"Kiro" or "Grumo"; nothing before it has come round for the first time.</summary>
    public string m_specialType { get; private set; } = "";

    public bool m_isFalling { get; private set; }

    public bool IsSpecial => m_specialPlank;

    /// <summary>Comes with the whole word: nobody can judge half of one at the edge.</summary>
    public bool IsReadable => m_specialPlank || word.Alpha == 1;

    /// <summary>What a finger touches.</summary>
    public SceneObject Board => look;

    public void StartFall()
    {
        if (m_isFalling || !game.IsPlaying || !IsReadable) return;
        m_isFalling = true;
        if (!m_specialPlank) JudgeWord();
        else if (m_specialType == "Kiro") (game.WinLife() ? heart : nothing).Play();
        else if (m_specialType == "Grumo") LoseLife();
        look.Deaf = true;
        float turn = Object.X > 0 ? -24 : 24, shakes = cross.Active ? ShakeSeconds : 0;
        fall = look.Change(0, shakes + FallSeconds, shakes + FallSeconds, seconds =>
        {
            float falls = MathF.Max(0, seconds - shakes) / FallSeconds;
            (look.Y, look.Angle) = (-760 * falls * falls, falls > 0 ? turn * falls : 5 * MathF.Sin(seconds * 26));
        }).Then(() => look.Active = false);
    }

    protected override void OnCreated()
    {
        var picture = new Image();
        word = new SceneObject("Word", active: !m_specialPlank)
        {
            new SceneObject("Sign", Pictures.SignOnPlank, Pictures.SignScale) { picture, (sign = new ChangingSign(picture)) },
            new SceneObject("Text", Pictures.TextOnPlank) { m_plankText },
        };
        look = new SceneObject("Plank") { m_renderer, new Press(StartFall), word, cross };
        m_position = new SceneObject("Swing") { new Sway(2.2f, 3.1f), new Prop(Pictures.Cords), look };
        Object.Add(m_position);
    }

    protected override void OnFrame()
    {
        Object.X += m_speed * Time.Delta;
        word.Alpha = Math.Clamp((Camera.ScreenSize.X / 2 - MathF.Abs(Object.X) - m_plankText.Bounds.Width / 2) / 20, 0, 1);
        if (MathF.Abs(Object.X) <= MathF.Abs(m_resetPos)) return;
        if (m_isFalling)
        {
            fall?.Stop();                                             // else one that was touched at the very edge would never be seen again
            (look.Active, look.Deaf, look.Y, look.Angle, cross.Active) = (true, false, 0, 0, false);
            m_isFalling = false;
            return;
        }
        Object.X = -m_resetPos;
        if (!m_specialPlank) Word = game.RemoveFromOptions(this);
        else
        {
            m_specialType = Chance.Between(0, 1) < m_chancePercent ? "Kiro" : "Grumo";
            m_renderer.Picture = m_specialType == "Kiro" ? Pictures.KiroPlank : Pictures.GrumoPlank;
        }
    }

    void JudgeWord()
    {
        Vector2 from = m_plankText.Object.WorldPosition;
        if (game.CheckAnswer(Word, from)) LoseLife();
        else m_rightPlank.Play(0.7f);
    }

    void LoseLife()
    {
        m_wrongPlank.Play();
        cross.Active = true;
        game.LoseLife();
    }
}
