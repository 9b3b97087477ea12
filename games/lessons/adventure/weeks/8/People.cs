namespace Brotevo;

/// <summary>
/// Kneels before Jesus, and goes away sad. Kiro meets him a second time later; then somebody else of this class stands there,
/// who is in the other state.
/// </summary>
public sealed class JovemRicoBehaviour : ScriptedNpc
{
    public new enum State { introduction, quizState }

    const float ComeNearSeconds = 2, WhiteSeconds = 1, LeaveSeconds = 5, InDoorSeconds = 0.6f;

    /// <summary>Their first meeting, in this order.</summary>
    public Conversation? jovemRicoIntro01, jesusIntro01, jovemRicoIntro02, jesusIntro02;

    /// <summary>The second one.</summary>
    public Quiz? FirstQuiz, SecondQuiz;

    public Conversation? EndingConversation;

    public State m_state;

    /// <summary>Stands before him, and is gone after the white light.</summary>
    public SceneObject? jesus;

    /// <summary>Takes his place when he leaves: he hangs his head.</summary>
    public SceneObject? sadWalker;

    /// <summary>Where the view comes close to both, how close, and where he goes.</summary>
    public Vector2 closeUp = new(-20, 0);

    public float closeUpHeight = 3, home = -12;

    public Picture? JesusSprite { get; init; }

    protected override IEnumerator<Wait> Story() => m_state == State.introduction ? FirstMeeting() : SecondMeeting();

    IEnumerator<Wait> FirstMeeting()
    {
        CameraFollow follower = Scenes.Find<CameraFollow>()!;
        follower.Enabled = false;
        World.Current.Camera.PaintInSteps();
        Vector2 before = Camera.Position;
        float wide = Camera.HalfHeight;
        Tween nearer = Object.Animate(ComeNearSeconds, t =>
            Look(Vector2.Lerp(before, closeUp, Ease.InOutQuad(t)), float.Lerp(wide, closeUpHeight, Ease.InOutQuad(t))));
        yield return Introduces(jovemRicoIntro01!);
        yield return Says(jesusIntro01!, JesusSprite);                // an introduction would show the young man's name
        yield return Says(jovemRicoIntro02!);
        yield return Says(jesusIntro02!, JesusSprite);

        HudManager.Instance.HandleCinematic();
        yield return ScreenFade.Through(() =>
        {
            nearer.Stop();
            Look(before, wide);
            follower.Enabled = true;
            jesus!.Active = false;
            Object.Child("Look")!.Active = false;
            sadWalker!.Active = true;
        }, WhiteSeconds);
        m_state = State.quizState;
        Object.FadeTo(0, InDoorSeconds).After(LeaveSeconds - InDoorSeconds);
        yield return Object.MoveTo(new Vector2(home, Object.Y), LeaveSeconds, Ease.Linear);
        Object.Later(0, () => Object.Active = false);                 // when Kiro has been told that he can run on
    }

    IEnumerator<Wait> SecondMeeting()
    {
        yield return Asks(FirstQuiz!);
        yield return Asks(SecondQuiz!);
        yield return Says(EndingConversation!);
    }

    static void Look(Vector2 at, float halfHeight) => (Camera.Position, Camera.HalfHeight) = (at, halfHeight);
}
