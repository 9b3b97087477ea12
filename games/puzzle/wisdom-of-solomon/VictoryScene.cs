/*
 * Builds the closing scene: the last picture first, then a canvas with the story balloons, the
 * first of them switched on; the balloons and the home button are both given CallVictory as their
 * way out.
 */
namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>The hardest riddle that Solomon ever solved, in three balloons.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        var victory = new SS2_VictoryManager { music = Sounds.Music("praise") };
        LastPicture.Build(scene);
        List<SceneObject> balloons = StoryBalloons.Of(Texts.Story("end"), at: (338, 238), victory.CallVictory, buttonsBelow: 128);
        balloons[0].Active = true;
        scene.Add(new SceneObject("Victory") { victory }, new Canvas { balloons, TopRow.Home(victory.CallVictory) });
    }
}
