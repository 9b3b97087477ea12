namespace Kelmo.Games.OJovemRico;

/// <summary>What shall be done in a level, and the praise after it. Each panel goes by itself, or when the child leads on.</summary>
public sealed class ObjectiveController : FoundSingleton<ObjectiveController>
{
    const float Stays = 5, Wide = 760, High = 440;

    public SceneObject[] Objectives { get; } = [.. Level.All.Select((level, i) => Card(i, level))];

    public SceneObject[] Victories { get; } = [.. Level.All.Select((_, i) => Victory(i))];

    /// <summary>After a moment in which the child sees how glad everybody is; after the last level it is longer.</summary>
    public void ShowVictory(int level) => Object.Later(level == Level.All.Length - 1 ? 2.5f : 1, () => Victories[level].Active = true);

    static SceneObject Card(int number, Level level)
    {
        void Begin() => GameController.instance.Begin();
        string goal = $"{level.Hearts} {Texts.Get("hearts")}";
        SceneObject card = new("Objective", active: false)
        {
            Ui.Dimmed(0.3f), new SpokenText(goal) { Delay = 0.4f }, TopRow.Home(),
            new SceneObject("Sheet")
            {
                new Panel(Wide, High, $"{Texts.Get("objective")} {number + 1}"), new PopIn(),
                new SceneObject("What for", at: (0, 46)) { GladPeople.Window(660, 232) },
                new Prop(Ui.Heart, at: (-220, -130), scale: 1.5f), new SceneObject("Goal", at: (20, -130)) { new Label(goal, Ui.Reading(400, 44)) },
                new WayOn(Begin, at: (Wide / 2 - 60, 30 - High / 2), radius: 62, Icon.Play),
            },
        };
        LeadOn(card, Begin);
        return card;
    }

    static SceneObject Victory(int level)
    {
        var panel = new EndPanel(Texts.Get("won"), Texts.Get($"won.{level + 1}"), next: () => GoOn(level), shows: GladPeople.Window(580, 200));
        LeadOn(panel, () => GoOn(level));
        return panel;
    }

    /// <summary>By itself after a while, but never in the middle of a sentence.</summary>
    static void LeadOn(SceneObject panel, Action go)
    {
        SpokenText voice = panel.Get<SpokenText>();
        panel.Add(new WhenShown(() => voice.Run(WaitAndGo())));

        IEnumerator<Wait> WaitAndGo()
        {
            yield return Wait.Seconds(Stays);
            yield return Wait.Until(() => !voice.IsSpeaking);
            go();
        }
    }

    static void GoOn(int level)
    {
        instance.Victories[level].Active = false;
        GameController.instance.GoOn();
    }
}
