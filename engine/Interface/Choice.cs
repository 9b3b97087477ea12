namespace Engine;

/// <summary>
/// Several switches of which exactly one is on: a language, an age, a colour. The one that is on can't be switched off.
/// </summary>
public sealed class Choice
{
    readonly Toggle[] toggles;

    /// <param name="onChange">Gets the number of the one that is on now.</param>
    public Choice(IEnumerable<Toggle> toggles, Action<int> onChange, int first = 0)
    {
        this.toggles = [.. toggles];
        OnChange = onChange;
        for (int i = 0; i < this.toggles.Length; i++)
        {
            int number = i;
            this.toggles[i].OnClick = () => Index = number;
        }
        SetQuietly(first);
    }

    public Action<int> OnChange { get; set; }

    public int Index
    {
        get => Array.FindIndex(toggles, toggle => toggle.IsOn);
        set
        {
            if (value == Index) return;
            SetQuietly(value);
            OnChange(value);
        }
    }

    public void SetQuietly(int index)
    {
        for (int i = 0; i < toggles.Length; i++) toggles[i].SetQuietly(i == index);
    }
}
