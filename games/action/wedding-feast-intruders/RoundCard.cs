namespace Kelmo.Games.Casamento2;

/// <summary>Before a round: its number, and how many rascals hide among the guests.</summary>
static class RoundCard
{
    public static SceneObject Make(int round, int intruders, Action begin) => new($"Card {round}", active: false)
    {
        Ui.Dimmed(0.01f),
        new Panel(640, 400, string.Format(Texts.Get("phase"), round + 1)),
        new PopIn(),
        new SpokenText(Texts.Get($"card.{round + 1}")),
        new SceneObject("Rascals", at: (0, 60)) { Enumerable.Range(0, intruders).Select(i => new Prop(Pictures.GrumoHead, at: ((i - (intruders - 1) / 2f) * 132, 0), scale: 1.3f)) },
        new SceneObject("Text", at: (0, -70)) { new Label(Texts.Get($"card.{round + 1}"), Ui.Reading(540, 32)) },
        new WayOn(begin, at: (0, -196)),
    };
}
