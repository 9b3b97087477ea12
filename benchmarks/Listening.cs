using System.Collections.Concurrent;
using System.Globalization;
using System.Threading;
using Sound;

namespace Kelmo.Benchmarks;

/// <summary>
/// Listens to what comes out of the mixer while a game is played well, its music and its voice apart: whether the next game is louder,
/// and whether what is said can be understood.
/// </summary>
static class Listening
{
    const float Seconds = 40;

    /// <summary>Shorter bits, that something else cut off, tell nothing.</summary>
    const float Word = 0.4f;

    /// <param name="keys">Of games; all when there are none.</param>
    public static void Measure(string[] keys, Sheet sheet)
    {
        GameCard[] games = [.. GameShelf.All.Where(it => keys.Length == 0 || keys.Contains(it.Key))];
        var heard = new ConcurrentDictionary<GameCard, Heard>();
        SideBySide.Each(games, game => heard[game] = Listen(game));
        Console.WriteLine($"{"",-34} music   texts softest loudest  voice over music");
        foreach (GameCard game in games)
        {
            Heard it = heard[game];
            string words = it.Texts.Length == 0 ? "      -" : string.Create(CultureInfo.InvariantCulture, $"{it.Texts.Length,7} {it.Texts.Min(),7:0.0} {it.Texts.Max(),7:0.0} {it.Clearness,17:0.0}");
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{game.Key,-34} {it.Music,5:0.0} {words}"));
        }
        double[] music = [.. heard.Values.Select(it => it.Music).Where(double.IsFinite)], texts = [.. heard.Values.SelectMany(it => it.Texts)];
        sheet.Add("loudest beside softest music of all games", music.Max() - music.Min(), 3, "LU");
        if (texts.Length == 0) return;
        sheet.Add("loudest beside softest spoken text", texts.Max() - texts.Min(), 1, "LU");
        sheet.Add("music below the voice, where that is nearest", -heard.Values.Min(it => it.Clearness), -12, "LU");
    }

    /// <param name="Music">LUFS.</param>
    /// <param name="Texts">LUFS of each that was heard to its end.</param>
    /// <param name="Clearness">How far a voice stands above the music, at the least.</param>
    readonly record struct Heard(double Music, double[] Texts, double Clearness);

    static Heard Listen(GameCard game)
    {
        using Play play = Play.Game(game.Key);
        Mixer mixer = World.Current.Mixer;
        mixer.IsHeard = true;
        var music = new List<float>();
        var speech = new List<float>();
        var texts = new List<double>();
        double clearness = double.PositiveInfinity;
        Voice? speaker = null;
        int begin = 0;
        play.BeforeFrame = () =>                                      // a good player's one move may take many frames
        {
            Voice? now = mixer.Playing.FirstOrDefault(it => it.Clip.TakesTurns);
            if (now != speaker)
            {
                if (speaker is not null && speaker.Position >= speaker.Clip.Seconds && speech.Count - begin > Word * 2 * Wave.Rate)
                {
                    double voice = Loudness(speech, begin);
                    if (double.IsFinite(voice)) texts.Add(voice);
                    if (Math.Abs(voice - Narrator.Loudness) > 0.7) Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{game.Key} says \"{speaker.Clip.Name}\" at {voice:0.0}"));
                    clearness = Math.Min(clearness, voice - Loudness(music, begin));
                }
                (speaker, begin) = (now, speech.Count);
            }
            Record(music, mixer.Playing.Where(it => it.Loop && !Effects.All.ContainsKey(it.Clip.Name)));
            Record(speech, mixer.Playing.Where(it => it.Clip.TakesTurns));
        };
        while (Time.RealNow < Seconds)
        {
            bool listens = speaker is not null && new[] { "Play", "Next" }.Any(play.CanTap);
            if (!listens && game.NewPlayer() is not null) play.Fairly();
            play.Frame();
        }
        return new(Loudness(music, 0), [.. texts], clearness);
    }

    static void Record(List<float> track, IEnumerable<Voice> voices)
    {
        var ears = new float[2 * (Wave.Rate / 60)];
        foreach (Voice voice in voices)
        {
            SpinWait.SpinUntil(() => voice.Clip.IsReady || voice.Clip.Fault is not null);      // the game's time waits for the ear
            voice.Mix(ears, isSpeaking: false);
        }
        track.AddRange(ears);
    }

    static double Loudness(List<float> track, int from)
    {
        using var wave = new Wave((track.Count - from) / 2);
        for (int i = 0; i < wave.Length; i++) (wave.Left[i], wave.Right[i]) = (track[from + 2 * i], track[from + 2 * i + 1]);
        return 10 * Math.Log10(Master.PowerOfWords(wave)) - 0.691;
    }
}
