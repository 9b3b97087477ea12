namespace Kelmo.Games.Semeador1;

/// <summary>The card before each level: how many flowers shall grow.</summary>
static class OS1_ObjectiveController
{
    const float Wide = 860, High = 540;

    public static SceneObject Card(int number, Level level, Action start)
    {
        string title = $"{Texts.Get("objective")} {number}", goal = $"{level.Flowers} {Texts.Get("flowers")}";
        return new SceneObject("OS1_Objective", active: false)
        {
            Ui.Dimmed(0.3f), new SpokenText(goal) { Delay = 0.4f }, TopRow.Home(),
            new SceneObject("Sheet")
            {
                new Panel(Wide, High, title), new PopIn(),
                new SceneObject("Field", at: (0, 46)) { new SceneWindow(760, 300, Field(level.Flowers)) },
                new SceneObject("Goal", at: (0, -178)) { new Label(goal, Ui.Reading(500, 48)) },
                new WayOn(start, at: (Wide / 2 - 60, 30 - High / 2), radius: 62, Icon.Play),
            },
        };
    }

    /// <summary>All of them in bloom, in two beds.</summary>
    static SceneObject[] Field(int flowers) =>
    [
        new Prop(Fields.Still, at: (0, 70), scale: 0.62f), .. Bed((flowers + 1) / 2, foot: 10), .. Bed(flowers / 2, foot: -112),
    ];

    static IEnumerable<SceneObject> Bed(int flowers, float foot)
    {
        float apart = MathF.Min(124, 690f / flowers);
        IEnumerable<float> row = Enumerable.Range(0, flowers).Select(i => (i - (flowers - 1) / 2f) * apart);
        return row.Select(x => new SceneObject("Flower", at: (x, foot), scale: apart / 140) { new Sway(4), new Prop(Pictures.Flower) })
            .Prepend(Ground.Bed(Ground.Good, 4, at: (0, foot), scale: 1));
    }
}
