/*
 * Builds the card that names a level's goal in numbers, words and as a picture with one flower for
 * each to be grown. It starts inactive, and its button only calls the action handed in.
 */
namespace Kelmo.Games.Semeador1;

/// <summary>The card before each level: how many flowers shall grow.</summary>
static class Objective
{
    const float Wide = 760, High = 440;

    const int InRow = 10;

    public static SceneObject Card(int number, Level level, Action start)
    {
        // The same goal text is spoken and written, so the two can't differ.
        string title = $"{Texts.Get("objective")} {number}", goal = $"{level.Flowers} {Texts.Get("flowers")}";
        return new SceneObject("OS1_Objective", active: false)
        {
            Ui.Dimmed(0.3f), new SpokenText(goal) { Delay = 0.4f }, TopRow.Home(),
            new SceneObject("Sheet")
            {
                new Panel(Wide, High, title), new PopIn(),
                Enumerable.Range(0, level.Flowers).Select(i => Flower(i, level.Flowers)),
                new SceneObject("Goal", at: (0, -124)) { new Label(goal, Ui.Reading(500, 44)) },
                new WayOn(start, at: (Wide / 2 - 60, 30 - High / 2), radius: 62, Icon.Play),
            },
        };
    }

    /// <summary>In one row, or in two.</summary>
    static SceneObject Flower(int number, int all)
    {
        // The last row holds what is left over and is centred by its own count. Of 14 flowers,
        // number 12 is in row 1 with 4 in it: x = (2 - 1.5) * 68 = 34, foot = 40 - 100 = -60.
        int row = number / InRow, inRow = Math.Min(InRow, all - row * InRow);
        float x = (number % InRow - (inRow - 1) / 2f) * 68, foot = all <= InRow ? -16 : 40 - row * 100;
        return new SceneObject("Flower", at: (x, foot), scale: 0.56f) { new Sway(4), new Prop(Pictures.Flower) };
    }
}
