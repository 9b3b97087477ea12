namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>A thing on the fields that stops a seed.</summary>
/// <param name="Size">Of what stops it, from the ground up.</param>
sealed record Hurdle(string Name, Picture Look, Vector2 Size)
{
    static readonly IReadOnlyDictionary<char, Hurdle> all = new Dictionary<char, Hurdle>
    {
        ['h'] = new("Hay", Pictures.Hay, new(1.5f, 1.1f)),
        ['b'] = new("Beehive", Pictures.Beehive, new(1, 1.5f)),
        ['s'] = new("Scarecrow", Pictures.Scarecrow, new(0.8f, 2.3f)),
        ['B'] = new("Barn", Pictures.Barn, new(2.6f, 2.5f)),
    };

    public static Hurdle? Of(char sign) => all.GetValueOrDefault(sign);

    public SceneObject At(float x, float ground) => new(Name, at: (x, ground), layer: Farm.Obstacle)
    {
        new BoxCollider(Size, new Vector2(0, Size.Y / 2)) { IsSolid = false },
        new Prop(Look, scale: Farm.Pixel),
    };
}
