using Kelmo.Games.LessonPlatformer;
using Managers;

namespace Cinematics;

/// <summary>
/// "later": days go by, and Kiro is at the beginning of the lesson's second part, from which there is no way back. What has happened
/// meanwhile is written large on the screen.
/// </summary>
sealed class HighLightMessageCinematic : CinematicBase
{
    const float effectDuration = 2.6f;

    const int BehindAll = -3;

    static readonly AudioClip timeLapseSfx = Sounds.Effect("whoosh");

    readonly TimeLapse timeLapseEffect = new();
    readonly HighlightMessage message = new();

    public HighLightMessageCinematic(Stage stage) : base(stage)
    {
        stage.Screen.Add(timeLapseEffect);
        stage.Screen.Add(message);
        stage.Thing(TimeLapse.Grown, stage.At('a', aside: -0.5f), size: 1.7f, order: BehindAll);      // the last person talks about it
    }

    protected override IEnumerator<Wait> Tell()
    {
        yield return EndOfTalk();
        ShowControls(false);
        BT_AudioHandler.instance?.PlaySfx(timeLapseSfx);
        yield return timeLapseEffect.Open(1);
        NextPhase();
        yield return Wait.Seconds(effectDuration);
        bool isRead = false;
        message.ShowMessage(Words!.Now, () => isRead = true);         // below the tree, which it is about
        yield return Wait.Until(() => isRead);
        yield return timeLapseEffect.Close(0.9f);
        ShowControls(true);
    }

    /// <summary>He lights the lamp that stands there, and neither the edge of the view nor the message hides him.</summary>
    void NextPhase()
    {
        const float High = 40, InView = 2;
        float from = Stage.Next.From;
        Stage.Kiro.Object.WorldPosition = new Vector2(from + InView, Course.Ground);
        Stage.Add(new SceneObject("Border", new Vector2(from - 0.5f, High / 2), layer: Layers.Ground)
        {
            new BoxCollider(new Vector2(1, High)), new Body(Moved.ByHand) { Friction = 0 },
        });
        Scenes.Find<CameraFollow>()!.m_leftLimit = from + LevelScene.HalfWidth;
    }
}
