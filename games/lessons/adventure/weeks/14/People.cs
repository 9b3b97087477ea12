namespace Brotevo;

/// <summary>The level's own tune comes back when he has spoken.</summary>
public sealed class GenericNPCBehaviorWeekFourteenMusic : GenericNPCBehaviour
{
    public override void Finish()
    {
        BaseGameManager.Instance!.PlayGameplayMusic(null);
        base.Finish();
    }
}

/// <summary>Asks one question. The level's own tune comes back when he has spoken.</summary>
public sealed class GenericNPCWeekFourteenOneQuestion : GenericNPCBehaviour
{
    protected override void OnFinishFirstQuiz() => Tell(EndingConversation, Ending);

    void Ending()
    {
        BaseGameManager.Instance!.PlayGameplayMusic(null);
        Finish();
    }
}

/// <summary>When he has finished, lightning comes. Kiro is as scared as he is, and one sees it.</summary>
public sealed class WeekFourteenGenericNpc : AnsweredNpc
{
    public required SceneObject kiro;

    protected override void OnFinishSecondQuiz()
    {
        kiro.Get<KiroController>().Holds(Gesture.Afraid);
        base.OnFinishSecondQuiz();
    }

    public override void Finish()
    {
        kiro.Get<KiroController>().Holds(null);
        base.Finish();
    }
}

/// <summary>While he is still talking it begins to rain.</summary>
public sealed class GenericNPCBehaviorWeekFourteenAndre : GenericNPCBehaviour
{
    public required SceneObject rain;

    protected override void OnFinishFirstQuiz()
    {
        rain.Active = true;
        base.OnFinishFirstQuiz();
    }
}

/// <summary>Takes Kiro along to where Jesus sleeps, and sees how he calms the storm.</summary>
public sealed class GenericNPCBehaviorWeekFourteenPedro : GenericNPCBehaviour
{
    const float WalkSeconds = 2, FlashSeconds = 2, CalmSeconds = 3;

    public required KiroController _kiro;
    public required SceneObject _rain;

    /// <summary>The child wakes him in the moment that follows these words.</summary>
    public required Conversation wakesJesus;

    /// <summary>Nobody else plays in that moment.</summary>
    public FigureView _jesusAnim => Scenes.Find<Moment>()!.Object.Parent!.Find<FigureView>()!;

    /// <summary>Become <see cref="_cloud"/> and <see cref="_bigcloudChange"/> after the storm.</summary>
    public required SceneObject[] _clouds, _bigCloud;

    public required Picture _cloud, _bigcloudChange;

    /// <summary>Where both go.</summary>
    public float kiroGoal = 113, goal = 115;

    protected override void OnFinishFirstQuiz() => Tell(PosQuizOne, () => Run(Move()));

    IEnumerator<Wait> Move()
    {
        FigureView pedro = Object.Find<FigureView>()!;
        pedro.FacesLeft = false;
        pedro.Do(Gesture.Walk);
        Tween walk = Object.MoveTo(new Vector2(goal, Object.Y), WalkSeconds, Ease.Linear);
        float own = _kiro.m_groundSpeed;
        _kiro.m_groundSpeed = MathF.Abs(kiroGoal - _kiro.Object.X) / WalkSeconds;
        double late = Time.Now + WalkSeconds * 3;
        while (!walk.IsDone || (_kiro.Object.X < kiroGoal && Time.Now < late))     // who was in the air comes later, and from afar nobody could wake Jesus
        {
            if (_kiro.Object.X < kiroGoal) _kiro.FlipDirection(false);      // on his own feet
            yield return Wait.Frame;
        }
        _kiro.m_groundSpeed = own;
        pedro.Do(Gesture.Idle);
        m_animator?.SetBool("Falando", false);
        if (SecondQuiz is null) OnFinishSecondQuiz();
        else SetQuiz(SecondQuiz, NpcSprite, () => Tell(wakesJesus, () => Run(EndStorm())));
    }

    IEnumerator<Wait> EndStorm()
    {
        FigureView jesus = _jesusAnim;
        HudManager.Instance.HandleCinematic();
        jesus.Do(Gesture.Welcome);
        yield return ScreenFade.Through(() =>
        {
            _rain.Active = false;
            (BaseGameManager.Instance as WeekFourteenGameManager)?.StopTempestSound();
            foreach (SceneObject it in _clouds) it.Get<Image>().Picture = _cloud;
            foreach (SceneObject it in _bigCloud) it.Get<Image>().Picture = _bigcloudChange;
        }, FlashSeconds);
        jesus.Do(Gesture.Idle);
        yield return Shows(CalmSeconds);                              // nothing but the still sea
        if (EndingConversation is not null) BaseGameManager.Instance!.PlayGameplayMusic(null);
        Tell(EndingConversation, Finish);
    }
}

/// <summary>Asks one question, and the journey is over.</summary>
public sealed class GenericFinalNPCForuteen : GenericFinalNPCBehaviour
{
    protected override void OnFinishFirstQuiz() => OnFinishSecondQuiz();
}
