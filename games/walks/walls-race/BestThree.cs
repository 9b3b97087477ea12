using System.Globalization;

namespace MuralhasDeJerico2;

/// <summary>The three best times of this device, best first, each with its day.</summary>
public sealed class BestThree : SceneObject
{
    const int Count = 3, Gap = 53, Apart = 56;

    readonly Label[] times = [.. Enumerable.Range(0, Count).Select(_ => new Label("", new TextStyle(34, Cocoa, Weight.Bold) { Width = 130, Lines = 1 }))];
    readonly Label[] days = [.. Enumerable.Range(0, Count).Select(_ => new Label("", new TextStyle(26, Chestnut) { Width = 190, Lines = 1 }))];

    readonly SceneObject[] lines;

    public BestThree() : base("Best times")
    {
        lines = [.. Enumerable.Range(0, Count).Select(i => new SceneObject("Line")
        {
            new Prop(Pictures.Places[i], at: (-150, 0)), new SceneObject("Time", at: (-60, 0)) { times[i] }, new SceneObject("Day", at: (92, 0)) { days[i] },
        })];
        Add(lines);
        Write();
    }

    /// <summary>Seconds of a place from 0 to 2; 0 where nobody has driven yet.</summary>
    public static float Score(int place) => Preferences.GetFloat($"Score{place}");

    static string Written(int place) => Preferences.GetString($"Position{place}");

    /// <summary>Puts a time into its place. An equal one goes before the older.</summary>
    public void Enter(float seconds, string text)
    {
        int place = Enumerable.Range(0, Count).FirstOrDefault(i => Score(i) >= seconds || Score(i) == 0, -1);
        if (place < 0) return;
        for (int i = Count - 1; i > place; i--) Store(i, Score(i - 1), Written(i - 1));
        Store(place, seconds, text + new string(' ', Gap) + DateTime.Now.ToString("dd/MM/yyyy", CultureInfo.InvariantCulture));
        Preferences.Save();
        Write();
    }

    static void Store(int place, float score, string position)
    {
        Preferences.SetFloat($"Score{place}", score);
        Preferences.SetString($"Position{place}", position);
    }

    /// <summary>Places that nobody has yet aren't shown.</summary>
    void Write()
    {
        int taken = Enumerable.Range(0, Count).Count(i => Score(i) > 0);
        for (int i = 0; i < Count; i++)
        {
            lines[i].Active = i < taken;
            lines[i].Y = ((taken - 1) / 2f - i) * Apart;
            times[i].Text = ClockText.Short(MathF.Round(Score(i), MidpointRounding.AwayFromZero));
            days[i].Text = Written(i).Split(' ')[^1];
        }
    }
}
