namespace Kelmo.Films;

/// <summary>What only films need: light from above, water in front of people, weather.</summary>
static class Effects
{
    public const string LightName = "light", GreatLightName = "greatlight";

    public static readonly Picture
        /// <summary>God's presence. Its foot is at 0.</summary>
        Light = Pen.Draw(pen =>
        {
            for (int ray = 0; ray < 4; ray++)
            {
                float top = 60 - ray * 12, foot = 190 - ray * 42;
                pen.Gradient(Shape.Round(2, -top, -620, top, -620, foot, 0, -foot, 0), -620, 0, Clear(Milk, 0.34f), Clear(Sun, 0.03f));
            }
        }),

        /// <summary>God's presence at a story's great moment: it breaks through the sky and lies on the ground.</summary>
        GreatLight = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Oval(0, 4, 330, 34), -30, 40, Clear(Milk, 0.42f), Clear(Sun, 0.16f));
            for (int ray = 0; ray < 4; ray++)
            {
                float top = 150 - ray * 32, foot = 300 - ray * 68;
                pen.Gradient(Shape.Round(2, -top, -480, top, -480, foot, 6, -foot, 6), -480, 6, Clear(Milk, 0.4f), Clear(Mix(Milk, Sun, 0.4f), 0.12f));
            }
        }),

        /// <summary>Of somebody who shines: so bright that what is behind him vanishes in it.</summary>
        Radiance = Pen.Draw(Shining.Radiance),

        /// <summary>Lightning that fills the picture: it only disappears.</summary>
        Flash = Pen.Draw(pen => pen.Mark(Shape.Box(-700, -420, 1400, 840, 0), Clear(Mix(Milk, Sun, 0.2f), 0.85f))),

        /// <summary>Where a river or a sea makes way.</summary>
        WaterWall = Pen.Draw(pen => Art.WaterWall.Draw(pen, 330, 320, Animals.BlueFish, Animals.OrangeFish)),

        /// <summary>The end of a river that has just stood up: foam runs down on its left.</summary>
        StandingRiver = Pen.Draw(pen => Art.WaterWall.DrawEnd(pen, 330, 320, Animals.BlueFish, Animals.OrangeFish)),

        /// <summary>God, where a picture has to stand for him: light between clouds.</summary>
        GodsLight = Pen.Draw(pen =>
        {
            SKPath sky = Shape.Oval(0, -100, 100, 100);
            pen.Fill(sky, Sky, 8);
            for (int ray = 0; ray < 12; ray++)
            {
                (float sin, float cos) = MathF.SinCos(ray * MathF.Tau / 12);
                pen.Mark(Shape.Round(1,
                    -cos * 4, -116 - sin * 4, sin * 120 - cos * 17, -116 - cos * 120 - sin * 17,
                    sin * 120 + cos * 17, -116 - cos * 120 + sin * 17,
                    cos * 4, -116 + sin * 4), Sun, sky);
            }
            foreach (var (size, strength) in new[] { (48f, 0.5f), (34f, 1f) }) pen.Mark(Shape.Oval(0, -116, size, size), Clear(Mix(Sun, Milk, 0.75f), strength));
            pen.At(-58, -34, 0.6f, () => Things.Cloud(pen));
            pen.At(60, -28, 0.56f, () => Things.Cloud(pen));
        }),

        /// <summary>Of the same brown as the one that he wears.</summary>
        ElijahsCloak = Pen.Draw(pen => Things.Cloak(pen, Chestnut)),

        /// <summary>The one that he threw off.</summary>
        BartimaeusCloak = Pen.Draw(pen => Things.Cloak(pen, Clay)),

        /// <summary>What keeps water out of a basket.</summary>
        JarOfTar = Pen.Draw(pen => Things.Jar(pen, Night)),

        /// <summary>So quiet is it that one hears it fall.</summary>
        WhiteFeather = Pen.Draw(pen => Things.Feather(pen, Milk)),

        /// <summary>Seen from within the house: four friends look down through the hole that they have made. Its middle is the picture's upper edge.</summary>
        HoleInTheRoof = Pen.Draw(pen =>
        {
            SKPath hole = Shape.Blob(-250, -60, -236, 34, -196, 62, -150, 92, -84, 84, -20, 104, 52, 90, 120, 98, 178, 70, 226, 44, 250, -60, 0, -90);
            pen.Fill(hole, Mix(Sky, Milk, 0.3f), 16);
            pen.Inside(hole, () =>
            {
                for (int i = 0; i < Cast.FourFriends.Count; i++)
                    pen.At(i * 106 - 159, i is 0 or 3 ? 38 : 48, 0.7f, () => (Cast.FourFriends[i] with { Mood = Mood.Happy }).DrawPortrait(pen));
            });
            pen.Stroke(hole, Chestnut, 12);
        }),

        /// <summary>Gods of Athens.</summary>
        StatueOfAKing = Statue.Of(Cast.ProudKing), StatueOfAWoman = Statue.Of(Cast.Damaris),

        /// <summary>Two, by which somebody is let down from a roof: from the hands above to the ground at 0.</summary>
        Ropes = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 })
            {
                pen.Stroke(Shape.Curve(side * 172, -456, side * 128, -450, side * 116, -372), Straw, 9);
                pen.Stroke(Shape.Curve(side * 116, -372, side * 120, -180, side * 116, 0), Straw, 9);
            }
        }),

        /// <summary>Where Jonah prayed: room for one in a fish that is shown huge.</summary>
        Belly = Pen.Draw(pen =>
        {
            SKPath room = Shape.Blob(-150, 0, -110, -96, 0, -118, 110, -100, 156, 0, 110, 92, 0, 110, -112, 92);
            pen.Fill(room, Mix(Rose, Coral, 0.35f), 12);
            for (int rib = -2; rib <= 2; rib++) pen.Stroke(Shape.Curve(rib * 54, -112, rib * 66, 0, rib * 54, 110), Clear(Milk, 0.45f), 9, room);
        }),

        /// <summary>People and boats behind it stand in the water.</summary>
        Water = Pen.Draw(pen =>
        {
            SKPath surface = Shape.Svg($"M-700 0C-640 -14 -580 -14 -520 0S-400 14 -340 0S-220 -14 -160 0S-40 14 20 0S140 -14 200 0S320 14 380 0S500 -14 560 0S660 10 700 0V260H-700Z");
            pen.Gradient(surface, -14, 200, Clear(Mix(Lake, Sky, 0.35f), 0.92f), Lake);
            for (int row = 0; row < 3; row++)
                for (int i = 0; i < 6; i++)
                {
                    int x = -620 + i * 230 + row % 2 * 110, y = 34 + row * 42;
                    pen.Stroke(Shape.Curve(x, y, x + 30, y - 6, x + 60, y), Clear(Milk, 0.5f), 5);
                }
        }),

        /// <summary>For places that are dark themselves.</summary>
        DarkWater = Water.In(Daylight.Night),

        DarkWave = Pen.Draw(Things.Wave).In(Daylight.Night),

        /// <summary>So much cloud that neither moon nor stars are seen.</summary>
        Gloom = StormClouds.Gloom, StormCloud = StormClouds.Near, DarkCloud = StormClouds.Dark,

        /// <summary>A stone jar from close by: one looks into it.</summary>
        JarOfWater = Pen.Draw(pen => Jar(pen, Mix(Lake, Sky, 0.4f))), JarOfWine = Pen.Draw(pen => Jar(pen, Mix(Plum, Coral, 0.3f)));

    static readonly Picture drop = Pen.Draw(pen => pen.Stroke(Shape.Curve(0, -16, 2, 16), Clear(Milk, 0.6f), 4));
    static readonly Picture sparkle = Pen.Draw(Things.Sparkle);

    static void Jar(Pen pen, SKColor filled)
    {
        SKPath mouth = Shape.Oval(0, -150, 112, 40), inside = Shape.Oval(0, -144, 92, 28);
        pen.Fill(Shape.Svg($"M-104 -150C-170 -110 -160 -10 -90 0H90C160 -10 170 -110 104 -150Z"), Mix(Heather, Linen, 0.45f), 12);
        pen.Fill(mouth, Mix(Heather, Linen, 0.7f), 5);
        pen.Fill(inside, filled, 4);
        pen.Stroke(Shape.Curve(-58, -146, -20, -158, 26, -156), Clear(Milk, 0.7f), 6, inside);
    }

    /// <summary>Where it belongs when nothing is said.</summary>
    public static Vector2? PlaceOf(string name) => name switch
    {
        "rain" => new(0, 420),
        "sparkles" => new(0, 60),
        "water" or "darkwater" => new(0, -200),
        _ => null,
    };

    public static Visual Rain() => new Particles(drop) { Rate = 110, Room = new(1400, 0), Speed = 1000, Direction = -97, Seconds = 1.1f, IsUnderWay = true };

    public static Visual Sparkles() => new Particles(sparkle) { Rate = 6, Room = new(900, 300), Speed = 20, Seconds = 1.4f, IsUnderWay = true };
}
