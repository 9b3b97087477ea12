namespace Dravon.Mekto.Quiz;

/// <summary>An answer that can be tapped.</summary>
public class QuizOption : Component
{
    string _value = "";

    public Action<string>? OnValueUpdate;

    public string Value => _value;

    public virtual void SetFromValue(string value)
    {
        _value = value;
        OnValueUpdate?.Invoke(value);
    }

    public void CheckOption() => QuizLevelManager.Instance.CheckQuestion(_value);
}

/// <summary>An answer that is a colour: "red" is shown as the red of the palette.</summary>
public sealed class ColorQuizOption : QuizOption
{
    public Action<SKColor>? OnColorUpdate;

    public new SKColor Value => ColorPalette.Instance.GetColor(base.Value);

    public override void SetFromValue(string value)
    {
        base.SetFromValue(value);
        OnColorUpdate?.Invoke(Value);
    }
}
