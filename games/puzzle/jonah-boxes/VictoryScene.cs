/*
 * Builds the end of the game: the last picture, and over it the story balloons, whose end and home
 * button both call EndGame.
 */
namespace Kelmo.Games.HistoriaJonas2;

/// <summary>Jonah has arrived: three balloons tell what happened in Nineveh.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        var victory = new HJ2_VictoryManager { music = Sounds.Music("praise") };
        LastPicture.Build(scene);
        List<SceneObject> balloons = StoryBalloons.Of(Texts.Story("end"), at: (0, 262), victory.EndGame, buttonsBelow: 128);
        // The first balloon is shown from here, so the story needs at least one.
        balloons[0].Active = true;
        scene.Add(new SceneObject("Victory") { victory }, new Canvas { balloons, TopRow.Home(victory.EndGame) });
    }
}
