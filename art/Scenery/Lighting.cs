namespace Art;

/// <summary>What a time of the day does to a land.</summary>
/// <param name="Sky">From the highest point down to the horizon.</param>
/// <param name="Water">From the horizon to the lower edge.</param>
/// <param name="Light">Lies on everything that stands on the ground, <paramref name="Strength"/> from 0 to 1.</param>
/// <param name="Haze">What is far away fades into it.</param>
/// <param name="Grey">How much of their colour things lose.</param>
sealed record Lighting(SKColor[] Sky, SKColor[] Water, SKColor Light, float Strength, SKColor Haze, float Far, SKColor Cloud, float Grey = 0)
{
    static readonly Lighting
        dawn = new([Mix(Denim, Lilac, 0.55f), Mix(Lilac, Rose, 0.45f), Mix(Rose, Milk, 0.2f), Mix(Apricot, Milk, 0.5f), Mix(Pal.Sun, Milk, 0.55f)],
            [Mix(Apricot, Milk, 0.55f), Mix(Rose, Lilac, 0.45f), Mix(Lake, Lilac, 0.55f), Mix(Lake, Denim, 0.4f)],
            Mix(Rose, Lilac, 0.35f), 0.62f, Mix(Rose, Lilac, 0.5f), 0.62f, Mix(Rose, Milk, 0.45f))
        { Sun = new(0.2f, 0.42f), SunColour = Mix(Pal.Sun, Milk, 0.55f), Glow = 0.5f },

        evening = new([Night, Plum, Mix(Coral, Plum, 0.25f), Apricot, Pal.Sun],
            [Mix(Apricot, Rose, 0.35f), Mix(Coral, Plum, 0.45f), Mix(Lake, Plum, 0.55f), Mix(Lake, Night, 0.45f)],
            Mix(Rose, Plum, 0.5f), 0.78f, Mix(Plum, Coral, 0.42f), 0.6f, Mix(Coral, Rose, 0.5f))
        { Sun = new(0.7f, 0.43f), SunColour = Mix(Pal.Sun, Milk, 0.15f), Stars = 14, Glow = 0.42f, HasLamps = true, Grain = 0.8f },

        night = new([Mix(Night, Cocoa, 0.25f), Night, Mix(Night, Denim, 0.45f), Mix(Denim, Plum, 0.35f)],
            [Mix(Denim, Lilac, 0.2f), Mix(Night, Denim, 0.5f), Mix(Night, Denim, 0.25f), Mix(Night, Cocoa, 0.1f)],
            Denim, 0.76f, Mix(Night, Denim, 0.55f), 0.5f, Clear(Mix(Lilac, Denim, 0.5f), 0.6f))
        { Sun = new(0.24f, 0.2f), Stars = 60, HasLamps = true, Grain = 0.5f },

        dusk = new([Mix(Night, Plum, 0.35f), Plum, Mix(Plum, Rose, 0.45f), Mix(Rose, Apricot, 0.45f), Apricot],
            [Mix(Rose, Plum, 0.3f), Mix(Plum, Lake, 0.25f), Mix(Plum, Night, 0.5f), Mix(Night, Plum, 0.2f)],
            Mix(Plum, Night, 0.35f), 0.86f, Mix(Plum, Rose, 0.3f), 0.5f, Mix(Plum, Rose, 0.5f))
        { Sun = new(0.62f, 0.47f), SunColour = Mix(Apricot, Coral, 0.3f), Stars = 26, Glow = 0.3f, HasLamps = true, Grain = 0.7f },

        storm = new([Mix(Night, Cocoa, 0.3f), Mix(Night, Denim, 0.3f), Mix(Denim, Heather, 0.5f), Mix(Straw, Heather, 0.5f), Mix(Straw, Heather, 0.2f)],
            [Mix(Straw, Heather, 0.5f), Mix(Denim, Heather, 0.4f), Mix(Mix(Denim, Lake, 0.5f), Night, 0.2f), Mix(Mix(Denim, Lake, 0.4f), Night, 0.45f)],
            Mix(Denim, Heather, 0.4f), 0.66f, Mix(Denim, Heather, 0.5f), 0.55f, Mix(Night, Heather, 0.5f), Grey: 0.3f)
        { HasLamps = true, Grain = 0.7f };

    /// <summary>Where sun or moon stand, as a part of the width and the height; nowhere in a storm.</summary>
    public SKPoint? Sun { get; init; }

    /// <summary>Nothing for the moon.</summary>
    public SKColor? SunColour { get; init; }

    /// <summary>How much of its light lies in the air.</summary>
    public float Glow { get; init; }

    public int Stars { get; init; }

    /// <summary>Whether there is light in the windows.</summary>
    public bool HasLamps { get; init; }

    public float Grain { get; init; } = 1;

    public static Lighting Of(Daylight hour) => hour switch
    {
        Daylight.Dawn => dawn,
        Daylight.Evening => evening,
        Daylight.Night => night,
        Daylight.Dusk => dusk,
        _ => storm,
    };

    /// <summary>The light of this hour under a roof, where it is weaker and a lamp burns.</summary>
    public Lighting Indoors => this with { Light = SunColour is null ? Mix(Light, Plum, 0.4f) : Mix(Light, Apricot, 0.2f), Strength = MathF.Min(1, Strength * 1.1f), Grey = Grey / 2 };

    /// <param name="near">0 on the horizon, 1 in front.</param>
    public SKColorFilter Filter(float near)
    {
        float air = Far * (1 - near) * (1 - near);
        SKColor left = Mix(SKColors.White, Light, Strength);
        if (Grey > 0) return Greyed(left, air);
        // What a matrix would do too, but in half the time.
        SKColorFilter lit = SKColorFilter.CreateBlendMode(left, SKBlendMode.Modulate);
        SKColor haze = Clear(Haze, air);
        if (haze.Alpha == 0) return lit;
        using (lit)
        using (SKColorFilter hazy = SKColorFilter.CreateBlendMode(haze, SKBlendMode.SrcATop)) return SKColorFilter.CreateCompose(hazy, lit);
    }

    SKColorFilter Greyed(SKColor left, float air)
    {
        float[] weights = [0.3f, 0.59f, 0.11f], matrix = new float[20];
        byte[] light = [left.Red, left.Green, left.Blue], haze = [Haze.Red, Haze.Green, Haze.Blue];
        for (int to = 0; to < 3; to++)
        {
            for (int from = 0; from < 3; from++) matrix[5 * to + from] = light[to] / 255f * (1 - air) * (Grey * weights[from] + (from == to ? 1 - Grey : 0));
            matrix[5 * to + 4] = air * haze[to] / 255f;
        }
        matrix[18] = 1;
        return SKColorFilter.CreateColorMatrix(matrix);
    }
}
