/// <summary>Tells the program's version, for whoever asks for help.</summary>
public sealed class AppInfo : Component
{
    /// <summary>With "{0}" for the version.</summary>
    public string textTemplate = "{0}";

    public void UpdateText() => Get<Label>().Text = string.Format(textTemplate, typeof(AppInfo).Assembly.GetName().Version?.ToString(2));

    protected override void OnCreated() => UpdateText();
}
