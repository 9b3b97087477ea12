using Kelmo;
using Kelmo.Games.Generics;
using Settings;
using Settings.Audio;

namespace Painting;

/// <summary>What the scenes of a drawing game have in common, ready to be put into each of them: the first one stays.</summary>
public static class DrawingHouse
{
    /// <summary>While a child draws, the game's tune and that of the week's film take turns, both in the game's dress.</summary>
    public static SceneObject Status(string tune, Dress dress)
    {
        AudioClip own = Sounds.Music(tune, StoryLook.Now.Dress(dress));
        var music = new AudioSource { Loop = false, Volume = 0.4f };
        return new SceneObject("Game status")
        {
            new GameStatus(),
            music,
            new AudioHandler
            {
                musicAudioSource = music, mainMenuMusic = own, musics = [own, Sounds.Music(ThemeBook.Now.Film.Music, StoryLook.Now.Dress(dress))],
                sfx = [Sounds.Effect("tap"), Sounds.Effect("panel-in"), Sounds.Effect("drip"), Sounds.Effect("pop")],
            },
        };
    }
}
