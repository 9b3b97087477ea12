namespace Kelmo.Games.Semeador1;

/// <summary>Nuva under her balloons, as she flies in the game and hangs in the other pictures.</summary>
static class Flyer
{
    /// <summary>Of her figure, and of the balloons, in a world that counts in small units.</summary>
    const float Size = 1.38f * Ground.Pixel;

    /// <summary>Place and lean of each balloon, and where its string is held.</summary>
    static readonly (float X, float Y, float Lean, float Hand)[] places = [(-1.15f, 1.75f, 14, -0.75f), (1.15f, 1.75f, -14, 0.75f), (0, 2.15f, 0, 0)];

    const float HandsY = -0.2f, KnotY = -1.05f;

    static readonly Template[] scraps = [.. Pictures.Scraps.Select(scrap => Bursts.Of(9, 260, Ground.Pixel, scrap))];

    /// <summary>The hero of the game.</summary>
    public static SceneObject Nuva()
    {
        var view = new FigureView(Cast.Nuva, Pictures.Floats) { Also = [Gesture.Stagger, Gesture.Cheer] };
        SceneObject[] balloons = [.. places.Select((_, i) => Balloon(i))];
        var seeds = new SceneObject("Seeds", at: (0, Pictures.FeetY + 0.3f));
        return new SceneObject("Nuva", at: (0, OS1_NuvaMovement.m_minY))
        {
            new OS1_NuvaMovement { m_balloons = [.. balloons], m_seedSpawnPos = seeds, Look = view },
            balloons, Figure(view), seeds,
        };
    }

    /// <summary>Nuva below her balloons in units of the screen, for menu and explanations; she only sways.</summary>
    public static SceneObject Hanging(Place at, float scale) => new("Nuva", at, scale / Ground.Pixel)
    {
        new Sway(3, 2.6f),
        places.Select((it, i) => new SceneObject("Balloon", at: (it.X, it.Y)) { Look(i) }),
        Figure(new FigureView(Cast.Nuva, Pictures.Floats)),
    };

    static SceneObject Figure(FigureView view) => new("Figure", at: (0, Pictures.FeetY), scale: Size) { new SceneObject("Look") { view } };

    static SceneObject Balloon(int i) => new("Balloon", at: (places[i].X, places[i].Y))
    {
        new CircleCollider(0.68f) { IsSolid = false }, new OS1_BalloonBehaviour { Scraps = scraps[i] }, Look(i),
    };

    static SceneObject Look(int i)
    {
        var (x, y, lean, hand) = places[i];
        Picture cord = Pen.Draw(pen => pen.Stroke(Shape.Svg($"M{x * -0.22f * 72} {-KnotY * 72}L{(hand - x) * 72} {(y - HandsY) * 72}"), Cocoa, 3.6f));
        return new SceneObject("Look", scale: Ground.Pixel)
        {
            new Prop(cord),
            new SceneObject("Skin") { new Sway(2, 1.9f), new Prop(Pictures.Balloons[i]) { Angle = lean } },
        };
    }
}
