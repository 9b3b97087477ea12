using Kelmo.Controllers;

namespace Kelmo.App;

/// <summary>
/// Who plays? Four children of four sizes, each with its years. In a wide window a whale carries them. Where the large button of the first
/// screen was stands no child: who taps on and on there chooses none, and so nobody has to wait until the question has been asked.
/// </summary>
sealed class AccountScenes
{
    public const string Name = "SelectAccount";

    static readonly (int Age, string Years, SKColor Field, Figure Child)[] groups =
    [
        (2, "2 - 3", Rose, Cast.Children[3] with { Size = 0.6f, HeadSize = 1.4f }),
        (4, "4 - 5", Sky, Cast.Children[0] with { Size = 0.7f, HeadSize = 1.28f }),
        (6, "6 - 7", Mint, Cast.Children[1]),
        (8, "8 - 10", Sun, Cast.Children[2] with { Size = 0.92f, HeadSize = 1.08f, Glasses = true }),
    ];

    readonly Utils.SceneOrientation orientation = new() { screenOrientation = ScreenOrientation.Portrait };
    readonly FullWindow window;
    readonly bool isWide;
    readonly Vector2 size;

    /// <summary>How much larger all is than in a window of 1280 x 720.</summary>
    readonly float scale;

    readonly PaperField name = PaperForm.Field(Icon.User), email = PaperForm.Field(Icon.Mail), phone = PaperForm.Field(Icon.Phone);
    readonly PaperForm contact;
    readonly SceneObject screen = new("Screen"), loading = new LoadingScreen(active: false);
    readonly AccountSelector selector;
    readonly ParentsCorner corner;
    readonly SpokenText voice = new(Texts.Get("who-plays")) { Delay = 0.05f };      // a child of another language has just greeted
    readonly SceneObject[] cards;

    AccountScenes()
    {
        window = FullWindow();
        (isWide, size, scale) = (!Camera.IsUpright, Camera.ScreenSize, WelcomeLand.Scale);
        contact = ParentsCorner.ContactData(name, email, phone, Confirm, CloseContact);
        selector = new() { m_screen = screen, m_loading = loading, accountLimitCanvas = contact, inputName = name, inputEmail = email, inputPhone = phone };
        corner = new(selector);
        cards = [.. groups.Select((_, i) => isWide ? Window(i) : Card(i))];
        screen.Add(isWide
            ? [Ark(), Title(Place.Top(62 * scale, x: -20 * scale), 72 * scale, 760 * scale), Whale()]
            : [Title(Place.Top(170), 78, 640), .. cards, Neighbours.Tortoises(Place.Bottom(270), 1.3f)]);
        screen.Add([Help(), Parents()]);
    }

    /// <summary>Who was chosen; the youngest as long as nobody was.</summary>
    public static (int Age, string Years, SKColor Field, Figure Child) Chosen => groups[Math.Max(0, AppController.USER_AGE - 1)];

    public static void ChooseAge() => AccountSelector.Show();

    public static void Build(Scene scene)
    {
        World.Current.Scenes.CloseGame();
        scene.Add(new AccountScenes().All());
    }

    SceneObject[] All() =>
    [
        new("Window") { window, new KeyFocus(Sun, Cocoa) },
        new("Music") { new BackgroundMusic(Sounds.Music("home")) },
        new("Selector") { selector, orientation },
        new Prop(isWide ? WhaleBack.Sea(size) : Scenery.TallHills),
        new Canvas { screen },
        new Canvas { corner, contact },
        loading,
    ];

    FullWindow FullWindow() => new() { IsBusy = () => corner.IsOpen || contact.Active };

    SceneObject Title(Place at, float height, float width) => new("Title", at)
    {
        new Label(Texts.Get("who-plays"), Ui.Title(height) with { Width = width, Lines = 1 }), voice,
    };

    SceneObject Ark() => Neighbours.Ark((130 - size.X / 2, size.Y * 0.5f - size.Y * 0.315f), 0.64f * scale);

    SceneObject Whale()
    {
        float width = size.X / scale;
        SceneObject fountain = Neighbours.Fountain((0, 266), 1.5f);
        return new("Whale", at: Place.Bottom(0), scale)
        {
            fountain,
            new SceneObject("Back")
            {
                new Image(WhaleBack.Whale(width)) { Touchable = true },
                new Tickled(Sounds.Effect("splash"), height: 0) { Also = () => fountain.Hop(60, 0.6f) },
            },
            cards,
        };
    }

    /// <summary>One beside the other, and each higher than the one before; the whale's face is between them.</summary>
    SceneObject Window(int number)
    {
        const float Width = 196, Apart = 210, Face = 334;
        var (age, years, field, child) = groups[number];
        var card = new AgeCard(age, years, field, () => selector.LoadKelmo(age), Width, 292 + 28 * number) { Once = true };
        Gesture gesture = number % 2 == 0 ? Gesture.Glad : Gesture.Wave;
        float x = Face / 2 + Width / 2 + (number is 0 or 3 ? Apart : 0);
        return new($"Age {age}", at: (number < 2 ? -x : x, 144))
        {
            card, new PopIn(0.1f * number),
            new SceneObject("Child", at: (0, AgeCard.Floor), scale: 1.16f + 0.1f * number) { new FigureView(child, gesture) },
        };
    }

    SceneObject Card(int number)
    {
        var (age, years, field, child) = groups[number];
        Picture picture = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-140, -198, 280, 208, 10), Clear(Milk, 0));             // all children stand on one line, and their sizes show
            child.Draw(pen, child.Stance);
        });
        return new($"Age {age}", at: (number % 2 == 0 ? -165 : 165, number < 2 ? 262 : -20))
        {
            new CardButton(picture, years, field, () => selector.LoadKelmo(age), width: 300, height: 254, wordSize: 42) { Once = true },
            new PopIn(0.1f * number),
        };
    }

    SceneObject Help() => new("Help") { IdleHelp.HowToChoose(cards, () => !voice.IsSpeaking, first: 1.5f) };

    SceneObject Parents() => new("Parents", at: Place.TopRight(70, 66)) { new RoundButton(Icon.Parent, Clay, corner.Open, radius: 44) };

    void Confirm() => selector.ConfirmDataButton();

    void CloseContact()
    {
        selector.CloseLimit();
        corner.GoBack();
    }
}
