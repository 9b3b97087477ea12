namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>A clue: its picture in the house's large window, and its sentence on paper, with a gap until the word is found. It says so when it comes.</summary>
sealed class ClueCard : SceneObject
{
    const float Width = 480, Height = 108, Picture = 196;

    static readonly Picture paper = Pen.Draw(pen => Wood.Box(pen, Width, Height, 26, Milk, 7, gleam: false));

    readonly Clue clue;
    readonly Label words;
    readonly SpokenText voice;

    public ClueCard(Clue clue) : base("Clue", active: false)
    {
        this.clue = clue;
        IsFarOff = true;
        words = new Label(clue.Sentence.WithGap, Ui.Reading(350, 35) with { Height = 90 });
        voice = new SpokenText(clue.Sentence.WithGap.Replace("____", "..."));
        Add([
            new Prop(paper),
            new SceneWindow(Picture, Picture, clue.Look(Picture)) { Y = LitHouse.GableAt - SDM_GameController.CluesAt },
            new SceneObject("Words", at: (38, 0)) { words },
            new SceneObject("Say again", at: (50 - Width / 2, 0)) { voice.Button(radius: 38) },
            new SceneObject("Voice") { voice },
        ]);
        Add(new PopIn(seconds: 0.25f));
    }

    /// <summary>The word is found. Who comes back here hears it, too.</summary>
    public void ShowWhole()
    {
        voice.Prepare(clue.Sentence.Whole);
        words.Text = clue.Sentence.Whole;
    }
}
