namespace Kelmo.Games.Casamento2;

/// <summary>Before a round: its number, and how many rascals hide among the guests.</summary>
static class RoundCard
{
    public static SceneObject Make(int round, int intruders, Action begin) => new($"Card {round}", active: false)
    {
        Ui.Dimmed(0),                                                 // nothing behind it can be tapped
        new SpokenText(Texts.Get($"card.{round + 1}")),
        TopRow.Home(PBC2_UIManager.OnExitClick),
        new SceneObject("Sheet")
        {
            new Panel(680, 440, string.Format(Texts.Get("phase"), round + 1)),
            new PopIn(),
            new SceneObject("Rascals", at: (0, 84)) { Enumerable.Range(0, intruders).Select(i => new Prop(Pictures.GrumoHead, at: ((i - (intruders - 1) / 2f) * 148, 0), scale: 1.5f)) },
            new SceneObject("Text", at: (0, -66)) { new Label(Texts.Get($"card.{round + 1}"), Ui.Reading(540, 32)) },
            new WayOn(begin, at: (0, -214)),
        },
    };
}
