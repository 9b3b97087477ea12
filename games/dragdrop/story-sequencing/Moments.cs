namespace Kelmo.Games.DanielNaCova;

/// <summary>
/// The nine pictures of the story, in their order. Each can be told from what is seen: the sun rises, stands high and has set;
/// a law gets its seal, hangs on the wall and is obeyed; the lions are hungry, fall asleep and are left behind.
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
            land.Pen.Mark(Shape.Oval(470, 262, 120, 120), Clear(Milk, 0.35f));
            land.Pen.Mark(Shape.Oval(470, 262, 78, 78), Mix(Sun, Apricot, 0.35f));
            land.Pen.Mark(Shape.Oval(480, 340, 260, 80), Mix(Meadow, Plum, 0.15f));
        });
        Put(land, pen => Animals.Rooster.Draw(pen), 590, 292, 1.25f, flip: true);
        Put(land, pen => Cast.Daniel.Draw(pen, Pose.Kneel), 190, Feet, 1.75f);
    }

    static void Noon(Land land)
    {
        Room(land, () =>
        {
            land.Pen.Gradient(Shape.Box(300, 0, 420, 400, 0), 30, 300, Mix(Lake, Pal.Sky, 0.55f), Pal.Sky, Mix(Pal.Sky, Milk, 0.5f));
            land.Sun(478, 100, 46);
            land.Pen.Mark(Shape.Oval(480, 340, 260, 80), Meadow);
        });
        Put(land, Held.BasketOfBread, 586, 286, 1.9f);
        Put(land, pen => Cast.Daniel.Draw(pen, Pose.Kneel), 190, Feet, 1.75f);
    }

    static void Evening(Land land) => Night(land, () =>
    {
        Room(land, () =>
        {
            land.Pen.Gradient(Shape.Box(300, 0, 420, 400, 0), 30, 300, Pal.Night, Mix(Pal.Night, Denim, 0.6f));
            land.Moon(478, 112, 44);
            foreach (var (x, y, size) in new[] { (360f, 90f, 13f), (590f, 80f, 15f), (400f, 190f, 10f), (560f, 200f, 12f) }) land.Pen.Mark(Shape.Star(x, y, size, 0.34f, 4, 0.06f), Milk);
            land.Pen.Mark(Shape.Oval(480, 340, 260, 80), Mix(Cypress, Pal.Night, 0.5f));
        });
        Put(land, pen => (Cast.Daniel with { Mood = Mood.Asleep }).Draw(pen, Pose.Kneel), 190, Feet, 1.75f);
    }, () =>
    {
        land.Glow(590, 250, 150, Sun, 0.7f);
        Put(land, Held.OilLamp, 590, 284, 2);
    });

    /// <summary>The jealous men hold the new law out, and the king has the seal in his hand.</summary>
    static void TheLawIsSealed(Land land)
    {
        land.Pen.At(Width / 2, 190, 0.7f, () => Scenery.Palace.Draw(land.Pen.Canvas));
        Put(land, pen => Cast.Darius.Draw(pen, Pose.Point), 130, Feet, 1.6f);
        Put(land, pen => Cast.JealousMan.Draw(pen, Pose.Carry), 610, Feet, 1.55f, flip: true);
        Put(land, pen => Law(pen, isSealed: false), 366, 250, 1.25f);
        Put(land, Stamp, 262, 236, 1.3f);
    }

    static void DanielStillPrays(Land land)
    {
        Room(land, () =>
        {
            land.Pen.Gradient(Shape.Box(300, 0, 420, 400, 0), 30, 300, Mix(Lake, Pal.Sky, 0.55f), Pal.Sky);
            land.Pen.Mark(Shape.Oval(480, 340, 260, 80), Meadow);
            Put(land, pen => Cast.JealousMan.Draw(pen, Pose.Point), 505, 400, 1.5f, flip: true);
        });
        Put(land, pen => Law(pen, isSealed: true), 92, 116, 0.9f);
        Put(land, pen => Cast.Daniel.Draw(pen, Pose.Kneel), 220, Feet, 1.65f);
    }

    static void DanielIsLedAway(Land land)
    {
        land.Pen.At(Width / 2, 232, 0.66f, () => Scenery.Desert.Draw(land.Pen.Canvas));
        Pit(land, 560, 396);
        Put(land, pen => Cast.PrisonGuard.Draw(pen, Pose.Point), 90, Feet, 1.55f);
        Put(land, pen => (Cast.Daniel with { Mood = Mood.Sad }).Draw(pen, Pose.Droop), 270, Feet, 1.55f);
    }

    static void HungryLions(Land land) => Night(land, () =>
    {
        Den(land);
        Put(land, pen => (Cast.Daniel with { Mood = Mood.Surprised }).Draw(pen, Pose.Pray), 360, Feet - 40, 1.3f);
        Put(land, pen => (Animals.Lion with { Temper = Temper.Angry }).Draw(pen), 130, Feet, 1.75f);
        Put(land, pen => (Animals.Lioness with { Temper = Temper.Angry }).Draw(pen), 600, Feet, 1.75f, flip: true);
    }, () => { });

    static void TheAngel(Land land)
    {
        Den(land);
        land.Glow(400, 190, 300, Sun, 0.8f);
        Put(land, pen => Cast.Angel.Draw(pen, Pose.Welcome), 440, 330, 1.5f);
        Put(land, pen => Cast.Daniel.Draw(pen, Pose.Sit), 290, Feet - 20, 1.4f);
        Put(land, pen => (Animals.Lion with { Does = Doing.Sleep }).Draw(pen), 110, Feet + 6, 1.7f);
        Put(land, pen => (Animals.Lioness with { Does = Doing.Sleep }).Draw(pen), 590, Feet + 6, 1.7f, flip: true);
    }

    static void OutOfTheDen(Land land)
    {
        land.Pen.At(Width / 2, 232, 0.66f, () => Scenery.Desert.Draw(land.Pen.Canvas));
        Pit(land, 590, 400);
        Put(land, pen => (Cast.Darius with { Mood = Mood.Laugh }).Draw(pen, Pose.Cheer), 130, Feet, 1.55f);
        Put(land, pen => (Cast.Daniel with { Mood = Mood.Laugh }).Draw(pen, Pose.Cheer), 350, Feet, 1.6f);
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
    static void Pit(Land land, float x, float y) => Put(land, pen =>
    {
        pen.Mark(Shape.Oval(0, 0, 150, 50), Mix(Clay, Sand, 0.3f));
        SKPath hole = Shape.Oval(0, -4, 126, 38);
        pen.Mark(hole, Mix(Pal.Night, Cocoa, 0.6f));
        pen.Inside(Shape.Box(-130, -160, 260, 160, 0).Plus(hole), () =>
        {
            pen.At(-52, -8, 0.9f, () => Animals.Lion.DrawHead(pen));
            pen.At(52, -2, 0.9f, () => Animals.Lioness.DrawHead(pen));
        });
    }, x, y, 1);

    /// <summary>What it forbids is seen on it: to pray.</summary>
    static void Law(Pen pen, bool isSealed)
    {
        pen.Fill(Shape.Box(-52, -70, 104, 140, 6), Linen, 6);
        foreach (int end in new[] { -74, 74 }) pen.Fill(Shape.Box(-62, end - 10, 124, 20, 10), Straw, 4);
        pen.Mark(Shape.Round(3, -28, -44, -13, -31, 0, -54, 13, -31, 28, -44, 21, -16, -21, -16), Apricot);
        foreach (float line in new[] { 2f, 18f }) pen.Stroke(Shape.Curve(-34, line, 34, line), Mushroom, 5);
        if (!isSealed) return;
        pen.Fill(Shape.Fluff(18, 44, 24, 24, 9), Pomegranate, 5);
        pen.Mark(Shape.Star(18, 44, 12), Rose);
    }

    static void Stamp(Pen pen)
    {
        pen.Fill(Shape.Box(-9, -44, 18, 40, 8), Clay, 4);
        pen.Fill(Shape.Box(-20, -10, 40, 18, 6), Pomegranate, 4);
    }

    static void Night(Land land, Action dark, Action lit)
    {
        land.InLight(Denim, 0.6f, dark);
        lit();
    }

    static void Put(Land land, Action<Pen> thing, float x, float y, float size, bool flip = false) => land.Pen.At(x, y, size, () => thing(land.Pen), flip: flip);
}
