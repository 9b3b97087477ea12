namespace Kelmo.Games.DanielNaCova;

/// <summary>
/// The nine pictures of the story, in their order. In each part the light tells it: the sun rises, stands high and has set. And
/// each has one large thing of its own: a law gets its seal, hangs on the wall and leads to the lions; they are hungry, fall
/// asleep and are left behind.
/// </summary>
static class Moments
{
    public const float Width = 720, Height = 464;

    /// <summary>How many belong to a part.</summary>
    public const int PerPart = 3;

    const float Floor = 372, Feet = 436;

    static readonly SKColor wall = Mix(Apricot, Linen, 0.62f), wood = Mix(Clay, Linen, 0.2f);

    public static readonly Picture[] All =
    [
        Picture(Morning), Picture(Noon), Picture(Evening),
        Picture(TheLawIsSealed), Picture(DanielStillPrays), Picture(DanielIsLedAway),
        Picture(HungryLions), Picture(TheAngel), Picture(OutOfTheDen),
    ];

    static Picture Picture(Action<Land> draw) => Land.Sized(Width, Height, draw);

    static void Morning(Land land)
    {
        Room(land, () =>
        {
            land.Pen.Gradient(Shape.Box(300, 0, 420, 400, 0), 30, 300, Mix(Pal.Sky, Lilac, 0.3f), Rose, Sun);
            land.Pen.Mark(Shape.Oval(440, 272, 150, 150), Clear(Milk, 0.35f));
            land.Pen.Mark(Shape.Oval(440, 272, 104, 104), Mix(Sun, Apricot, 0.35f));
            land.Pen.Mark(Shape.Oval(480, 340, 260, 80), Mix(Meadow, Plum, 0.15f));
        });
        Put(land, pen => Animals.Rooster.Draw(pen), 588, Feet, 1.95f, flip: true);
        Put(land, pen => Cast.Daniel.Draw(pen, Pose.Kneel), 190, Feet, 1.75f);
    }

    static void Noon(Land land)
    {
        Room(land, () =>
        {
            land.Pen.Gradient(Shape.Box(300, 0, 420, 400, 0), 30, 300, Mix(Lake, Pal.Sky, 0.55f), Pal.Sky, Mix(Pal.Sky, Milk, 0.5f));
            land.Sun(486, 130, 74);
            land.Pen.Mark(Shape.Oval(480, 340, 260, 80), Meadow);
        });
        Put(land, Held.BasketOfBread, 572, 344, 2.8f);
        Put(land, pen => Cast.Daniel.Draw(pen, Pose.Kneel), 190, Feet, 1.75f);
    }

    static void Evening(Land land) => Night(land, () =>
    {
        Room(land, () =>
        {
            land.Pen.Gradient(Shape.Box(300, 0, 420, 400, 0), 30, 300, Pal.Night, Mix(Pal.Night, Denim, 0.6f));
            land.Moon(478, 126, 66);
            foreach (var (x, y, size) in new[] { (360f, 90f, 13f), (590f, 80f, 15f), (400f, 190f, 10f), (560f, 200f, 12f) }) land.Pen.Mark(Shape.Star(x, y, size, 0.34f, 4, 0.06f), Milk);
            land.Pen.Mark(Shape.Oval(480, 340, 260, 80), Mix(Cypress, Pal.Night, 0.5f));
        });
        Put(land, pen => (Cast.Daniel with { Mood = Mood.Asleep }).Draw(pen, Pose.Kneel), 190, Feet, 1.75f);
    }, () =>
    {
        land.Glow(580, 330, 210, Sun, 0.8f);
        Put(land, Held.OilLamp, 580, 384, 3.6f);
    });

    /// <summary>In the morning the king presses his seal on the new law, and the jealous man is glad.</summary>
    static void TheLawIsSealed(Land land)
    {
        land.Pen.At(Width / 2, 190, 0.7f, () => Scenery.Palace.Draw(land.Pen.Canvas));
        land.Glow(80, 60, 260, Sun, 0.6f);
        Put(land, pen => (Cast.JealousMan with { Mood = Mood.Sly }).Draw(pen, Pose.Carry), 632, Feet, 1.6f, flip: true);
        Put(land, pen => Law(pen, isSealed: false), 430, 262, 2.3f);
        Put(land, pen => Cast.Darius.Draw(pen, Pose.Point), 150, Feet, 1.85f);
        Put(land, Stamp, 318, 262, 2.6f);
    }

    /// <summary>At noon, for all to see, with the law beside him.</summary>
    static void DanielStillPrays(Land land)
    {
        Room(land, () =>
        {
            land.Pen.Gradient(Shape.Box(300, 0, 420, 400, 0), 30, 300, Mix(Lake, Pal.Sky, 0.55f), Pal.Sky);
            land.Sun(420, 106, 44);
            land.Pen.Mark(Shape.Oval(480, 340, 260, 80), Meadow);
            Put(land, pen => (Cast.JealousMan with { Mood = Mood.Angry }).Draw(pen, Pose.Point), 560, 400, 1.4f, flip: true);
        });
        Put(land, pen => Law(pen, isSealed: true), 130, 168, 1.7f);
        Put(land, pen => Cast.Daniel.Draw(pen, Pose.Kneel), 330, Feet, 2);
    }

