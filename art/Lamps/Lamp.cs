namespace Art;

/// <summary>A light in the <see cref="Darkness"/>. It ends with the object that it follows.</summary>
public sealed class Lamp(SceneObject who, float radius)
{
    /// <summary>A flame is never quite still.</summary>
    const float Flicker = 0.03f;

    static readonly Picture glow = Pen.Draw(pen =>
    {
        using SKShader shader = SKShader.CreateRadialGradient(default, 190, [Clear(Sun, 0.26f), Clear(Apricot, 0.12f), Clear(Apricot, 0)], null, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        pen.Canvas.DrawCircle(0, 0, 190, paint);
    });

    float time;
    Vector2 place;

    public float Radius { get; set; } = radius;

    internal float Up { get; init; }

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
        place = darkness.ToOwn(who.WorldPosition) + new Vector2(0, Up);
        Glow.Position = place;
        Glow.Alpha = 0.85f + 0.15f * MathF.Sin(time * 7);
        return true;
    }

    /// <summary>What it leaves free of the dark: a part of its reach. Nothing if none of it is on the screen, since joining holes takes long.</summary>
    internal SKPath? Hole(float part)
    {
        float reach = Radius * part * (1 + Flicker * (MathF.Sin(time * 9) + MathF.Sin(time * 5.3f)) / 2);
        if (!who.IsActive || reach < 2 || MathF.Max(MathF.Abs(place.X), MathF.Abs(place.Y)) > Darkness.Half + 1.2f * reach) return null;
        return Shape.Oval(place.X, -place.Y, reach, reach);
    }
}
