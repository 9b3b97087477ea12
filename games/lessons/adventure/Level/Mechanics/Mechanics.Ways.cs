namespace Brotevo;

// What carries Kiro from one place to another.
static partial class Mechanics
{
    static readonly Picture raft = Pen.Draw(DrawRaft), basket = Pen.Draw(DrawBasket), rung = Pen.Draw(DrawRung),
        vine = Pen.Draw(pen => Things.ClimbingVine(pen, 4)), wheel = Pen.Draw(Things.FerrisWheel),
        plank = Pen.Draw(pen => pen.Fill(Shape.Box(-140, -13, 280, 26, 10), Coral, 4)),
        stand = Pen.Draw(pen => pen.Fill(Shape.Round(7, -34, 0, 0, -52, 34, 0), Lake, 5)),
        seat = Pen.Draw(pen => pen.Fill(Shape.Box(-52, -12, 104, 24, 10), Straw, 4));

    static SceneObject Raft(Spot spot) => Ferry(spot, raft, order: -1, speed: 3);

    /// <summary>Kiro stands in it. Its way is long.</summary>
    static SceneObject BasketBoat(Spot spot) => Ferry(spot, basket, order: 1, speed: 4);

    /// <summary>Floats from its sign to the next "raft end" in the row; both stand on the water.</summary>
    static SceneObject Ferry(Spot spot, Picture look, int order, float speed)
    {
        const float Half = 1.25f, Deep = 0.2f;
        int end = spot.X + 1;
        while (spot.Map[end, spot.Y] is Sign.Air or '*') end++;
        SceneObject from = new("From", at: (spot.X + Half, spot.Y - Deep)), to = new("To", at: (end + 1 - Half, spot.Y - Deep));
        var cabin = new SceneObject("Raft", at: from.Position, layer: Layers.Ground)
        {
            new BoxCollider(new Vector2(2 * Half, 2 * Deep)),
            new SceneObject("Look", scale: Pixel, order: order) { new Image(look) },
            Seat(spot, new Vector2(0, 2 * Deep), 2 * Half),
        };
        var way = new CableWayMovement { Cabin = cabin, InitialPosition = from, FinalPosition = to, Enabled = false };
        return new SceneObject("Ferry")
        {
            from, to, cabin, way, new GoesWithKiro { way = way, kiro = spot.Kiro, Speed = speed }, new HoldsKiro(cabin, Half, high: Deep, spot.Kiro, to),
        };
    }

    /// <summary>Who stands here is taken along.</summary>
    static SceneObject Seat(Spot spot, Vector2 at, float width) => new("Top", at, layer: Layers.Still)
    {
        new BoxCollider(new Vector2(width, 0.3f)),
        new AttatchToPlataform { Target = spot.Kiro, Root = spot.World },
    };

    /// <summary>As high as there are signs above each other. The view stays as it is: another size would be painted anew.</summary>
    static SceneObject Ladder(Spot spot)
    {
        int high = 1;
        while (spot.Map[spot.X, spot.Y + high] == spot.Map[spot.X, spot.Y]) high++;
        BoxCollider up = new(new Vector2(0.3f, 1), new Vector2(0, 0.5f)), down = new(new Vector2(0.3f, 1), new Vector2(0, 0.5f));
        var ladder = new LadderMovement
        {
            UpCollider = up, DownCollider = down, RightExit = true, m_climbingView = Camera.HalfHeight, m_walkingView = Camera.HalfHeight,
        };
        return new SceneObject("Ladder", spot.Foot)
        {
            ladder,
            new SceneObject("Foot", layer: Layers.Still) { up, new TriggerEventCollider { OnTrigger = ladder.TriggerUpMovement } },
            new SceneObject("Head", at: (0, high + 0.05f), layer: Layers.Still) { down, new TriggerEventCollider { OnTrigger = ladder.TriggerDownMovement } },
            Enumerable.Range(0, high).Select(i => new Prop(rung, at: (0, i), scale: Pixel, order: -3)),
        };
    }

    /// <summary>Hangs down from its sign.</summary>
    static SceneObject Vine(Spot spot)
    {
        BoxCollider left = new(new Vector2(0.3f, 3)), right = new(new Vector2(0.3f, 3));
        var force = new Vector2(8, 24);                               // half of it makes up for the weight that he has gained meanwhile
        var swing = new CipoMovement { Force = force, LeftCollider = left, RightCollider = right, CipoEffect = dust };
        return new SceneObject("Vine", spot.Foot)
        {
            swing,
            new SceneObject("Look", scale: Pixel, order: -1) { new Image(vine), new Sway(3, 3) },
            new SceneObject("Left", at: (-0.4f, -2), layer: Layers.Still) { left, new TriggerEventCollider { OnTrigger = swing.TriggerLeftJump } },
            new SceneObject("Right", at: (0.4f, -2), layer: Layers.Still) { right, new TriggerEventCollider { OnTrigger = swing.TriggerRightJump } },
        };
    }

