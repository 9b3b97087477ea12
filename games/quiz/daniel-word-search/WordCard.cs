namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>
/// A word that is looked for: what it means, and its stones as they lie in the wall, for who can't read yet. A tap says it. They
/// turn to gold when it is found.
/// </summary>
sealed class WordCard : SceneObject
{
    const float Width = 516, Edge = 7, Tick = 62;

    readonly SpokenText voice;
    readonly string word;
    readonly Image[] stones;

    public WordCard(string word, Picture picture, Place at, float height) : base("Card", at)
    {
        this.word = word;
        float drawn = height - 2 * Edge, left = drawn + 4 * Edge - Width / 2, stone = MathF.Min(drawn, (Width / 2 - Tick - 2 * Edge - left) / word.Length);
        stones = [.. word.Select(sign => new Image(Pictures.Scratched(sign)))];
        Add(new Image(Pictures.Card(Width, height)) { Touchable = true });
        Add(new Prop(picture, at: (2 * Edge + drawn / 2 - Width / 2, 2), scale: drawn / Pictures.ThingSize));
        Add(stones.Select((look, i) => new SceneObject("Stone", at: (left + (i + 0.5f) * stone, 3), scale: stone / DCL_WordHuntBoard.LargestCell) { look }));
        Add(voice = new SpokenText());
        Add(new Tap(Say));
    }

    public bool IsFound { get; private set; }

    public void Find()
    {
        IsFound = true;
        foreach (var (i, sign) in word.Index()) stones[i].Picture = Pictures.Gleaming(sign);
        Add(new Prop(Ui.Right, at: (Width / 2 - Tick / 2 - 6, 3), scale: 0.9f) { new PopIn() });
    }

    /// <summary>Once begun, it is heard to its end.</summary>
    void Say()
    {
        if (!voice.IsSpeaking) voice.Text = word.ToLowerInvariant();
        this.PunchScale(new Vector2(0.06f), 0.25f);
    }
}
