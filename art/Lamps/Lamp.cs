namespace Art;

/// <summary>A light in the <see cref="Darkness"/>. It ends with the object that it follows.</summary>
public sealed class Lamp(SceneObject who, float radius)
{
    const float SecondsToLight = 0.35f;

    static readonly Picture glow = Pen.Draw(pen =>
    {
        using SKShader shader = SKShader.CreateRadialGradient(default, 190, [Clear(Sun, 0.26f), Clear(Apricot, 0.12f), Clear(Apricot, 0)], null, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        pen.Canvas.DrawCircle(0, 0, 190, paint);
    });

    float lit = -1, time;
    Vector2 place;
    float angle;

    /// <summary>Switched on, the light grows at once, but softly.</summary>
    public bool IsLit { get; set; } = true;

    /// <summary>A flame is never quite still; 0 for the moon or an electric lamp.</summary>
    public float Flicker { get; set; } = 0.03f;

    public float Radius { get; set; } = radius;

    internal float Up { get; init; }

    internal bool IsCone { get; init; }

    internal float Degrees { get; init; }

    internal SceneObject Glow { get; } = new("Lamp") { new Image(glow) };

    /// <summary>False when its object is gone.</summary>
    internal bool GoOn(Darkness darkness)
    {
        if (!who.Alive())
        {
            Glow.Destroy();
            return false;
        }
        time += Time.Delta;
        lit = lit < 0 ? (IsLit ? 1 : 0) : Smooth.Towards(lit, IsLit ? 1 : 0, Time.Delta / SecondsToLight);
        place = darkness.ToOwn(who.WorldPosition) + new Vector2(0, Up);
        angle = (who.Angle + Degrees) * MathF.PI / 180;
        Glow.Position = place;
        Glow.Alpha = lit * (0.85f + 0.15f * MathF.Sin(time * 7));
        return true;
    }

    /// <summary>What it leaves free of the dark: a part of its reach. Nothing if none of it is on the screen, since joining holes takes long.</summary>
    internal SKPath? Hole(float part)
    {
        float reach = Radius * part * Ease.OutBack(lit) * (1 + Flicker * (MathF.Sin(time * 9) + MathF.Sin(time * 5.3f)) / 2);
        if (!who.IsActive || reach < 2 || MathF.Max(MathF.Abs(place.X), MathF.Abs(place.Y)) > Darkness.Half + 1.2f * reach) return null;
        if (!IsCone) return Shape.Oval(place.X, -place.Y, reach, reach);
        float wide = 0.3f * part;
        SKPoint At(float length, float turn) => new(place.X + length * MathF.Cos(angle + turn), -place.Y - length * MathF.Sin(angle + turn));
        return Shape.Build(b =>
        {
            b.MoveTo(At(-10, 0));
            b.LineTo(At(reach * 0.9f, wide));
            b.QuadTo(At(reach * 1.16f, 0), At(reach * 0.9f, -wide));
            b.Close();
        });
    }
}
