/*
 * Draws the closing picture of the game, and the small picture that explains a lost level. Places
 * are given in the depth of the lane: x across, z along it, larger z farther away. Street.GroundAt
 * gives the height of the ground, Depth.Place turns the point into a place on the screen, and
 * Depth.Size shrinks what stands there. The table goes through the same steps as the dishes on it,
 * so both agree at each depth. Build is for the whole scene, StillHeldOut for the panels of a lost
 * level.
 */
namespace Kelmo.Games.OJovemRico;

/// <summary>One long table down the whole lane: everybody has brought something for the others. Or an empty bowl with a
/// sparrow on it, and a hand that is still held out.</summary>
static class LastPicture
{
    const float TableHigh = 1.25f, HalfWide = 3.1f, From = 4.6f, To = -5;

    /// <summary>Who stands where, and what they have brought.</summary>
    static readonly (int Who, float X, float Z, Action<Pen> Brings)[] guests =
    [
        (9, -5.2f, 3.2f, Held.Bread), (5, 5.2f, 3.2f, Held.Jug), (2, -5.3f, 1, Held.BasketOfGrapes), (8, 5.3f, 1, Held.Flower),
        (7, -5.5f, -1.1f, Held.Fish), (6, 5.5f, -1.1f, Held.BasketOfBread), (4, -5.7f, -3.2f, Held.BasketOfBread), (0, 5.5f, -3, Held.Fish),
    ];

    /// <summary>
    /// Each side runs from far to near. With four pictures for eight places, the left side gets
    /// pictures 0, 2, 0, 2 and the right side 1, 3, 1, 3.
    /// </summary>
    static readonly (float X, float Z)[] stalls = [(-10, 10), (10, 10), (-10, 6), (10, 6), (-10, 2), (10, 2), (-10.4f, -1.6f), (10.4f, -1.6f)];

    /// <summary>
    /// Keep x within HalfWide and z between To and From, or a dish hangs in the air beside the
    /// table.
    /// </summary>
    static readonly (Action<Pen> Food, float X, float Z, float Size)[] dishes =
    [
        (Things.Loaf, -1.5f, 3, 1), (pen => Things.Fruit(pen, Coral), 1.3f, 3, 0.8f),
        (pen => Things.Grapes(pen, Plum), -1.9f, 0.8f, 0.9f), (Things.Cheese, 1.7f, 0.8f, 1), (Things.HoneyPot, 0, 1.6f, 0.8f),
        (Things.FishOnPlate, -1.6f, -1.4f, 1), (Things.FruitBasket, 0.2f, -1, 1.1f), (Things.Goblet, 1.9f, -1.6f, 0.8f),
        (Things.BreadBasket, -1.6f, -3.6f, 1.1f), (Things.Cake, 0.2f, -3.3f, 1), (Things.Pomegranates, 1.8f, -3.7f, 0.9f),
    ];

    static readonly Picture table = Pen.Draw(pen =>
    {
        // Only the left corners are worked out: the lane is even on both sides, so the right ones
        // are the same numbers with the sign turned. Y is turned as well, because the pen counts
        // downwards.
        Vector2 farLeft = Depth.Place(Top(-HalfWide, From)), nearLeft = Depth.Place(Top(-HalfWide, To));
        float far = -farLeft.Y, near = -nearLeft.Y, x = farLeft.X, wide = nearLeft.X;
        pen.Fill(Shape.Round(8, wide, near - 10, -wide, near - 10, -wide, near + 96, wide, near + 96), Linen, 10);
        // Eight scallops, each a quarter of wide across, fill the edge without a gap: the first
        // has its middle at 0.875 of wide, the last at -0.875. The box cuts off what would rise
        // above the edge.
        for (int i = 0; i < 8; i++) pen.Mark(Shape.Oval(wide * (1 - (i + 0.5f) / 4), near + 4, -wide / 8, 30), Coral, Shape.Box(wide, near, -2 * wide, 90, 0));
        pen.Fill(Shape.Round(10, x, far, -x, far, -wide, near, wide, near), Milk, 8);
        pen.Mark(Shape.Round(4, x * 0.3f, far + 3, -x * 0.3f, far + 3, -wide * 0.3f, near - 4, wide * 0.3f, near - 4), Mix(Coral, Milk, 0.45f));
    });

    public static void Build(Scene scene) => scene.Add(
    [
        new Prop(Lane.View),
        .. stalls.Select((it, i) => new Prop(Pictures.Stalls[i % Pictures.Stalls.Length],
            at: At(new Vector3(it.X, Lane.FootOfStalls(it.Z), it.Z)), scale: Depth.Size(it.Z))),
        .. guests.Select(Guest),
        new Prop(table, name: "Table"),
        .. dishes.Select(it => new Prop(Pen.Draw(it.Food), at: At(Top(it.X, it.Z)), scale: Depth.Size(it.Z) * it.Size * 0.85f)),
    ]);

    /// <summary>
    /// Makes new objects at each call, since both panels of a lost level want their own. The
    /// sparrow sits on the rim: 46 left of the bowl's middle the rim is about 49 high, less the 6
    /// by which the bowl is lowered.
    /// </summary>
    public static Why StillHeldOut(Picture reason) => new(reason,
        new Prop(Lane.View, at: (0, 60), scale: 0.5f),
        new SceneObject("Asks", at: (200, Why.Ground), scale: 1.1f) { new FigureView(Cast.Crowd[1], Pictures.Asks) },
        new Prop(Pictures.EmptyBowl, at: (50, Why.Ground - 6)), new SceneObject("Sparrow", at: (4, Why.Ground + 46)) { Animals.Sparrow.View() });

    /// <summary>
    /// Guests 1, 4 and 7 of the list wave, the others are glad. The figure is a changed copy, so
    /// the crowd itself keeps its mood and its empty hand.
    /// </summary>
    static SceneObject Guest((int Who, float X, float Z, Action<Pen> Brings) it, int i) => new Person(
        Cast.Crowd[it.Who] with { Mood = Mood.Laugh, InRight = it.Brings },
        at: At(new Vector3(it.X, Street.GroundAt(it.Z), it.Z)), Depth.Size(it.Z), i % 3 == 1 ? Gesture.Wave : Gesture.Glad);

    static Vector3 Top(float x, float z) => new(x, Street.GroundAt(z) + TableHigh, z);

    static Place At(Vector3 place)
    {
        Vector2 at = Depth.Place(place);
        return (at.X, at.Y);
    }
}
