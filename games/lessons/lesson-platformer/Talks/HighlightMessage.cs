using Kelmo.Games.LessonPlatformer;
using Npc;
using Standalone;

namespace Managers;

/// <summary>Words that stand alone on the paper, after a told scene. A tap takes them away.</summary>
sealed class HighlightMessage(TalkPanel panel) : Component
{
    string? message;

    /// <summary>That of this person: the line with "!" in the lesson's file.</summary>
    public void ShowMessage(NpcScript Npc)
    {
        message = panel.ShowAlone(Npc.Person.Message ?? throw new FormatException($"{Npc.Person.Who} has no line that begins with \"!\""));
        Run(TypeWriter.Type(message, panel.Description, playSfx: false));
    }

    /// <returns>Whether the tap was meant for it.</returns>
    public bool Touch()
    {
        if (message is null) return false;
        if (panel.Description.Text == message)
        {
            message = null;
            panel.Close();
        }
        return true;
    }
}
