/// <summary>One of several words; the label on its object shows which. A button beside it calls <see cref="Next"/>.</summary>
public sealed class DropDown : Component
{
    public Action<int>? onValueChanged;

    readonly List<string> words = [];
    int chosen;

    public IReadOnlyList<string> options => words;

    /// <summary>The number of the chosen word.</summary>
    public int value
    {
        get => chosen;
        set
        {
            if (chosen == value || value < 0 || value >= words.Count) return;
            chosen = value;
            Show();
            onValueChanged?.Invoke(chosen);
        }
    }

    public void AddOptions(IEnumerable<string> more)
    {
        words.AddRange(more);
        Show();
    }

    /// <summary>After the last word comes the first.</summary>
    public void Next() => value = words.Count == 0 ? 0 : (chosen + 1) % words.Count;

    void Show() => Get<Label>().Text = words.ElementAtOrDefault(chosen) ?? "";
}

/// <summary>Fills the drop-down on its object with the words of the current language.</summary>
public sealed class LocalizationDropdown : Component
{
    public List<string> portugueseValues = [], englishValues = [], spanishValues = [];

    DropDown myDropdown = null!;

    protected override void OnCreated() => myDropdown = Get<DropDown>();

    protected override void OnFirstFrame() =>
        myDropdown.AddOptions(LocalizationText2021.GetCorrectListTextLocalized(portugueseValues, englishValues, spanishValues) ?? []);
}
