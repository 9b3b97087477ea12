namespace Kelmo.Games.DeusDesconhecido1;

/// <summary>How the game ends: the mosaics hang in a hall, and Paul tells who made all that is in them. Cat and owl have come out to listen.</summary>
static class LastPicture
{
    const float Size = 0.36f, WallAt = 14, Apart = 44, Back = -236, Front = -338, OnFrame = 98;

    /// <summary>Cat and owl are no longer in their pictures.</summary>
    static readonly Mosaic[] listening = [Mosaic.All[0], Mosaic.All[2]];

    static readonly Picture hall = Land.Wide(land =>
    {
        SKColor marble = Mix(Milk, Sky, 0.35f);
        land.Wall(marble);
        land.Slabs(500, Mix(Sky, Lake, 0.2f));
        land.Put(pen => Furniture.Pillar(pen, Mix(marble, Lilac, 0.3f)), (18, 520, 1), (1262, 520, 1));
        land.Grain(0.6f);
    });

    public static void Build(Scene scene)
    {
        scene.Add(new Prop(hall));
        float left = -(Mosaic.All.Sum(WidthOf) + (Mosaic.All.Count - 1) * Apart) / 2;
        foreach (Mosaic mosaic in Mosaic.All)
        {
            scene.Add(new SceneObject("Mosaic", at: (left + WidthOf(mosaic) / 2, WallAt), Size)
            {
                new Prop(Pictures.FrameOf(mosaic)), new Prop(listening.Contains(mosaic) ? mosaic.Empty : mosaic.Whole),
            });
            left += WidthOf(mosaic) + Apart;
        }
        scene.Add(
            Listens(Cast.Damaris, (-262, Back), 0.95f, Gesture.Wave), Listens(Cast.Dionysius, (236, Back), 0.95f, Gesture.Think),
            new Person(Cast.Paul, at: (0, Back - 24), scale: 1.18f, Gesture.Welcome),
            Listens(Cast.Thinker, (-440, Front), 1.4f, Gesture.Sit),
            Listens(Cast.Children[1], (-176, Front), 1.35f, Gesture.Sit), Listens(Cast.Children[2], (390, Front), 1.35f, Gesture.Cheer),
            Animal(Animals.Cat, (110, Front), 1.25f), Animal(Animals.Owl, (520, OnFrame), 0.72f));
    }

    static float WidthOf(Mosaic mosaic) => mosaic.Columns * Mosaic.Side * Size;

    static Person Listens(Figure figure, Place at, float scale, Gesture gesture) => new(figure with { Mood = Mood.Happy }, at, scale, gesture);

    static SceneObject Animal(Animal animal, Place at, float scale) => new("Animal", at, scale) { new AnimalView(animal) };
}
