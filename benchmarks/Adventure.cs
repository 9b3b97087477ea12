using System.Globalization;
using Brotevo;
using Kelmo.Games.Generics;

namespace Kelmo.Benchmarks;

/// <summary>How long a child plays in a week of the adventure, and how long it listens. It can't read: it hears each line to its end, then taps.</summary>
static class Adventure
{
    const float Hesitates = 0.4f, Longest = 500;

    const string Head = "week  play talk  play %   first talk after  longest talk";

    /// <param name="weeks">Their numbers; all when there are none.</param>
    public static void Measure(string[] weeks)
    {
        int[] numbers = weeks.Length > 0 ? [.. weeks.Select(it => int.Parse(it, CultureInfo.InvariantCulture))] : [.. Enumerable.Range(1, 52)];
        Console.WriteLine(Head);
        var lines = new string[numbers.Length];
        SideBySide.Each(Enumerable.Range(0, numbers.Length), i => lines[i] = Play(numbers[i]));
        foreach (string line in lines) Console.WriteLine(line);
    }

    static string Play(int week)
    {
        try { return Listen(week); }
        catch (Exception fault) when (fault is PlayException or FormatException or InvalidOperationException) { return $"{week,4}  {fault.Message}"; }
    }

    static string Listen(int week)
    {
        using Play play = Kelmo.App.Play.Game("adventure");
        AppController.SELECTED_WEEK = (AppConstants.Theme)week;
        string level = Manager.CURRENT_WEEK_GAME_SCENE[AppController.SELECTED_WEEK];
        Scenes.Load(level);
        play.Wait(0.5f);
        var heard = new Dictionary<SpokenText, string>();
        double start = Time.Now, quiet = 0, playing = 0, talking = 0, talk = 0, longest = 0, first = 0;
        string speaker = "";
        while (play.Scene == level && Time.Now - start < Longest)
        {
            double before = Time.Now;
            foreach (SpokenText voice in Scenes.FindAll<SpokenText>())
            {
                if (voice.Text == heard.GetValueOrDefault(voice, "")) continue;
                heard[voice] = voice.Text;
                if (voice.Text != "") quiet = Time.Now + voice.Seconds + Hesitates;
            }
            NpcBehaviour? npc = Scenes.FindAll<NpcBehaviour>().FirstOrDefault(it => it.State != NpcBehaviour.NPCstates.None);
            if (npc is null || Time.Now >= quiet) play.Fairly();
            play.Frame();
            double passed = Time.Now - before;
            if (npc is null)
            {
                playing += passed;
                talk = 0;
                continue;
            }
            if (first == 0) first = playing;
            talking += passed;
            talk += passed;
            if (talk > longest) (longest, speaker) = (talk, npc.Name);
        }
        string end = play.Scene == level ? $"  and gets no further than {play.Find<KiroController>().Object.WorldPosition:0}" : "";
        return string.Create(CultureInfo.InvariantCulture, $"{week,4} {playing,5:0} {talking,4:0} {100 * playing / (playing + talking),6:0} % {first,13:0} s  {longest,5:0} s {speaker}{end}");
    }
}
