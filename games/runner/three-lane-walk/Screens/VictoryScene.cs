/*
 * Puts a single CN1_FinalScene on a canvas and adds nothing else.
 */
namespace Kelmo.Games.CuraDeNaama1;

static class VictoryScene
{
    public static void Build(Scene scene) => scene.Add(new Canvas { new CN1_FinalScene() });
}
