namespace Kelmo.App;

/// <summary>The buttons over the map and the sheet behind them, as <see cref="ThemeOptionsCanvas"/> moves them.</summary>
static class ThemeOptions
{
    const float Width = 700, Height = 640, Peek = 355, RowWidth = 560;

    public static SceneObject[] Build()
    {
        ThemeOptionsCanvas options = null!;
        Image small = new(Portrait(46)), large = new(Portrait(84));
        AvatarDisplay top = new(small), profile = new(large);
        var name = new Label(AccountScenes.Chosen.Years, Ui.Title(64) with { Width = 230 });
        var back = new RoundButton(Icon.Child, Lake, () => options.BackAccountSelection(), radius: 54) { Key = Key.Escape, Once = true };
        var extend = new PillButton(Texts.Get("for-parents"), Clay, () => options.ExtendToParent(), Icon.Parent, most: RowWidth);
        var remove = new PillButton(Texts.Get("delete-account"), Pomegranate, () => options.CheckDeleteAccount(), Icon.Trash, height: 88, least: RowWidth, most: RowWidth + 10)
        {
            Interactable = StoredAccount.IsThere,                     // without a password it would be refused, and its e-mail forgotten
        };
        var edit = new PillButton(Texts.Get("contact-data"), Clay, () => options.EditParentProfile(), Icon.Mail, height: 88, least: RowWidth, most: RowWidth + 10);

        var blocker = new SceneObject("Blocker", active: false) { Ui.Dimmed(), new TapBeside(() => options.HideProfile()) };
        var topButtons = new SceneObject("Top buttons")
        {
            new SceneObject("Back", at: Place.TopLeft(76, 76)) { back },
            new SceneObject("Profile", at: Place.TopRight(70, 72)) { small, top, new Tap(() => options.ShowProfile()) { ByKeys = true } },
        };
        small.Touchable = true;
        var parentButtons = new SceneObject("Buttons")
        {
            new SceneObject("Edit", at: (0, 57)) { edit },
            new SceneObject("Remove", at: (0, -57)) { remove },
        };
        var parents = new SceneObject("Parents", at: Place.Top(398))
        {
            parentButtons,
            new SceneObject("Account", at: (0, 146)) { new Label(StoredAccount.Email, new TextStyle(30, Cocoa) { Width = RowWidth, Lines = 1, Plain = true }) },
            new SceneObject("Version", at: (0, -150)) { new Label("", new TextStyle(24, Mushroom)), new AppInfo { textTemplate = "Kelmo {0}" } },
        };
        var sheet = new SceneObject("Sheet")
        {
            new Panel(Width, Height),
            new SceneObject("Close", at: Place.TopLeft(62, 60)) { new RoundButton(Icon.Close, Pomegranate, () => options.HideProfile(), radius: 44) { Key = Key.Escape } },
            new SceneObject("Portrait", at: Place.Top(122, x: -150)) { large, profile },
            new SceneObject("Years", at: Place.Top(122, x: 80)) { name },
            new SceneObject("For parents", at: Place.Top(262)) { extend },
            parents,
        };
        var bottom = new SceneObject("Bottom", at: Place.Bottom(Height / 2 - 30)) { sheet };
        PaperForm form = ContactData.Form(() => { options.parentEditProfile.Active = false; options.parentButtons.Active = true; });
        options = new ThemeOptionsCanvas
        {
            blocker = blocker, topButtonsGroup = topButtons, profileGroup = sheet, parentProfileGroup = parents, parentButtons = parentButtons, parentEditProfile = form,
            topDisplay = top, profileDisplay = profile, profileName = name, extendProfileButton = extend, removeAccountButton = remove, backButton = back,
            noParentPositionPercentage = 1 - Peek / Height,
        };
        return [topButtons, blocker, bottom, form, new SceneObject("Options") { options }];
    }

    /// <summary>A child of the age that was chosen.</summary>
    static Picture Portrait(float radius) => Portraits.Round(AccountScenes.Chosen.Child, AccountScenes.Chosen.Field, radius);
}
