/*
 * Chooses the tune or the wind and hands it to BT_AudioHandler, which owns the channels; without a
 * living one, nothing is played. The laboratory tunes are fixed, while the tune of the way depends
 * on the lesson that AttributesManager holds at that moment.
 */
using Kelmo.Games.LessonPlatformer;

namespace Managers;

/// <summary>The tunes of a lesson: in the laboratory, on the way, and back again.</summary>
public sealed class MusicHandler : Component
{
    static readonly PerRun<MusicHandler?> first = new();

    readonly AudioClip
        labMusic = Sounds.Music("laboratory", new Dress(Shift: -2, Lead: "horn")),
        endLabMusic = Sounds.Music("laboratory", new Dress(Shift: 1, Lead: "horn")),
        ambienceMusic = Sounds.Effect("wind");

    /// <summary>Lessons that follow each other sound different.</summary>
    static readonly string[] leads = ["horn", "flute", "marimba", "harp", "whistle"];

    public static MusicHandler? instance => first.Value.Alive() ? first.Value : null;

    public void LaboratoryMusic() => BT_AudioHandler.instance?.PlayMusic(labMusic, Loop: true);

    public void EndLaboratoryMusic() => BT_AudioHandler.instance?.PlayMusic(endLabMusic, Loop: true);

    /// <summary>The lesson's own.</summary>
    public void GameplayMusic()
    {
        // "none" stops nothing: what played before goes on.
        if (Running is not { Music: "none" }) BT_AudioHandler.instance?.PlayMusic(TuneOf(Running), Loop: true);
    }

    /// <summary>The wind, which nobody hears under a roof.</summary>
    public void AmbienceMusic()
    {
        if (Running is { HasWind: false } || Scenes.Find<Journey>() is { IsUnderRoof: true }) BT_AudioHandler.instance?.StopAmbience();
        else BT_AudioHandler.instance?.PlayAmbience(ambienceMusic, Loop: true);
    }

    static Lesson? Running => AttributesManager.instance?.currentClass;

    static AudioClip TuneOf(Lesson? lesson)
    {
        int number = lesson?.Number ?? 0;
        // Lesson 7 without its own music gets shift 7 % 4 - 4 = -1 and lead 7 % 5 = 2, the
        // marimba; no lesson counts as 0.
        return lesson?.Music is string own ? Sounds.Music(own) : Sounds.Music("run", new Dress(Shift: number % 4 - 4, Pace: 0.92, Lead: leads[number % leads.Length]));
    }

    protected override void OnCreated()
    {
        // A second handler gives way while the first lives; after that the next one takes its
        // place.
        if (instance is null) first.Value = this;
        else Object.Destroy();
    }
}
