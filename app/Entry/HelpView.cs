using Dravon.Services.Backend;
using Dravon.UI;

namespace Dravon.App;

/// <summary>A way to somebody who helps, and the end of an account.</summary>
public sealed class HelpView : Component
{
    public InputField? removeEmail, removePassword;

    public void OnOpenMessagingClicked() => ParentalController.Show(passed => { if (passed) WebPages.Open(WebPages.SupportChat); });

    /// <summary>Asks whether the account shall be removed. Nothing happens until both lines are filled in.</summary>
    public void RemoveAccount()
    {
        if (removeEmail is { Text: not "" } email && removePassword is { Text: not "" } password) ClientService.Instance.DeletePopup(email.Text, password.Text);
    }

    protected override void OnDisabled()
    {
        removeEmail?.SetQuietly("");
        removePassword?.SetQuietly("");
    }
}
