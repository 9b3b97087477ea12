namespace Brotevo;

/// <summary>Lazarus. His tomb is closed until Jesus calls him.</summary>
public sealed class WeekThirteenGameManager : TalkingWeekManager
{
    /// <summary>Letters of the level: the tomb, and how far Lazarus comes out of it.</summary>
    const char Tomb = 'T', Goal = 'G';

    static readonly Picture closed = Pen.Draw(Things.ClosedTomb), open = Pen.Draw(Things.OpenTomb);

    public AudioClip lazaroTheme = Sounds.Music("praise", new Dress(Shift: 2, Lead: "flute"));

    /// <summary>Joy takes the place of the quiet tune.</summary>
    public void TriggerLazarosSong()
    {
        AudioController.Instance.StopSound(m_gameplayAudio, false);
        AudioController.Instance.Play(lazaroTheme, AudioController.SoundType.Music);
    }

    internal override NpcBehaviour? Special(Cue cue) => cue.Person.Is switch
    {
        nameof(GenericNPCBehaviorCrying) => new GenericNPCBehaviorCrying { spriteHappy = Cue.Face(cue.Person.Figure, Mood.Laugh) },
        nameof(GenericNPCBehaviorClassThriteen) => new GenericNPCBehaviorClassThriteen { PosQuizTwo = cue.Talk("PosQuizTwo"), ThirdQuiz = cue.Quiz("ThirdQuiz") },
        nameof(GenericNPCFinalThriteen) => new GenericNPCFinalThriteen
        {
            jesusSprite = Cue.Face("Jesus"), doctorsprite = Cue.Face("Doctor Ravevod"), jesusConversation = cue.Talk("jesusConversation"),
            lazaro = Lazarus(cue), lazaroGoal = cue.Place(Goal).X,
        },
        _ => null,
    };

    SceneObject Lazarus(Cue cue)
    {
        var stone = new Prop(closed, scale: LevelScene.Pixel * 2.2f, order: 1);
        cue.World.Add(new SceneObject("Tomb", at: cue.Place(Tomb), order: -6) { new Prop(open, scale: LevelScene.Pixel * 2.2f), stone });
        var lazarus = new SceneObject("Lazarus", at: cue.Place(Tomb), order: -3, active: false)
        {
            new SceneObject("Look", scale: LevelScene.Pixel) { new FigureView(Cast.LazarusInLinen) { FacesLeft = true, Also = [Gesture.Walk, Gesture.Cheer] } },
            new WhenShown(() =>
            {
                stone.FadeTo(0, 1);
                TriggerLazarosSong();
            }),
        };
        cue.World.Add(lazarus);
        return lazarus;
    }
}
