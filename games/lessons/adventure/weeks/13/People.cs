namespace Brotevo;

/// <summary>Cries until somebody has talked with her.</summary>
public sealed class GenericNPCBehaviorCrying : GenericNPCBehaviour
{
    public required Picture spriteHappy { get; init; }

    public override bool Run(Action onFinish, Action<bool> onAnswerCallback)
    {
        m_animator!.SetBool("Smilling", false);
        return base.Run(onFinish, onAnswerCallback);
    }

    public override void Finish()
    {
        base.Finish();
        NpcSprite = spriteHappy;
        m_animator!.SetBool("Smilling", true);
        Object.Find<FigureView>()?.Do(Gesture.Glad);
    }
}

/// <summary>Asks three times.</summary>
public sealed class GenericNPCBehaviorClassThriteen : GenericNPCBehaviour
{
    public required Conversation PosQuizTwo;
    public required Quiz ThirdQuiz;

    protected override void OnFinishSecondQuiz() => SetConversation(PosQuizTwo, NpcSprite, ThirdQuestion);

    void ThirdQuestion() => SetQuiz(ThirdQuiz, NpcSprite, Ending);

    void Ending() => SetConversation(EndingConversation!, NpcSprite, Finish);
}

/// <summary>Stands before the tomb when Jesus calls Lazarus out of it. When Lazarus has come, the doctor marvels and asks.</summary>
public sealed class GenericNPCFinalThriteen : GenericFinalNPCBehaviour
{
    const float AppearSeconds = 4, WalkSeconds = 4, SeenSeconds = 6, InTheDark = 0.7f;

    public required Picture jesusSprite, doctorsprite;
    public required Conversation jesusConversation;
    public required SceneObject lazaro;

    /// <summary>How far Lazarus comes.</summary>
    public float lazaroGoal = 376;

    bool m_moveLazaro;

    protected override void OnFirstFrame() => lazaro.Active = false;

    protected override void OnFinishIntroduction()
    {
        NpcSprite = jesusSprite;
        SetConversation(jesusConversation, NpcSprite, () => Run(ActiveLazaro()));
    }

    protected override void OnAfterFrame()
    {
        if (!m_moveLazaro) return;
        m_moveLazaro = false;
        FigureView walker = lazaro.Find<FigureView>()!;
        walker.Do(Gesture.Walk);
        lazaro.MoveTo(new Vector2(lazaroGoal, lazaro.Y), WalkSeconds).Then(() => walker.Do(Gesture.Cheer));
    }

    IEnumerator<Wait> ActiveLazaro()
    {
        m_moveLazaro = true;
        lazaro.Active = true;
        lazaro.Alpha = InTheDark;           // he steps out of the shade, and is no ghost
        lazaro.FadeTo(1, AppearSeconds);
        NpcSprite = doctorsprite;
        HudManager.Instance.HandleCinematic();                        // nobody says a word while he comes
        yield return Shows(SeenSeconds);
        SetConversation(PosIntro!, NpcSprite, SetQuiz);
    }

    void SetQuiz() => SetQuiz(FirstQuiz!, NpcSprite, OnFinishSecondQuiz);
}
