namespace Kelmo.Tests.Games;

/// <summary>
/// Watches the volumes while a game is played. All tunes are made equally loud, and all texts, so these tell everything: from one game to
/// the next nobody reaches for the loudspeaker, and each word stands well above the music.
/// </summary>
sealed class Loudness
{
    /// <summary>3 LU lie between them, and the voice at least 15 above the louder one.</summary>
    const float Softest = 0.32f, Loudest = 0.45f;

    readonly Dictionary<Voice, float> before = [];
    int frame;

    public string? Fault { get; private set; }

    public void Look()
    {
        if (++frame % 60 != 0) return;
        foreach (Voice voice in World.Current.Mixer.Playing)
        {
            bool isFading = before.GetValueOrDefault(voice, -1) != voice.Volume;
            before[voice] = voice.Volume;
            if (isFading || voice.Volume == 0) continue;              // silent on purpose, where a child has to listen
            bool isMusic = voice.Loop && !global::Sound.Effects.All.ContainsKey(voice.Clip.Name);
            if (isMusic && voice.Volume is < Softest or > Loudest) Fault ??= $"In {Scenes.Active.Name} the tune {voice.Clip.Name} plays at {voice.Volume}";
            if (voice.Clip.TakesTurns && voice.Volume < 1) Fault ??= $"In {Scenes.Active.Name} \"{voice.Clip.Name}\" is said at {voice.Volume}";
        }
    }
}
