namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>
/// The line that the child draws. It is looked at when the finger is lifted, and counts if it lies on nothing but letters of
/// words: who wipes over the whole wall finds nothing. One letter too many at either end is forgiven. Who taps a word's two ends, one
/// after the other, has drawn it too; any other tap finds nothing.
/// </summary>
sealed class DCL_DrawLine : Component, IPressable
{
    const int FewestLetters = 2;
    const float Fades = 0.5f;

    static readonly SKColor drawn = Clear(Coral, 0.8f), wrong = Clear(Plum, 0.6f);

    readonly AudioClip scratch = Sounds.Effect("type"), crumbles = Sounds.Effect("drop");
    readonly Trace trace;
    Letter? tapped;

    public DCL_DrawLine(IReadOnlyList<SceneObject> letters, float reach, Func<bool> runs) => trace = new Trace(letters)
    {
        Reach = reach, Runs = runs, OnLifted = Judge,
        OnTouched = letter =>
        {
            scratch.Play();
            ((Letter)letter).Touch();
        },
    };

    /// <summary>A letter was touched that belongs to no word.</summary>
    public bool HasErred { get; private set; }

    /// <summary>The last line may still be fading.</summary>
    public void OnPress(Pointer pointer)
    {
        trace.Line.Object.StopTweens();
        trace.Line.Object.Alpha = 1;
        trace.Line.Colour = drawn;
    }

    public void OnRelease(Pointer pointer) { }

    protected override void OnCreated() => Object.Add(trace);

    void Judge(IReadOnlyList<SceneObject> touched)
    {
        Letter[] letters = [.. touched.Cast<Letter>().Where((letter, i) => letter.Word is not null || (i > 0 && i < touched.Count - 1))];
        Letter? before = tapped;
        tapped = touched is [Letter tap] ? tap : null;
        if (tapped?.Word is DCL_AnswerComponent word && word.IsBetween(before, tapped)) letters = [.. word.Letters];
        if (letters.Length >= FewestLetters && letters.All(letter => letter.Word is not null)) FindAll(letters);
        else if (touched.Count >= FewestLetters)
        {
            HasErred = true;
            trace.Line.Colour = wrong;
            crumbles.Play();
        }
        trace.Line.Object.FadeTo(0, Fades).Then(trace.Reset);
    }

    static void FindAll(Letter[] letters)
    {
        foreach (Letter letter in letters) letter.Find();
        foreach (DCL_AnswerComponent word in letters.Select(letter => letter.Word!).Distinct()) word.CheckIfFoundAllMyLetters();
    }
}
