using System.Globalization;
using Kelmo.Utils;

namespace Kelmo.Games.Generics;

/// <summary>
/// A word to spell: a box for each letter, a gap for blanks, commas and hyphens. Capitals and small letters are equal,
/// accents count, and equal letters can change places. When it is done the letters hop and the word is said.
/// <code>
/// var word = new LetterRow("Judas Iscariotes", at: (0, 150)) { Seen = 0.7f, OnDone = NextDisciple };
/// scene.Add(word, word.Letters(extra: 9, at: (0, -180)));
/// </code>
/// Write it as it stands in a sentence: the voice would spell a word of capitals.
/// </summary>
public sealed class LetterRow : SceneObject
{
    const float Side = 84, Blank = 46;

    /// <summary>Foreign letters would only confuse.</summary>
    static readonly Term alphabet = new("ABCDEFGHIJLMNOPQRSTUVXZ", "ABCDEFGHIJKLMNOPQRSTUVWXYZ", "ABCDEFGHIJLMNÑOPQRSTUVYZ");

    static readonly SKColor[] colours = [Apricot, Lake, Coral, Olive, Plum, Denim];

    /// <summary>Light, so that it is seen on every ground.</summary>
    static readonly Picture hollow = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Box(-Side / 2, -Side / 2, Side, Side, Side * 0.2f), Clear(Milk, 0.75f));
        Tiles.Place(Side).Draw(pen.Canvas);
    });

    /// <summary>A letter that a box waits for, on the boxes of this kit.</summary>
    public static readonly TextStyle Faint = new(Side * 0.6f, Clear(Cocoa, 0.52f), Weight.Bold);

    readonly string word;
    readonly float step;
    readonly SpokenText voice = new();
    readonly List<DropPlace> boxes = [];
    readonly HashSet<DropPlace> forGood = [];
    readonly FirstOnly done = new();

    /// <param name="width">The row becomes smaller until it fits.</param>
    /// <param name="step">From one box to the next: more where letters are wider than tiles.</param>
    /// <param name="most">A short word becomes so much larger, if there is room.</param>
    public LetterRow(string word, Place at = default, float width = 1160, float step = 94, float most = 1) : base("Word", at)
    {
        (this.word, this.step) = (word, step);
        float x = 0;
        foreach (char letter in word.ToUpper(CultureInfo.InvariantCulture))
        {
            if (!char.IsLetter(letter))
            {
                x += letter is ' ' or '-' ? Blank : 0;
                continue;
            }
            var box = new DropPlace(tile => tile.Name[0] == letter) { onTaken = _ => Look() };
            boxes.Add(box);
            Add(new SceneObject($"Box {letter}", at: (x, 0)) { box, new Image(hollow) });
            x += step;
        }
        float wide = x - step;
        foreach (SceneObject box in Children) box.X -= wide / 2;
        Scale = new Vector2(MathF.Min(most, width / (wide + Side)));
        Add(voice);
    }

    /// <summary>Letters of another make, 84 units wide: <c>letter => Pen.Draw(pen => Things.LetterStone(pen, $"{letter}"))</c>.</summary>
    public Func<char, Picture>? Tile { get; init; }

    /// <summary>An empty box of another make.</summary>
    public Picture Box
    {
        init
        {
            foreach (DropPlace box in boxes) box.Object.Get<Image>().Picture = value;
        }
    }

    /// <summary>Is given each loose letter's piece, for switches of its own.</summary>
    public Action<DragPiece>? Drag { get; init; }

    /// <summary>Each letter can be seen faintly in its box with this chance, from 0 to 1.</summary>
    public float Seen
    {
        init
        {
            foreach (DropPlace box in boxes)
            {
                if (Chance.Between(0, 1) >= value) continue;
                box.Object.Add(new SceneObject("Wanted") { new Label(box.Object.Name[^1..], Faint) });
            }
        }
    }

    /// <summary>Takes wrong letters too, and can give them back: the game judges by <see cref="IsRight"/>.</summary>
    public bool TakesAll
    {
        get => boxes[0].takesAll;
        init => boxes.ForEach(box => box.takesAll = value);
    }

    /// <summary>The game judges: the row says nothing by itself, and waits for <see cref="Celebrate"/>.</summary>
    public bool IsJudged { get; init; }

    /// <summary>Said at the end in place of the word: a sentence with it.</summary>
    public string? Says { get; init; }

    public bool IsSpeaking => voice.IsSpeaking;

    /// <summary>Every box has its letter, the letters have hopped and the word was said.</summary>
    public Action? OnDone { get; init; }

    /// <summary>All its boxes, for a hand, a check button or a fair player.</summary>
    public IReadOnlyList<DropPlace> Boxes => boxes;

    public bool IsFull => boxes.TrueForAll(box => box.IsFull);

    public bool IsRight => boxes.TrueForAll(box => box.IsRight);

    /// <summary>The word's own letters, mixed with others that it doesn't have, as loose tiles around a place.</summary>
    /// <param name="any">The others come out of the whole alphabet: one that the word has too fits as well as its own.</param>
    /// <param name="most">No letter becomes larger than this.</param>
    public SceneObject Letters(int extra = 0, Place at = default, float width = 1120, float height = 220, bool any = false, float most = 1)
    {
        List<char> others = [.. any ? alphabet.Now : alphabet.Now.Except(Own)];
        others.Shuffle();
        List<char> all = [.. Own, .. others.Take(extra)];
        all.Shuffle();
        var (places, size) = CardRows.Lay(all.Count, new Vector2(step + 6), new Vector2(width, height), most);
        return new SceneObject("Letters", at) { all.Select((letter, i) => Loose(letter, places[i], size, colours[i % colours.Length])) };
    }

    /// <summary>The word's own letters, each once, mixed with others: for stocks that never run out.</summary>
    public IEnumerable<char> Choice(int count)
    {
        List<char> own = [.. Own.Distinct()], others = [.. alphabet.Now.Except(own)];
        others.Shuffle();
        List<char> all = [.. own, .. others.Take(count - own.Count)];
        all.Shuffle();
        return all;
    }

    /// <summary>One loose tile, for a stock that never runs out.</summary>
    public SceneObject Loose(char letter, Vector2 at, float size = 1, SKColor? colour = null)
    {
        var drag = new DragPiece { targets = [.. boxes.Select(box => box.Object)], canLeave = TakesAll, size = Scale.X / size, reach = 80 };
        Drag?.Invoke(drag);
        return new SceneObject($"{letter}", at, size)
        {
            new Image(Tile?.Invoke(letter) ?? Tiles.Of($"{letter}", colour ?? Apricot, Side)) { Touchable = true },
            drag,
        };
    }

    /// <summary>For keys: the letter comes into the next free box. False when none wants it.</summary>
    public bool Type(char letter)
    {
        SceneObject tile = Loose(char.ToUpper(letter, CultureInfo.InvariantCulture), default);
        if (boxes.Find(box => !box.IsFull && box.Wants(tile)) is not DropPlace free) return false;
        Lay(tile, free);
        return true;
    }

    /// <summary>Takes the last letter back that stands in the row.</summary>
    public void TakeBack()
    {
        if (!done.IsTaken) boxes.FindLast(box => box.IsFull && !forGood.Contains(box))?.Clear();
    }

    /// <summary>The right letter comes into this box, whatever was in it: a hint.</summary>
    /// <param name="stays">It can't be taken back: known from another word.</param>
    public void Reveal(int box, bool stays = false)
    {
        boxes[box].Clear();
        if (stays) forGood.Add(boxes[box]);
        Lay(Loose(boxes[box].Object.Name[^1], default), boxes[box]);
    }

    /// <summary>
    /// What the boxes wait for comes into sight, one after the other: a child who can't read yet finds it too. Boxes whose
    /// letter is <see cref="Seen"/> anyway are left out.
    /// </summary>
    /// <param name="look">A faint picture or label of the letter.</param>
    /// <param name="apart">Seconds from one box to the next: who can spell is faster.</param>
    public void ShowWanted(Func<char, Component> look, float apart)
    {
        foreach (var (i, box) in boxes.Where(box => box.Object.Children.All(it => it.Name != "Wanted")).Index())
        {
            var wanted = new SceneObject("Wanted") { look(box.Object.Name[^1]) };
            wanted.Alpha = 0;
            box.Object.Add(wanted);
            wanted.Later(i * apart, () => wanted.FadeTo(1, 0.8f));
        }
    }

    void Lay(SceneObject tile, DropPlace box)
    {
        DragPiece drag = tile.Get<DragPiece>();
        tile.Position = box.Object.Position;
        drag.onHome = tile.Destroy;
        Add(tile);
        drag.PutInto(box);
    }

    IEnumerable<char> Own => word.ToUpper(CultureInfo.InvariantCulture).Where(char.IsLetter);

    void Look()
    {
        if (!IsJudged && IsRight) Celebrate();
    }

    /// <summary>The letters stay where they are, hop one after the other, and the word is said.</summary>
    public void Celebrate()
    {
        if (!done.Take()) return;
        foreach (DropPlace box in boxes) box.Held[0].canClick = false;
        voice.Run(Hop());
    }

    IEnumerator<Wait> Hop()
    {
        yield return Wait.Seconds(0.3f);                              // the last letter has arrived
        voice.Text = Says ?? word;
        foreach (DropPlace box in boxes)
        {
            box.Held[0].Object.Hop(26, 0.35f);
            yield return Wait.Seconds(0.09f);
        }
        yield return voice.Heard();
        yield return Wait.Seconds(0.3f);
        OnDone?.Invoke();
    }
}
