namespace Brotevo;

/// <summary>Where a text stands in its box.</summary>
public enum Standing { Top, Middle, Bottom }

static class TypedText
{
    /// <summary>
    /// Hangs a text that is about to be typed where it will stand when it is whole. Else its first line would jump up
    /// when the second one begins.
    /// </summary>
    /// <param name="room">The height of its box, which lies around 0.</param>
    public static void Hang(this Label label, string finalText, float room, Standing standing = Standing.Middle)
    {
        label.Style = label.Style with { Hanging = true };
        float height = new TextBlock(finalText, label.Style).Height;
        label.Object.Y = standing switch { Standing.Top => room / 2, Standing.Bottom => height - room / 2, _ => height / 2 };
    }
}
