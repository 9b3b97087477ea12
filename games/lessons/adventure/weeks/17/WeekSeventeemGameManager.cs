/*
 * Builds the people of this level and the props their stories move. Special picks a behaviour by
 * the name in cue.Person.Is; for the three whom the doctor visits, Doctor puts an unseen figure
 * into the world, and the behaviour's own coroutine later fades it in and out. Props are placed by
 * offsets from the person's foot, while the goals of the walks come from letters in the map.
 */
namespace Brotevo;

/// <summary>The talents. The master leaves, time passes, he comes back; and the doctor can't stay at home.</summary>
public sealed class WeekSeventeemGameManager : PartsWeekManager
{
    /// <summary>Letters of the level: how far the master and the third servant go.</summary>
    const char MasterGoal = 'M', ServantGoal = 'N';

    /// <summary>From somebody to the doctor beside him.</summary>
    const float Beside = 1.9f, BehindAll = 5;

    /// <summary>From the third servant to his money, and to the hole in which it ends.</summary>
    const float ToBag = 1.3f, ToHole = 3;

    /// <summary>
    /// One portrait serves all three behaviours; inside Doctor the local of the same name hides
    /// this field.
    /// </summary>
    static readonly Picture doctor = Cue.Face("Doctor Ravevod");

    protected override Picture Grows { get; } = Pen.Draw(Things.MoneyBag);

    internal override NpcBehaviour? Special(Cue cue) => cue.Person.Is switch
    {
        nameof(WeekSeventeenGenericNPC) => new WeekSeventeenGenericNPC { onFinish = After(cue) },
        nameof(WeekSeventeenNPC) => new WeekSeventeenNPC
        {
            DoctorRavevod = Doctor(cue, Beside), DoctorRavevodSprite = doctor, goal = cue.Place(ServantGoal).X,
            DoctorRavevodFirstTalk = cue.Talk("DoctorRavevodFirstTalk"), DoctorRavevodSecondTalk = cue.Talk("DoctorRavevodSecondTalk"),
            DoctorRavevodEndingTalk = cue.Talk("DoctorRavevodEndingTalk"), NPCPosRavevodTalk = cue.Talk("NPCPosRavevodTalk"),
            bag = Bag(cue), hole = cue.Foot + new Vector2(ToHole, 0),
        },
        nameof(WeekSeventeenNPC1) => new WeekSeventeenNPC1
        {
            DoctorRavevod = Doctor(cue, 0), DoctorRavevodSprite = doctor, DoctorRavevodFirstTalk = cue.Talk("DoctorRavevodFirstTalk"),
            goal = cue.Place(MasterGoal).X,
        },
        nameof(WeekSeventeenGenericFinalNPC) => new WeekSeventeenGenericFinalNPC
        {
            DoctorRavevod = Doctor(cue, BehindAll), DoctorRavevodSprite = doctor, DoctorRavevodFirstTalk = cue.Talk("DoctorRavevodFirstTalk"),
        },
        _ => null,
    };

    protected override TimeLapse NewPart(SceneObject start, SceneObject clock) => new PassageTimeController { m_KiroStartPosition = start, m_timer = clock };

    protected override void FinishTalk(NpcBehaviour npc)
    {
        base.FinishTalk(npc);
        Deafen(npc);
    }

    /// <summary>
    /// Shares the picture of Grows. The bag starts 1.3 from the foot and the hole lies at 3, so
    /// WeekSeventeenNPC later moves it 1.7 to the side.
    /// </summary>
    SceneObject Bag(Cue cue)
    {
        var bag = new SceneObject("Bag", at: cue.Foot + new Vector2(ToBag, 0), scale: LevelScene.Pixel * 0.6f) { new Image(Grows) };
        cue.World.Add(bag);
        return bag;
    }

    /// <summary>
    /// An offset of 0 puts him just where the master stood, because WeekSeventeenNPC1 walks away
    /// before the doctor fades in.
    /// </summary>
    static SceneObject Doctor(Cue cue, float away)
    {
        var doctor = new SceneObject("Doctor", at: cue.Foot + new Vector2(away, 0), order: -1)
        {
            new SceneObject("Look", scale: LevelScene.Pixel) { new FigureView(Cast.DoctorRavevod) { FacesLeft = true } },
        };
        // Hidden by Alpha and not by Active, since the stories bring him in with FadeTo alone.
        doctor.Alpha = 0;
        cue.World.Add(doctor);
        return doctor;
    }
}

public sealed class PassageTimeController : TimeLapse
{
    protected override void Leave()
    {
        base.Leave();
        World.Current.Log.Write("CADE?!?!");
    }
}
