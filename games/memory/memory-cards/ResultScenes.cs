/*
 * Builds the two scenes that end a board. Each makes its own controller, adds it to the canvas and
 * gives its methods to the buttons of the panel. Only the won scene offers a way to the next
 * board; both can play again or leave.
 */
namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>What lies over a board when it has ended.</summary>
static class ResultScenes
{
    public static void BuildLost(Scene scene)
    {
        var result = new SM1_ResultController();
        scene.Add(new Canvas("Lost")
        {
            result, new PlayAtStart(Sounds.Effect("time-up")),
            new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: result.ReloadGame, leave: Leave, why: LastPicture.Blown()) { Active = true },
        });
    }

    public static void BuildWon(Scene scene)
    {
        var result = new SM1_ResultController();
        scene.Add(new Canvas("Won")
        {
            result, new PlayAtStart(Sounds.Effect("party")),
            new SceneObject("Paper") { new PaperRain() },
            new EndPanel(Texts.Get("won"), Texts.Get("won.text"),
                again: result.ReloadGame, leave: Leave, next: result.LoadNextScene, shows: LastPicture.MoreCards()) { Active = true },
        });
    }

    /// <summary>
    /// The name has to be a key in the game's SceneList.
    /// </summary>
    static void Leave() => Scenes.Load("Menu");
}
