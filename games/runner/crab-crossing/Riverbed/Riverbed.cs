namespace Kelmo.Games.RiverCrossing;

/// <summary>The dry bed of the river between two walls of water: one behind it, and the foot of one in front.</summary>
sealed class Riverbed : SceneObject
{
    const int InFront = 50;

    public Riverbed() : base("Riverbed") => Add(
    [
        new SceneObject("Sky", order: -70) { new Parallax(1), new Prop(Pictures.Sky) },
        new SceneObject("Gap", at: Place.Right(0), order: -45) { new Parallax(1), new Prop(Pictures.Gap) },
        Endless(Pictures.Wall, 0.6f, -60),
        new SceneObject("Tint", order: -41) { new Parallax(1), new Prop(Pictures.Tint) },
        Endless(Pictures.Film, 0.35f, -40),
        Endless(Pictures.Sand, 0, -30),
        Light(),
        Endless(Pictures.NearWater, -0.5f, InFront),
    ]);

    /// <summary>It swims with him inside the wall, and stops when he stops.</summary>
    public static SceneObject Friend(Place at) => new("Fish", at, scale: 1.3f, order: -50) { new AnimalView(Animals.OrangeFish), new Waving() };

    static SceneObject Endless(Picture strip, float share, int order)
    {
        float width = strip.Size.X - 2 * Land.Overlap;
        return new SceneObject("Layer", order: order) { new Parallax(share), new EndlessRow(width), new Prop(strip), new Prop(strip, at: (width, 0)) };
    }

    /// <summary>The sun comes through moving water, so its light dances.</summary>
    static SceneObject Light()
    {
        float time = 0;
        SceneObject light = Endless(Pictures.Light, 0, -29);
        light.Get<EndlessRow>().Speed = 16;
        light.Add(new EachFrame(() => light.Alpha = 0.75f + 0.25f * MathF.Sin((time += Time.Delta) * 1.7f)));
        return light;
    }

    /// <summary>Up and down on its way, not with the time.</summary>
    sealed class Waving : Component
    {
        float rest;

        protected override void OnCreated() => rest = Object.Y;

        protected override void OnFrame() => Object.Y = rest + 16 * MathF.Sin(Object.WorldPosition.X / 110);
    }
}
