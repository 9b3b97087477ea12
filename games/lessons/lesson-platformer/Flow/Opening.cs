using Events;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>What comes before Kiro may run. So far nothing is said: the lesson starts at once.</summary>
sealed class Opening : Component
{
    protected override void OnFrame()
    {
        LessonEvents.LessonStarts.Raise();
        Enabled = false;
    }
}

/// <summary>What comes after the gate. So far nothing is said: the party begins.</summary>
sealed class Ending : Component
{
    const float fadeInTime = 1;

    readonly FirstOnly end = new();

    protected override void OnCreated() => Object.Add(new GameEventListener { Event = LessonEvents.LessonEnds, Response = End });

    void End()
    {
        if (end.Take()) Object.Later(fadeInTime, () => CongratulationsController.Show("GameSelection"));
    }
}
