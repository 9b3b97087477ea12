using System.Globalization;

namespace Dravon.UI;

/// <summary>Writes a number onto the label on its object.</summary>
public sealed class FloatToStringFormater : Component
{
    /// <summary>With "{0}", or "{0:0.0}" for one decimal.</summary>
    public string format = "{0}";

    Label? _lbl;

    public void FormatText(float value)
    {
        if (_lbl is not null) _lbl.Text = string.Format(CultureInfo.InvariantCulture, format, value);
    }

    protected override void OnCreated() => _lbl = Object.Components.OfType<Label>().FirstOrDefault();
}

/// <summary>A button whose words can be changed.</summary>
public sealed class TextButtonHandle(Button button, Label? label) : Component
{
    public Button Button => button;

    public Label? Lbl => label;

    public void SetText(string text)
    {
        if (label is not null) label.Text = text;
    }
}
