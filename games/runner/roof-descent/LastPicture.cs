namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>From the floor one looks up through the whole house to a square of sky, and there are four faces. He waves his mat to them.</summary>
static class LastPicture
{
    static readonly Picture shaft = Land.Wide(land =>
    {
        SKColor wood = Mix(Clay, Chestnut, 0.3f);
        land.Pen.Mark(Shape.Box(-2, -2, 1284, 724, 0), Mix(wood, Linen, 0.1f));
        for (int i = 0; i < 5; i++)
        {
            float size = 1 - i * 0.17f, x = 640 - 700 * size, y = 250 - 480 * size;
            land.Pen.Mark(Shape.Box(x, y, 1400 * size, 960 * size, 12), Mix(Mix(wood, Chestnut, 0.4f - i * 0.1f), Linen, i * 0.13f));
            land.Pen.Mark(Shape.Box(x + 26, y + 26, 1400 * size - 52, 960 * size - 52, 10), Mix(Mix(Sand, Clay, 0.5f - i * 0.1f), Linen, i * 0.1f));
        }
        SKPath hole = Shape.Box(440, 110, 400, 280, 10);
        land.Pen.Gradient(hole, 110, 390, Pal.Sky, Mix(Pal.Sky, Milk, 0.6f));
        land.Grain();
    });

    public static void Build(Scene scene) => scene.Add(View());

    public static SceneObject View() => new("Looking up")
    {
        new Prop(shaft),
        new Person(Cast.Jesus, at: (-250, -330), scale: 1.5f, Gesture.Welcome),
        new Person(Cast.ParalyticHealed, at: (60, -330), scale: 1.5f, Gesture.Wave),
    };
}
