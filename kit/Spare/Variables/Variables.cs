using Kelmo;

/// <summary>A clip that several scenes share.</summary>
public sealed class AudioVariable(AudioClip? audio = null)
{
    public AudioClip? Audio { get; set; } = audio;
}

/// <summary>A colour that scenes share: every run begins with the first one.</summary>
public sealed class ColorVariable(SKColor initialValue)
{
    readonly PerRun<SKColor> run = new(initialValue);
    readonly PerRun<Action<SKColor>?> update = new();

    public SKColor InitialValue { get; } = initialValue;

    public ref SKColor RuntimeValue => ref run.Value;

    /// <summary>For whoever changes the value and wants to tell others.</summary>
    public ref Action<SKColor>? OnValueUpdate => ref update.Value;
}

/// <summary>A text that scenes share. It begins as the text of a term, in the language of that moment.</summary>
/// <param name="valueKey">The term in texts.json.</param>
public sealed class StringVariable(string valueKey)
{
    readonly PerRun<string> run = new(() => Texts.Get(valueKey));
    readonly PerRun<Action<string>?> update = new();

    public string ValueKey { get; } = valueKey;

    public ref string RuntimeValue => ref run.Value;

    /// <summary>For whoever changes the value and wants to tell others.</summary>
    public ref Action<string>? OnValueUpdate => ref update.Value;
}
