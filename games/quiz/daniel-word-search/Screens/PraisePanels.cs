/*
 * Yields the end panels lazily, as they are added: index i belongs to level i, and the one for
 * lost time follows after the last level. Their buttons call straight into the manager.
 */
namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>One for the end of each level, in their order, and the one for when time is up.</summary>
static class PraisePanels
{
    /// <summary>
    /// Taken by level index, so it needs at least as many entries as there are levels.
    /// </summary>
    static readonly string[] praise = ["good", "great", "incredible", "right", "great", "incredible", "good"];

    public static IEnumerable<SceneObject> Build(Level[] levels, DCL_GameManager game)
    {
        for (int i = 0; i < levels.Length; i++)
        {
            string title = Texts.Get(praise[i]);
            // The last level has no next wall to show, so its button leads to the end scene.
            yield return i < levels.Length - 1
                ? new EndPanel(title, Texts.Get("purring"), next: game.InitNextLevel, shows: Next(levels[i + 1]))
                : new EndPanel(title, Texts.Get("won"), next: game.GoToEndScene, shows: Morning());
        }
        var yawns = new Why(Why.Time, Pictures.Yawn());
        yield return new EndPanel(Texts.Get("time"), Texts.Get("time.text"), again: game.RestartGameplay, leave: game.GoToMenu, why: yawns) { Name = "Lost" };
    }

    /// <summary>What is looked for in the next wall.</summary>
    static SceneWindow Next(Level level)
    {
        int count = level.Pictures.Length;
        // Three pictures stand 180 apart at size 1.1; five shrink to 110 and 0.66, at x from -220
        // to 220, so the row stays centred.
        float apart = MathF.Min(180, 550f / count), size = MathF.Min(1.1f, 3.3f / count);
        return EndPanel.Window(
        [
            new Prop(Pictures.Walls[0], scale: 0.5f),
            .. level.Pictures.Select((name, i) => new SceneObject("Wanted", at: ((i - (count - 1) / 2f) * apart, 0), size)
            {
                new Prop(Pictures.Card(160, 146)), new Prop(Pictures.Of(name), scale: 1.3f), new PopIn(0.3f + i * 0.2f),
            }),
        ]);
    }

    static SceneWindow Morning() => EndPanel.Window(
        new Prop(Pictures.Morning, at: (150, -20), scale: 0.75f), new Person(Cast.Darius, at: (-75, -60), scale: 0.7f, Gesture.Wave));
}
