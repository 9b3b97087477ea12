using System.Collections.Concurrent;
using System.Globalization;
using Kelmo.Films;

namespace Kelmo.Games.Generics;

/// <summary>
/// What stands in a level for its looks: pale scenery from the table here, and everything else that the art kit knows by name:
/// things, animals that live, and people who watch the hero run by.
/// <code>scene.Add(sights.Make("olive tree 1.5", foot))</code>
/// </summary>
public sealed class Sights
{
    static readonly IReadOnlyDictionary<string, Action<Pen>> scenery = new Dictionary<string, Action<Pen>>
    {
        ["tree"] = pen => Growth.Tree(pen, Olive),
        ["fruit tree"] = pen => Growth.FruitTree(pen, Olive, Coral),
        ["olive tree"] = pen => Growth.OliveTree(pen, Olive),
        ["cypress"] = pen => Growth.Cypress(pen, Cypress),
        ["palm"] = pen => Growth.Palm(pen, Olive),
        ["acacia"] = pen => Growth.Acacia(pen, Olive),
        ["bush"] = pen => Growth.Bush(pen, Olive),
        ["reeds"] = pen => Growth.Reed(pen, Olive),
        ["wheat"] = pen => Growth.Wheat(pen, Sun),
        ["vineyard"] = pen => Growth.Vine(pen, Olive),
        ["seaweed"] = pen => Growth.Seaweed(pen, Mix(Olive, Lake, 0.3f)),
        ["reef"] = pen => Growth.Reef(pen, Mix(Coral, Lake, 0.15f)),
        ["violet reef"] = pen => Growth.Reef(pen, Mix(Lilac, Lake, 0.1f)),
        ["flowers"] = pen =>
        {
            Growth.Flower(pen, Coral);
            pen.At(-22, 0, 0.8f, () => Growth.Flower(pen, Milk));
            pen.At(24, 0, 0.9f, () => Growth.Flower(pen, Lilac));
        },
        ["house"] = pen => Buildings.House(pen, Milk, Coral),
        ["yellow house"] = pen => Buildings.House(pen, Linen, Clay),
        ["tall house"] = pen => Buildings.TallHouse(pen, Linen, Brick),
        ["tower"] = pen => Buildings.Tower(pen, Linen),
        ["city gate"] = pen => Buildings.Gate(pen, Sand),
        ["temple"] = pen => Buildings.Temple(pen, Linen),
        ["step tower"] = pen => Buildings.StepTower(pen, Clay),
        ["tent"] = pen => Buildings.Tent(pen, Coral),
        ["stall"] = pen => Buildings.Stall(pen, Lake),
        ["well"] = pen => Buildings.Well(pen, Linen),
        ["fence"] = pen => Buildings.Fence(pen, Clay),
        ["sail"] = pen => Buildings.Sail(pen, Clay),
        ["radiance"] = Shining.Radiance,
        ["lamplight"] = pen => Shining.Glow(pen, 0, 130, [Clear(Pal.Sun, 0.55f), Clear(Pal.Sun, 0.25f), Clear(Pal.Sun, 0)]),
    };

    /// <summary>What is heard of an animal when somebody comes near.</summary>
    static readonly IReadOnlyDictionary<string, string> calls = new Dictionary<string, string>
    {
        ["Sheep"] = "sheep", ["Lamb"] = "sheep", ["Ram"] = "sheep", ["Goat"] = "sheep", ["Cow"] = "cow", ["Calf"] = "cow", ["Wolf"] = "wolf", ["Lion"] = "lion",
        ["Frog"] = "frog", ["Dove"] = "dove", ["Sparrow"] = "bird", ["Seagull"] = "bird", ["Raven"] = "raven",
    };

    /// <summary>They are as bright at night and in a storm.</summary>
    static readonly IReadOnlySet<string> shining = new HashSet<string>
    {
        "Lightning", "ThunderCloud", "Campfire", "Flames", "BurningBush", "OilLamp", "LampStand", "Candle", "GuidingStar", "radiance", "lamplight",
    };

    static readonly ConcurrentDictionary<string, Picture> drawn = new();

    const string Before = "front ", OfStone = "statue ";

    /// <summary>In places, half to each side of its sign: beside it stands the next one.</summary>
    const int WallWidth = 16;

    /// <summary>Lets an animal's call be heard when the hero comes near.</summary>
    public Action<SceneObject, AudioClip>? Calls { get; init; }

    /// <summary>Takes away what hides something in front of the hero, once he goes there.</summary>
    public Func<SceneObject, SceneObject> InFront { get; init; } = it => it;

    /// <summary>How wings and fins go round.</summary>
    public Func<Swing> Flight { get; init; } = () => new Swing();

