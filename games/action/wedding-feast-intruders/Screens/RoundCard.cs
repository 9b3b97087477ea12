namespace Kelmo.Games.Casamento2;

/// <summary>Before a round: how many rascals get a pie, and from the second one on, who gets none. After it: the guests are among themselves.</summary>
static class RoundCard
{
    const float Apart = 116, Row = 84;

    /// <summary>The first round in which guests sit at the table.</summary>
    const int WithGuests = 1;

    public static SceneObject Make(int round, int intruders, Action begin)
    {
        string text = Texts.Get($"card.{round + 1}");
        bool showsGuest = round == WithGuests;
        SceneObject rascals = Rascals(intruders);
        if (showsGuest) rascals.X -= 136;
        return new($"Card {round}", active: false)
        {
            Ui.Dimmed(0),                                             // nothing behind it can be tapped
            new SpokenText(text),
            TopRow.Home(PBC2_UIManager.OnExitClick),
            new SceneObject("Sheet")
            {
                new Panel(showsGuest ? 980 : 760, 440, string.Format(Texts.Get("phase"), round + 1)),
                new PopIn(),
                rascals, showsGuest ? [Guest()] : [],
                new SceneObject("Text", at: (0, -66)) { new Label(text, Ui.Reading(showsGuest ? 700 : 540, 32)) },
                new WayOn(begin, at: (0, -214)),
            },
        };
    }

    static SceneObject Rascals(int count) => new("Rascals", at: ((47 - count * Apart) / 2, Row))
    {
        new Prop(Pictures.Tart, at: (-66, 0), scale: 1.4f), TutorialPage.LeadsTo((24, 0), scale: 0.6f),
        Enumerable.Range(0, count).Select(i => new Prop(Pictures.GrumoHead, at: ((i + 1.2f) * Apart, 36), scale: 1.35f)),
    };

    /// <summary>His scarf is seen, and what a pie in his face costs.</summary>
    static SceneObject Guest() => new("Guest", at: (330, Row))
    {
        new SceneWindow(220, 180, new Prop(Pictures.Hall, scale: 0.5f), MenuScene.Seated(Looks.Guests[5], -10, 14, 0.74f)),
        new Prop(Ui.LostHeart, at: (96, -62), scale: 1.5f),
    };

    /// <summary>The cake is safe, and he who wanted it has got some.</summary>
    public static SceneWindow Won() => EndPanel.Window(
        new Prop(Pictures.Hall, at: (0, 20), scale: 0.5f),
        MenuScene.Seated(Looks.Guests[0], -205, 4, 0.72f), MenuScene.Seated(Looks.Guests[5], -85, 4, 0.72f),
        new Prop(Pictures.Table, at: (0, 58), scale: 0.78f),
        new Prop(Pictures.TallCake, at: (40, -84), scale: 0.56f),
        MenuScene.Seated(Looks.Intruders[2], 206, -20, 0.8f), new Prop(Pictures.Cream, at: (206, -20), scale: 0.8f));
}
