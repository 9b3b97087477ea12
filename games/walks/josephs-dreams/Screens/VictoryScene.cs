namespace Kelmo.Games.SonhosDeJose1;

/// <summary>The coat is big enough for all; the story ends, and a button leads to the party.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        LastPicture.Build(scene);
        var sign = new SpokenSign();
        var button = new SceneObject("Go on", WayOn.Corner, active: false);
        var victory = new VJ_VictoryManager { finalAudioNarration = () => sign.Show(Texts.Get("end")), myButton = button };
        button.Add(new WayOn(victory.CongratulationsPlay, at: default));
        scene.Add(
            new SceneObject("Victory") { victory, new BackgroundMusic(Sounds.Music("praise", new Dress(Shift: 2, Lead: "flute"))) },
            new Canvas { sign, button, TopRow.Home() });
    }
}

public sealed class VJ_VictoryManager : Component
{
    public required Action finalAudioNarration;

    /// <summary>Hidden at first: the picture is to be looked at.</summary>
    public required SceneObject myButton;

    public void CongratulationsPlay() => CongratulationsController.Show("GameSelection");

    protected override void OnFirstFrame() => Run(Tell());

    IEnumerator<Wait> Tell()
    {
        yield return Wait.Seconds(1);
        finalAudioNarration();
        yield return Wait.Seconds(11);
        myButton.Active = true;
    }
}