    /// <summary>What the letters of a level mean, from its own notes: "// t = fruit tree 1.9".</summary>
    public static Dictionary<char, string> Legend(IEnumerable<string> lines) =>
        lines.Where(line => line.StartsWith("// ", StringComparison.Ordinal) && line.Length > 7 && line[4..7] == " = ").ToDictionary(line => line[3], line => line[7..].Trim());

    /// <summary>Puts something on a place of the level.</summary>
    /// <param name="words">
    /// A name, "crowd" for people who sit on the ground, or "water wall" for the water beside a dry way through it, "statue Thinker";
    /// and its size if it isn't 1, below 0 it looks to the other side. With "front" before it, it hides what is behind it until the
    /// hero goes there.
    /// </param>
    /// <param name="light">Lies on what doesn't live; people and animals can always be seen well.</param>
    public SceneObject Make(string words, Vector2 foot, Daylight light = Daylight.Noon)
    {
        if (words.StartsWith(Before, StringComparison.Ordinal)) return InFront(Make(words[Before.Length..], foot, light));
        string size = words[(words.LastIndexOf(' ') + 1)..], name = words;
        if (float.TryParse(size, CultureInfo.InvariantCulture, out float times)) name = words[..^size.Length].Trim();
        else times = 1;
        float scale = MathF.Abs(times) * LevelGround.Pixel;
        bool isMirrored = times < 0;
        if (name == "crowd") return Sitting(foot, scale, light);
        if (name == "water wall") return new SceneObject(name, foot, scale, order: -8) { new WaterWall(WallWidth * LevelGround.Place, 7.5f * LevelGround.Place, Swimmers((int)foot.X)) };
        if (Named.Animal(name) is Animal animal) return Living(name, animal, foot, scale, isMirrored);
        if (Named.Person(name) is Figure person)
            return new SceneObject(name, foot, scale * 0.95f, order: -5) { new FigureView(person, Gesture.Glad) { FacesLeft = !isMirrored } };
        Picture picture = drawn.GetOrAdd(name, Draw);
        return new SceneObject(name, foot, scale, order: scenery.ContainsKey(name) ? -6 : -5) { new Image(shining.Contains(name) ? picture : picture.In(light)) { Flip = isMirrored } };
    }

    /// <summary>Many people further off, in the haze of the land: among them the hero is found at once.</summary>
    static SceneObject Sitting(Vector2 foot, float scale, Daylight light)
    {
        const float Further = 0.85f;
        SKColor haze = light is Daylight.Noon or Daylight.Dawn ? Clear(Mix(Linen, Sky, 0.25f), 0.42f) : Clear(Mix(Heather, Cocoa, 0.4f), 0.5f);
        return new SceneObject("crowd", foot, scale * Further, order: -7) { new CrowdView(new Crowd(Seating.Slope, People: 5, First: (int)foot.X % 9) { Haze = haze }) };
    }

    static Picture Draw(string name)
    {
        if (scenery.TryGetValue(name, out Action<Pen>? draw)) return Pen.Draw(draw);
        if (!name.StartsWith(OfStone, StringComparison.Ordinal)) return Named.Picture(name);
        return Statue.Of(Named.Person(name[OfStone.Length..]) ?? throw new FormatException($"Nobody is called {name} in the art kit"));
    }

    /// <summary>Fish of rivers, and none so long that it sticks out at the wall's end.</summary>
    static Animal[] Swimmers(int luck)
    {
        Animal[] all = [Animals.BlueFish, Animals.YellowFish, Animals.OrangeFish, Animals.GreenFish];
        return [all[luck % 4], all[(luck + 1) % 4], all[(luck + 2) % 4]];
    }

    /// <summary>Four legs walk to and fro; wings and fins go round in the air or water.</summary>
    SceneObject Living(string name, Animal animal, Vector2 foot, float scale, bool facesLeft)
    {
        Swing way = animal switch
        {
            GreatFish or Whale => new Swing { Vertical = 0.2f, Frequency = 0.8f },
            Starfish or Snail or Caterpillar or Owl => new Swing(),
            Bird { Flies: true } or Butterfly or Bee or Dragonfly or Fish or Dolphin or Octopus => Flying(),
            _ => new Swing { Horizontal = 1.1f, Frequency = 0.45f, m_randomOffset = true },
        };
        var living = new SceneObject(name, foot, order: -4) { way, new SceneObject("Look", scale: scale * 0.9f) { new AnimalView(animal) { FacesLeft = facesLeft } } };
        if (calls.TryGetValue(name, out string? call)) Calls?.Invoke(living, Sounds.Effect(call));
        return living;
    }

    Swing Flying()
    {
        Swing way = Flight();
        (way.Horizontal, way.Vertical, way.Frequency, way.m_randomOffset) = (2.2f, 0.5f, 0.7f, true);
        return way;
    }
}
