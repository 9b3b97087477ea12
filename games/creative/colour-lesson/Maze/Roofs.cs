namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>What lies and sits on the awnings between the lanes of a maze. Nobody can reach it.</summary>
static class Roofs
{
    const int Seldom = 5;

    const float High = 0.08f;

    static readonly Picture jar = Pen.Draw(pen => Things.Jar(pen, Clay));

    public static SceneObject Of(LevelMap map)
    {
        Func<SceneObject>[] things =
        [
            () => new SceneObject("Cat", scale: 0.66f) { new AnimalView(Animals.Cat with { Does = Doing.Sleep }) },
            () => new Prop(Wet(Dye.Yellow), scale: 0.54f),
            () => new SceneObject("Dove", scale: 0.7f) { new AnimalView(Animals.Dove) },
            () => new Prop(jar, scale: 0.54f),
            () => new Prop(Wet(Dye.Red), scale: 0.54f),
        ];
        var roofs = new SceneObject("On the awnings");
        int next = 0;
        foreach (var (x, y, _) in map.Signs.Where(it => it.Sign == '#' && (it.X + 2 * it.Y) % Seldom == 0 && IsBroad(map, it.X, it.Y)))
        {
            Vector2 middle = Field.Middle(x, y);
            int order = Field.OrderAt(middle.Y - (map[x, y - 1] == '#' ? 1.1f : 0.7f));         // the cloth of the next row reaches up here, and Kiro's head too
            roofs.Add(new SceneObject("Roof", middle + new Vector2(0, High), scale: Field.Pixel, order: order) { things[next++ % things.Length]() });
        }
        return roofs;
    }

    /// <summary>Cloth on both sides, and below it no door, whose sign would be there.</summary>
    static bool IsBroad(LevelMap map, int x, int y) => map[x - 1, y] == '#' && map[x + 1, y] == '#' && map[x, y - 1] is not ('A' or 'B' or 'C');

    /// <summary>A heap of cloth that waits for the line.</summary>
    static Picture Wet(int dye) => Pen.Draw(pen =>
    {
        SKColor colour = Mix(Dye.All[dye].Colour, Milk, 0.45f);
        foreach (var (y, half) in new[] { (0f, 62f), (-24, 54), (-48, 46) }) pen.Fill(Shape.Box(-half, y - 26, 2 * half, 28, 13), y == -24 ? Linen : colour, 5);
    });
}
