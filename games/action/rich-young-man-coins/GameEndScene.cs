/*
 * Adds a sign and the party's delay to the closing picture. Once the canvas is shown, the audio is
 * stopped before the sign appears.
 */
namespace Kelmo.Games.OJovemRico;

/// <summary>The feast, before the party begins.</summary>
static class GameEndScene
{
    const float Looks = 10;

    public static void Build(Scene scene)
    {
        LastPicture.Build(scene);
        var sign = new SpokenSign();
        scene.Add(new Canvas { sign, new PartyAfter(Looks), new WhenShown(() => Begin(sign)) });
    }

    static void Begin(SpokenSign sign)
    {
        AudioController.Instance.Stop();
        sign.Show(Texts.Get("end"));
    }
}
