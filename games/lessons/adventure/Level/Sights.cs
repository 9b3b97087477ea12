/*
 * Turns the words of a level file into scene objects for looks. Make splits off a size at the end
 * of the words, then looks the name up among the animals and after that in the scenery; a name in
 * neither table is a FormatException. Scenery becomes one still picture, drawn at its first use
 * and shared from then on. An animal goes to Living, which puts together its movement, its view
 * and, if it has a call, a box that sets off the sound.
 */
using System.Collections.Concurrent;
using System.Globalization;

namespace Brotevo;

/// <summary>
/// All that can stand in a level for its looks, by the names that the files use: scenery, things, animals that live and people
/// who wave. A new one is a line here.
/// </summary>
static class Sights
{
    /// <summary>
    /// The keys are the exact words of the files, spaces and small letters included. The values
    /// only describe how to draw, so filling the table draws nothing; Make runs one when its name
    /// is first asked for.
    /// </summary>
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
        ["vine"] = pen => Growth.Vine(pen, Olive),
        ["lily"] = pen => Growth.Lily(pen, Coral),
        ["seaweed"] = pen => Growth.Seaweed(pen, Mix(Olive, Lake, 0.3f)),
        ["reef"] = pen => Growth.Reef(pen, Mix(Coral, Lake, 0.15f)),
        ["violet reef"] = pen => Growth.Reef(pen, Mix(Lilac, Lake, 0.1f)),
        ["flowers"] = pen =>
        {
            // This flower and the two beside it go into a single picture, so they are kept under
            // one name and grow together with the size in the file.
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
        ["rock"] = Things.Rock,
        ["log"] = Things.Log,
        ["signpost"] = Things.Signpost,
        ["campfire"] = Things.Campfire,
        ["barrel"] = Things.Barrel,
        ["rope"] = Things.Rope,
        ["anchor"] = Things.Anchor,
        ["fish basket"] = Things.FishBasket,
        ["fruit basket"] = Things.FruitBasket,
        ["stone jar"] = Things.StoneJar,
        ["sack"] = pen => Things.Sack(pen, Sun),
        ["cart"] = Things.Cart,
        ["gate"] = Things.Gate,
        ["ship"] = Things.Ship,
        ["boat"] = Things.Boat,
        ["shell"] = Things.Shell,
        ["chest"] = Things.TreasureChest,
        ["mushroom"] = Things.Mushroom,
        ["column"] = Things.Column,
        ["flag"] = pen => Things.Flag(pen, Coral),
    };

    /// <summary>
    /// Call is the name of a sound effect, which several animals may share, as the lamb, the ram
    /// and the goat share that of the sheep. An empty one means that the animal is silent and gets
    /// no "Ear" in Living.
    /// </summary>
    static readonly IReadOnlyDictionary<string, (Animal Animal, string Call)> animals = new Dictionary<string, (Animal Animal, string Call)>
    {
        ["sheep"] = (Animals.Sheep, "sheep"), ["lamb"] = (Animals.Lamb, "sheep"), ["ram"] = (Animals.Ram, "sheep"), ["goat"] = (Animals.Goat, "sheep"),
        ["cow"] = (Animals.Cow, "cow"), ["donkey"] = (Animals.Donkey, ""), ["camel"] = (Animals.Camel, ""), ["dog"] = (Animals.Dog, ""),
        ["cat"] = (Animals.Cat, ""), ["wolf"] = (Animals.Wolf, "wolf"), ["rabbit"] = (Animals.Rabbit, ""), ["hedgehog"] = (Animals.Hedgehog, ""),
        ["frog"] = (Animals.Frog, "frog"), ["hen"] = (Animals.HenWithChicks, ""), ["crab"] = (Animals.Crab, ""), ["tortoise"] = (Animals.Tortoise, ""),
        ["dove"] = (Animals.Dove, "dove"), ["sparrow"] = (Animals.Sparrow, "bird"), ["seagull"] = (Animals.Seagull, "bird"), ["stork"] = (Animals.Stork, ""),
        ["butterfly"] = (Animals.Butterfly, ""), ["blue butterfly"] = (Animals.BlueButterfly, ""), ["bee"] = (Animals.Bee, ""),
        ["orange fish"] = (Animals.OrangeFish, "bubbles"), ["blue fish"] = (Animals.BlueFish, "bubbles"), ["yellow fish"] = (Animals.YellowFish, "bubbles"),
        ["jellyfish"] = (Animals.Jellyfish, "bubbles"), ["octopus"] = (Animals.Octopus, "bubbles"), ["dolphin"] = (Animals.Dolphin, ""),
        ["whale"] = (Animals.Whale, ""), ["great fish"] = (Animals.GreatFish, ""), ["starfish"] = (Animals.Starfish, ""),
    };

