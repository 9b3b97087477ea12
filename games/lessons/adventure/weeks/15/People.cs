namespace Brotevo;

/// <summary>The level's own tune comes back when he has spoken.</summary>
public sealed class GenericNPCBehaviorWeekFifithteenMusic : GenericNPCBehaviour
{
    public override void Finish()
    {
        BaseGameManager.Instance!.PlayGameplayMusic(null);
        base.Finish();
    }
}

/// <summary>Asks one question. The level's own tune comes back when he has spoken.</summary>
public sealed class GenericNPCWeekFifithteenOneQuestion : GenericNPCBehaviour
{
    protected override void OnFinishFirstQuiz() => Tell(EndingConversation, Ending);

    void Ending()
    {
        BaseGameManager.Instance!.PlayGameplayMusic(null);
        Finish();
    }
}

/// <summary>Peter walks on the water. He asks nothing: there is enough to see.</summary>
public sealed class GenerecicNPCBehaviorWeekFifithteen : GenericNPCBehaviour
{
    const float AppearSeconds = 3, ComeSeconds = 2, FlashSeconds = 1;

    public required KiroController Kiro;
    public required SceneObject Jesus;
    public required FigureView JesusAnim;

    public required Picture JesusSprite { get; init; }

    public required Conversation JesusIntro, JesusPosIntro, JesusSermon;
    public required AudioClip StrongWind;

    /// <summary>Where Jesus waits on the water.</summary>
    public float jesusStops = 110;

    /// <summary>Where Peter steps out.</summary>
    public Vector2 pedroStepsOut = new(102, -2.5f);

    /// <summary>Where all three land.</summary>
    public Vector2 pedroLands = new(165, 0.3f), jesusLands = new(167, 0.3f), kiroLands = new(169, 0.7f);

    /// <summary>Both of them as the child lets them act in moment.txt, in place of those who have talked.</summary>
    static SceneObject OnTheWater => Scenes.Find<Moment>()!.Object.Parent!.Child("Players")!;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        OnTheWater.Alpha = 0;
    }

    protected override void Begin() => Run(Story());

    IEnumerator<Wait> Story()
    {
        FigureView pedro = Object.Find<FigureView>()!;
        HudManager.Instance.HandleCinematic();
        Blow();
        JesusAnim.Do(Gesture.Walk);
        Jesus.FadeTo(1, AppearSeconds);
        yield return Jesus.MoveTo(new Vector2(jesusStops, Jesus.Y), ComeSeconds, Ease.OutQuad);
        Blow();
        JesusAnim.Do(Gesture.Welcome);
        yield return Says(JesusIntro, JesusSprite);
        Blow();
        pedro.FacesLeft = false;
        yield return Says(IntroductionConversation!);
        Blow();
        Action<Action> walk = JesusPosIntro.Afterwards!;
        JesusPosIntro.Afterwards = then =>
        {
            (Object.Alpha, Jesus.Active, OnTheWater.Alpha) = (0, false, 1);
            Blow();
            walk(then);
        };
        yield return Says(JesusPosIntro, JesusSprite);
        Blow();
        Object.Position = pedroStepsOut;                              // the view looks there
        yield return Says(JesusSermon, JesusSprite);

        Blow();
        HudManager.Instance.HandleCinematic();
        yield return ScreenFade.Through(() =>
        {
            if (Object.Find<Engine.Physics.BoxCollider>() is { } ear) ear.Object.Remove(ear);
            (Object.Position, Jesus.Position, Kiro.Object.WorldPosition) = (pedroLands, jesusLands, kiroLands);
            (Object.Alpha, Jesus.Active, OnTheWater.Alpha) = (1, true, 0);
        }, FlashSeconds);
        Finish();
    }

    /// <summary>A gust at every step.</summary>
    void Blow() => AudioController.Instance.Play(StrongWind, AudioController.SoundType.SoundEffect2D);
}
