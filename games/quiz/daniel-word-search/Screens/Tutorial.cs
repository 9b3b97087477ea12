/*
 * Builds the page that explains the game before it begins: three short rows of real letters, with
 * the example word in the middle one already gleaming, and a hand that drags from its first letter
 * to its last. The caller's action is handed to the page.
 */
namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>A word on its card, the same word in the wall, a finger that runs over it, and a lion that falls asleep.</summary>
static class Tutorial
{
    const float Cell = 74, Left = -64;

    public static SceneObject Build(Action begin)
    {
        string word = Texts.Get("example");
        string[] rows = ["KVTRB", word.PadRight(5, 'M'), "FGDPS"];
        // Four letters would end at -64 + 3 * 74 = 158.
        Vector2 end = new(Left + (word.Length - 1) * Cell, 0);
        Letter[] wall = [.. rows.SelectMany((row, y) => row.Select((sign, x) => new Letter(sign, new(Left + x * Cell, (1 - y) * Cell), 0.74f)))];
        // Skips the five letters of the upper row; the M's that fill up the middle row stay plain.
        foreach (Letter letter in wall.Skip(rows[0].Length).Take(word.Length)) letter.Find();
        return new SceneObject("Tutorial")
        {
            Ui.Dimmed(),
            new TutorialPage(Texts.Get("find"), begin, say: null, TutorialPage.Window(
            [
                new Prop(Pictures.Wall, scale: 0.6f),
                new WordCard(word, Pictures.Of("Noah"), at: (-244, 0), scale: 1.05f),
                .. wall,
                new SceneObject("Lion", at: (330, -108), scale: 0.85f) { ((Beast)Animals.Lion with { Does = Doing.Sleep }).View(flip: true) },
                new SceneObject("Hand") { new PointingHand(new(Left, -6), new(end.X, -6)) { Drags = true, IsSlow = true } },
            ])),
        };
    }
}
