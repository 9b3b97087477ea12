namespace Kelmo.Games.JesusEnsinaOrar2;

/// <summary>A beam with one verse, and a hole of its own form for each missing word. A word that was caught flies there.</summary>
sealed class VerseBoard : SceneObject
{
    const float Width = 1090, LineHeight = 92, LargestLine = 1.8f, LargestLines = 1.05f, Letters = 37, Blank = 11, Edge = 24;
    const float NarrowestGap = 112, SignSize = 0.8f, FlySeconds = 0.45f;

    static readonly SKColor done = new(1, 90, 15), red = new(88, 18, 16);
    static readonly TextStyle style = new(Letters, red, Weight.Bold);

    static readonly Template stars = Bursts.Stars();

    readonly SceneObject text = new("Text", at: (50, 0));
    readonly SpokenText voice = new();

    public VerseBoard() : base("Verse", Place.Bottom(103))
    {
        Add(new Image(Pictures.Board));
        Add(text);
        Add(voice);
        Add(new SceneObject("Say again", at: (-572, 0)) { new RoundButton(Icon.Sound, Plum, () => voice.Text = Verse!.WithPauses, 46) { Sound = null } });
    }

    public Verse? Verse { get; private set; }

    public bool IsSpeaking => voice.IsSpeaking;

    public Wait Heard() => voice.Heard();

    public void Show(Verse verse)
    {
        Verse = verse;
        foreach (SceneObject old in text.Children.ToArray()) old.Destroy();
        float widest = verse.Lines.Max(line => line.Sum(part => WidthOf(part)));
        var words = new SceneObject($"Verse {verse.Number}", scale: MathF.Min(verse.Lines.Count == 1 ? LargestLine : LargestLines, Width / widest));
        text.Add(words);
        foreach (var (row, line) in verse.Lines.Index())
        {
            float x = -line.Sum(part => WidthOf(part)) / 2, y = HeightOf(row, verse.Lines.Count);
            foreach (var part in line)
            {
                float wide = WidthOf(part);
                Vector2 middle = new(x + wide / 2, y);
                words.Add(part.IsMissing ? Gap(part.Text, middle, wide) : Words(part.Text, middle));
                x += wide;
            }
        }
    }

    /// <summary>Waits until the last verse has been said.</summary>
    public void ReadAhead() => voice.Run(Ask(Verse!));

    /// <summary>Every box that wants the word gets it. It is said, unless the verse is being read or comes now as a whole.</summary>
    public void Fill(string word, Vector2 from)
    {
        foreach (SceneObject found in text.Tree().Where(it => it.Name == $"Text {word}"))
        {
            Vector2 home = found.WorldPosition;
            found.Active = true;
            found.WorldPosition = from;
            found.Parent!.Children.First(it => it.Name == "Sign").Active = false;
            found.MoveTo(home, FlySeconds, Ease.InOutQuad).Then(() =>
            {
                found.PunchScale(new(0.3f), 0.3f);
                Image box = found.Parent!.Child("Box")!.Get<Image>();
                box.Picture = Pictures.Box(box.Bounds.Width - 5, isFull: true);
                stars.Copy(found.Parent);
            });
        }
        if (!voice.IsSpeaking && text.Tree().Any(it => it is { Name: "Sign", Active: true })) voice.Text = word;
    }

    /// <summary>The gap of a word hops, or all that are left: this is looked for.</summary>
    public void Beckon(string? word = null)
    {
        foreach (SceneObject gap in text.Tree().Where(it => it.Name == "Gap" && it.Child("Sign")!.Active))
        {
            if (word is not null && gap.Child($"Text {word}") is null) continue;
            SceneObject sign = gap.Child("Sign")!;
            sign.Change(0, 1, 1.2f, t => sign.Scale = new Vector2(SignSize * (1 + 0.35f * MathF.Abs(MathF.Sin(t * 3 * MathF.PI)))));
        }
    }

    /// <summary>The whole verse turns green, and is prayed.</summary>
    public void Pray()
    {
        SceneObject before = text.Children[^1];
        float scale = before.Scale.X;
        before.Destroy();
        string[] lines = [.. Verse!.Lines.Select(line => string.Concat(line.Select(part => part.Text)))];
        text.Add(lines.Select((line, row) => new SceneObject("Prayed", at: (0, HeightOf(row, lines.Length) * scale), scale)
        {
            new Label(line, style with { Colour = done, Width = Width / scale, Lines = 1 }),
        }));
        voice.Text = Verse.Whole;
    }

    IEnumerator<Wait> Ask(Verse verse)
    {
        yield return Wait.Until(() => !voice.IsSpeaking);
        if (Verse == verse) voice.Text = verse.WithPauses;
    }

    /// <summary>The blanks at both ends take their room, though nothing is seen of them.</summary>
    static SceneObject Words(string text, Vector2 at) =>
        new("Words", at: (at.X + (Before(text) - After(text)) / 2, at.Y)) { new Label(text.Trim(), style) };

    static SceneObject Gap(string word, Vector2 at, float wide) => new("Gap", at)
    {
        new Prop(Pictures.Box(wide - 4, isFull: false), name: "Box"),
        new Prop(Pictures.Wanted(word), scale: SignSize, name: "Sign"),
        new SceneObject($"Text {word}", active: false) { new Label(word, style with { Colour = done }) },
    };

    static float HeightOf(int row, int rows) => ((rows - 1) / 2f - row) * LineHeight;

    static float WidthOf((string Text, bool IsMissing) part)
    {
        float words = new TextBlock(part.Text.Trim(), style).Width;
        return part.IsMissing ? MathF.Max(NarrowestGap, words + Edge) : words + Before(part.Text) + After(part.Text);
    }

    static float Before(string text) => text[0] == ' ' ? Blank : 0;

    static float After(string text) => text[^1] == ' ' ? Blank : 0;
}
