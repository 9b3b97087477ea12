namespace Kelmo;

/// <summary>The three steps in which questions grow harder.</summary>
public enum AgeBand { TwoToFive, SixAndSeven, EightAndNine }

static class AgeBands
{
    static readonly string[] names = ["ages 2 to 5", "ages 6 and 7", "ages 8 and 9"];

    /// <summary>While nobody has chosen an age, the easy ones.</summary>
    public static AgeBand Of(int age) => age <= 2 ? AgeBand.TwoToFive : age == 3 ? AgeBand.SixAndSeven : AgeBand.EightAndNine;

    public static AgeBand Read(ThemeLine line) =>
        Array.IndexOf(names, line.Text) is >= 0 and int band ? (AgeBand)band : throw line.Fault($"ages are {string.Join(", ", names)}");
}
