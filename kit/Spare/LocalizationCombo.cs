using Kelmo;

namespace Dravon.UI;

/// <summary>A term of texts.json with what stands before and after it.</summary>
public sealed record ComboTerm(string value, string prefix = "", string suffix = "");

/// <summary>Puts the label on its object together from several terms, and again when the language changes.</summary>
public sealed class LocalizationCombo : Component
{
    public ComboTerm[] terms = [];
    public string inBetween = "", start = "", end = "";

    Label _lbl = null!;

    public void UpdateTranslation() =>
        _lbl.Text = start + string.Join(inBetween, terms.Select(term => term.prefix + Texts.Get(term.value) + term.suffix)) + end;

    protected override void OnCreated()
    {
        _lbl = Get<Label>();
        UpdateTranslation();
    }

    protected override void OnEnabled() => Texts.LanguageApplied += UpdateTranslation;

    protected override void OnDisabled() => Texts.LanguageApplied -= UpdateTranslation;
}
