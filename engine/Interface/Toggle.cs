namespace Engine;

/// <summary>A switch that stays on or off. Subclasses draw it.</summary>
public abstract class Toggle : Button
{
    bool isOn;

    protected Toggle(Action<bool> onChange, bool isOn = false) : base(() => { })
    {
        this.isOn = isOn;
        OnChange = onChange;
        OnClick = () => IsOn = !IsOn;
    }

    public Action<bool> OnChange { get; set; }

    /// <summary>A change is told, whoever makes it.</summary>
    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value) return;
            isOn = value;
            OnChange(value);
        }
    }

    /// <summary>For showing what holds already, without telling anybody.</summary>
    public void SetQuietly(bool value) => isOn = value;
}
