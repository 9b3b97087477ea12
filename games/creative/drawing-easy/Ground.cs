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

    /// <summary>Where the story begins, and in two corners another place of it.</summary>
    public static Picture OfTheWeek()
    {
        Soil[] found = [.. ThemeBook.Now.Film.Scenes.Select(scene => soils.GetValueOrDefault(scene.Place, Soil.Grass)).Distinct()];
        Soil main = found[0], other = found[^1];
        return Above.Ground(16, 9, (x, y) => (x < 8 ? y < 3 : y > 5) ? other : main);
    }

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
