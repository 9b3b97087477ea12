using Kelmo.Games.LessonPlatformer;

namespace Managers;

/// <summary>The tunes of a lesson: in the laboratory, on the way, and back again.</summary>
static class MusicHandler
{
    static readonly AudioClip lab = Sounds.Music("laboratory", new Dress(Shift: -2, Lead: "horn")), endLab = Sounds.Music("laboratory", new Dress(Shift: 1, Lead: "horn")),
        gameplay = Sounds.Music("run", new Dress(Shift: -4, Pace: 0.92, Lead: "horn"));

    public static void LaboratoryMusic() => BT_AudioHandler.instance?.PlayMusic(lab);

    public static void EndLaboratoryMusic() => BT_AudioHandler.instance?.PlayMusic(endLab);

    public static void GameplayMusic() => BT_AudioHandler.instance?.PlayMusic(gameplay);
}
