namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>The wood carver's workshop, in which everything of the game happens.</summary>
static class Workshop
{
    /// <summary>How large people are on the shelf.</summary>
    public const float OnShelf = 0.66f;

    const float Board = 92;

    public static readonly AudioClip Music = Sounds.Music("laboratory", new Dress(Shift: 2, Pace: 0.88, Lead: "musicbox"));

    /// <summary>Where the feet of the figure are that is built; where it begins to climb.</summary>
    public static readonly Vector2 Turntable = new(-205, -282), Rope = new(-44, -130);

    public static Vector2 ShelfPlace(int number) => new(40 + number * 91, Board);

    public static SceneObject Room() => new("Room")
    {
        new Prop(Pictures.Room),
        Beam(),
        new Prop(Pictures.Shelf, at: (310, Board)),
    };

    /// <summary>The sun falls in from the side; dust dances in it.</summary>
    public static SceneObject Beam()
    {
        var beam = new SceneObject("Beam", at: (170, -350), scale: 1.4f) { new Beam() };
        beam.Angle = 32;
        return beam;
    }

    /// <summary>Close in front: tools and curls of wood.</summary>
    public static SceneObject Front() => new("Front", order: 400)
    {
        new Prop(Pictures.Tools, at: Place.BottomLeft(92, 0), scale: 1.1f),
        new Prop(Pictures.Shavings, at: Place.BottomLeft(250, 8)) { new Sway(1.5f) },
    };
}
