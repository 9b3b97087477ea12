namespace Kelmo.Games.SonhosDeJose2;

/// <summary>
/// What the question asks for, also for a child who can't read: the answer stands behind the stars as a shape that gets its colours
/// letter by letter. Its letters come on the tiles of the terrace wall, in the order in which they are to be touched.
/// </summary>
sealed class WantedWord : SceneObject
{
    const float Apart = 70, Fades = 0.8f;

    /// <summary>Who knows the answer is faster.</summary>
    const float FirstAfter = 4, LettersAfter = 3;

    readonly Image[] tiles;
    readonly string word;
    readonly Prop coloured;

    /// <param name="atOnce">At the first question, so that the child sees what the tiles are for.</param>
    public WantedWord(string figure, string word, bool atOnce) : base("Wanted")
    {
        this.word = word;
        tiles = [.. word.Select((letter, i) => new Image(Pictures.Tile(letter, Pictures.ColourOf(word, i))))];
        Add(new Prop(Pictures.InStars(figure)) { Alpha = 0.85f });
        Add(coloured = new Prop(Pictures.Drawn(figure)) { Alpha = 0 });
        foreach (var (i, tile) in tiles.Index())
        {
            Vector2 at = PlaceOf(i, word.Length);
            var letter = new SceneObject("Letter") { tile };
            letter.Alpha = 0;
            letter.Later(atOnce ? i * 0.25f : FirstAfter + (i + 1) * LettersAfter, () => letter.FadeTo(1, Fades));
            Add(new Prop(Pictures.Tile(' ', Milk), at));
            Add(new SceneObject("Tile", at) { letter });
        }
    }

    /// <summary>From the middle of the stars to a tile on the wall.</summary>
    static Vector2 PlaceOf(int number, int count) => new((number - (count - 1) / 2f) * Apart, -311);

    /// <summary>So many letters have been touched.</summary>
    public void Show(int found)
    {
        coloured.FadeTo(found / (float)word.Length, Fades / 2);
        foreach (var (i, tile) in tiles.Index())
        {
            tile.Picture = Pictures.Tile(word[i], i < found ? Sun : Pictures.ColourOf(word, i));
            if (i >= found) continue;
            tile.Object.StopTweens();
            tile.Object.Alpha = 1;
        }
    }
}
