namespace Kelmo.Games.TorreDeBabel2;

/// <summary>A word on a balloon. Only those of the newest row can be chosen; the others are scenery.</summary>
sealed class TB2_Balloon(int balloonNumber, TB2_LevelController level) : Component
{
    readonly SceneObject picture = new("Picture");
    readonly Image look = new() { Touchable = true };
    readonly Label word = new("", new TextStyle(66, Night, Weight.Bold) { Width = 222, Lines = 1 });

    public string Word => word.Text;

    public SceneObject Picture => picture;

    /// <summary>Whose balloon it is. It wears the clothes of the people who speak like that.</summary>
    public required Speaker Holder { get; init; }

    /// <summary>Its string goes to somebody on its right.</summary>
    public bool IsMirrored { get; init; }

    public void Offer(string language, string word)
    {
        Holder.Language = language;
        look.Picture = Pictures.Balloons[language];
        this.word.Text = word;
    }

    public void Clicked()
    {
        if (!level.CanChoose || !level.Balloons.Contains(this)) return;
        level.SelectedWord(balloonNumber);
        TB2_UIController.instance.ConfirmAppear(Object);
    }

    protected override void OnCreated()
    {
        look.Flip = IsMirrored;
        picture.Add(look);
        picture.Add(new Tap(Clicked));
        Object.Add(new SceneObject("Floats") { new PopIn(0.3f + balloonNumber * 0.2f), new Swing { Vertical = 5, Frequency = 1.7f, Offset = balloonNumber * 2 }, picture, new SceneObject("Word", at: (0, 4)) { word } });
    }
}
