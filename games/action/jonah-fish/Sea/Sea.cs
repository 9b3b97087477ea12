namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>Under the ship, which sails to the right: its keel is above, and a rock that comes along all the time.</summary>
static class Sea
{
    /// <summary>Of the screen, in one unit of the speeds.</summary>
    public const float Unit = 50;

    const float Beside = 200;

    static readonly Vista water = Vistas.UnderWater with
    {
        Sky = Land.Wide(land =>
        {
            DrawWater(land);
            land.Grain();
        }),
    };

    /// <summary>Open water over a sandy ground, for a screen in which nothing sails.</summary>
    public static readonly Picture Picture = Land.Wide(land =>
    {
        DrawWater(land);
        land.Hill(Mix(Lake, Denim, 0.3f), 520, 430, 540, 480, 560);
        land.Hill(Mix(Sand, Lake, 0.5f), 640, 600, 650, 620, 640);
        land.Put(Growth.Seaweed, Mix(Olive, Lake, 0.3f), (120, 640, 1.6f), (1180, 650, 1.8f), (330, 640, 1));
        land.Grain();
    });

    static readonly Picture keel = Pen.Draw(pen =>
    {
        SKColor wood = Mix(Clay, Lake, 0.2f);
        SKPath hull = Shape.Svg($"M-760 -40H760C720 60 560 104 300 112H-340C-560 108 -720 60 -760 -40Z");
        pen.Mark(hull, Mix(wood, Night, 0.25f));
        pen.Mark(hull.Move(0, -12), wood, hull);
        for (int i = 0; i < 3; i++) pen.Stroke(Shape.Arc(-760, -20 + i * 26, 0, 40 + i * 30, 760, -20 + i * 26), Mix(wood, Night, 0.18f), 5, hull);
        pen.Mark(Shape.Box(-420, 102, 800, 20, 10), Mix(wood, Night, 0.35f));
    });

    static readonly Front kelp = new(false,
        new Front.Part(0, 6, pen => pen.At(0, 0, 0.8f, () => Growth.Seaweed(pen, Mix(Cypress, Night, 0.25f))), Sway: 4),
        new Front.Part(70, 8, pen => pen.At(0, 0, 0.6f, () => Growth.Seaweed(pen, Mix(Cypress, Lake, 0.25f))), Sway: 5));

    /// <summary>Where fish come in, from lane to lane by turns from the right and from the left.</summary>
    public static SceneObject[] Entrances() =>
    [
        new("From the right", Place.Right(-Beside, 90)), new("From the left", Place.Left(-Beside, -35)),
        new("From the right", Place.Right(-Beside, -160)), new("From the left", Place.Left(-Beside, -280)),
    ];

    /// <summary>What moves with the view, behind the fish.</summary>
    public static SceneObject Ship(Rock rock, params SceneObject[] also) => new("Ship", order: -500)
    {
        new Parallax(1), also,
        Sunbeam(-330, wanders: 0.5f), Sunbeam(240, wanders: 0.37f),
        new SceneObject("Rock", at: (250, -372)) { rock },
        new Prop(keel, at: (0, 330)),
        new SceneObject("Bubbles", at: (0, -380)) { Bubbles() },
    };

    public static Panorama Water() => new(water);

    public static Foreground Kelp() => Foreground.Passing(900, Daylight.Noon, 1, kelp, kelp);

    public static Prop Still() => new(Picture, order: -1000);

    public static Particles Bubbles() => new(Pictures.Bubble)
    {
        Rate = 3, Seconds = 6, Speed = 130, Room = new(1200, 20), Direction = 90, Spread = 14, IsUnderWay = true,
    };

    /// <summary>Wanders with the waves. Turned, such large pictures would be slow where the processor draws them.</summary>
    static SceneObject Sunbeam(float x, float wanders) => new("Sunbeam", at: (x, -310), scale: 1.15f)
    {
        new Swing { Horizontal = 50, Frequency = wanders }, new Beam(),
    };

    static void DrawWater(Land land) => land.Backdrop(Mix(Sky, Milk, 0.55f), Mix(Sky, Mint, 0.3f), Mix(Lake, Sky, 0.6f), Mix(Lake, Sky, 0.25f));
}
