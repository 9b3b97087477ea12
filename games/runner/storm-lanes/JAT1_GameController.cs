namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>Whether the storm rages; and how a won game ends. A lost one ends in <see cref="JAT1_DestroyItself"/>.</summary>
public sealed class JAT1_GameController : FoundSingleton<JAT1_GameController>
{
    const float StarsPerSecond = 2, SecondsOfCalm = 10;

    readonly FirstOnly end = new();
    readonly AudioClip adviceSfx = Sounds.Effect("sparkle"), calm = Sounds.Effect("harp-up");

    /// <summary>The boat, the swipes and the scenery ask for it.</summary>
    public bool m_storm = true;

    /// <summary>The scenery glides past: they sail home.</summary>
    public bool m_parallax;

    /// <summary>The music of the storm.</summary>
    public required SceneObject m_ost;

    /// <summary>They come out when the storm is over.</summary>
    public required List<SceneObject> m_stars;

    /// <summary>For rain, lightning and wind.</summary>
    public float Strength => m_storm ? 1 : 0;

    public bool IsStormy() => m_storm;

    public bool ShouldParallax() => m_parallax;

    public void ChangeParallax(bool parallax) => m_parallax = parallax;

    public void PlayAdviceSfx() => adviceSfx.Play();

    /// <summary>The clock has run out: the sea lies down, and after a while comes the party.</summary>
    public void StopStorm()
    {
        if (!m_storm) return;
        m_ost.Active = false;
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        calm.Play();
        JAT1_HudController.instance.ShowCongratulationsMessage();     // the last word of Jesus
        m_storm = false;
        JAT1_PlayerController.instance.ChangeFinalAnimation();        // Kiro cheers, and Jesus comes alongside
        ChangeParallax(true);
        Object.Later(SecondsOfCalm, () => EndGame(next: "GameSelection"));
    }

    /// <summary>After ten seconds of calm or at the shore, whichever comes first.</summary>
    public void EndGame(string next)
    {
        if (end.Take()) CongratulationsController.Show(next);
    }

    protected override void OnFirstFrame()
    {
        Scenes.Add("HUD");
        m_ost.Active = true;
    }

    protected override void OnFrame()
    {
        if (TestKeys.Pressed(Key.W)) StopStorm();
        if (m_storm) return;
        foreach (SceneObject star in m_stars) star.Alpha = MathF.Min(1, star.Alpha + StarsPerSecond * Time.Delta);
    }
}
