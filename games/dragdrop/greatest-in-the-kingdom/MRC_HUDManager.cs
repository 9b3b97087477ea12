using static Kelmo.Games.MaiorNoReinoDoCeu.MRC_PeopleSettings;

namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>What tells the child how it goes: clock, plan, the finished people on the shelf, their messages, and the end of time.</summary>
sealed class MRC_HUDManager : Component
{
    public required MRC_Timer Timer { get; init; }

    public required Plan Plan { get; init; }

    public required SceneObject TimeGameOver { get; init; }

    /// <summary>One for each person.</summary>
    public required SceneObject[] BoxMessages { get; init; }

    public required SceneObject[] CompletedImages { get; init; }

    public void ShowBoxMessage(int person)
    {
        BoxMessages[person].Active = true;
        BoxMessages[person].PunchScale(new Vector2(0.2f), 1, vibrato: 5, elasticity: 0.5f);
    }

    public void HideBoxMessage()
    {
        foreach (SceneObject box in BoxMessages) box.Active = false;
    }

    public void LoadCompletedFigurine(int person) => CompletedImages[person].FadeTo(1, 2);

    public void HandleDeathTime()
    {
        HideBoxMessage();
        TimeGameOver.Active = true;
    }

    /// <summary>Over the cards, so that the finished figure is still seen.</summary>
    public static SceneObject Box(People person, Action next)
    {
        string message = person.Message;
        return new SceneObject("Message", at: (318, -110), active: false)
        {
            new Panel(604, 400, person.TittleMessage),
            new SceneObject("Figurine", at: (-200, -140), scale: 1.25f) { new Image(person.FigurineImage) },
            new SceneObject("Text", at: (85, 30)) { new Label(message, Ui.Reading(360, 32)) },
            new SpokenText(message) { Delay = 0.4f },
            new WayOn(next, at: (210, -140), radius: 62),
        };
    }
}
