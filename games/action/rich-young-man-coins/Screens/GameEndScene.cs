/*
 * Shows the last picture in silence for ten seconds, then lets the party follow with its closing
 * words.
 */
namespace Kelmo.Games.OJovemRico;

/// <summary>The feast, before the party begins.</summary>
static class GameEndScene
{
    const float Looks = 10;

    public static void Build(Scene scene)
    {
        LastPicture.Build(scene);
        scene.Add(new Canvas { new WhenShown(() => AudioController.Instance.Stop()), new PartyAfter(Looks, words: Texts.Get("end")) });
    }
}
