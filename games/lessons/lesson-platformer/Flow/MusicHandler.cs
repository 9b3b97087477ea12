using Kelmo.Games.LessonPlatformer;

namespace Managers;

/// <summary>The tunes of a lesson: in the laboratory, on the way, and back again.</summary>
public sealed class MusicHandler : Component
{
    static readonly PerRun<MusicHandler?> first = new();

    readonly AudioClip
        labMusic = Sounds.Music("laboratory", new Dress(Shift: -2, Lead: "horn")),
        endLabMusic = Sounds.Music("laboratory", new Dress(Shift: 1, Lead: "horn")),
        gameplayMusic = Sounds.Music("run", new Dress(Shift: -4, Pace: 0.92, Lead: "horn")),
        ambienceMusic = Sounds.Effect("wind");

    public static MusicHandler? instance => first.Value.Alive() ? first.Value : null;

    public void LaboratoryMusic() => BT_AudioHandler.instance?.PlayMusic(labMusic, Loop: true);

    public void EndLaboratoryMusic() => BT_AudioHandler.instance?.PlayMusic(endLabMusic, Loop: true);

    public void GameplayMusic() => BT_AudioHandler.instance?.PlayMusic(gameplayMusic, Loop: true);

    /// <summary>The wind, which nobody hears under a roof.</summary>
    public void AmbienceMusic()
    {
        if (Scenes.Find<Journey>() is { IsUnderRoof: true }) BT_AudioHandler.instance?.StopAmbience();
        else BT_AudioHandler.instance?.PlayAmbience(ambienceMusic, Loop: true);
    }

    protected override void OnCreated()
    {
        if (instance is null) first.Value = this;
        else Object.Destroy();
    }
}
