namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>A thing to be carried, and the number by which its box knows it.</summary>
sealed record Load(int Id, Picture Look);

/// <summary>A box, what belongs in it, and who stands behind it.</summary>
sealed record Box(Picture Look, Vector2 At, IReadOnlyList<int> Wants);

/// <summary>What is to be done before the next check.</summary>
/// <param name="Name">Its words are "ask.NAME" and "told.NAME".</param>
sealed record Task(string Name, IReadOnlyList<Load> Loads, IReadOnlyList<Box> Boxes)
{
    const float BoxesAt = -106;

    static readonly float[] columns = [-465, -155, 155, 465];

    /// <summary>Right things, others, and what is painted into the hollows for the right ones.</summary>
    static readonly (string Name, Picture[] Right, Picture[] Others, Picture Hollow)[] wishes =
    [
        ("stones", [Stone(0), Stone(1), Stone(2)], [Animals.Frog.Standing, Animals.BlueFish.Standing], Ui.Centred(Stone(0), 74)),
        ("walk", [Animals.Sheep.Standing, Animals.Camel.Standing, Animals.Donkey.Standing, Animals.Goat.Standing],
            [Animals.BlueFish.Standing, Animals.Dolphin.Standing], Pictures.Painted(Badge.Paw, 32, Linen)),
        ("night", [Pen.Draw(Things.Tent), Pen.Draw(pen => Things.Blanket(pen, Denim)), Pen.Draw(Held.Lantern), Pen.Draw(pen => Things.Cushion(pen, Coral))],
            [Animals.Crab.Standing, Pen.Draw(Things.Anchor)], Pictures.Painted(Badge.Moon, 30, Linen)),
    ];

    static readonly Picture[] signs =
    [
        Pictures.Sign(Animals.Lion.Standing),
        Pictures.Sign(Pen.Draw(Things.Boat)),
        Pictures.Sign(Animals.Donkey.Standing),
        Pictures.Sign(Pen.Draw(Things.OliveTree)),
    ];

    /// <summary>The things that the first three people ask for.</summary>
    public static readonly Task[] Wishes = [.. wishes.Select(wish => new Task(wish.Name,
        [.. wish.Right.Concat(wish.Others).Select((look, i) => new Load(i + 1, Ui.Centred(look, 138)))],
        [new Box(Pictures.Tray([.. wish.Right.Select(_ => wish.Hollow)]), new(230, -60), [.. Enumerable.Range(1, wish.Right.Length)])]))];

    public static readonly Task
        Tribes = new("tribes", [.. signs.Select((sign, i) => new Load(i + 1, Pictures.Stone(sign)))], [.. signs.Select((sign, i) => Single(i, i, sign))]),
        Counting = new("counting", [.. Enumerable.Range(1, 4).Select(i => new Load(i, Pictures.Stone(Pictures.Counted(i + 1))))],
            [.. new[] { 1, 3, 0, 2 }.Select((id, i) => Single(i, id, Pictures.Dots(id + 2)))]),
        Twelve = new("twelve", Numbered(1, 12), [.. Enumerable.Range(0, 4).Select(i => Three(i, showsNumbers: true))]),
        /// <summary>Two rows of the tower stand; what is missing must be counted.</summary>
        Missing = new("missing", Numbered(7, 6), [Three(2, showsNumbers: false), Three(3, showsNumbers: false)]);

    /// <summary>The rows that stand before the last task begins.</summary>
    public static readonly (Picture Look, Vector2 At)[] Full = [.. new[] { 0, 1 }.Select(i => (Pictures.FullRow([.. Row(i)]), new Vector2(0, RowAt(i))))];

    public static IReadOnlyList<Picture> Signs => signs;

    public static float Column(int i) => columns[i];

    static Box Single(int column, int id, Picture sign) => new(Pictures.Tray([sign]), new(columns[column], BoxesAt), [id + 1]);

    /// <summary>A row of the tower, from below.</summary>
    static Box Three(int row, bool showsNumbers) => new(Pictures.EmptyRow(row, [.. Row(row)], showsNumbers), new(0, RowAt(row)), [.. Row(row)]);

    static float RowAt(int row) => -282 + row * 98;

    static IEnumerable<int> Row(int row) => Enumerable.Range(row * 3 + 1, 3);

    static Load[] Numbered(int first, int count) => [.. Enumerable.Range(first, count).Select(number => new Load(number, Pictures.Numbers[number - 1]))];

    static Picture Stone(int shape) => Pen.Draw(pen => pen.At(0, 0, 1, () => Things.Rock(pen), flip: shape == 1));
}
