namespace Kelmo.Games.SonhosDeJose2;

/// <summary>
/// What the question asks for, also for a child who can't read: the answer stands behind the stars as a shape that gets its colours
/// letter by letter. Its letters come on the tiles of the terrace wall, in the order in which they are to be touched: at first all at
/// once, with each answer fewer of them, and the others after a while. Where to begin is always seen.
/// </summary>
sealed class WantedWord : SceneObject
{
    const float Apart = 70, Wall = -298, Fades = 0.8f;

    /// <summary>Who knows the answer is faster.</summary>
    const float LettersAfter = 3;

    /// <summary>After so many answers only the first letter is told.</summary>
    const int Taught = 4;

    readonly Image[] tiles;
    readonly string word;
    readonly Prop coloured;

    /// <param name="answered">Questions before this one.</param>
    public WantedWord(string figure, string word, int answered) : base("Wanted")
    {
        this.word = word;
        int told = Math.Max(1, word.Length * (Taught - answered) / Taught);
        tiles = [.. word.Select((letter, i) => new Image(Pictures.Tile(letter, Pictures.ColourOf(word, i))))];
        Add(new Prop(Pictures.InStars(figure)) { Alpha = 0.85f });
        Add(coloured = new Prop(Pictures.Drawn(figure)) { Alpha = 0 });
        Add(new Prop(Pictures.Board(word.Length * Apart + 12), at: (0, Wall)));
        foreach (var (i, tile) in tiles.Index())
        {
            Vector2 at = PlaceOf(i, word.Length);
            var letter = new SceneObject("Letter") { tile };
            letter.Alpha = 0;
            letter.Later(i < told ? i * 0.25f : (i - told + 2) * LettersAfter, () => letter.FadeTo(1, Fades));
            Add(new Prop(Pictures.Tile(' ', Milk), at));
            Add(new SceneObject("Tile", at) { letter });
        }
    }

    /// <summary>From the middle of the stars to a tile on the wall.</summary>
    static Vector2 PlaceOf(int number, int count) => new((number - (count - 1) / 2f) * Apart, Wall);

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
