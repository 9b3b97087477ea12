namespace Kelmo.Games.OBomSamaritano;

/// <summary>The buoy, and who is in it or waits for it.</summary>
static class Pictures
{
    public const string Sheep = "sheep", PurpleWolf = "purple wolf", YellowWolf = "yellow wolf", RedWolf = "red wolf", Frog = "frog";

    /// <summary>Kiro with both hands on the rope, also when he walks.</summary>
    public static readonly Figure Kiro = Cast.Kiro with { Stance = new Pose(new(-2, -68), new(6, -86)) { Turn = 0.4f }, InRight = DrawGrip, InLeft = DrawGrip };

    /// <summary>All who fall into the water, by the names that the buoy knows them by.</summary>
    public static readonly IReadOnlyDictionary<string, Beast> Swimmers = new Dictionary<string, Beast>
    {
        [Sheep] = Animals.Sheep with { Temper = Temper.Surprised },
        [PurpleWolf] = WolfOf(Plum), [YellowWolf] = WolfOf(Sun), [RedWolf] = WolfOf(Coral),
    };

    /// <summary>Its middle is 0.</summary>
    public static readonly Picture Buoy = Pen.Draw(Things.LifeBuoy);

    public static readonly Picture FrogAlone = Pen.Draw(pen => pen.At(0, 30, 0.7f, () => Animals.Frog.Draw(pen)));

    /// <summary>What the buoy looks like with each of them in it. The frog comes up when nobody else did.</summary>
    public static readonly IReadOnlyDictionary<string, Picture> InBuoy = Swimmers.Select(it => (it.Key, Look: Pen.Draw(pen => DrawInBuoy(pen, it.Value))))
        .Append((Frog, Pen.Draw(pen =>
        {
            Things.LifeBuoy(pen);
            FrogAlone.Draw(pen.Canvas);
        }))).ToDictionary(it => it.Item1, it => it.Item2);

    /// <summary>The other way round: he has fallen in himself.</summary>
    public static readonly Picture KiroInBuoy = Pen.Draw(pen =>
    {
        void Ring() => pen.Canvas.Scale(1.1f, 0.5f);
        pen.At(0, 0, 1, () => { Ring(); Things.LifeBuoy(pen); });
        pen.At(0, 62, 1, () => (Cast.Kiro with { Mood = Mood.Surprised }).Draw(pen, Pose.Welcome, shadow: false));
        pen.Inside(Shape.Box(-90, 0, 180, 60, 0), () => pen.At(0, 0, 1, () => { Ring(); Things.LifeBuoy(pen); }));
        foreach (var (x, y, size) in new[] { (-34f, 84f, 9f), (6, 98, 8), (40, 80, 9), (-62, 44, 7), (64, 46, 8) }) pen.Fill(Shape.Drop(x, y, size), Sky, 2.5f);
    });

    /// <summary>Runs down the glass through which one looks into the rain.</summary>
    public static readonly Picture Drop = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Tube(Shape.Curve(0, -74, 3, -40, 0, -8), 8), Clear(Milk, 0.16f));
        pen.Mark(Shape.Drop(0, 0, 15), Clear(Sky, 0.5f));
        pen.Mark(Shape.Oval(-4, 2, 3, 5), Clear(Milk, 0.8f));
    });

    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M0 -100V-56"), 12), Straw, 3);
        DrawInBuoy(pen, Swimmers[Sheep]);
    });

    static Beast WolfOf(SKColor fur) => Animals.Wolf with { Fur = fur, Ears = Ears.Drooping, Temper = Temper.Sad, Tooth = false, Size = 1.15f };

    /// <summary>The head looks out through the ring, the legs hang below it.</summary>
    static void DrawInBuoy(Pen pen, Beast animal)
    {
        animal = animal with { Temper = Temper.Happy };
        SKPath aboveItsShadow = Shape.Box(-200, -300, 400, 288, 0).Plus(Shape.Box(-46, -20, 92, 24, 0));
        pen.At(-14, 76, 1, () => pen.Inside(aboveItsShadow, () => (animal with { HeadSize = 0.01f }).Draw(pen)));            // its head is in the ring
        Things.LifeBuoy(pen);
        pen.At(0, -6, 1, () => animal.DrawHead(pen));
    }

    static void DrawGrip(Pen pen) => pen.Fill(Shape.Box(-5, -10, 10, 20, 3), Straw, 2);
}
