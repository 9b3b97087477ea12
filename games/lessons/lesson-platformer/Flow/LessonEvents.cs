using Events;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>What happens in a lesson. Who raises it and who reacts to it don't know each other.</summary>
static class LessonEvents
{
    public static readonly GameEvents
        /// <summary>The opening is over: Kiro and the helpers may act.</summary>
        LessonStarts = new(),
        /// <summary>Somebody begins to talk, and again when he has ended: helpers stand still meanwhile.</summary>
        SomebodyTalks = new(),
        /// <summary>
        /// A sentence of a talk has begun, a question was answered, or the talk is over. Told scenes ask
        /// <see cref="Npc.NpcDialogue"/> which, and whose.
        /// </summary>
        TalkGoesOn = new(),
        /// <summary>Kiro goes back to his lamp.</summary>
        PlayerDied = new(),
        /// <summary>Raised with the lamp's number: far away a window wakes.</summary>
        LampLit = new(),
        /// <summary>Kiro has come through the gate, or a told scene ends the lesson.</summary>
        LessonEnds = new();
}
