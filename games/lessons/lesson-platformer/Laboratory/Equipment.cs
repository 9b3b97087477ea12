namespace Kelmo.Games.LessonPlatformer;

/// <summary>
/// The armour that is won lesson by lesson: from the third to the fiftieth a piece each time, so that it becomes whole eight times,
/// each time in another colour. The first two lessons show what can be won, the last two all of it.
/// </summary>
sealed record Equipment(int Lesson)
{
    const int First = 3, Last = 50;

    const float Size = 150;

    static readonly (string Name, Action<Pen> Draw)[] pieces =
    [
        ("belt", Things.Belt), ("breastplate", Things.Breastplate), ("sandals", Things.Sandals),
        ("shield", pen => Things.Shield(pen, Milk)), ("helmet", Things.Helmet), ("sword", Things.Sword),
    ];

    static readonly SKColor[] colours = [Sun, Coral, Lake, Meadow, Lilac, Rose, Denim];

    /// <summary>So many pieces there are.</summary>
    public static int Count => pieces.Length;

    /// <summary>The piece of this lesson, from 0.</summary>
    public int? Won => Lesson is >= First and <= Last ? (Lesson - First) % Count : null;

    public bool IsWhole => Lesson > Last || Won == Count - 1;

    public bool Has(int piece) => Lesson > Last || piece <= Won;

    /// <summary>"the belt of truth".</summary>
    public static Term NameOf(int piece) => Texts.All(pieces[piece].Name);

    /// <summary>In the colour of its round: silver at first, then gold, and so on.</summary>
    public Picture Picture(int piece)
    {
        Picture silver = Pen.Draw(pieces[piece].Draw);
        int round = Math.Clamp(Lesson - First, 0, Last - First) / Count;
        return Ui.Centred(round == 0 ? silver : Pen.Draw(pen => pen.Through(silver, Glaze(colours[round - 1]))), Size);
    }

    /// <summary>Where it will hang. Its lines tell what it is: the mere shape of the helmet could be an animal.</summary>
    public static Picture Place(int piece)
    {
        Picture own = Pen.Draw(pieces[piece].Draw);
        SKColor chalk = Mix(Lilac, Milk, 0.4f);
        return Ui.Centred(Pen.Draw(pen =>
        {
            Ui.Silhouette(own, Mix(Plum, Lilac, 0.3f), rim: 5, chalk).Draw(pen.Canvas);
            Ui.Lines(own, chalk, below: 0.5f).Draw(pen.Canvas);
        }), Size);
    }

    /// <summary>Its own colours shine through a glaze, and the dark lines stay dark.</summary>
    static float[] Glaze(SKColor colour)
    {
        const float Thick = 0.6f, Bright = 1.25f;
        float[] light = [0.3f, 0.59f, 0.11f], hue = [colour.Red / 255f, colour.Green / 255f, colour.Blue / 255f];
        var lines = from to in Enumerable.Range(0, 3)
                    from part in Enumerable.Range(0, 5)                // red, green, blue, how thick it is, and what is added
                    select part < 3 ? Thick * Bright * hue[to] * light[part] + (part == to ? 1 - Thick : 0) : 0;
        return [.. lines, 0, 0, 0, 1, 0];
    }
}
