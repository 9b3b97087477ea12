namespace Kelmo.Games.JonasFormas;

/// <summary>Before a level: its number, and the colour that counts in it.</summary>
static class LevelCard
{
    public static SceneObject Build(int index, HJ2_LevelSettings settings, Action close)
    {
        string words = Texts.Get($"only.{settings.ColorType}"), title = LocalizationText2021.GetCorrectTextLocalized("FASE ", "PHASE ", "FASE ") + (index + 1);
        return new SceneObject("Level card")
        {
            Ui.Dimmed(0.2f), new SceneObject("Panel") { new Panel(700, 430, title) }, new SpokenText(words) { Delay = 0.5f },
            new SceneObject("Arrows", at: (0, 50))
            {
                Lessons.Judged(new(Way.Up, settings.ColorType), -190, isRight: true), Lessons.Judged(new(Way.Right, settings.ColorType), 0, isRight: true), Lessons.Judged(new(Way.Right, settings.OtherColor), 190, isRight: false),
            },
            new SceneObject("Text", at: (0, -92)) { new Label(words, Ui.Reading(560, 36)) },
            new WayOn(close, at: (290, -200), radius: 60), TopRow.Home(),
        };
    }
}
