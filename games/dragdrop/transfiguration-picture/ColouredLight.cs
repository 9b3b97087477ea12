namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>Each pane throws a spot of its colour into the room, where it wanders over the people, and makes it a little lighter.</summary>
sealed class ColouredLight : SceneObject
{
    const float Strength = 0.42f, Wandering = 34;

    /// <summary>Of the glass, those that stay clear where they lie on each other.</summary>
    static readonly SKColor[] colours = [Coral, Sun, Rose, Sky, Apricot, Lilac];

    readonly SceneObject[] spots;
    readonly SceneObject warmth;
    int lit;

    /// <param name="warmth">The light in the whole room.</param>
    public ColouredLight(SceneObject warmth) : base("Light")
    {
        this.warmth = warmth;
        warmth.Alpha = 0;
        spots = [.. PictureParts.Places(StainedGlass.Whole, StainedGlass.Columns, StainedGlass.Rows).Select((place, i) => Spot(i, place.MidX, place.MidY))];
        Add(spots);
    }

    public void Let(int part)
    {
        spots[part].FadeTo(Strength, 0.8f);
        warmth.FadeTo(++lit / (float)spots.Length, 0.8f);
    }

    static SceneObject Spot(int part, float x, float y)
    {
        Vector2 home = new(x * 0.94f, -296 - y * 0.2f);
        float time = part * 1.7f;
        var spot = new SceneObject("Spot", at: home, scale: 0.9f) { new Image(Pictures.Spot) { Tint = colours[part * 3 % colours.Length] } };
        spot.Alpha = 0;
        spot.Add(new EachFrame(() =>
        {
            time += Time.Delta * 0.5f;
            spot.Position = home + new Vector2(Wandering * MathF.Sin(time), 9 * MathF.Cos(time * 1.3f));
        }));
        return spot;
    }
}
