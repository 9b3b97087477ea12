namespace TransformaAguaEmVinho;

/// <summary>What stands and moves in the cellar.</summary>
static class Cellar
{
    static readonly Figure[] guests = [Cast.Bride, Cast.Groom, Cast.FeastGuests[0], Cast.Children[1], Cast.FeastGuests[3]];

    /// <summary>Low under the ceiling: one sees only the guests' bare legs. With each full jar they dance faster.</summary>
    public static SceneObject Window(Func<int> fullJars)
    {
        FigureView[] dancers = [.. guests.Select(guest => new FigureView(guest with { InRight = null, InLeft = null, Wear = Wear.Tunic, Cloak = null }, Gesture.Walk))];
        var feet = dancers.Select((view, i) => new SceneObject("Feet", at: (i * 96 - 192, -40), scale: 1.3f) { view }).ToArray();
        float time = 0;
        return new SceneObject("Window", at: (-36, 298))
        {
            new SceneWindow(480, 96, [new Prop(Pictures.Yard), .. feet]),
            new EachFrame(Dance),
        };

        void Dance()
        {
            float pace = 0.45f + 0.28f * fullJars();
            time += Time.Delta * pace;
            for (int i = 0; i < feet.Length; i++)
            {
                dancers[i].Haste = pace;
                feet[i].Nudge = new Vector2(0, 9 * MathF.Abs(MathF.Sin((time + i * 0.23f) * 5)));
            }
        }
    }

    public static SceneObject Lamp() => new("Lamp", at: (-322, 330)) { new Prop(Pictures.Lamp), new Sway(3, 3.4f) };

    /// <summary>The six jars of the feast, one filled in each level, those in front first.</summary>
    public static SceneObject Jars() => new("Jars")
    {
        Enumerable.Range(0, AV_Manager.ALL_LEVELS).Select(i =>
        {
            var water = new Prop(Pictures.JarWater, active: false);
            return new SceneObject("Small jar", at: (i % 3 * 104 - 578 + i / 3 * 22, i / 3 * -66 - 276), scale: 1.16f) { new AV_PotBehaviour((i + 3) % AV_Manager.ALL_LEVELS + 1, water), new Prop(Pictures.Jar), water };
        }),
    };

    public static SceneObject Barrels() => new("Barrels", order: 1) { new Prop(Pictures.Barrel, at: (462, -530), scale: 1), new Prop(Pictures.Barrel, at: (610, -500), scale: 1.15f) };
}
