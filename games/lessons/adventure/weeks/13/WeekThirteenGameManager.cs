/*
 * Makes the people of the Lazarus story and the scene at the tomb. Special answers each cue with
 * the matching person; for the final one it also calls Lazarus, which puts the tomb, both sisters
 * and a hidden Lazarus into the world. When that person's talk makes Lazarus active, the music
 * changes and the sisters' gestures start on their own timers.
 */
namespace Brotevo;

/// <summary>Lazarus. The child has rolled the stone away when Jesus calls him; his sisters wait before the tomb.</summary>
public sealed class WeekThirteenGameManager : TalkingWeekManager
{
    /// <summary>Letters of the level: the tomb, and how far Lazarus comes out of it.</summary>
    const char Tomb = 'T', Goal = 'G';

    static readonly Picture tomb = Pen.Draw(Things.TombWithoutStone);

    public AudioClip lazaroTheme = Sounds.Music("praise", new Dress(Shift: 2, Lead: "flute"));

    /// <summary>Joy takes the place of the quiet tune.</summary>
    public void TriggerLazarosSong()
    {
        // The quiet tune is stopped first, so that the two pieces of music are not heard together.
        AudioController.Instance.StopSound(m_gameplayAudio, false);
        AudioController.Instance.Play(lazaroTheme, AudioController.SoundType.Music);
    }

    /// <summary>
    /// For the final person this is more than a lookup: Lazarus(cue) adds objects to the world, so
    /// a second call for the same cue would add a second tomb and second sisters. An unknown type
    /// gives null.
    /// </summary>
    internal override NpcBehaviour? Special(Cue cue) => cue.Person.Is switch
    {
        nameof(GenericNPCBehaviorCrying) => new GenericNPCBehaviorCrying { spriteHappy = Cue.Face(cue.Person.Figure, Mood.Laugh) },
        nameof(GenericNPCBehaviorClassThriteen) => new GenericNPCBehaviorClassThriteen
        {
            PosQuizTwo = cue.Talk("PosQuizTwo"), ThirdQuiz = cue.Quiz("ThirdQuiz"),
        },
        nameof(GenericNPCFinalThriteen) => new GenericNPCFinalThriteen
        {
            jesusSprite = Cue.Face("Jesus"), doctorsprite = Cue.Face("Doctor Ravevod"), jesusConversation = cue.Talk("jesusConversation"),
            lazaro = Lazarus(cue), lazaroGoal = cue.Place(Goal).X,
        },
        _ => null,
    };

    SceneObject Lazarus(Cue cue)
    {
        // Seconds after he appears. His walk takes 4, so at 1.5 the sisters are glad while he is
        // still coming, and at 4.4 they cheer and hop just after he has arrived.
        const float Size = LevelScene.Pixel * 2.2f, SeesHim = 1.5f, RunsToHim = 4.4f;
        cue.World.Add(new SceneObject("Tomb", at: cue.Place(Tomb), order: -6) { new Prop(tomb, scale: Size) });
        FigureView martha = Sister(cue, Cast.Martha, -2.8f), mary = Sister(cue, Cast.MaryOfBethany, -1.55f);
        // He starts inactive, because being shown is the signal for music and gestures. His order
        // of -3 lies between the tomb at -6 and the sisters at -2.
        var lazarus = new SceneObject("Lazarus", at: cue.Place(Tomb), order: -3, active: false)
        {
            new SceneObject("Look", scale: LevelScene.Pixel) { new FigureView(Cast.LazarusInLinen) { FacesLeft = true, Also = [Gesture.Walk, Gesture.Cheer] } },
            new WhenShown(() =>
            {
                TriggerLazarosSong();
                martha.Object.Later(SeesHim, () => martha.Do(Gesture.Glad));
                mary.Object.Later(SeesHim, () => mary.Do(Gesture.Glad));
                martha.Object.Later(RunsToHim, () => martha.Do(Gesture.Cheer));
                mary.Object.Later(RunsToHim, () => mary.Do(Gesture.Hop));
            }),
        };
        cue.World.Add(lazarus);
        // The final person needs this very object: it hides him, shows him and walks him to the x
        // of Goal.
        return lazarus;
    }

    /// <summary>So far from where Lazarus will stand.</summary>
    static FigureView Sister(Cue cue, Figure who, float x)
    {
        // Also names the gestures that are asked of her later, beyond the sad one she begins with;
        // a new gesture in Lazarus belongs in this list too.
        var look = new FigureView(who, Gesture.Sad) { Also = [Gesture.Glad, Gesture.Cheer, Gesture.Hop] };
        // Measured from Goal and not from the tomb: with -2.8 and -1.55 both wait to the left of
        // the spot where he stops, 1.25 apart.
        cue.World.Add(new SceneObject("Sister", at: cue.Place(Goal) + new Vector2(x, 0), order: -2)
        {
            new SceneObject("Look", scale: LevelScene.Pixel) { look },
        });
        return look;
    }
}
