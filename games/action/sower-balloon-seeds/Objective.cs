namespace Kelmo.Games.Semeador1;

/// <summary>The card before each level: how many flowers shall grow.</summary>
static class Objective
{
    const float Wide = 720, High = 400;

    public static SceneObject Card(int number, Level level, Action start)
    {
        string title = $"{Texts.Get("objective")} {number}", goal = $"{level.Flowers} {Texts.Get("flowers")}";
        float step = MathF.Min(96, 600f / level.Flowers);
        return new SceneObject("OS1_Objective", active: false)
        {
            Ui.Dimmed(0.3f), new Panel(Wide, High, title), new PopIn(), new SpokenText(goal) { Delay = 0.4f },
            Enumerable.Range(0, level.Flowers).Select(i => new SceneObject("Flower", at: ((i - (level.Flowers - 1) / 2f) * step, -40), scale: 0.86f) { new Sway(4), new Prop(Pictures.Flower) }),
            new SceneObject("Goal", at: (0, -92)) { new Label(goal, Ui.Reading(500, 44)) },
            new WayOn(start, at: (Wide / 2 - 60, 30 - High / 2), radius: 62, Icon.Play),
        };
    }
}
