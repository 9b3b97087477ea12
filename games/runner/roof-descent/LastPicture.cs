namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>From the floor one looks up through the whole house to a piece of sky, and there are four faces. He waves his mat to them.</summary>
static class LastPicture
{
    const float Middle = 640, Up = 290, SkyWide = 330, SkyHigh = 160;

    /// <summary>The holes in the floors, each smaller than the one below it, and lighter.</summary>
    static readonly Picture house = Land.Wide(land =>
    {
        SKColor[] walls = [Mix(Linen, Sand, 0.5f), Mix(Apricot, Linen, 0.5f), Mix(Lilac, Linen, 0.4f), Mix(Sand, Milk, 0.3f)];
        land.Pen.Mark(Shape.Box(-2, -2, 1284, 724, 0), Mix(Clay, Linen, 0.35f));
        for (int floor = 0; floor < walls.Length; floor++)
        {
            float wide = 620 - floor * 72, high = 420 - floor * 66;
            land.Pen.Mark(Hole(wide, high, 16), Mix(Clay, Chestnut, 0.5f - floor * 0.12f));
            land.Pen.Mark(Hole(wide - 20, high - 18, 12), walls[floor]);
            land.Pen.Mark(Hole(wide - 20, high - 18, 12).Minus(Hole(wide - 20, high - 18, 12).Move(16, 20)), Clear(Plum, 0.16f));
        }
        SKPath sky = Hole(SkyWide, SkyHigh, 10);
        land.Pen.Mark(Hole(348, 176, 12), Mix(Clay, Linen, 0.2f));
        land.Pen.Gradient(sky, 130, 450, Mix(Pal.Sky, Lake, 0.15f), Mix(Pal.Sky, Milk, 0.6f));
        land.Glow(Middle - 118, 560, 190, Sun, 0.6f);
        land.Rays(Middle, -260, 1100, 55, 125, 5, Milk);
        land.Grain();
    });

    public static void Build(Scene scene) => scene.Add(View());

    public static SceneObject View() => new("Looking up")
    {
        new Prop(house), new SceneObject("Hole", at: (0, 360 - Up)) { new Clip(2 * SkyWide, 2 * SkyHigh), Faces() },
        new Person(Cast.Jesus, at: (-118, -338), scale: 1.42f, Gesture.Welcome),
        new Person(Cast.ParalyticHealed, at: (136, -338), scale: 1.42f, Gesture.Wave, facesLeft: false),
    };

    /// <summary>They lean in from both sides, over the edge of the roof.</summary>
    static IEnumerable<SceneObject> Faces()
    {
        for (int i = 0; i < Cast.FourFriends.Count; i++)
        {
            float side = i < 2 ? -1 : 1;
            var face = new Prop((Cast.FourFriends[i] with { Mood = Mood.Laugh }).Portrait(), at: (side * 286, i % 2 == 0 ? 16 : -108), scale: 1.15f);
            face.Angle = side * 24;
            yield return face;
        }
    }

    static SKPath Hole(float wide, float high, float corners) => Shape.Box(Middle - wide, Up - high, 2 * wide, 2 * high, corners);
}
