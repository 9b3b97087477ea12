namespace Brotevo;

/// <summary>The rich young man, who is met twice. The doctor ends the level in a white light.</summary>
public sealed class ClassEightGameManager : TalkingWeekManager
{
    /// <summary>Letters of the level: where the view comes close, where Jesus stands, where the young man goes away, and the needle.</summary>
    const char CloseUp = 'V', Jesus = 'J', Away = 'A', Needle = 'N';

    const float CloseUpHeight = 3.1f, WhiteSeconds = 0.25f;

    JovemRicoBehaviour? kneeling;

    internal override NpcBehaviour? Special(Cue cue) => cue.Person.Is switch
    {
        nameof(JovemRicoBehaviour) => kneeling = FirstMeeting(cue),
        nameof(JovemRicoBehaviour) + " again" => new JovemRicoBehaviour
        {
            m_state = JovemRicoBehaviour.State.quizState, FirstQuiz = cue.Asks, SecondQuiz = cue.AsksToo, EndingConversation = cue.Goodbye,
        },
        nameof(GenericNPCBehaviour) => new GenericNPCBehaviour(),
        _ => null,
    };

    internal override void Dress(Scene scene, LevelMap map)
    {
        FigureView body = kneeling!.Object.Find<FigureView>()!;
        body.FacesLeft = false;                                       // to Jesus, not to Kiro
        body.Do(Gesture.Kneel);
        kneeling.Object.Add(kneeling.sadWalker!);
        BigNeedle.Stick(scene, map.PlaceOf(Needle));
    }

    protected override void FinishTalk(NpcBehaviour npc)
    {
        if (npc.Object.Name == "Doctor Ravevod") HandleWhiteEnd();    // the name that a child reads is another in each language
        else base.FinishTalk(npc);
    }

    static void HandleWhiteEnd()
    {
        HudManager.Instance.HandleCinematic();
        ScreenFade.Through(() => Instance!.HandleFinishGame(), WhiteSeconds);
    }

    static JovemRicoBehaviour FirstMeeting(Cue cue)
    {
        var jesus = new SceneObject("Jesus", at: cue.Place(Jesus), order: -1)
        {
            new SceneObject("Look", scale: LevelScene.Pixel) { new FigureView(Cast.Jesus, Gesture.Welcome) { FacesLeft = true } },
        };
        cue.World.Add(jesus);
        return new JovemRicoBehaviour
        {
            jovemRicoIntro01 = cue.Talk("jovemRicoIntro01"), jesusIntro01 = cue.Talk("jesusIntro01"),
            jovemRicoIntro02 = cue.Talk("jovemRicoIntro02"), jesusIntro02 = cue.Talk("jesusIntro02"),
            JesusSprite = Cue.Face("Jesus"), jesus = jesus,
            sadWalker = new SceneObject("Sad", scale: LevelScene.Pixel, order: 1, active: false)
            {
                new FigureView(Cast.RichYoungMan with { Mood = Mood.Sad }, Gesture.Walk) { FacesLeft = true },
            },
            closeUp = cue.Place(CloseUp), closeUpHeight = CloseUpHeight, home = cue.Place(Away).X,
        };
    }
}
