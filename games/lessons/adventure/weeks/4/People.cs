namespace Brotevo;

// Those whom Kiro meets on the way to the Jordan.

public sealed class AnjoWeekTwoBehaviour : TwiceAskingNpc;

public sealed class GarotinhoWeekTwoBehaviour : TwiceAskingNpc;

public sealed class MocaWeekTwoBehaviour : TwiceAskingNpc;

/// <summary>John's father begins, and his mother goes on.</summary>
public sealed class PaisJoaoWeekTwoBehaviour : TwiceAskingNpc
{
    public required Picture OlderLadySprite { get; init; }

    protected override IEnumerator<Wait> Story()
    {
        yield return Introduces(IntroductionConversation);
        yield return Says(PosIntro);
        yield return Asks(FirstQuiz);
        yield return Says(PosQuizOne, OlderLadySprite);
        yield return Asks(SecondQuiz, OlderLadySprite);
        yield return Says(EndingConversation, OlderLadySprite);
    }
}

/// <summary>His question is the end of his talk: Jesus has come.</summary>
public sealed class JoaoBastiaWeekTwoBehaviour : ScriptedNpc
{
    public required Conversation IntroductionConversation, PosIntro;
    public required Quiz FirstQuiz;

    protected override IEnumerator<Wait> Story()
    {
        yield return Introduces(IntroductionConversation);
        yield return Says(PosIntro);
        yield return Asks(FirstQuiz);
    }
}

/// <summary>
/// The baptism. Nobody walks up to it: it begins when John has finished. In the river one sees the two of moment.txt, whom the child lets
/// go on; it lies so far off that nobody sees them from the shore.
/// </summary>
public sealed class JesusWeekTwoBehaviour : ScriptedNpc
{
    const float GlideSeconds = 1, FlashSeconds = 1;

    public required Conversation Conv1, Conv2, Conv3, Conv4, Conv5, Conv6, EspecialIntro, Ending;
    public required Quiz FirstQuiz;

    public required Picture JoaoBatista { get; init; }

    public required Picture OlderKiro { get; init; }

    /// <summary>Goes into the river with him.</summary>
    public required Func<SceneObject> joao;

    /// <summary>Light from the open sky.</summary>
    public required SceneObject m_light;

    public required SceneObject m_pomba;
    public required AudioClip m_jesusGoingToWaterSound, m_pombaGoing;

    public Vector2 WaterPos, LandPos, PombaLandPos = new(151.16f, 0.97f);
    public float LandCamPosX = 150, WaterCamPosX = 140.5f, PombaFlySpeed = 1;

    public SKColor ModalColor = Sun, FontColor = Milk;

    protected override IEnumerator<Wait> Story()
    {
        Scenes.Find<CameraFollow>()!.Enabled = false;
        Vector2 from = Camera.Position;
        float near = Camera.HalfHeight;
        for (float time = 0; time < GlideSeconds; time += Time.Delta)
        {
            float share = Ease.InOutQuad(time / GlideSeconds);
            Camera.HalfHeight = float.Lerp(near, CameraFollow.Near, share);          // the open sky and the dove need room
            Camera.Position = Vector2.Lerp(from, View(LandCamPosX, LandPos.Y), share);
            yield return Wait.Frame;
        }
        Camera.HalfHeight = CameraFollow.Near;
        Vector2 shoreView = View(LandCamPosX, LandPos.Y), riverView = View(WaterCamPosX, WaterPos.Y);
        Camera.Position = shoreView;
        yield return Says(Conv1, JoaoBatista);

        Vector2 shore = joao().Position;
        yield return Flash(() =>
        {
            Camera.Position = riverView;
            AudioController.Instance.Play(m_jesusGoingToWaterSound, AudioController.SoundType.SoundEffect2D);
            Object.Position = WaterPos;
            Object.Scale *= new Vector2(-1, 1);
            joao().Position = WaterPos - new Vector2(2, 0);
            (Object.Alpha, joao().Alpha) = (0, 0);
        });
        yield return Says(Conv2);
        yield return Says(Conv3, JoaoBatista);
        yield return Says(Conv4);
        yield return Says(Conv5, JoaoBatista);

        yield return Flash(() =>
        {
            Camera.Position = shoreView;
            (Object.Position, joao().Position) = (LandPos, shore);
            (Object.Alpha, joao().Alpha) = (1, 1);
            m_light.Active = true;
        });
        yield return Shows(3);
        yield return Says(Conv6, OlderKiro);
        HudManager.Instance.HandleCinematic();                        // nothing hides the sky
        AudioController.Instance.Play(m_pombaGoing, AudioController.SoundType.SoundEffect2D);
        yield return m_pomba.MoveTo(PombaLandPos, PombaFlySpeed);
        yield return Wait.Seconds(1.5f);
        bool isHeard = false;
        SetIntroduction(EspecialIntro, NpcSprite, () => isHeard = true, ModalColor, FontColor, closeIntro: true);
        yield return Wait.Until(() => isHeard);
        yield return Asks(FirstQuiz, OlderKiro);
        yield return Says(Ending, OlderKiro);
    }

    /// <summary>Those who stand so high are seen whole, with room for the open sky above them.</summary>
    static Vector2 View(float x, float feet)
    {
        const float OverEdge = 1.1f;
        return new Vector2(x, feet + Camera.HalfHeight - OverEdge);
    }

    static Wait Flash(Action atWhite)
    {
        HudManager.Instance.HandleCinematic();
        return ScreenFade.Through(atWhite, FlashSeconds);
    }
}
