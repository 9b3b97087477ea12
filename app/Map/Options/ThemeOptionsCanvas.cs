using Dravon.Services.Backend;
using Dravon.UI;
using Kelmo.Controllers;

/// <summary>
/// What lies around the map: buttons at the top, and a sheet that rises from below, a little for the child and all the way for
/// parents, who come there through the gate.
/// </summary>
public sealed class ThemeOptionsCanvas : Component
{
    const float AboveTheScreen = 400, BelowTheScreen = -1500, Seconds = 0.3f;

    /// <summary>Keeps taps off the map behind the sheet.</summary>
    public required SceneObject blocker;

    public required SceneObject topButtonsGroup, profileGroup, parentProfileGroup, parentButtons, parentEditProfile;
    public required AvatarDisplay topDisplay, profileDisplay;
    public required Label profileName;
    public required Button extendProfileButton, removeAccountButton, backButton;

    /// <summary>For several children in a family; as long as there is one, they are hidden.</summary>
    public Button? addProfileButton, removeProfileButton, nextProfileButton, previousProfileButton;

    /// <summary>The part of the sheet that stays below the screen until a parent opens it.</summary>
    public float noParentPositionPercentage = 0.63f;

    public bool showingProfile { get; private set; }

    public bool parentUsing { get; private set; }

    public void ShowTopButtons()
    {
        Slide(topButtonsGroup, 0);
        backButton.Interactable = true;
    }

    public void HideTopButtons(bool instant = false)
    {
        backButton.Interactable = false;
        Slide(topButtonsGroup, AboveTheScreen, instant);
    }

    public void ShowProfile()
    {
        Slide(profileGroup, -profileGroup.Size.Y * noParentPositionPercentage);
        blocker.Active = showingProfile = true;
        HideTopButtons();
    }

    public void HideProfile(bool instant = false)
    {
        Slide(profileGroup, BelowTheScreen, instant);
        Show(extendProfileButton, true);
        Show(addProfileButton, false);
        Show(removeProfileButton, false);
        Show(removeAccountButton, false);
        (parentProfileGroup.Active, parentEditProfile.Active, parentButtons.Active) = (false, false, true);
        blocker.Active = showingProfile = parentUsing = false;
        ShowTopButtons();
    }

    public void ExtendToParent() => ParentalController.Show(passed =>
    {
        if (!passed || !this.Alive()) return;
        Slide(profileGroup, 0);
        Show(extendProfileButton, false);
        Show(removeAccountButton, true);
        parentProfileGroup.Active = parentUsing = true;
    });

    public void EditParentProfile() => (parentButtons.Active, parentEditProfile.Active) = (false, true);

    public void CheckDeleteAccount() => ClientService.Instance.DeletePopup("", "");

    public void BackAccountSelection() => AccountSelector.Show();

    protected override void OnFirstFrame()
    {
        Show(nextProfileButton, false);
        Show(previousProfileButton, false);
        HideProfile(instant: true);
    }

    static void Show(Button? button, bool isShown)
    {
        if (button is not null) button.Object.Active = isShown;
    }

    /// <param name="height">0 is its place at rest.</param>
    static void Slide(SceneObject group, float height, bool instant = false)
    {
        group.StopTweens();
        if (instant) group.Y = height;
        else group.SlideTo(group.Position with { Y = height }, Seconds).InRealTime();
    }
}

/// <summary>Shows who plays.</summary>
public sealed class AvatarDisplay(Image avatarImage) : Component
{
    public void SetImage(Picture sprite) => avatarImage.Picture = sprite;
}
