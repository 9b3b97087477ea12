namespace Kelmo.Games.TorreDeBabel2;

/// <summary>A word on a balloon. Only those of the newest row can be chosen; the others are scenery.</summary>
sealed class TB2_Balloon : Component
{
    /// <summary>Of the words, from the uppermost floor down.</summary>
    static readonly SKColor blue = Mix(Denim, Night, 0.3f), green = Mix(Olive, Cypress, 0.5f), orange = Mix(Apricot, Pomegranate, 0.42f);

    readonly int balloonNumber;
    readonly TB2_LevelController level;
    readonly SceneObject picture = new("Picture");
    readonly Image look = new() { Touchable = true };
    readonly Label word;

    public TB2_Balloon(int number, TB2_LevelController level, Vector2 holderAt, bool isMirrored)
    {
        (balloonNumber, this.level, look.Flip) = (number, level, isMirrored);
        word = new("", Written(number));
        Holder = new Speaker(holderAt, size: 1.42f, facesLeft: isMirrored) { OnTapped = Clicked, Alpha = 0 };
    }

    public string Word => word.Text;

    public SceneObject Picture => picture;

    /// <summary>Whose balloon it is. It wears the clothes of the people who speak like that.</summary>
    public Speaker Holder { get; }

    public static TextStyle Written(int number) => new(66, new[] { blue, green, orange }[number], Weight.Bold) { Width = 212, Lines = 1 };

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
        picture.Add(look);
        picture.Add(new Tap(Clicked));
        Object.Add(new SceneObject("Floats")
        {
            new PopIn(0.3f + balloonNumber * 0.2f), new Swing { Vertical = 5, Frequency = 1.7f, Offset = balloonNumber * 2 },
            picture, new SceneObject("Word", at: (0, 4)) { word },
        });
    }
}
