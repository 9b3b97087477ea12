/// <summary>A row of marks that fills up, one for each try or find.</summary>
public sealed class FlagToggleHandler : Component
{
    public sealed record FlagToggler(string key, Toggle toggle);

    public List<FlagToggler> flagDictionary = [];

    /// <param name="key">Left out, the first one that is still off.</param>
    public void IncrementFlag(string? key = null) => Switch(key is null ? flagDictionary.Find(flag => !flag.toggle.IsOn) : Named(key), true);

    /// <param name="key">Left out, the last one that is on.</param>
    public void DecrementFlag(string? key = null) => Switch(key is null ? flagDictionary.FindLast(flag => flag.toggle.IsOn) : Named(key), false);

    public void ResetFlagsTo(bool value) => flagDictionary.ForEach(flag => flag.toggle.IsOn = value);

    FlagToggler? Named(string key) => flagDictionary.Find(flag => flag.key == key);

    static void Switch(FlagToggler? flag, bool value)
    {
        if (flag is not null) flag.toggle.IsOn = value;
    }
}
