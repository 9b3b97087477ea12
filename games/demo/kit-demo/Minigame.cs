/*
 * Builds a game of finding sheep from a manager and three scenes: title, level and result. Build
 * names the three for the manager, and the other methods fill one each. The level hands its count
 * to the result only through the saved value "found", so both must use the same key.
 */
using Dravon.Mekto;
using Dravon.Mekto.UI;

namespace Kelmo.Games.KitDemo;

/// <summary>The smallest game in steps: its own scene stays, and a title, a level and the result take turns in it.</summary>
static class Minigame
{
    /// <summary>
    /// Must equal the number of sheep that BuildLevel puts on its canvas, or the level ends early
    /// or not at all.
    /// </summary>
    const int Lost = 3;

    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.Hills),
        new SceneObject("Minigame")
        {
            new MinigameSaveManager(),
            new BaseMinigameManager { _returnScene = "Menu", _scenes = new BasicFlowScenes("Title", "Lost sheep", "Result") },
        });

    public static void BuildTitle(Scene scene)
    {
        var title = new TitleCanvas();
        scene.Add(new StartMenu(title.PlayButton, title.ExitButton) { title });
    }

    public static void BuildLevel(Scene scene)
    {
        var game = new GameplayEvents();
        // One count shared by the three sheep through their closures; it begins at zero with each
        // build.
        int found = 0;
        SceneObject Sheep(float x, float y, float size)
        {
            var sheep = new SceneObject("Sheep", at: (x, y), scale: size);
            sheep.Add(new Tappable(() =>
            {
                // The sheep goes out of play before it is counted, so one sheep counts once.
                sheep.Active = false;
                // Saved as 1, 2, 3, and before SuccessNext, so the result finds the full count.
                MinigameSaveManager.SetValue("found", ++found);
                if (found == Lost) game.SuccessNext();
            }));
            return sheep;
        }
        scene.Add(new Canvas
        {
            game,
            new SceneObject("Task", at: Place.Top(80)) { new Label(Texts.Get("lost-sheep"), Ui.Title(50)) },
            new SceneObject("Pause", at: Place.TopLeft(60, 60)) { new Kelmo.Games.Generics.PauseButton() },
            Sheep(-380, -230, 1.2f), Sheep(60, -120, 0.8f), Sheep(420, -260, 1.3f),
        });
    }

    public static void BuildResult(Scene scene)
    {
        var words = new Label("", Ui.Title(80));
        var result = new FinalCanvas { scoreDataKey = "found", scoreTerm = "found", OnGetScore = text => words.Text = text };
        scene.Add(new Canvas
        {
            result,
            new SceneObject("Result", at: (0, 110)) { words, new PopIn() },
            new SceneObject("Next", at: (0, -120))
            {
                new Beckon(), new RoundButton(Icon.Next, Olive, result.CallCongratulation, radius: 76) { Key = Key.Escape, Once = true },
            },
        });
    }

    sealed class Tappable(Action click) : ToyButton(click, (pen, _) => Animals.Sheep.Draw(pen));
}
