namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>A word that is looked for: what it means, and its letters. A tap says it.</summary>
sealed class WordCard : SceneObject
{
    readonly SpokenText voice;
    readonly string word;

    public WordCard(string word, Picture picture, Place at, float scale = 1) : base("Card", at, scale)
    {
        this.word = word;
        Add(new Image(Pictures.Card) { Touchable = true });
        Add(new Prop(picture, at: (0, 18)));
        Add(new SceneObject("Word", at: (0, -49)) { new Label(word, new TextStyle(32, Cocoa, Weight.Bold) { Width = 140, Lines = 1 }) });
        Add(voice = new SpokenText());
        Add(new Tap(Say));
    }

    public bool IsFound { get; private set; }

    public void Tick()
    {
        IsFound = true;
        Add(new Prop(Ui.Right, at: (62, 54), scale: 0.9f) { new PopIn() });
    }

    /// <summary>Once begun, it is heard to its end.</summary>
    void Say()
    {
        if (!voice.IsSpeaking) voice.Text = word.ToLowerInvariant();
        this.PunchScale(new Vector2(0.06f), 0.25f);
    }
}
