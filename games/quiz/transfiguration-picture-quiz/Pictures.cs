using Kelmo.Films;

namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>A green summit in the sun, and the white cloud upon it.</summary>
static class Pictures
{
    static readonly SKColor silver = Mix(Silver, Lilac, 0.22f), light = Mix(Sun, Milk, 0.35f);

    /// <summary>Of the form that an answer leaves where it is missing.</summary>
    public static readonly SKColor Hollow = Mix(Apricot, Clay, 0.3f);

    /// <summary>How far right on the question's cloud the answer is missing.</summary>
    public const float Gap = 452;

    public static readonly AudioClip Music = Sounds.Music("praise", new Dress(Shift: 4, Pace: 0.96, Lead: "glock"));

    public static readonly Picture
        Summit = Land.Wide(land => DrawSummit(land, isGolden: false)),
        /// <summary>The summit in full light.</summary>
        Glory = Land.Wide(land => DrawSummit(land, isGolden: true)),
        /// <summary>Down from the summit, on which the cloud still glows.</summary>
        Path = Land.Wide(land =>
        {
            land.Sky(Mix(Sky, Lake, 0.15f), Sky, Mix(Sky, Milk, 0.6f), Milk);
            land.Glow(640, 300, 480, Mix(Sun, Milk, 0.25f), 1);
            land.Rays(640, 300, 900, 0, 360, 20, Mix(Sun, Milk, 0.5f));
            land.Hill(silver, 470, 430, 370, 330, 370, 430, 470);
            land.Clouds(Milk, (410, 350, 2), (870, 350, 2), (640, 330, 2.8f));
            SKPath near = land.Hill(Mix(Mint, Milk, 0.25f), 540, 480, 440, 420, 440, 480, 540);
            land.Road(near, 0.2f, 640, 422, 60, 600, 470, 110, 690, 560, 240, 600, 740, 520);
            land.Stones(silver, (180, 640, 1.8f), (1080, 620, 1.7f), (960, 500, 1.2f), (330, 500, 1.2f));
            land.Grow(Mix(Olive, Sky, 0.15f), pattern: 2);
            land.Grain(0.7f);
        }),
        /// <summary>Shines where a puff has gone.</summary>
        Light = Pen.Draw(pen =>
        {
            pen.Glow(0, 0, 270, Mix(Sun, Milk, 0.35f));
            pen.Glow(0, 0, 190, Milk);
        }),
        /// <summary>Lies over all that can't be tapped while a cloud asks: before its blue that one cloud stands out.</summary>
        Mist = Pen.Draw(pen => pen.Mark(Shape.Box(-650, -370, 1300, 740, 0), Clear(Mix(Sky, Denim, 0.4f), 0.85f))),
        /// <summary>Bears the question, and has a hollow for the answer that is missing.</summary>
        Sheet = Pen.Draw(pen =>
        {
            DrawCloud(pen, 560, 84, 22, rim: 14);
            pen.Mark(Shape.Oval(Gap, 0, 66, 66), Mix(Sun, Milk, 0.55f));
            for (int dash = 0; dash < 12; dash++) pen.At(Gap, 0, 1, () => pen.Mark(Shape.Box(-11, -70, 22, 9, 4), Mix(Sun, Apricot, 0.5f)), dash * 30);
        }),
        QuestionMark = Pen.Draw(pen => new TextBlock("?", new TextStyle(96, Apricot, Weight.Bold)).Draw(pen.Canvas, 0, 0)),
        /// <summary>What each friend holds up; the answer lies on it. As light as a card: those that are still to be read shine through.</summary>
        Board = Pen.Draw(pen => Wood.Box(pen, 338, 226, 30, Mix(Milk, Sun, 0.3f), 8, gleam: false)),
        Spark = Pen.Draw(pen => pen.Mark(Shape.Star(0, 0, 15, 0.3f, 4, 0.08f), Milk)),
        /// <summary>What the lost friends see of the mountain.</summary>
        Fog = Pen.Draw(pen =>
        {
            foreach (var (x, y, size) in new[] { (-190f, 86f, 1.2f), (60f, 112f, 1.5f), (250f, 86f, 1f) })
                pen.At(x, y, size, () => pen.Mark(Shape.Fluff(0, 0, 120, 26, 11), Clear(Milk, 0.8f)));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Star(0, -18, 96, 0.72f, 12), Sun, 7);
            pen.At(0, 62, 0.9f, () => Cast.JesusShining.Draw(pen, Pose.Welcome, shadow: false));
            pen.At(-10, 66, 0.42f, () => DrawCloud(pen, 210, 66, 10, rim: 14));
        });

    /// <summary>One for each place. Through the upper ones shimmer the faces that they hide.</summary>
    public static readonly Picture[] Puffs = [.. Puff.Places.Select((place, i) => DrawPuff(place, isUpper: i < Puff.Upper, bumps: 9 + i % 3))];

    /// <summary>Of a person the head, large enough to tell who it is and what he feels.</summary>
    public static Picture Of(Answer answer) => Wardrobe.Head(answer.Drawn!.Now) ?? answer.Picture!;

    /// <summary>A green mountain high above the lake.</summary>
    static void DrawSummit(Land land, bool isGolden)
    {
        if (isGolden) land.Sky(Mix(Sun, Apricot, 0.35f), Mix(Sun, Milk, 0.3f), Milk);
        else land.DaySky();
        land.Glow(640, 230, isGolden ? 620 : 420, Mix(Sun, Milk, 0.6f), isGolden ? 1 : 0.8f);
        if (isGolden) land.Rays(640, 230, 1000, 0, 360, 24, Milk);
        land.Hill(isGolden ? Mix(Apricot, Milk, 0.5f) : Mix(Lilac, Sky, 0.55f), 372, 330, 366, 350, 372, 322, 370);
        land.Water(392, Mix(Lake, Milk, 0.4f), Lake);
        land.Put(Buildings.Sail, Milk, (150, 428, 0.42f), (1120, 436, 0.5f));
        land.Hill(Mix(Meadow, isGolden ? Sun : Mint, 0.4f), 560, 500, 410, 376, 410, 500, 560);
        land.Hill(isGolden ? Mix(Meadow, Sun, 0.25f) : Meadow, 590, 550, 520, 505, 520, 550, 590);
        land.Grow(Mix(Meadow, Olive, 0.7f), pattern: 2);
        land.Grain(0.6f);
    }

    static Picture DrawPuff(Vector2 place, bool isUpper, int bumps)
    {
        const float High = 122, Haze = 0.3f;
        float wide = isUpper ? 188 : 158;
        SKPath[] glows = [.. new[] { 26f, 15 }.Select(glow => Shape.Fluff(0, 0, wide + glow, High + glow, bumps))];
        return Pen.Draw(pen =>
        {
            foreach (SKPath glow in glows) pen.Mark(glow, Clear(Mix(Sun, Milk, 0.25f), 0.5f));
            DrawCloud(pen, wide, High, bumps, rim: 16, isUpper ? Milk : Mix(Sky, Milk, 0.55f));
            if (isUpper) pen.Inside(Shape.Fluff(0, 0, wide - 8, High - 8, bumps), () => Ui.Hazy(Hidden(place), light, Haze).Draw(pen.Canvas));
        }, frame: glows[0].Bounds);                                     // what is hidden reaches beyond its puff
    }

    static Picture Hidden(Vector2 place) => Pen.Draw(pen =>
    {
        foreach (var (who, at, size) in TransfiguracaoJesus2.Summit.Hidden)
            pen.At(at.X - place.X, place.Y - at.Y, size, () => who.Draw(pen, Pose.Welcome, shadow: false), flip: at.X > 0);
    });

    static void DrawCloud(Pen pen, float wide, float high, int bumps, float rim, SKColor? colour = null)
    {
        pen.Line = 5;
        SKPath cloud = Shape.Fluff(0, 0, wide, high, bumps);
        pen.Fill(cloud.Plus(Shape.Oval(0, 0, wide, high)), colour ?? Milk, rim);
    }
}
