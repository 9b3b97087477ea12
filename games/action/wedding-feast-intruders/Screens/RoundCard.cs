namespace Kelmo.Games.Casamento2;

/// <summary>Before a round: how to hit, then whom not to hit, later how many rascals get a tart. After it: the guests are among themselves.</summary>
static class RoundCard
{
    const float Apart = 116;

    public static SceneObject Make(int round, int intruders, Action begin) => new($"Card {round}", active: false)
    {
        Ui.Dimmed(0),                                                 // nothing behind it can be tapped
        round switch
        {
            0 => new TutorialPage(Texts.Get("card.1"), begin, say: null, new Lesson()),
            1 => new TutorialPage(Texts.Get("card.2"), begin, say: null, Lesson.Scarf()),
            _ => Reminder(round, intruders, begin),
        },
    };

    static SceneObject Reminder(int round, int intruders, Action begin) => new("Reminder")
    {
        new SpokenText(Texts.Get($"card.{round + 1}")),
        TopRow.Home(PBC2_UIManager.OnExitClick),
        new SceneObject("Sheet")
        {
            new Panel(760, 440, string.Format(Texts.Get("phase"), round + 1)),
            new PopIn(),
            new SceneObject("Rascals", at: ((47 - intruders * Apart) / 2, 84))
            {
                new Prop(Pictures.Tart, at: (-66, 0), scale: 1.4f), TutorialPage.LeadsTo((24, 0), scale: 0.6f),
                Enumerable.Range(0, intruders).Select(i => new Prop(Pictures.GrumoHead, at: ((i + 1.2f) * Apart, 36), scale: 1.35f)),
            },
            new SceneObject("Text", at: (0, -66)) { new Label(Texts.Get($"card.{round + 1}"), Ui.Reading(540, 32)) },
            new WayOn(begin, at: (0, -214)),
        },
    };

    /// <summary>The cake is safe, and he who wanted it has got some.</summary>
    public static SceneWindow Won() => EndPanel.Window(
        new Prop(Pictures.Hall, at: (0, 20), scale: 0.5f),
        MenuScene.Seated(Looks.Guests[0], -205, 4, 0.72f), MenuScene.Seated(Looks.Guests[5], -85, 4, 0.72f),
        new Prop(Pictures.Table, at: (0, 58), scale: 0.78f),
        new Prop(Pictures.TallCake, at: (40, -84), scale: 0.56f),
        MenuScene.Seated(Looks.Intruders[2], 206, -20, 0.8f), new Prop(Pictures.Cream, at: (206, -20), scale: 0.8f));
}
