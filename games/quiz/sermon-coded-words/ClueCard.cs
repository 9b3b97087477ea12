namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>A clue on paper: its picture, and its sentence with a gap until the word is found. It says so when it comes.</summary>
sealed class ClueCard : SceneObject
{
    const float Width = 492, Height = 142, Picture = 122;

    static readonly Picture paper = Pen.Draw(pen => Wood.Box(pen, Width, Height, 26, Milk, 7, gleam: false));

    readonly Clue clue;
    readonly Label words;
    readonly SpokenText voice;

    public ClueCard(Clue clue) : base("Clue", active: false)
    {
        this.clue = clue;
        IsFarOff = true;
        words = new Label(clue.Sentence.WithGap, Ui.Reading(248, 28) with { Height = 122 });
        voice = new SpokenText(clue.Sentence.WithGap.Replace("____", "..."));
        Add([
            new Prop(paper),
            new SceneWindow(Picture, Picture, clue.Look(Picture)) { X = 76 - Width / 2 },
            new SceneObject("Words", at: (32, 0)) { words },
            new SceneObject("Say again", at: (Width / 2 - 46, 0)) { voice.Button(radius: 32) },
            new SceneObject("Voice") { voice },
        ]);
        Add(new PopIn(seconds: 0.25f));
    }

    /// <summary>The word is found.</summary>
    public void ShowWhole()
    {
        voice.Hush();
        words.Text = clue.Sentence.Whole;
    }
}
