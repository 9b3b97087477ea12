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
        PaperField name = PaperForm.Field(Icon.User), email = PaperForm.Field(Icon.Mail), phone = PaperForm.Field(Icon.Phone);
        var screen = new SceneObject("Screen");
        AccountSelector selector = null!;
        ParentsCorner corner = null!;
        PaperForm contact = ParentsCorner.ContactData(name, email, phone, () => selector.ConfirmDataButton(), () =>
        {
            selector.CloseLimit();
            corner.GoBack();
        });
        var loading = new LoadingScreen(active: false);
        selector = new AccountSelector { m_screen = screen, m_loading = loading, accountLimitCanvas = contact, inputName = name, inputEmail = email, inputPhone = phone };
        corner = new ParentsCorner(selector);
        screen.Add(new SceneObject("Title", at: Place.Top(170)) { new Label(Texts.Get("who-plays"), Ui.Title(78) with { Width = 640, Lines = 1 }), new SpokenText(Texts.Get("who-plays")) });
        screen.Add(groups.Select((group, i) => Card(selector, i, group.Age, group.Years, group.Field, group.Child)));
        screen.Add(new SceneObject("Parents", at: Place.TopRight(70, 66)) { new RoundButton(Icon.Parent, Clay, corner.Open, radius: 44) });
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("home")) },
            new SceneObject("Selector") { selector, new Utils.SceneOrientation { screenOrientation = ScreenOrientation.Portrait } },
            new Prop(Scenery.TallHills),
            new Canvas { screen },
            new Canvas { corner, contact },
            loading);
    }

    static SceneObject Card(AccountSelector selector, int number, int age, string years, SKColor field, Figure child)
    {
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
