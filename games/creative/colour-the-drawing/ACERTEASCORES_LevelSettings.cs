namespace Kelmo.Games.ColourTheDrawing;

/// <summary>One level, as levels.json tells it: the pictures in their order, the colour of each, and the drops that hang there.</summary>
sealed record ACERTEASCORES_LevelSettings(string[] pictures, string[] colorAnswers, string[] pictureColors)
{
    /// <summary>Something that a story may tell of, from stories.json.</summary>
    /// <param name="Also">Another drawing of it.</param>
    sealed record Told(string Picture, string Color, string? Also = null)
    {
        public bool Is(Thing thing) => thing.Drawn == Picture || thing.Drawn == Also || thing.Drawn.StartsWith(Picture + " ", StringComparison.Ordinal);
    }

    /// <summary>What the week's story tells of comes before the other pictures of its colour.</summary>
    public static ACERTEASCORES_LevelSettings[] Read()
    {
        ACERTEASCORES_LevelSettings[] levels = GameFiles.Here.Json<ACERTEASCORES_LevelSettings[]>("levels.json");
        Told[] usual = [.. levels.SelectMany(level => level.pictures.Zip(level.colorAnswers, (picture, colour) => new Told(picture, colour)))];
        Told[] known = [.. usual, .. GameFiles.Here.Json<Told[]>("stories.json")];
        IEnumerable<Told> ofStory = ThemeBook.Now.Things.Select(thing => known.FirstOrDefault(it => it.Is(thing))).OfType<Told>();
        Dictionary<string, Queue<string>> next = ofStory.Concat(usual).Distinct().GroupBy(it => it.Color, it => it.Picture).ToDictionary(row => row.Key, row => new Queue<string>(row));
        return [.. levels.Select(level => level with { pictures = [.. level.colorAnswers.Select(colour => next[colour].Dequeue())] })];
    }

    public IEnumerable<SignedColour> Drops => pictureColors.Select(SignedColour.Of);

    public SignedColour Answer(int picture) => SignedColour.Of(colorAnswers[picture]);
}
