using Painting;

namespace Kelmo.Games.DrawingEasy;

/// <summary>What the book lies on: the ground of the week's story, seen from above, in the shade of a tree.</summary>
static class Ground
{
    const float Column = 548;

    static readonly IReadOnlyDictionary<Picture, Soil> soils = new Dictionary<Picture, Soil>
    {
        [Scenery.Desert] = Soil.Sand, [Scenery.DesertCamp] = Soil.Sand, [Scenery.Egypt] = Soil.Sand, [Scenery.Jericho] = Soil.Sand, [Scenery.Nineveh] = Soil.Sand,
        [Scenery.Sinai] = Soil.Earth, [Scenery.Babel] = Soil.Earth, [Scenery.Vineyard] = Soil.Earth, [Scenery.RoadWithWell] = Soil.Earth,
        [Scenery.VillageStreet] = Soil.Sand, [Scenery.Market] = Soil.Sand, [Scenery.Galilee] = Soil.Sand, [Scenery.GalileeAtDusk] = Soil.Sand, [Scenery.GalileeAtNight] = Soil.Sand,
        [Scenery.RockyValley] = Soil.Rock, [Scenery.MountainTop] = Soil.Rock, [Scenery.Prison] = Soil.Rock, [Scenery.Cave] = Soil.Rock, [Scenery.LionsDen] = Soil.Rock,
        [Scenery.WheatField] = Soil.Stubble, [Scenery.Heaven] = Soil.Clouds, [Scenery.StarryNight] = Soil.Grass,
        [Scenery.House] = Soil.Planks, [Scenery.UpperRoom] = Soil.Planks, [Scenery.Stable] = Soil.Stubble, [Scenery.ShipDeck] = Soil.Planks, [Scenery.ArkInside] = Soil.Planks,
        [Scenery.Sea] = Soil.Planks, [Scenery.StormySea] = Soil.Planks, [Scenery.Harbour] = Soil.Planks, [Scenery.UnderWater] = Soil.Sand,
        [Scenery.Temple] = Soil.Marble, [Scenery.Palace] = Soil.Marble, [Scenery.PharaohsHall] = Soil.Marble, [Scenery.Courtyard] = Soil.Marble, [Scenery.Athens] = Soil.Marble, [Scenery.Jerusalem] = Soil.Marble,
    };

    /// <summary>Where the story begins, and in two corners another place of it. A floor has straight edges: cut in the middle it would look torn, so it lies alone.</summary>
    public static Picture OfTheWeek()
    {
        Soil[] found = [.. ThemeBook.Now.Film.Scenes.Select(scene => soils.GetValueOrDefault(scene.Place, Soil.Grass)).Distinct()];
        Soil main = found[0], other = found.Any(soil => soil is Soil.Planks or Soil.Marble) ? main : found[^1];
        return Above.Ground(16, 9, (x, y) => (x < 8 ? y < 3 : y > 5) ? other : main);
    }

    /// <summary>The first screen: the book lies there open, and its pencils around it.</summary>
    public static SceneObject[] WithPencilsAround() =>
    [
        new Prop(OfTheWeek()),
        Visitor(),
        new Prop(Pictures.Book, at: (6, -86), scale: 1.14f),
        new Prop(Pictures.Scribble, at: (0, -284)),
        .. new[] { (-596f, -196f, 18f, Pomegranate), (-566, -70, -12, Sun), (590, 40, 14, Meadow), (572, -112, -16, Denim), (602, -236, 8, Plum) }.Select(it => Loose(it.Item1, it.Item2, it.Item3, it.Item4)),
        SpotsOfSun(),
    ];

    static SceneObject Loose(float x, float y, float degrees, SKColor colour) =>
        new Prop(Pen.Draw(pen => pen.At(0, 0, 1, () => { Pictures.Pencil.Draw(pen.Canvas); Tinted.Draw(pen, Pictures.PencilPaint, colour); }, degrees)), at: (x, y));

    /// <summary>An animal of the week goes round the book, and sometimes stands and looks.</summary>
    public static SceneObject Visitor()
    {
        Animal animal = StoryLook.Now.Animals.FirstOrDefault() ?? Animals.Ant;
        const float High = 84;
        float scale = High / animal.Standing.Bounds.Height;
        return new SceneObject("Visitor", at: (-Column, -330))
        {
            new SplineFollower(new Spline([new(-Column, -420), new(-Column, 430), new(Column, 430), new(Column, -420), new(0, -460)], closed: true), speed: 46) { Again = true },
            new SceneObject("Look", scale: scale) { new AnimalView(animal) },
        };
    }

    /// <summary>They find their way through the leaves, and wander.</summary>
    public static SceneObject SpotsOfSun() => new("Spots of sun")
    {
        new[] { new Vector2(-590, 150), new(-520, -60), new(575, 120), new(520, -90) }.Select((place, i) => Spot(place, i)),
    };

    static SceneObject Spot(Vector2 place, int number) => new Prop(Pictures.SpotOfSun, at: (place.X, place.Y), scale: 0.7f + number % 3 * 0.25f) { new Sway(9, 3 + number) };
}
