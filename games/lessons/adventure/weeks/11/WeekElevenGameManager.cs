/*
 * Sets up the week of the field: its people, the picture of what grows, and the parts between
 * which the clock turns. Special makes the people and remembers the one with the Grumo figure as
 * the enemy. Dress then disguises him as a bush, and Flee sends him off when his talk has
 * finished.
 */
namespace Brotevo;

/// <summary>The wheat and the weeds: the same field four times.</summary>
public sealed class WeekElevenGameManager : PartsWeekManager
{
    const float FleeSeconds = 1.3f, FleeWay = 8;

    /// <summary>
    /// Set by Special and read without a null check in Dress and Flee, so the enemy's cue must have
    /// been handled before Dress runs.
    /// </summary>
    WeekElevenGenericNpc2? enemy;

    protected override Picture Grows { get; } = Pen.Draw(Things.Wheat);

    internal override NpcBehaviour? Special(Cue cue)
    {
        switch (cue.Person.Is)
        {
            case nameof(WeekElevenGenericNpc):
                return new WeekElevenGenericNpc
                {
                    m_kiroConversation = cue.Talk("m_kiroConversation"), m_afterKiroConversation = cue.Talk("m_afterKiroConversation"),
                    thirdQuiz = cue.Quiz("thirdQuiz"), m_finalConversation = cue.Talk("m_finalConversation"), onFinish = After(cue),
                };
            case nameof(WeekElevenGenericNpc2):
                var npc = new WeekElevenGenericNpc2 { onFinish = After(cue) };
                // For the enemy Flee replaces the callback from After(cue), so the end of his talk
                // makes him run and doesn't call that one. Others of this type keep theirs.
                if (cue.Person.Figure == nameof(Animals.Grumo)) (enemy, npc.onFinish) = (npc, Flee);
                return npc;
            default:
                return null;
        }
    }

    protected override TimeLapse NewPart(SceneObject start, SceneObject clock) => new ControlSceneWeekEleven { m_KiroStartPosition = start, m_timer = clock };

    internal override void Dress(Scene scene, LevelMap map)
    {
        base.Dress(scene, map);
        AnimalView plain = enemy!.Object.Find<AnimalView>()!;
        SceneObject look = plain.Object;
        // The plain view has to go before the disguised one comes, or both would be on the same
        // object and Flee's search could find the wrong one.
        look.Remove(plain);
        look.Add(new AnimalView(Animals.Grumo with { Mischief = Mischief.Sneak, Wears = pen => Things.Bush(pen, Olive) }) { FacesLeft = true });
    }

    /// <summary>He has been seen.</summary>
    void Flee()
    {
        SceneObject it = enemy!.Object;
        it.Find<AnimalView>()!.FacesLeft = false;
        // Walking and fading take the same 1.3 seconds, so he is gone from sight just as he has
        // covered the 8 units. The object itself stays in the scene.
        it.MoveTo(it.Position + new Vector2(FleeWay, 0), FleeSeconds, Ease.Linear);
        it.FadeTo(0, FleeSeconds);
    }
}

/// <summary>Kiro waits while the clock turns.</summary>
public class ControlSceneWeekEleven : TimeLapse
{
    protected override bool HoldsKiro => true;
}

public sealed class WeekElevenGenericNpc : AnsweredNpc;

public sealed class WeekElevenGenericNpc2 : OnceAskingNpc;