    /// <summary>
    /// Finished pictures by name, for as long as the program runs. The size isn't part of the key,
    /// because it is applied to the scene object: "tree" and "tree 1.5" share one picture.
    /// </summary>
    static readonly ConcurrentDictionary<string, Picture> drawn = new();

    /// <summary>Puts something on a place of the level.</summary>
    /// <param name="words">A name, and its size if it isn't 1.</param>
    public static SceneObject Make(string words, Vector2 foot)
    {
        // The last word is taken for a size on trial. "fruit tree 1.5" gives "1.5", and the name
        // becomes "fruit tree"; in "fruit tree" the last word is no number, so the name stays
        // whole. Without a space LastIndexOf gives -1, and the trial word is the whole text.
        string size = words[(words.LastIndexOf(' ') + 1)..], name = words;
        // The invariant culture reads "1.5" alike in all countries. A failed TryParse leaves 0 in
        // times, which would make the thing vanish, hence the 1 in the other branch.
        if (float.TryParse(size, CultureInfo.InvariantCulture, out float times)) name = words[..^size.Length].Trim();
        else times = 1;
        if (animals.TryGetValue(name, out var animal)) return Living(name, animal.Animal, animal.Call, foot, times);
        if (!scenery.TryGetValue(name, out Action<Pen>? draw)) throw new FormatException($"Nothing is called \"{name}\" in Level/Sights.cs");
        Picture picture = drawn.GetOrAdd(name, _ => Pen.Draw(draw));
        // Order -6 puts scenery behind the animals, which stand at -4.
        return new SceneObject(name, foot, times * LevelScene.Pixel, order: -6) { new Image(picture) };
    }

    /// <summary>What has wings or fins goes round in the air or water; the others walk to and fro. They call when Kiro comes near.</summary>
    static SceneObject Living(string name, Animal animal, string call, Vector2 foot, float times)
    {
        // The kinds of animal decide how it moves, and rests is asked first below. What is in
        // neither list, such as a bird, a butterfly or a dolphin, gets the wide round in both
        // directions. A new kind that should walk has to be added here.
        bool walks = animal is Beast or Brood or Crab or Tortoise or Frog, rests = animal is Starfish or GreatFish;
        Oscilate way = rests ? new Oscilate { Vertical = 0.15f, Frequency = 0.8f }
            : walks ? new Oscilate { Horizontal = 1.1f, Frequency = 0.45f, m_randomOffset = true }
            : new Oscilate { Horizontal = 2.2f, Vertical = 0.5f, Frequency = 0.7f, m_randomOffset = true };
        // The size lies on this child only. The parent carries the movement and the "Ear", so a
        // larger animal neither goes further nor is heard from further away.
        var look = new SceneObject("Look", scale: times * LevelScene.Pixel * (walks ? 0.9f : 0.8f)) { new AnimalView(animal) };
        var living = new SceneObject(name, foot, order: -4, layer: Layers.Still) { way, look };
        if (call != "") living.Add(new SceneObject("Ear", layer: Layers.Still) { new Engine.Physics.BoxCollider(new Vector2(2, 2)), new Triggersound { m_birdsSong = Sounds.Effect(call) } });
        return living;
    }
}
