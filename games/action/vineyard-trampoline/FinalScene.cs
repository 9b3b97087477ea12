/*
 * Builds the scene that shows the score, with the worker cheering under the leaves. The label and
 * the white curtain are made first, because TV1_FinalManager and the canvas must hold the same two
 * objects. Nothing happens here after that: the manager works with what it was given.
 */
namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>How many grapes were caught.</summary>
static class FinalScene
{
    const float Looks = 8;

    public static void Build(Scene scene)
    {
        var score = new Label(Texts.Get("score"), Ui.Title(72));
        var white = new SceneObject("White") { new Curtain(Milk) };
        scene.Add(
            new SceneObject("Final") { new TV1_FinalManager { m_scoreText = score, m_whiteImage = white, m_finalTheme = Sounds.Music("victory") } },
            Pergola.Land(), Pergola.Frame(),
            new Person(Pergola.Worker, at: (0, Pergola.Mat), scale: 1.1f, Gesture.Cheer),
            Pergola.Leaves(), Pergola.Spots(),
            new Canvas { new SceneObject("Score", at: Place.Top(130)) { score }, new PartyAfter(Looks), white });
    }
}
