namespace Kelmo.Games.GiraGira;

/// <summary>The rough shape of a thing. A sheep and a ram have different names, but nobody can tell their shadows apart.</summary>
sealed class Outline
{
    const int Samples = 24;
    const float Size = 96;

    readonly bool[] isFilled;

    public Outline(Picture picture)
    {
        Picture same = Ui.Centred(picture, Size);
        isFilled = [.. Enumerable.Range(0, Samples * Samples).Select(i => same.IsPaintedAt(At(i % Samples), At(i / Samples)))];
    }

    /// <summary>From 0 for quite different shapes to 1 for equal ones.</summary>
    public float Likeness(Outline other)
    {
        var both = isFilled.Zip(other.isFilled).ToArray();
        return both.Count(it => it is (true, true)) / (float)both.Count(it => it is not (false, false));
    }

    static float At(int sample) => (sample + 0.5f) * Size / Samples - Size / 2;
}
