namespace Brotevo;

/// <summary>Who speaks, and the words, which are typed and said aloud.</summary>
public sealed class PanelIntroductionBehaviour : BaseHudBehaviour
{
    const float TEXT_POS_Y = -596, RUNNING_POS_Y = -429;

    /// <summary>The height of the paper that words can fill.</summary>
    const float Room = 140;

    internal const float AskedRoom = 104, AskerRoom = 84;

    public required Label m_introductionText, m_conversationText, m_quizTheme;

    public required Image m_npcDialogImage, m_virtueImage;

    /// <summary>A question has a place of its own, beside what it speaks of.</summary>
    public required Label Asked { get; init; }

    public required Image About { get; init; }

    /// <summary>His face, small at the paper's edge, where a picture takes the place beside the words.</summary>
    public required Image Asker { get; init; }

    public required SceneObject m_introBG, m_introDiscoveryImage;

    public required SpokenText voice;

    public AudioClip? m_textTyping;

    Routine? m_textAnimationRoutine;
    Picture? m_introduced;

    protected override float RunningHeight => RUNNING_POS_Y;

    public override void HandleRunningMode()
    {
        m_textAnimationRoutine?.Stop();
        voice.Hush();
        Object.Active = true;
        base.HandleRunningMode();
        Slide(RUNNING_POS_Y);
    }

    /// <summary>Now the answers are read.</summary>
    public override void HandleQuizMode()
    {
        voice.Hush();
        Show(base.HandleQuizMode);
    }

    public override void HandleIntroductionMode() => Show(base.HandleIntroductionMode);

    public override void HandleConversation() => Show(base.HandleConversation);

    public override void HandleQuizThemeMode() => Show(base.HandleQuizThemeMode);

    public override void HandleQuizQuestionMode() => Show(base.HandleQuizQuestionMode);

    public override void HandleCinematicMode()
    {
        base.HandleCinematicMode();
        Slide(RUNNING_POS_Y);
    }

    public override void HandleMessageMode()
    {
        Object.Active = true;
        Show(base.HandleMessageMode);
    }

    public void SetIntroduction(
        string name, string text, Picture dialogSprite, Action? onFinish, SKColor? introductionModalColor, SKColor? introductionFontColor, bool closeIntro)
    {
        m_introDiscoveryImage.Active = closeIntro;
        if (introductionFontColor is SKColor colour) m_introductionText.Style = m_introductionText.Style with { Colour = colour };
        m_introBG.Active = m_npcDialogImage.Object.Active = !closeIntro;
        m_introductionText.Text = name;
        m_introduced = dialogSprite;
        SetConversation(text, dialogSprite, onFinish);
    }

    public void SetConversation(string text, Picture dialogSprite, Action? onFinish)
    {
        m_npcDialogImage.Picture = dialogSprite;
        m_introductionText.Object.Parent!.Alpha = dialogSprite == m_introduced ? 1 : 0;    // somebody else has another name
        voice.Text = text;
        m_conversationText.Hang(text, Room);
        ChangeText(m_conversationText, text, onFinish);
    }

    /// <param name="about">What it speaks of, if that can be drawn.</param>
    /// <param name="dialogSprite">Who asks.</param>
    public void SetQuiz(string questionText, Picture? about, Picture dialogSprite, Action? onFinish)
    {
        About.Picture = Ui.Centred(about ?? dialogSprite, AskedRoom);
        Asker.Picture = Ui.Centred(dialogSprite, AskerRoom);
        Asker.Object.Active = about is not null;
        voice.Text = questionText;
        Asked.Hang(questionText, AskedRoom);
        ChangeText(Asked, questionText, onFinish);
    }

    /// <summary>After a wrong answer the right one stands in the question's place, and is said.</summary>
    public void Teach(Answer right)
    {
        About.Picture = Pen.Draw(pen =>
        {
            if (right.Look is Picture look) Ui.Centred(look, AskedRoom).Draw(pen.Canvas);
            pen.At(right.Look is null ? 0 : -40, right.Look is null ? 0 : -30, right.Look is null ? 1.6f : 1, () => Ui.Right.Draw(pen.Canvas));
        });
        voice.Text = right.Description;
        Asked.Hang(right.Description, AskedRoom);
        Asked.Text = right.Description;
    }

    /// <summary>Its name is also said: most children here can't read it.</summary>
    public void SetQuizTheme(Question.QuestionTheme theme)
    {
        voice.Text = Question.GetThemeTranslated(theme);
        m_quizTheme.Object.Active = true;
        HangSign(besidePicture: true);
        m_virtueImage.Picture = VirtuePicture.Of(Kelmo.Question.Virtues[(int)theme]);
        m_virtueImage.Object.Name = theme.ToString();                 // for tours in all languages
        ChangeText(m_quizTheme, voice.Text, null);
    }

    /// <summary>Its words are said to their end, also when Kiro runs on.</summary>
    public void SetMessage(string message)
    {
        Texts.Speech(message).Play();
        HangSign(besidePicture: false);
        ChangeText(m_quizTheme, message, null);
    }

    public void ChangeText(Label target, string finalText, Action? onFinish)
    {
        m_textAnimationRoutine?.Stop();
        m_textAnimationRoutine = TextWriter.WriteText(this, target, finalText, m_textTyping, onFinish);
    }

    /// <summary>Asking also shows the rest of the text.</summary>
    public bool IsTyping()
    {
        if (TextWriter.Typing) TextWriter.Complete = true;
        return TextWriter.Typing;
    }

    /// <summary>Alone it hangs in the middle of the screen.</summary>
    void HangSign(bool besidePicture)
    {
        m_virtueImage.Object.Active = besidePicture;
        m_quizTheme.Object.Parent!.X = besidePicture ? 96 : -SpeechPanel.BesidePause;
        m_quizTheme.Object.X = besidePicture ? 16 : 0;
    }

    void Show(Action mode)
    {
        mode();
        Slide(TEXT_POS_Y);
    }
}
