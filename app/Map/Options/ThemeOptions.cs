/*
 * Builds the controls over the map and wires them to a ThemeOptionsCanvas, which does the moving.
 * The constructor makes buttons, groups and form and hands them over; All then places the same
 * objects in the scene. A press comes back to a small method here and goes on to the canvas,
 * except that EndEditing switches form and buttons itself. The child has to be chosen in
 * AccountScenes before Build, since portraits and years are read at once.
 */
namespace Kelmo.App;

/// <summary>The buttons over the map and the sheet behind them, as <see cref="ThemeOptionsCanvas"/> moves them.</summary>
sealed class ThemeOptions
{
    const float Width = 700, Height = 640, Peek = 355, RowWidth = 560;

    readonly Image smallPortrait = new(Portrait(46)) { Touchable = true }, largePortrait = new(Portrait(84));
    readonly AvatarDisplay inCorner, onSheet;
    readonly Label years = new(AccountScenes.Chosen.Years, Ui.Title(64) with { Width = 230 });
    readonly Button back, forParents, edit, remove;
    readonly SceneObject blocker, corners, buttons, parents, sheet;
    readonly PaperForm form;
    readonly ThemeOptionsCanvas options;

    /// <summary>
    /// The order matters: the groups take up the buttons' fields, and Sheet takes parents, so each
    /// must be set before the method that uses it.
    /// </summary>
    ThemeOptions()
    {
        (inCorner, onSheet) = (new(smallPortrait), new(largePortrait));
        back = new RoundButton(Icon.Child, Lake, GoBack, radius: 54) { Key = Key.Escape, Once = true };
        forParents = new PillButton(Texts.Get("for-parents"), Clay, OpenToParents, Icon.Parent, most: RowWidth);
        edit = Row("contact-data", Clay, Icon.Mail, Edit);
        remove = Row("delete-account", Pomegranate, Icon.Trash, AskToRemove);
        remove.Interactable = StoredAccount.IsThere;                  // without a password it would be refused, and its e-mail forgotten

        blocker = new("Blocker", active: false) { Ui.Dimmed(), new TapBeside(Hide) };
        corners = Corners();
        buttons = new("Buttons")
        {
            new SceneObject("Edit", at: (0, 57)) { edit },
            new SceneObject("Remove", at: (0, -57)) { remove },
        };
        parents = Parents();
        sheet = Sheet();
        // EndEditing reads form, so it can be called only once this assignment is done.
        form = ContactData.Form(EndEditing);
        // The part of the sheet to be hidden is 1 - 355 / 640, about 0.445: ShowProfile lowers a
        // sheet 640 high by 285.
        options = new()
        {
            blocker = blocker, topButtonsGroup = corners, profileGroup = sheet, parentProfileGroup = parents, parentButtons = buttons, parentEditProfile = form,
            topDisplay = inCorner, profileDisplay = onSheet, profileName = years, extendProfileButton = forParents, removeAccountButton = remove, backButton = back,
            noParentPositionPercentage = 1 - Peek / Height,
        };
    }

    public static SceneObject[] Build() => new ThemeOptions().All();

    /// <summary>
    /// The sheet sits in a holder because the canvas slides it by its own Y, with 0 as its rest;
    /// "Bottom" says where on the screen that rest is.
    /// </summary>
    SceneObject[] All() =>
    [
        corners, blocker,
        new SceneObject("Bottom", at: Place.Bottom(Height / 2 - 30)) { sheet },
        form,
        new SceneObject("Options") { options },
    ];

    /// <summary>
    /// The profile's tap is a lambda, since options is still null while the constructor runs this;
    /// it is read only at the tap.
    /// </summary>
    SceneObject Corners() => new("Top buttons")
    {
        new SceneObject("Back", at: Place.TopLeft(76, 76)) { back },
        new SceneObject("Profile", at: Place.TopRight(70, 72)) { smallPortrait, inCorner, new Tap(() => options.ShowProfile()) { ByKeys = true } },
    };

    SceneObject Sheet() => new("Sheet")
    {
        new Panel(Width, Height),
        new SceneObject("Close", at: Place.TopLeft(62, 60)) { new RoundButton(Icon.Close, Pomegranate, Hide, radius: 44) { Key = Key.Escape } },
        new SceneObject("Portrait", at: Place.Top(122, x: -150)) { largePortrait, onSheet },
        new SceneObject("Years", at: Place.Top(122, x: 80)) { years },
        new SceneObject("For parents", at: Place.Top(262)) { forParents },
        parents,
    };

    /// <summary>
    /// AppInfo writes into the Label of its own object, so the two have to stay together.
    /// </summary>
    SceneObject Parents() => new("Parents", at: Place.Top(398))
    {
        buttons,
        new SceneObject("Account", at: (0, 146)) { new Label(StoredAccount.Email, new TextStyle(30, Cocoa) { Width = RowWidth, Lines = 1, Plain = true }) },
        new SceneObject("Version", at: (0, -150)) { new Label("", new TextStyle(24, Mushroom)), new AppInfo { textTemplate = "Kelmo {0}" } },
    };

    void GoBack() => options.BackAccountSelection();

    void Hide() => options.HideProfile();

    void OpenToParents() => options.ExtendToParent();

    void Edit() => options.EditParentProfile();

    void EndEditing() => (form.Active, buttons.Active) = (false, true);

    void AskToRemove() => options.CheckDeleteAccount();

    static PillButton Row(string term, SKColor colour, Icon icon, Action press) =>
        new(Texts.Get(term), colour, press, icon, height: 88, least: RowWidth, most: RowWidth + 10);

    /// <summary>A child of the age that was chosen.</summary>
    static Picture Portrait(float radius) => Portraits.Round(AccountScenes.Chosen.Child, AccountScenes.Chosen.Field, radius);
}
