using SkiaSharp;

namespace Kelmo.Games.AcerteAsCores;

/// <summary>The pane with its fog. Each wipe clears another part of it, the middle comes last: there one draws.</summary>
sealed class Fog : SceneObject
{
    const float Hand = 150, WipeSeconds = 1.1f, Middle = 560;

    readonly Clip edge = new(Window.Pane);
    readonly SceneObject outside, fog;
    readonly SKPath[] ways;
    SKPath clear = Shape.Nothing;
    SKPath? trace;
    int wiped;

    /// <param name="level">What lies outside is painted while the fog still hides it.</param>
    /// <param name="wipes">After so many the whole pane is clear.</param>
    public Fog(int level, int wipes) : base("Pane", Window.Middle)
    {
        ways = [.. Sides(wipes - 1).Select(ZigZag), ZigZag(SKRect.Create(-Middle / 2, -Window.Height / 2, Middle, Window.Height))];
        outside = new SceneObject("Outside", scale: 0.885f, active: false) { new Image(Week.Outside(level)) { Tint = Window.Light(level) } };
        outside.IsFarOff = true;
        Add(outside);
        Add(fog = new SceneObject("Fog") { edge, new Image(Pictures.Fog) });
    }

    /// <summary>As if a hand went over the glass.</summary>
    public void Wipe()
    {
        outside.Active = true;
        SKPath way = ways[wiped++], before = clear;
        clear = clear.Plus(Shape.Tube(way, Hand));
        this.Change(0, 1, WipeSeconds, t => Clear(before.Plus(Shape.Tube(Part(way, t), Hand))), Ease.InOutSine);
        if (wiped == ways.Length) fog.FadeTo(0, WipeSeconds * 1.4f);
    }

    /// <summary>Where a finger has gone over the glass, too; none when its trace is misty again.</summary>
    public void Trace(SKPath? way)
    {
        outside.Active = true;
        trace = way;
        Clear(clear);
    }

    void Clear(SKPath wiped)
    {
        SKPath left = Window.Pane.Minus(wiped);
        edge.Shape = trace is null ? left : left.Minus(trace);
    }

    static SKPath Part(SKPath way, float part)
    {
        using var measure = new SKPathMeasure(way);
        return measure.GetSegment(0, MathF.Max(1, measure.Length * part), true) ?? way;
    }

    /// <summary>The two sides of the pane, halved where there are more pictures than sides.</summary>
    static IEnumerable<SKRect> Sides(int count)
    {
        float width = (Window.Width - Middle) / 2, height = Window.Height;
        foreach (float left in new[] { -Window.Width / 2, Middle / 2 })
        {
            int parts = left < 0 ? count / 2 : count - count / 2;
            for (int i = 0; i < parts; i++) yield return SKRect.Create(left, -height / 2 + i * height / parts, width, height / parts);
        }
    }

    static SKPath ZigZag(SKRect room)
    {
        var points = new List<float>();
        int rows = Math.Max(2, (int)MathF.Round(room.Height / (Hand * 0.62f)));
        for (int row = 0; row <= rows; row++)
        {
            float y = room.Top + room.Height * row / rows;
            points.AddRange(row % 2 == 0 ? [room.Left + 50, y, room.Right - 50, y] : [room.Right - 50, y, room.Left + 50, y]);
        }
        return Shape.Curve([.. points]);
    }
}
