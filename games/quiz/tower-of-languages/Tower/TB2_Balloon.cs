namespace Kelmo.Games.TorreDeBabel2;

/// <summary>A word on a balloon. Only those of the newest row can be chosen; the others are scenery.</summary>
sealed class TB2_Balloon(int balloonNumber, TB2_LevelController level) : Component
{
    readonly SceneObject picture = new("Picture"), language = new("Language", at: (0, -70), active: false) { new PopIn(seconds: 0.3f) };
    readonly Image sign = new();
    readonly Label word = new("", new TextStyle(58, Pictures.WordColours[balloonNumber], Weight.Bold) { Width = 186, Lines = 1 });

    public string Word
    {
        get => word.Text;
        set => word.Text = value;
    }

    public SceneObject Picture => picture;

    /// <summary>Whose balloon it is.</summary>
    public required TB2_Builder Builder { get; init; }

    /// <summary>Its string goes to a builder on its right.</summary>
    public bool IsMirrored { get; init; }

    /// <summary>Shows which language its word is, beside the one that was asked for; none takes the sign away.</summary>
    public void Tell(Picture? sign)
    {
        language.Active = sign is not null;
        if (sign is not null) this.sign.Picture = sign;
    }

    public void Clicked()
    {
        if (!level.CanChoose || !level.Balloons.Contains(this)) return;
        level.SelectedWord(balloonNumber);
        TB2_UIController.instance.ConfirmAppear(Object);
    }

    protected override void OnCreated()
    {
        picture.Add(new Image(Pictures.Balloons[balloonNumber]) { Touchable = true, Flip = IsMirrored });
        picture.Add(new Tap(Clicked));
        language.Add(new SceneObject("Sign", scale: 0.76f) { sign });
        Object.Add(new SceneObject("Floats") { new PopIn(0.3f + balloonNumber * 0.2f), new Swing { Vertical = 5, Frequency = 1.7f, Offset = balloonNumber * 2 }, picture, new SceneObject("Word", at: (0, 4)) { word }, language });
    }
}
