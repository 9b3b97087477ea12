namespace Engine;

public interface IClipboard
{
    string Text { get; set; }
}

/// <summary>For programs without a window.</summary>
sealed class OwnClipboard : IClipboard
{
    public string Text { get; set; } = "";
}
