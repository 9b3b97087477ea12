namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>The meadow on the mountain; over its edge one sees the lake and a town.</summary>
static class Mountainside
{
    static readonly Picture Stalks = Pen.Draw(pen =>
    {
        SKColor near = Mix(Cypress, Night, 0.45f);
        for (int i = 0; i < 11; i++)
        {
            float x = i * 17 - 70, high = 190 + i * 83 % 130, lean = i * 29 % 90 - 20;
            pen.Mark(Shape.Limb(x, 20, x + lean * 0.2f, -high * 0.6f, x + lean, -high, 17, 2), Mix(near, Olive, i % 3 * 0.16f));
            if (i % 3 == 1) pen.Mark(Shape.Oval(x + lean, -high - 16, 8, 24), Mix(near, Clay, 0.5f));
        }
    });

    public static SceneObject View() => new("Mountainside") { new Prop(Pictures.Sky), new Prop(Pictures.Lake), new Prop(Pictures.Mountain) };

    /// <summary>Grass close in front of us, in a lower corner.</summary>
    public static SceneObject Grass(int side) => new Prop(Stalks, at: Place.Bottom(0) with { Anchor = new(side, -1) }, scale: 0.55f) { new Sway(3, 3.1f) };
}
