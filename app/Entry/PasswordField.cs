namespace Dravon.UI;

/// <summary>Shows or hides what is written into the password field on its object.</summary>
public sealed class PasswordField : Component
{
    InputField m_field = null!;

    /// <summary>On shows the password.</summary>
    public required Toggle toggle;

    /// <param name="value">Doesn't matter: the toggle itself says what holds.</param>
    public void TogglePassword(bool value)
    {
        if (!Enabled || !Object.IsActive) return;
        m_field.IsMasked = !toggle.IsOn;
        m_field.Select();
    }

    protected override void OnCreated() => m_field = Get<InputField>();
}
