using SkiaSharp;

namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>
/// Five moments of the film. In each stand three, as tall as the picture: the upper pieces have their heads and the lower ones their
/// bodies, so everybody sees at once what is mixed up.
/// </summary>
sealed class Painting
{
    public const int Columns = 3;

    public const float Width = 780, Height = 564;

    /// <summary>Necks are where the pieces meet.</summary>
    const float Tall = 2.55f, Feet = 252;

    static readonly Lazy<ThemeBook> book = new(() => ThemeBook.Of(AppConstants.Theme.desconhecido));

    static readonly Picture altar = Pen.Draw(DrawAltar);

    /// <summary>Two statues side by side are of another stone each: else nobody knows which body belongs to which head.</summary>
    static readonly (float Red, float Green, float Blue) marble = (0.27f, 0.29f, 0.38f), sandstone = (0.42f, 0.27f, 0.1f);

    readonly int scene;
    readonly Picture ground;
    readonly Standing[] people;

    Painting(int scene, Action<Land> land, params Standing[] people)
    {
        (this.scene, this.people, ground) = (scene, people, Land.Sized(Width, Height, land));
        Whole = Pen.Draw(pen =>
        {
            ground.Draw(pen.Canvas);
            for (int i = 0; i < people.Length; i++) pen.At(PlaceOf(i), Feet, Tall, () => people[i].Paint(pen));
        }, SKRect.Create(-Width / 2, -Height / 2, Width, Height));
    }

    public static IReadOnlyList<Painting> All { get; } =
    [
        new(0, land =>
        {
            land.DaySky();
            land.Sun(262, 60, 34);
            land.Clouds(Milk, (520, 70, 0.8f));
            land.Put(Buildings.GreekTemple, Linen, (520, 380, 0.9f));
            Grass(land, Meadow);
        }, Stone(Cast.ProudKing, marble), Of(Cast.Paul, Gesture.Think), Stone(Cast.Damaris, sandstone)),
        new(2, land =>
        {
            land.Sky(Mix(Lake, Sky, 0.5f), Mix(Mint, Milk, 0.5f));
            land.Clouds(Milk, (260, 80, 0.8f));
            land.Put(Buildings.Stall, Coral, (260, 400, 1.3f), (520, 400, 1.3f));
            Grass(land, Mix(Sand, Apricot, 0.4f));
        }, Of(Cast.Damaris, Gesture.Cheer), Of(Cast.Paul, Gesture.Welcome), Of(Cast.VaseMerchant, Gesture.Glad)),
        new(3, land =>
        {
            land.Sky(Mix(Lilac, Sky, 0.3f), Mix(Rose, Milk, 0.4f));
            land.Clouds(Milk, (520, 60, 0.7f));
            land.Put(Growth.Cypress, Cypress, (262, 430, 1.7f));
            Grass(land, Mix(Olive, Mint, 0.4f));
        }, Of(Cast.Paul, Gesture.Point), new Standing(DrawAltar, at => new Prop(altar, at, Tall)), Of(Cast.Thinker, Gesture.Think)),
        new(4, land =>
        {
            land.Sky(Mix(Sky, Lake, 0.2f), Mix(Sky, Milk, 0.6f));
            land.Rainbow(390, 430, 330, 18);
            Grass(land, Meadow);
        }, Of(Cast.Nuva, Gesture.Glad), Of(Cast.Kiro, Gesture.Cheer), Of(Cast.Children[3], Gesture.Glad)) { Rows = 3 },
        new(6, land =>
        {
            land.Sky(Mix(Sun, Apricot, 0.4f), Mix(Sun, Milk, 0.5f));
            land.Rays(390, 200, 700, 0, 360, 18, Milk);
            land.Put(Growth.Tree, Olive, (260, 420, 1.1f), (530, 420, 1.1f));
            Grass(land, Mix(Meadow, Sun, 0.2f));
        }, Of(Cast.Dionysius, Gesture.Glad), Of(Cast.Damaris, Gesture.Cheer), Of(Cast.Paul, Gesture.Cheer)) { Rows = 3 },
    ];

    public Picture Whole { get; }

    /// <summary>Heads and bodies; in three rows feet, too.</summary>
    public int Rows { get; private init; } = 2;

    /// <summary>What the film says about it.</summary>
    public string Words => string.Join(" ", book.Value.Film.Scenes[scene].Moments.Select(moment => moment.Words?.Now));

    /// <summary>All but the statues come alive.</summary>
    public SceneObject Alive() => new("Alive") { new Prop(ground), people.Select((who, i) => who.Live((PlaceOf(i), -Feet))) };

    static float PlaceOf(int column) => (column - 1) * Width / Columns;

    static Standing Of(Figure who, Gesture does)
    {
        Figure tall = who with { Size = 1, InRight = null, InLeft = null, Mood = Mood.Happy };
        return new(pen => tall.Draw(pen, tall.Stance, shadow: false), at => new Person(tall, at, Tall, does, facesLeft: false));
    }

    static Standing Stone(Figure who, (float Red, float Green, float Blue) stone)
    {
        Figure still = who with { Size = 1, Mood = Mood.Asleep, InRight = null, InLeft = null };
        Picture carved = Pen.Draw(pen => pen.Through(Pen.Draw(it => still.Draw(it, still.Stance, shadow: false)),
            [0.2f, 0.4f, 0.1f, 0, stone.Red, 0.2f, 0.4f, 0.1f, 0, stone.Green, 0.2f, 0.4f, 0.1f, 0, stone.Blue, 0, 0, 0, 1, 0]));
        return new(pen => carved.Draw(pen.Canvas), at => new Prop(carved, at, Tall));
    }

    /// <summary>The bushes grow where two pieces meet.</summary>
    static void Grass(Land land, SKColor green)
    {
        land.Hill(green, 440, 424, 436, 420, 440);
        land.Put(Growth.Bush, Mix(Olive, green, 0.3f), (262, 500, 1), (522, 506, 0.9f));
        land.Put(Growth.Flower, Coral, (30, 540, 1.2f), (290, 548, 1.2f));
        land.Put(Growth.Flower, Milk, (490, 550, 1.2f), (752, 540, 1.2f));
        land.Grain(0.6f);
    }

    /// <summary>As tall as a man: its flames are where others have their heads.</summary>
    static void DrawAltar(Pen pen)
    {
        pen.Fill(Shape.Box(-50, -42, 100, 44, 5), Mix(Linen, Sand, 0.6f), 5);
        pen.At(0, -40, 0.68f, () => Things.Altar(pen));
        pen.At(0, -94, 0.8f, () => Things.Flames(pen));
    }

    /// <param name="Paint">Around the feet, in the size of people.</param>
    sealed record Standing(Action<Pen> Paint, Func<Place, SceneObject> Live);
}
