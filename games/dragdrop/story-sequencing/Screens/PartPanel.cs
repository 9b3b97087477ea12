/*
 * Builds the panel for a part that was won, which stays hidden until the controller activates it.
 * It shows the part's three pictures with their green numbers, tells the text in writing and by
 * voice, and leads on or home through the two actions it is given.
 */
namespace Kelmo.Games.DanielNaCova;

/// <summary>A part was put in order: there hang its pictures once more, and the voice tells what they show.</summary>
static class PartPanel
{
    const float Apart = 318, Size = 0.7f;

    public static SceneObject Build(int part, Action next, Action leave)
    {
        string header = Texts.Get($"won.{part + 1}"), quote = Texts.Get($"told.{part + 1}");
        return new SceneObject("Part panel", active: false)
        {
            Ui.Dimmed(0.45f),
            TopRow.Home(leave),
            new SceneObject("Sheet", at: (0, 22))
            {
                new Panel(1020, 560, header),
                new PopIn(),
                new SpokenText($"{header} {quote}") { Delay = 0.6f },
                Enumerable.Range(0, Moments.PerPart).Select(i => new SceneObject("Told", at: ((i - 1) * Apart, 84))
                {
                    // For part 1 and i 2 this is picture 1 * 3 + 2 = 5, and its number 3 pops in
                    // at 0.6 + 0.8 = 1.4.
                    new Prop(Pictures.Hung[part * Moments.PerPart + i], scale: Size),
                    new Prop(Pictures.RightNumbers[i], at: (0, -136), scale: 0.7f) { new PopIn(0.6f + i * 0.4f) },
                }),
                new SceneObject("Text", at: (0, -166)) { new Label(quote, Ui.Reading(720, 32)) },
                DCL1_AudioTexts.Button(quote, at: (-430, -176), radius: 44),
                new WayOn(next, at: (430, -220)),
            },
        };
    }
}
