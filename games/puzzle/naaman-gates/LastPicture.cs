namespace Kelmo.Games.HistoriaNaama2;

/// <summary>The river cut open: Naaman comes up from his seventh dip with skin like a child's. The fish stare, and a duckling sits on his helmet.</summary>
static class LastPicture
{
    const float Surface = 424;

    static readonly Picture banks = Land.Wide(land =>
    {
        land.DaySky();
        land.Sun(1010, 100, 46);
        land.Clouds(Milk, (240, 110, 0.8f), (760, 70, 0.6f));
        land.Hill(Mix(Lilac, Sky, 0.4f), 350, 320, 360, 340, 310, 350);
        land.Pen.Gradient(Shape.Box(0, Surface, 1280, 400, 0), Surface, 720, Mix(Sky, Milk, 0.3f), Mix(Sky, Lake, 0.5f), Mix(Lake, Denim, 0.5f));
        land.Rays(640, 250, 560, 62, 118, 5, Milk);
        foreach (bool atRight in new[] { false, true }) land.Pen.At(atRight ? 1280 : 0, 0, 1, () =>
        {
            SKPath bank = Shape.Round(30, -40, 400, 216, 400, 250, 480, 290, 600, 420, 660, 460, 760, -40, 760);
            land.Pen.Gradient(bank, 400, 720, Mix(Sand, Rose, 0.3f), Mix(Clay, Plum, 0.4f));
            land.Pen.Mark(Shape.Box(-40, 392, 268, 26, 12), Mix(Meadow, Olive, 0.2f));
            for (int i = 0; i < 7; i++) land.Pen.Mark(Shape.Oval(30 + i * 61 % 190, 460 + i * 37, 17, 11), Clear(Linen, 0.4f));
        }, flip: atRight);
        land.Pen.Gradient(Shape.Round(60, -60, 690, 300, 660, 700, 676, 1000, 655, 1340, 690, 1340, 800, -60, 800), 650, 720, Mix(Sand, Lake, 0.25f), Mix(Sand, Lake, 0.5f));
        land.Grain();
    });

    static readonly Picture water = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Svg($"M-420 0Q-380 -12 -340 0T-260 0T-180 0T-100 0T-20 0T60 0T140 0T220 0T300 0T380 0L400 330H-400Z"), Clear(Mix(Sky, Lake, 0.45f), 0.4f));
        foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Curve(side * 70, 4, side * 130, 14, side * 200, 2), Clear(Milk, 0.9f), 8);
    }), duckling = Animals.Chick.Standing;

    public static void Build(Scene scene) => scene.Add(
        new Prop(banks),
        new Person(Cast.Kiro, at: (-520, -44), scale: 1.25f, Gesture.Cheer), new Person(Cast.ServantGirl, at: (520, -44), scale: 1.3f, Gesture.Cheer),
        new SceneObject("Naaman", at: (0, -336))
        {
            new Swing { Vertical = 12, Frequency = 1.2f }, new Person(Cast.NaamanHealed, scale: 2.15f, gesture: Gesture.Cheer), new Prop(duckling, at: (14, 442), scale: 1.15f),
        },
        new Prop(water, at: (0, 360 - Surface)),
        Fish(Animals.OrangeFish, (-250, -150), 1.1f, facesLeft: false), Fish(Animals.BlueFish, (-180, -262), 0.8f, facesLeft: false),
        Fish(Animals.YellowFish, (235, -140), 0.9f, facesLeft: true), Fish(Animals.GreenFish, (210, -250), 1.1f, facesLeft: true));

    static SceneObject Fish(Animal fish, Place at, float scale, bool facesLeft) => new("Fish", at, scale)
    {
        new Swing { Vertical = 6, Frequency = 0.8f + scale }, new SceneObject("Look") { new AnimalView(fish) { FacesLeft = facesLeft } },
    };
}
