namespace Brotevo;

/// <summary>The mustard seed: the same hill three times, and what grows on it is each time larger.</summary>
public sealed class WeekTenGameManager : PartsWeekManager
{
    protected override Picture Grows { get; } = Pen.Draw(Things.Sprout);

    internal override NpcBehaviour? Special(Cue cue) => cue.Person.Is is nameof(WeekTeenGenericNPC) ? new WeekTeenGenericNPC { onFinish = After(cue) } : null;

    protected override TimeLapse NewPart(SceneObject start, SceneObject clock) => new ControlScene { m_KiroStartPosition = start, m_timer = clock };
}

/// <summary>Kiro may jump about while the clock turns.</summary>
public sealed class ControlScene : TimeLapse
{
    protected override float FadeInSeconds => 2;

    protected override float HoldSeconds => 6;
}

public sealed class WeekTeenGenericNPC : EventNpc;