    static SceneObject Seesaw(Spot spot)
    {
        var board = new SceneObject("Plank", at: (0, 0.75f), layer: Layers.Ground)
        {
            new BoxCollider(new Vector2(4, 0.3f)), new SceneObject("Look", scale: Pixel, order: -1) { new Image(plank) },
        };
        BoxCollider left = new(new Vector2(1.6f, 1)), right = new(new Vector2(1.6f, 1));
        var seesaw = new SeesawMovement { Ground = board, LeftCollider = left, RightCollider = right };
        return new SceneObject("Seesaw", spot.Foot)
        {
            seesaw,
            new SceneObject("Stand", scale: Pixel, order: -2) { new Image(stand) },
            board,
            new SceneObject("Left", at: (-1.2f, 1.6f), layer: Layers.Still)
            {
                left, new TriggerEventCollider { OnTrigger = seesaw.OnTriggerLeft, OnExit = seesaw.OnExit },
            },
            new SceneObject("Right", at: (1.2f, 1.6f), layer: Layers.Still)
            {
                right, new TriggerEventCollider { OnTrigger = seesaw.OnTriggerRight, OnExit = seesaw.OnExit },
            },
        };
    }

    /// <summary>Turns around the place four above its sign.</summary>
    static SceneObject Wheel(Spot spot)
    {
        const float Radius = 2.8f;
        const int Seats = 4;
        var turning = new SceneObject("Wheel", order: -3) { new SceneObject("Look", scale: Radius / 150) { new Image(wheel) } };
        FerrisWheelArm[] arms = [.. Enumerable.Range(0, Seats).Select(i => new FerrisWheelArm
        {
            ArmWheel = turning,
            Pivot = new SceneObject("Pivot", at: Radius * new Vector2(MathF.Cos(i * MathF.Tau / Seats), MathF.Sin(i * MathF.Tau / Seats))),
            Platform = new SceneObject("Seat", layer: Layers.Ground)
            {
                new BoxCollider(new Vector2(1.5f, 0.34f)), new SceneObject("Look", scale: Pixel, order: -1) { new Image(seat) },
                Seat(spot, new Vector2(0, 0.35f), 1.5f),
            },
        })];
        foreach (FerrisWheelArm arm in arms)
        {
            arm.Pivot.Add(arm);
            turning.Add(arm.Pivot);
        }
        turning.Add(new FerrisWheelMovement { m_pivots = [.. arms.Select(arm => arm.Pivot)], m_platforms = [.. arms.Select(arm => arm.Platform)] });
        return new SceneObject("Ferris wheel", spot.Foot + new Vector2(0, 4)) { turning, arms.Select(arm => arm.Platform) };
    }

    static void DrawRaft(Pen pen) => pen.Piece(() =>
    {
        for (int i = 0; i < 5; i++) pen.Fill(Shape.Box(-88 + i * 35, -14, 36, 28, 12), i % 2 == 0 ? Clay : Straw, 5);
        pen.Fill(Shape.Box(-84, -4, 168, 7, 3), Linen, 1);
    });

    static void DrawBasket(Pen pen) => pen.Piece(() =>
    {
        SKPath hull = Shape.Svg($"M-104 -40Q0 -24 104 -40C100 0 70 26 40 26H-40C-70 26 -100 0 -104 -40Z");
        pen.Fill(hull, Clay, 7);
        for (int i = -5; i <= 5; i++) pen.Stroke(Shape.Curve(i * 19, -36, i * 17, 0, i * 13, 26), Clear(Straw, 0.7f), 5, hull);
        pen.Stroke(Shape.Curve(-98, -12, 0, 4, 98, -12), Clear(Straw, 0.7f), 5, hull);
        pen.Fill(Shape.Tube(Shape.Curve(-104, -40, 0, -26, 104, -40), 13), Straw, 4);
    });

    static void DrawRung(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Box(-27, -72, 10, 74, 3), Clay, 2);
        pen.Fill(Shape.Box(17, -72, 10, 74, 3), Clay, 2);
        pen.Fill(Shape.Box(-24, -58, 48, 9, 4), Straw, 2);
        pen.Fill(Shape.Box(-24, -23, 48, 9, 4), Straw, 2);
    });
}
