namespace Kelmo.Games.SonhosDeJose2;

/// <summary>
/// What the question asks for, also for a child who can't read: the answer stands behind the stars as a shape that gets its colours
/// letter by letter. Its letters come on the tiles of the terrace wall, in the order in which they are to be touched: at first all of
/// them, later only the first.
/// </summary>
sealed class WantedWord : SceneObject
{
    const float Apart = 70, Wall = -298, Fades = 0.8f, After = 0.25f;

    readonly Image[] tiles;
    readonly string word;
    readonly Prop coloured;

    public WantedWord(string figure, string word, bool isTold) : base("Wanted")
    {
        this.word = word;
        tiles = [.. word.Select((letter, i) => new Image(Pictures.Tile(letter, Pictures.ColourOf(word, i))))];
        Add(new Prop(Pictures.InStars(figure)) { Alpha = 0.85f });
        Add(coloured = new Prop(Pictures.Drawn(figure)) { Alpha = 0 });
        Add(new Prop(Pictures.Board(word.Length * Apart + 12), at: (0, Wall)));
        foreach (var (i, tile) in tiles.Index())
        {
            Vector2 at = PlaceOf(i, word.Length);
            Add(new Prop(Pictures.Tile(' ', Milk), at));
            Add(new SceneObject("Tile", at) { new SceneObject("Letter") { tile } });
            tile.Object.Alpha = 0;
        }
        foreach (var (i, tile) in tiles.Take(isTold ? word.Length : 1).Index()) tile.Object.FadeTo(1, Fades).After(i * After);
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
