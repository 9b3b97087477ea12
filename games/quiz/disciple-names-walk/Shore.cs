namespace Kelmo.Games.DiscipulosDeJesusEigthNine;

/// <summary>The path round the lake, without an end: the lake behind it, reeds and boats in front.</summary>
static class Shore
{
    /// <summary>Where feet are.</summary>
    public const float Ground = -130;

    const float Long = 2048;

    static readonly SKColor sand = Mix(Sand, Linen, 0.35f), grass = Mix(Meadow, Mint, 0.25f), water = Mix(Sky, Lake, 0.35f);

    static readonly Vista lake = new(
        Land.Wide(land =>
        {
            land.Sky(Mix(Sky, Lilac, 0.25f), Mix(Sky, Milk, 0.45f), Mix(Rose, Milk, 0.6f), Mix(Sun, Milk, 0.7f));
            land.Sun(960, 250, 62, Mix(Sun, Milk, 0.2f));
            land.Clouds(Mix(Rose, Milk, 0.7f), (330, 150, 1), (700, 110, 0.7f));
            land.Hill(Mix(Lilac, Sky, 0.45f), 300, 270, 300, 330, 340, 300, 270, 300);
            land.Water(352, Mix(Sky, Milk, 0.6f), Mix(Sky, Lake, 0.2f), water);
            land.Glitter(960, 356, 520, Mix(Sun, Milk, 0.5f));
            land.Grain();
        }),
        Land.Strip(land => land.Put(Buildings.Sail, Mix(Coral, Linen, 0.3f), (300, 396, 0.5f), (980, 384, -0.4f)), Long),
        Land.Strip(land => land.Put(Buildings.Sail, Mix(Clay, Linen, 0.2f), (700, 424, -0.8f), (1600, 418, 0.75f)), Long),
        Land.Strip(land =>
        {
            land.Hill(Mix(grass, Lake, 0.18f), 470, 452, 480, 470, 456, 480, 462, 474);
            land.Put(Growth.Reed, Mix(Olive, Lake, 0.2f), (180, 476, 0.8f), (214, 480, 0.6f), (1120, 474, 0.8f), (1160, 478, -0.7f), (1830, 474, 0.7f));
            land.Grain();
        }, Long));

    static readonly Picture
        /// <summary>What one walks on: grass, the path, and the sand where the letters lie.</summary>
        path = Land.Strip(land =>
        {
            land.Hill(grass, 458, 448, 462, 452, 464, 450, 460, 454);
            land.Put(Growth.Bush, Mix(Olive, Meadow, 0.35f), (520, 470, 0.8f), (1390, 466, 0.7f));
            land.Put(Growth.Flower, Coral, (90, 476, 0.8f), (760, 474, 0.7f), (1610, 476, 0.8f));
            land.Put(Growth.Flower, Milk, (240, 478, 0.7f), (1010, 476, 0.8f), (1830, 476, 0.7f));
            land.Hill(sand, 484, 478, 486, 480, 488, 480, 484, 478);
            land.Hill(Mix(sand, Milk, 0.35f), 508, 502, 510, 504, 512, 504, 508, 502);
            land.Hill(Mix(sand, Straw, 0.25f), 574, 568, 578, 570, 580, 572, 576, 568);
            land.Stones(Mix(sand, Clay, 0.2f), (130, 600, 1), (690, 690, 1.2f), (1180, 606, 0.9f), (1720, 700, 1.1f));
            land.Put(Growth.Tuft, Mix(Olive, Meadow, 0.4f), (330, 592, 1), (900, 598, 0.9f), (1500, 590, 1.1f), (1960, 600, 0.9f));
            land.Grain();
        }, Long),
        reeds = Pen.Draw(pen => Front.Reeds.Draw(pen)),
        /// <summary>Pulled up on the sand, with the oar and the night's catch in it.</summary>
        boat = Pen.Draw(pen => Things.Boat(pen, sail: false, crew: () =>
        {
            pen.At(-56, -78, 0.62f, () => pen.Inside(Shape.Box(-90, -82, 180, 140, 0), () => Things.FullNet(pen)), -8);      // it doesn't hang here: no rope
            pen.At(56, -62, 0.8f, () => Things.Oar(pen), 62);
        }));

    /// <summary>All of it in one small picture, for the pages that explain.</summary>
    public static readonly Picture Still = Pen.Draw(pen =>
    {
        lake.Sky.Draw(pen.Canvas);
        lake.Near.Draw(pen.Canvas);
        path.Draw(pen.Canvas);
    }, SkiaSharp.SKRect.Create(-640, -360, 1280, 720));

    /// <param name="mist">How much still lies over the water, from 0 to 1.</param>
    /// <param name="passes">Whether boats may pass in front: where somebody stands they would hide him.</param>
    public static IEnumerable<SceneObject> Build(Func<float> mist, Func<bool> passes)
    {
        var veil = new SceneObject("Mist", order: -500) { new Parallax(0.9f), new EndlessRow(900), Bank(0), Bank(1), Bank(2) };
        veil.Add(new EachFrame(() => veil.Alpha = mist()));
        var boats = new SceneObject("Boats") { new Parallax(-0.5f, 1), new EndlessRow(1900), Ashore(950), Ashore(2850) };
        float sunk = passes() ? 0 : 1;
        var front = new SceneObject("In front", order: 901) { boats };
        front.Add(new EachFrame(() => front.Y = -420 * Ease.InOutQuad(sunk = Smooth.Towards(sunk, passes() ? 0 : 1, Time.Delta * 1.4f))));
        return
        [
            new Panorama(lake), veil,
            new SceneObject("Path", order: -400) { new EndlessRow(Long), new Prop(path), new Prop(path, at: (Long, 0)) },
            front, new SceneObject("Reeds", order: 900) { new Parallax(1), Reeds(-1), Reeds(1) },
        ];
    }

    static SceneObject Bank(int i) => new("Bank", at: (i * 900, -6 - i % 2 * 30))
    {
        new Prop(Pictures.Mist) { new Swing { Horizontal = 40, Frequency = 0.3f, Offset = i * 2 } },
    };

    static SceneObject Ashore(float x) => new("Place", at: (x, -372)) { new Prop(boat, scale: 2) { new Sway(1.2f, 3) } };

    /// <summary>Just their tips look into the picture.</summary>
    static Prop Reeds(int side) => new(reeds, at: side < 0 ? Place.BottomLeft(-180, -200) : Place.BottomRight(-180, -200), flip: side > 0)
    {
        new Sway(1.5f, 3.2f),
    };
}
