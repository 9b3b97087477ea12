using System.Globalization;

namespace Kelmo.Games.Generics;

/// <summary>
/// The last screen of such a game: its last picture to look at, the stars that were caught, and the way to the party.
/// <code>{ "Congratulations", scene => LaneVictory.Build(scene, LastPicture.Build, () => LaneManager.Score) }</code>
/// </summary>
public static class LaneVictory
{
    public static void Build(Scene scene, Action<Scene> picture, Func<float> stars)
    {
        picture(scene);
        var score = new Label(stars().ToString("0.#", CultureInfo.InvariantCulture), Plate.Style);
        scene.Add(
            new Canvas
            {
                new SceneObject("Stars", at: Place.TopRight(130, 64), scale: 1.3f) { new PopIn(1), new Plate(Icon.Star, score, at: default) },
                new WayOn(() => CongratulationsController.Show("GameSelection"), WayOn.Corner),
                TopRow.Home(),
            });
    }
}
