using Kelmo.Films;

namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>The summit in white and silver, and the cloud upon it.</summary>
static class Pictures
{
    static readonly SKColor silver = Mix(Silver, Lilac, 0.22f), snow = Mix(Milk, Sky, 0.12f);

    public static readonly AudioClip Music = Sounds.Music("praise", new Dress(Shift: 4, Pace: 0.96, Lead: "glock"));

    public static readonly Picture
        Summit = Land.Wide(land =>
        {
            land.Sky(Mix(Sky, Lilac, 0.35f), Mix(Sky, Milk, 0.5f), Milk);
            land.Glow(640, 190, 460, Mix(Sun, Milk, 0.45f), 0.95f);
            land.Rays(640, 190, 900, 0, 360, 22, Milk);
            land.Hill(Mix(Lilac, Milk, 0.5f), 330, 270, 340, 350, 340, 260, 320);
            land.Hill(silver, 400, 370, 345, 330, 345, 370, 400);
            land.Hill(snow, 590, 550, 510, 490, 510, 550, 590);
            land.Grain(0.5f);
        }),
        /// <summary>The same in full light, from close by.</summary>
        Glory = Land.Wide(land =>
        {
            land.Sky(Mix(Sun, Apricot, 0.25f), Mix(Sun, Milk, 0.4f), Milk);
            land.Glow(640, 260, 620, Milk, 1);
            land.Rays(640, 250, 1000, 0, 360, 26, Milk);
            land.Hill(Mix(Sun, Milk, 0.72f), 600, 560, 520, 505, 520, 560, 600);
            land.Grain(0.5f);
        }),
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
        /// <summary>Cool shade, which goes with the cloud.</summary>
        Shade = Pen.Draw(pen => pen.Mark(Shape.Box(-650, -370, 1300, 740, 0), Clear(Mix(Heather, Denim, 0.3f), 0.4f))),
        /// <summary>Shines where a puff has gone.</summary>
        Light = Pen.Draw(pen =>
        {
            pen.Glow(0, 0, 270, Mix(Sun, Milk, 0.35f));
            pen.Glow(0, 0, 190, Milk);
        }),
        /// <summary>Within the cloud all is bright.</summary>
        Within = Land.Wide(land =>
        {
            land.Sky(Mix(Sky, Lilac, 0.3f), Mix(Sky, Milk, 0.55f), Milk);
            land.Glow(640, 350, 620, Mix(Sun, Milk, 0.5f), 1);
            land.Rays(640, 350, 1000, 0, 360, 24, Milk);
            land.Clouds(Milk, (40, 250, 2.6f), (1240, 270, 2.6f), (120, 640, 4), (640, 690, 4.4f), (1170, 640, 4));
            land.Grain(0.5f);
        }),
        /// <summary>Bears the question.</summary>
        Sheet = Pen.Draw(pen => DrawCloud(pen, 530, 78, 22, rim: 14)),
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

    /// <summary>One for each place. Through each shimmers what it hides.</summary>
    public static readonly Picture[] Puffs = [.. Puff.Places.Select((place, i) => DrawPuff(place, isUpper: i < Puff.Upper, bumps: 9 + i % 3))];

    /// <summary>Of a person the head, large enough to tell who it is and what he feels.</summary>
    public static Picture Of(Answer answer) => Wardrobe.Head(answer.Drawn!.Now) ?? answer.Picture!;

    /// <summary>A small cloud with what it asks about, for the tutorial.</summary>
    public static Picture Asking(Picture topic) => Pen.Draw(pen =>
    {
        DrawCloud(pen, 68, 62, 9, rim: 8);
        Ui.Centred(topic, 88).Draw(pen.Canvas);
    });

    /// <summary>An answer as the cards of the game look, for the tutorial.</summary>
    public static Picture Card(Picture shown, bool? isRight) => Pen.Draw(pen =>
    {
        Wood.Box(pen, 108, 136, 20, Milk, 7, gleam: false);
        Ui.Centred(shown, 88).Draw(pen.Canvas);
        if (isRight is not bool known) return;
        pen.Stroke(Shape.Box(-57, -71, 114, 142, 22), known ? Olive : Pomegranate, 9);
        pen.At(48, -62, 1, () => (known ? Ui.Right : Ui.Wrong).Draw(pen.Canvas));
    });

    static Picture DrawPuff(Vector2 place, bool isUpper, int bumps)
    {
        const float High = 122, Mist = 0.78f;
        float wide = isUpper ? 188 : 158, aside = !isUpper ? 0 : place.X < 0 ? -122 : 122;
        Picture hidden = Ui.Hazy(Pen.Draw(pen =>
        {
            foreach (var (who, at, size) in TransfiguracaoJesus2.Summit.Hidden)
                pen.At(at.X - place.X, place.Y - at.Y, size, () => who.Draw(pen, Pose.Welcome, shadow: false), flip: at.X > 0);
        }), Milk, Mist);
        SKPath[] glows = [.. new[] { 26f, 15 }.Select(glow => Shape.Fluff(0, 0, wide + glow, High + glow, bumps))];
        return Pen.Draw(pen =>
        {
            foreach (SKPath glow in glows) pen.Mark(glow, Clear(Mix(Sun, Milk, 0.25f), 0.5f));
            DrawCloud(pen, wide, High, bumps, rim: 16);
            pen.Inside(Shape.Fluff(0, 0, wide - 8, High - 8, bumps), () => hidden.Draw(pen.Canvas));
            new TextBlock("?", new TextStyle(110, Mix(Lilac, Plum, 0.45f), Weight.Bold)).Draw(pen.Canvas, aside, 0);
        }, frame: glows[0].Bounds);                                     // what is hidden reaches beyond its puff
    }

    static void DrawCloud(Pen pen, float wide, float high, int bumps, float rim)
    {
        pen.Line = 5;
        SKPath cloud = Shape.Fluff(0, 0, wide, high, bumps);
        pen.Fill(cloud.Plus(Shape.Oval(0, 0, wide, high)), Milk, rim);
    }
}
