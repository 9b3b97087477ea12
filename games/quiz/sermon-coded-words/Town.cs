namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>The mountain with its road, and a lamp at each bend. Its foot is at 0.</summary>
sealed class Town : SceneObject
{
    /// <summary>Along the road from the foot to the top, and on which side the houses stand.</summary>
    static readonly (float X, float Y, int Side)[] places =
    [
        (212, 16, 1), (4, 30, 1), (-212, 40, -1),
        (-196, 196, -1), (-6, 186, 1), (196, 200, 1),
        (132, 346, 1), (-28, 350, -1), (-146, 346, -1),
    ];

    /// <param name="isLit">All of it, for pictures.</param>
    public Town(Place at, float scale = 1, Func<int, bool>? isLit = null, Action<int>? tapped = null) : base("Town", at, scale)
    {
        SceneObject temple = new Prop(Pictures.LitTemple, at: (8, 452), scale: 0.6f);
        Add([new Prop(Pictures.Mountain), new Prop(Pictures.DarkTemple, at: (8, 452), scale: 0.6f), temple]);
        int[] fromBehind = [.. Enumerable.Range(0, places.Length).OrderByDescending(i => places[i].Y)];
        Lamps = [.. places.Select((place, i) => Lamp(i, new(place.X, place.Y), place.Side))];
        Add(fromBehind.Select(i => Lamps[i]));
        Add(new EachFrame(() => temple.Alpha = Smooth.Towards(temple.Alpha, Lamps.Count(lamp => lamp.IsLit) / (float)places.Length, Time.Delta)));

        StreetLamp Lamp(int i, Vector2 place, int side) =>
            new(i + 1, place, side, isLit?.Invoke(i) ?? false, tapped is null ? null : () => tapped(i));
    }

    public IReadOnlyList<StreetLamp> Lamps { get; }

    /// <summary>Off, only the houses stand there: behind a large one the lamps would look like its chimneys.</summary>
    public bool HasLamps
    {
        set
        {
            foreach (StreetLamp lamp in Lamps) lamp.Post.Active = value;
        }
    }
}
