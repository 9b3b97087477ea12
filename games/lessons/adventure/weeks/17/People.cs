namespace Brotevo;

// The doctor looks in on three of these people, comes out of thin air and goes the same way.

/// <summary>Asks once; then something happens in the level.</summary>
public sealed class WeekSeventeenGenericNPC : GenericNPCOneQuestion
{
    public required Action onFinish;

    /// <summary>The level's tune doesn't begin anew.</summary>
    public override void Ending()
    {
        World.Current.Log.Write("TERMINEI!");
        Finish();
        onFinish();
    }
}

/// <summary>The doctor interrupts him, and asks on when he has gone.</summary>
public sealed class WeekSeventeenNPC : GenericNPCBehaviour
{
    const float WalkSeconds = 4;

    public required SceneObject DoctorRavevod;
    public required Conversation DoctorRavevodFirstTalk, DoctorRavevodSecondTalk, DoctorRavevodEndingTalk, NPCPosRavevodTalk;

    /// <summary>All that he has got. It goes into the hole.</summary>
    public required SceneObject bag;

    public required Vector2 hole;

    /// <summary>How far he goes.</summary>
    public float goal = -70;

    public required Picture DoctorRavevodSprite { get; init; }

    protected override void OnFinishIntroduction() => Run(Story());

    IEnumerator<Wait> Story()
    {
        yield return DoctorRavevod.FadeTo(1, 0.5f);
        yield return Says(DoctorRavevodFirstTalk, DoctorRavevodSprite);
        yield return DoctorRavevod.FadeTo(0, Visit.FadeSeconds);
        yield return Says(NPCPosRavevodTalk);
        yield return Asks(FirstQuiz!);
        yield return bag.MoveTo(hole, Visit.FallSeconds);
        bag.FadeTo(0, Visit.FadeSeconds);
        yield return Says(EndingConversation!);
        yield return this.WalkAway(goal, WalkSeconds);
        yield return DoctorRavevod.FadeTo(1, Visit.FadeSeconds);
        yield return Says(DoctorRavevodSecondTalk, DoctorRavevodSprite);
        yield return Asks(SecondQuiz!, DoctorRavevodSprite);
        yield return Says(DoctorRavevodEndingTalk, DoctorRavevodSprite);
        yield return DoctorRavevod.FadeTo(0, Visit.FadeSeconds);
        Finish();
    }
}

/// <summary>Has no time at all: the doctor tells and asks in his place.</summary>
public sealed class WeekSeventeenNPC1 : GenericNPCBehaviour
{
    const float WalkSeconds = 3;

    public required SceneObject DoctorRavevod;
    public required Conversation DoctorRavevodFirstTalk;

    /// <summary>How far he goes.</summary>
    public float goal = 122;

    public required Picture DoctorRavevodSprite { get; init; }

    protected override void OnFinishIntroduction() => Run(Story());

    IEnumerator<Wait> Story()
    {
        yield return this.WalkAway(goal, WalkSeconds);
        yield return DoctorRavevod.FadeTo(1, Visit.FadeSeconds);
        yield return Says(DoctorRavevodFirstTalk, DoctorRavevodSprite);
        yield return Asks(FirstQuiz!, DoctorRavevodSprite);
        yield return Says(EndingConversation!, DoctorRavevodSprite);
        yield return DoctorRavevod.FadeTo(0, Visit.FadeSeconds);
        Finish();
    }
}

/// <summary>The doctor has something to say between his two questions.</summary>
public sealed class WeekSeventeenGenericFinalNPC : GenericFinalNPCBehaviour
{
    const float SlowFadeSeconds = 2;

    public required SceneObject DoctorRavevod;
    public required Conversation DoctorRavevodFirstTalk;

    public required Picture DoctorRavevodSprite { get; init; }

    protected override void OnFinishFirstQuiz() => Tell(PosQuizOne, () => Run(Interruption()));

    IEnumerator<Wait> Interruption()
    {
        yield return DoctorRavevod.FadeTo(1, SlowFadeSeconds);
        yield return Says(DoctorRavevodFirstTalk, DoctorRavevodSprite);
        yield return DoctorRavevod.FadeTo(0, SlowFadeSeconds);
        yield return Asks(SecondQuiz!);
        OnFinishSecondQuiz();
    }
}

static class Visit
{
    public const float FadeSeconds = 0.2f, FallSeconds = 0.6f;

    const float GoneSeconds = 0.1f;

    /// <summary>Somebody walks to a place, and is gone.</summary>
    public static Wait WalkAway(this NpcBehaviour npc, float goal, float seconds)
    {
        HudManager.Instance.HandleCinematic();
        FigureView walker = npc.Object.Find<FigureView>()!;
        bool isGone = false;
        walker.WalkTo(new Vector2(goal, npc.Object.Y), seconds).Then(() => walker.Object.FadeTo(0, GoneSeconds).Then(() => isGone = true));
        return Wait.Until(() => isGone);
    }
}
