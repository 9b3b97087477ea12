using Kelmo.Controllers;

namespace Kelmo.App;

/// <summary>Who plays? Four children of four sizes, each with its years.</summary>
static class AccountScenes
{
    public const string Name = "SelectAccount";

    static readonly (int Age, string Years, SKColor Field, Figure Child)[] groups =
    [
        (2, "2 - 3", Rose, Cast.Children[3] with { Size = 0.6f, HeadSize = 1.4f }),
        (4, "4 - 5", Sky, Cast.Children[0] with { Size = 0.7f, HeadSize = 1.28f }),
        (6, "6 - 7", Mint, Cast.Children[1]),
        (8, "8 - 9", Sun, Cast.Children[2] with { Size = 0.92f, HeadSize = 1.08f }),
    ];

    /// <summary>Who was chosen; the youngest as long as nobody was.</summary>
    public static (int Age, string Years, SKColor Field, Figure Child) Chosen => groups[Math.Max(0, AppController.USER_AGE - 1)];

    public static void ChooseAge() => AccountSelector.Show();

    public static void Build(Scene scene)
    {
        World.Current.Scenes.CloseGame();
        var orientation = new Utils.SceneOrientation { screenOrientation = ScreenOrientation.Portrait };
        ParentsCorner corner = null!;
        PaperForm contact = null!;
        var window = new FullWindow { IsBusy = () => corner.IsOpen || contact.Active };
        PaperField name = PaperForm.Field(Icon.User), email = PaperForm.Field(Icon.Mail), phone = PaperForm.Field(Icon.Phone);
        var screen = new SceneObject("Screen");
        AccountSelector selector = null!;
        contact = ParentsCorner.ContactData(name, email, phone, () => selector.ConfirmDataButton(), () =>
        {
            selector.CloseLimit();
            corner.GoBack();
        });
        var loading = new LoadingScreen(active: false);
        selector = new AccountSelector { m_screen = screen, m_loading = loading, accountLimitCanvas = contact, inputName = name, inputEmail = email, inputPhone = phone };
        corner = new ParentsCorner(selector);
        var voice = new SpokenText(Texts.Get("who-plays"));
        bool isWide = ScreenShape.IsWide;
        SceneObject[] cards = [.. groups.Select((group, i) => isWide ? Window(selector, i) : Card(selector, i))];
        if (isWide) AddWide(screen, voice, cards);
        else
        {
            screen.Add(new SceneObject("Title", at: Place.Top(170)) { new Label(Texts.Get("who-plays"), Ui.Title(78) with { Width = 640, Lines = 1 }), voice });
            screen.Add(cards);
        }
        var asked = new AskedFirst(voice, cards);
        screen.Add(new SceneObject("Asking") { asked });
        screen.Add(new SceneObject("Help") { IdleHelp.HowToChoose(cards, () => asked.IsOver, first: 0.1f) });
        screen.Add(new SceneObject("Parents", at: Place.TopRight(70, 66)) { new RoundButton(Icon.Parent, Clay, corner.Open, radius: 44) });
        scene.Add(
            new SceneObject("Window") { window, new KeyFocus(Sun, Cocoa) },
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("home")) },
            new SceneObject("Selector") { selector, orientation },
            new Prop(isWide ? WhaleBack.Sea(Camera.ScreenSize) : Scenery.TallHills),
            new Canvas { screen },
            new Canvas { corner, contact },
            loading);
    }

    /// <summary>A whale carries the four windows.</summary>
    static void AddWide(SceneObject screen, SpokenText voice, SceneObject[] cards)
    {
        Vector2 size = Camera.ScreenSize;
        float scale = WelcomeLand.Scale, width = size.X / scale;
        screen.Add(Neighbours.Ark((130 - size.X / 2, size.Y * 0.5f - size.Y * 0.315f), 0.64f * scale));
        screen.Add(new SceneObject("Title", at: Place.Top(62 * scale, x: -20 * scale)) { new Label(Texts.Get("who-plays"), Ui.Title(72 * scale) with { Width = 760 * scale, Lines = 1 }), voice });
        SceneObject fountain = Neighbours.Fountain((width / 2 - 196, 236), 1.5f);
        screen.Add(new SceneObject("Whale", at: Place.Bottom(0), scale)
        {
            fountain,
            new SceneObject("Back") { new Image(WhaleBack.Whale(width)) { Touchable = true }, new Tickled(Sounds.Effect("splash"), height: 0) { Also = () => fountain.Hop(60, 0.6f) } },
            cards,
        });
    }

    /// <summary>One beside the other, and each higher than the one before.</summary>
    static SceneObject Window(AccountSelector selector, int number)
    {
        const float Width = 202, Apart = 223;
        var (age, years, field, child) = groups[number];
        float size = 1.2f + 0.12f * number;
        var card = new AgeCard(age, years, field, () => selector.LoadKelmo(age), Width, 300 + 32 * number) { Once = true };
        Gesture gesture = number % 2 == 0 ? Gesture.Glad : Gesture.Wave;
        return new SceneObject($"Age {age}", at: (-472 + Apart * number, 144))
        {
            card, new PopIn(0.1f * number),
            new SceneObject("Child", at: (0, AgeCard.Floor), size) { new FigureView(child, gesture) },
        };
    }

    static SceneObject Card(AccountSelector selector, int number)
    {
        var (age, years, field, child) = groups[number];
        Picture picture = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-100, -198, 200, 208, 10), Clear(Milk, 0));             // all children stand on one line, and their sizes show
            child.Draw(pen, child.Stance);
        });
        return new SceneObject($"Age {age}", at: (number % 2 == 0 ? -165 : 165, number < 2 ? 130 : -250))
        {
            new CardButton(picture, years, field, () => selector.LoadKelmo(age), width: 300, height: 350, wordSize: 42) { Once = true },
            new PopIn(0.1f * number),
        };
    }
}
