using SkiaSharp;

namespace Kelmo.Tests.Games;

/// <summary>Finds words that leave the screen or their paper, or lie on other words.</summary>
static class Layout
{
    const float Tolerance = 6, ButtonRim = 8;

    /// <summary>Only what stays: two numbers may fly past each other.</summary>
    public static IEnumerable<string> LastingFaults(Play play)
    {
        string[] first = [.. Faults()];
        if (first.Length == 0) return first;
        play.Wait(1);
        return first.Intersect(Faults());
    }

    public static IEnumerable<string> Faults()
    {
        Visual[] shown = [.. Visual.InDrawingOrder().Where(visual => visual.VisibleAlpha > 0.3f && visual.IsOnScreen)];
        var words = shown.Select((visual, number) => (Visual: visual, Number: number))
            .Where(it => it.Visual is (Label or Button) and IReadable { Text: not "" } && !IsCovered(it.Visual, shown[(it.Number + 1)..]))
            .Select(it => (it.Visual, ((IReadable)it.Visual).Text, Area: OnScreen(it.Visual)))
            .ToArray();
        Vector2 half = Camera.ScreenSize / 2;
        foreach (var (label, text, area) in words)
        {
            bool isOutside = area.Right < -half.X || area.Left > half.X || area.Top > half.Y || area.Bottom < -half.Y    // waits there to come in
                || label.Object.FindAbove<ScrollView>() is not null;                                                        // a finger brings it
            if (!isOutside && LeavesRoom(area, new SKRect(-half.X, -half.Y, half.X, half.Y)))
                yield return $"{label.Object.Path} leaves the screen: \"{text}\"";
            if (label is Label && Paper(label) is SKRect paper && LeavesRoom(area, paper))
                yield return $"{label.Object.Path} is larger than its paper: \"{text}\"";
        }
        for (int i = 0; i < words.Length; i++)
        {
            for (int k = i + 1; k < words.Length; k++)
            {
                SKRect common = SKRect.Intersect(words[i].Area, words[k].Area);
                if (common.Width > Tolerance && common.Height > Tolerance)
                    yield return $"{words[k].Visual.Object.Path} \"{words[k].Text}\" lies on {words[i].Visual.Object.Path} \"{words[i].Text}\"";
            }
        }
    }

    static bool LeavesRoom(SKRect words, SKRect room) =>
        words.Left < room.Left - Tolerance || words.Right > room.Right + Tolerance || words.Top < room.Top - Tolerance || words.Bottom > room.Bottom + Tolerance;

    /// <summary>What the words are written on: the nearest thing above them in the tree that they lie on.</summary>
    static SKRect? Paper(Visual words)
    {
        Vector2 middle = Camera.ToScreen(words.Middle);
        for (SceneObject? it = words.Object; it is not null and not Canvas; it = it.Parent)
            foreach (Visual visual in it.Components.OfType<Visual>())
                if (visual is Art.Panel or Image && visual.VisibleAlpha > 0 && OnScreen(visual) is SKRect area && area.Contains(middle.X, middle.Y)) return area;
        return null;
    }

    /// <summary>A panel or a dimmed curtain in front takes the words out of the play.</summary>
    static bool IsCovered(Visual words, Visual[] inFront) => inFront.Any(it => it is Art.Panel or Curtain && it.Contains(words.Middle));

    /// <summary>In units of the screen; y grows upwards, so Top is the lower number.</summary>
    public static SKRect OnScreen(Visual visual)
    {
        SKRect own = visual is Label label ? Letters(label) : visual.Bounds;
        if (visual is Button) own.Inflate(-ButtonRim, -ButtonRim);    // shadows may touch
        Vector2 a = Camera.ToScreen(Vector2.Transform(new(own.Left, -own.Top), visual.Object.WorldMatrix));
        Vector2 b = Camera.ToScreen(Vector2.Transform(new(own.Right, -own.Bottom), visual.Object.WorldMatrix));
        return new SKRect(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y), MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y));
    }

    /// <summary>Closer around the words than their picture, which has room for the tallest letters.</summary>
    static SKRect Letters(Label label)
    {
        TextStyle style = label.Style;
        var block = new TextBlock(label.Text, style);
        float width = block.Width, column = style.Width < float.MaxValue ? style.Width : width, left = style.Align switch
        {
            SKTextAlign.Left => -column / 2,
            SKTextAlign.Right => column / 2 - width,
            _ => -width / 2,
        };
        return SKRect.Create(left, style.Hanging ? 0 : -block.Height / 2, width, block.Height);
    }
}