    /// <summary>As the sun goes down.</summary>
    static void DanielIsLedAway(Land land)
    {
        land.Pen.At(Width / 2, 232, 0.66f, () => Scenery.Desert.In(Daylight.Evening).Draw(land.Pen.Canvas));
        Pit(land, 520, 372, 1.45f);
        Put(land, pen => Cast.PrisonGuard.Draw(pen, Pose.Point), 84, Feet, 1.6f);
        Put(land, pen => (Cast.Daniel with { Mood = Mood.Sad }).Draw(pen, Pose.Droop), 240, Feet, 1.6f);
    }

    static void HungryLions(Land land) => Night(land, () =>
    {
        Den(land);
        Put(land, pen => (Cast.Daniel with { Mood = Mood.Surprised }).Draw(pen, Pose.Pray), 360, Feet - 50, 1.3f);
        Put(land, pen => (Animals.Lion with { Temper = Temper.Angry }).Draw(pen), 140, Feet, 2.2f);
        Put(land, pen => (Animals.Lioness with { Temper = Temper.Angry }).Draw(pen), 590, Feet, 2.2f, flip: true);
    }, () => { });

    static void TheAngel(Land land)
    {
        Den(land);
        land.Glow(400, 190, 380, Sun, 0.9f);
        Put(land, pen => Cast.Angel.Draw(pen, Pose.Welcome), 400, 366, 1.72f);
        Put(land, pen => (Animals.Lion with { Does = Doing.Sleep }).Draw(pen), 110, Feet + 6, 1.8f);
        Put(land, pen => (Animals.Lioness with { Does = Doing.Sleep }).Draw(pen), 610, Feet + 6, 1.8f, flip: true);
        Put(land, pen => Cast.Daniel.Draw(pen, Pose.Sit), 330, Feet, 1.35f);
    }

    /// <summary>The sun has risen again.</summary>
    static void OutOfTheDen(Land land)
    {
        land.Pen.At(Width / 2, 232, 0.66f, () => Scenery.Desert.Draw(land.Pen.Canvas));
        land.Pen.Mark(Shape.Oval(560, 130, 120, 120), Clear(Milk, 0.4f));
        land.Pen.Mark(Shape.Oval(560, 130, 84, 84), Mix(Sun, Apricot, 0.25f));
        Pit(land, 600, 400, 0.8f);
        Put(land, pen => (Cast.Darius with { Mood = Mood.Laugh }).Draw(pen, Pose.Cheer), 130, Feet, 1.8f);
        Put(land, pen => (Cast.Daniel with { Mood = Mood.Laugh }).Draw(pen, Pose.Cheer), 360, Feet, 1.85f);
    }

    /// <summary>Daniel's room with its open window.</summary>
    static void Room(Land land, Action view)
    {
        SKPath opening = Shape.Svg($"M330 292V150Q330 30 480 30T640 150V292Z");
        land.Wall(wall);
        land.Pen.Inside(opening, view);
        land.Pen.Stroke(opening, wood, 18);
        land.Pen.Mark(Shape.Box(304, 284, 362, 24, 8), Mix(wood, Cocoa, 0.2f));
        land.Floor(Floor, wood);
    }

    static void Den(Land land) => land.Pen.At(Width / 2, 232, 0.66f, () => Scenery.LionsDen.Draw(land.Pen.Canvas));

    /// <summary>The den from above: two lions look out.</summary>
    static void Pit(Land land, float x, float y, float size) => Put(land, pen =>
    {
        pen.Mark(Shape.Oval(0, 0, 150, 50), Mix(Clay, Sand, 0.3f));
        SKPath hole = Shape.Oval(0, -4, 126, 38);
        pen.Mark(hole, Mix(Pal.Night, Cocoa, 0.6f));
        pen.Inside(Shape.Box(-130, -160, 260, 160, 0).Plus(hole), () =>
        {
            pen.At(-52, -8, 0.9f, () => Animals.Lion.DrawHead(pen));
            pen.At(52, -2, 0.9f, () => Animals.Lioness.DrawHead(pen));
        });
    }, x, y, size);

    /// <summary>What it forbids is seen on it: to pray.</summary>
    static void Law(Pen pen, bool isSealed)
    {
        pen.Fill(Shape.Box(-52, -70, 104, 140, 6), Linen, 6);
        foreach (int end in new[] { -74, 74 }) pen.Fill(Shape.Box(-62, end - 10, 124, 20, 10), Straw, 4);
        pen.At(0, 16, 0.34f, () => Cast.Daniel.Draw(pen, Pose.Kneel, shadow: false));
        pen.Stroke(Shape.Oval(0, -12, 37, 37), Pomegranate, 8);
        pen.Stroke(Shape.Curve(-26, 14, 26, -38), Pomegranate, 8);
        if (!isSealed) return;
        pen.Fill(Shape.Fluff(18, 50, 24, 24, 9), Pomegranate, 5);
        pen.Mark(Shape.Star(18, 50, 12), Rose);
    }

    static void Stamp(Pen pen)
    {
        pen.Fill(Shape.Box(-9, -44, 18, 40, 8), Clay, 4);
        pen.Fill(Shape.Box(-20, -10, 40, 18, 6), Pomegranate, 4);
    }

    static void Night(Land land, Action dark, Action lit)
    {
        land.InLight(Denim, 0.42f, dark);
        lit();
    }

    static void Put(Land land, Action<Pen> thing, float x, float y, float size, bool flip = false) => land.Pen.At(x, y, size, () => thing(land.Pen), flip: flip);
}
