/*
 * Holds the figures, pictures and small scenes of this game, drawn in code and kept in static
 * fields, so they are shared by whoever shows them. Simple pictures are built first, and Backdrop,
 * GameIcon, Hidden, NewRoad, Found and Robbed put them together. Static fields are set from top to
 * bottom, so a field must stand below those its initialiser reads. Pictures count y downwards,
 * with the foot of a thing near 0 and its top at a negative number, while scenes count y upwards.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Kelmo.Games.OBomSamaritano2;

/// <summary>What only this game draws: copper rocks, blue shadows, and eyes in them.</summary>
static class Pictures
{
    /// <summary>
    /// Length of the farthest hills and of the road; the two nearer rows of hills have lengths of
    /// their own, 2048 and 2560.
    /// </summary>
    const float Long = 1536;

    /// <summary>
    /// Mixed once and used again in the hills, the wall, the road and the rocks, so a change here
    /// recolours them together. They stand above the pictures because those read them.
    /// </summary>
    static readonly SKColor copper = Mix(Brick, Coral, 0.45f), shade = Mix(Denim, Plum, 0.45f),
        cliff = Mix(Apricot, Rose, 0.45f), road = Mix(Apricot, Linen, 0.55f);

    /// <summary>
    /// Beams already drawn, by colour and strength. Beam draws one only when a pair is asked for
    /// the first time; two threads asking at once may both draw it, but one result is kept and
    /// given to both.
    /// </summary>
    static readonly ConcurrentDictionary<(SKColor, float), Picture> beams = [];

    /// <summary>
    /// A copy made by "with", so the figure in Cast keeps what it holds and its own stance for
    /// others who use it.
    /// </summary>
    public static readonly Figure Samaritan = Cast.Samaritan with { InRight = null, Stance = Pose.Stand };

    /// <summary>Nobody takes them for friends.</summary>
    public static readonly Figure Robber = Cast.Robber with { InRight = null, Mood = Mood.Sly },
        SecondRobber = Cast.SecondRobber with { InRight = null, Mood = Mood.Angry };

    /// <summary>
    /// Sits like Gesture.Sit but laughs; the bandaged man uses it once he has been helped.
    /// </summary>
    public static readonly Gesture SitsGladly = Gesture.Sit with { Mood = Mood.Laugh };

    /// <summary>A turquoise sky over red cliffs.</summary>
    public static readonly Vista Valley = new(
        Land.Wide(land =>
        {
            land.Sky(Mix(Lake, Sky, 0.45f), Mix(Lake, Sky, 0.75f), Mix(Mint, Milk, 0.3f), Mix(Apricot, Milk, 0.6f));
            land.Sun(300, 190, 50);
            land.Grain();
        }),
        Land.Strip(land => land.Hill(Mix(copper, Lilac, 0.55f), 330, 250, 300, 230, 310, 260), Long),
        Land.Strip(land =>
        {
            // Heights count from the top, so a larger number is a lower hill. This ridge lies at
            // 230 to 390, and the next, at 360 to 430, is drawn after it and covers its foot.
            land.Hill(Mix(copper, Apricot, 0.45f), 350, 250, 270, 390, 300, 230, 330);
            land.Hill(Mix(copper, Rose, 0.5f), 420, 360, 400, 430, 380, 410, 430);
        }, 2048),
        Land.Strip(land =>
        {
            land.Hill(Mix(copper, Apricot, 0.2f), 400, 330, 300, 420, 350, 290, 380, 430);
            land.Hill(Mix(copper, Apricot, 0.45f), 470, 430, 400, 460, 440, 390, 450, 470);
        }, 2560));

    /// <summary>A wall of rock, the road before it, and more rocks at its lower edge.</summary>
    public static readonly Picture RoadStrip = Land.Strip(land =>
    {
        // The outline is kept because the cracks below are drawn with it as their bound and
        // mustn't run out over the sky.
        SKPath wall = land.Hill(cliff, 246, 222, 254, 232, 262, 226, 240, 216);
        // Each crack is given by its middle and its width: (90, 300, 170) runs from x = 5 to x =
        // 175, rises 9 in the middle and ends 3 lower than it began.
        foreach (var (x, y, wide) in new[] { (90f, 300f, 170f), (520f, 286f, 210f), (960f, 312f, 180f), (1330f, 290f, 150f), (300f, 390f, 190f), (760f, 404f, 160f), (1180f, 392f, 200f) })
            land.Pen.Stroke(Shape.Curve(x - wide / 2, y, x, y - 9, x + wide / 2, y + 3), Mix(cliff, Apricot, 0.3f), 10, wall);
        // From here on each band begins lower than the one before, at about 450, 474, 490 and 570,
        // and is painted over it. In another order the higher bands would cover the road.
        land.Hill(Mix(cliff, copper, 0.3f), 452, 440, 458, 444, 456, 438, 454, 446);
        land.Put(Growth.Tuft, Mix(Olive, shade, 0.3f), (200, 250, 0.9f), (700, 246, 1), (1130, 240, 0.8f));
        land.Hill(Mix(road, copper, 0.35f), 474, 470, 476, 472, 470);
        land.Hill(road, 492, 488, 494, 490, 488);
        land.Hill(Mix(road, copper, 0.25f), 566, 580, 562, 576, 570);
        land.Put(Growth.Flower, Coral, (150, 640, 1.1f), (900, 668, 1));
        land.Put(Growth.Flower, Lilac, (560, 650, 1), (1300, 640, 1.1f));
        land.Put(Growth.Tuft, Mix(Olive, copper, 0.3f), (330, 610, 1.1f), (800, 640, 1.3f), (1240, 604, 1));
        land.Grain();
    }, Long);

    /// <summary>A rock whose near side lies in blue shade. Its foot is at 0, like that of all that follows.</summary>
    public static readonly Picture Hollow = Pen.Draw(pen =>
    {
        // The shade on the ground comes first, so that the rock stands on it and not under it.
        pen.Mark(Shape.Blob(-170, 12, -120, -4, 0, -8, 120, -4, 150, 10, 0, 26), Clear(shade, 0.4f));
        SKPath rock = Shape.Round(26, -124, 14, -128, -92, -100, -178, -34, -222, 44, -214, 100, -166, 126, -80, 122, 14);
        SKColor dark = Mix(Lilac, Denim, 0.5f);
        pen.Mark(rock, Mix(Apricot, Linen, 0.45f));
        // The same outline, moved 9 to the right and 17 down and kept within the rock, darkens all
        // but a light rim at the top and on the left.
        pen.Mark(rock.Move(9, 17), dark, rock);
        pen.Mark(Shape.Round(16, 30, -190, 96, -150, 118, -60, 116, 20, 62, 20, 70, -90), Mix(dark, Night, 0.16f), rock);
        foreach (var (x, y) in new[] { (-84f, -120f), (-60f, -40f), (40f, -176f) })
            pen.Stroke(Shape.Curve(x, y, x + 14, y + 16, x + 8, y + 40), Mix(dark, Night, 0.25f), 5, rock);
    });

    /// <summary>Lies over whoever stands in the hollow: one still sees who it is.</summary>
    public static readonly Picture Dusk = Pen.Draw(pen => pen.Mark(Shape.Blob(-112, 12, -112, -98, -76, -176, 4, -206, 82, -172, 110, -100, 108, 12), Clear(Mix(Denim, Sky, 0.45f), 0.08f)));

    /// <summary>What hides him up to the chest, by its letter on the road.</summary>
    public static readonly IReadOnlyDictionary<char, (string Name, Picture Look)> Hides = new Dictionary<char, (string, Picture)>
    {
        // The letters are those of road.txt. The test of the road takes each sign found among
        // these keys for a shadow, so a new letter here also counts in its distances.
        ['r'] = ("Rock", Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 120);
            pen.Piece(() =>
            {
                SKPath rock = Shape.Round(26, -118, 6, -112, -66, -60, -112, 24, -106, 92, -84, 120, 6);
                pen.Fill(rock, copper, 10);
                pen.Mark(Shape.Round(12, -74, -64, -44, -96, 10, -90, -8, -58), Light(copper), rock);
                pen.Stroke(Shape.Curve(40, -70, 56, -40, 44, -14), Shade(copper), 5, rock);
            });
        })),
        ['b'] = ("Bushes", Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 125);
            // The middle bush is the largest and comes last, so it stands before the other two.
            // Each is a little lower than wide: a size of 58 gives a height of about 50.
            foreach (var (x, y, size, colour) in new[] { (-66f, -44f, 58f, Olive), (64f, -42f, 60f, Olive), (0f, -56f, 66f, Mix(Olive, Meadow, 0.5f)) })
                pen.Piece(() =>
                {
                    pen.Fill(Shape.Fluff(x, y, size, size * 0.86f, 9), colour, 8);
                    foreach (var (dx, dy) in new[] { (-20f, -20f), (14f, -28f), (24f, 4f), (-10f, 10f) })
                        pen.Mark(Shape.Oval(x + dx, y + dy, 9, 4), Leaf(colour));
                });
        })),
        ['c'] = ("Cactus", Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 120);
            // The outer two come first; the third is larger, stands 4 lower and so looks nearer.
            pen.At(-72, 0, 1.1f, () => Things.Cactus(pen));
            pen.At(74, 0, 1.05f, () => Things.Cactus(pen));
            pen.At(0, 4, 1.25f, () => Things.Cactus(pen));
        })),
        ['t'] = ("Tree", Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 130);
            pen.Piece(() =>
            {
                SKPath trunk = Shape.Svg($"M-122 2V-70Q-122 -98 -94 -98H96Q124 -98 124 -70V2Z");
                pen.Fill(trunk, Chestnut, 9);
                // The lines of the bark end at 66, just before the cut end, whose oval begins at
                // 98 - 30 = 68.
                foreach (float y in new[] { -72f, -46f, -20f }) pen.Stroke(Shape.Curve(-112, y, -20, y + 5, 66, y), Shade(Chestnut), 4, trunk);
                pen.Fill(Shape.Oval(98, -48, 30, 48), Sand, 5);
                pen.Stroke(Shape.Oval(98, -48, 15, 26), Clay, 4);
            });
            pen.At(-96, -92, 0.5f, () => Things.Sprout(pen));
        })),
    };

    /// <summary>
    /// The frame is given by hand and reaches from -390 to 10. The glow round -120 would go on to
    /// 140, far below the foot of the inn, and is not to make the picture taller.
    /// </summary>
    public static readonly Picture Inn = Pen.Draw(pen =>
    {
        pen.Glow(0, -120, 260, Clear(Sun, 0.55f));
        pen.At(0, 0, 1.75f, () => Things.Inn(pen));
    }, SKRect.Create(-270, -390, 540, 400));

    public static readonly Picture SmallInn = Pen.Draw(Things.Inn);

    /// <summary>Its lamp is seen from the beginning of the road.</summary>
    public static readonly Picture FarInn = Pen.Draw(pen =>
    {
        // Here the whole glow has room: it reaches from -106 to 74, and the frame from -110 to 90.
        pen.Glow(0, -16, 90, Clear(Sun, 0.9f));
        pen.At(0, 0, 0.42f, () => Things.Inn(pen));
    }, SKRect.Create(-100, -110, 200, 200));

    /// <summary>
    /// Calls a method of Samaritan at once, so it has to stay below that field, which would still
    /// be unset further up.
    /// </summary>
    public static readonly Picture Face = Samaritan.Portrait();

    public static readonly Picture Split = Pen.Draw(pen => pen.Mark(Shape.Box(-4, -140, 8, 280, 0), Mix(Straw, Clay, 0.4f)));

    /// <summary>A piece of the road for small windows, 800 wide; the ground is at -112.</summary>
    public static readonly Picture Backdrop = Pen.Draw(pen =>
    {
        // Lifts all the layers by 30 together, so they keep their places to one another.
        pen.Canvas.Translate(0, -30);
        // From the farthest to the nearest, as each layer covers what lies behind it.
        foreach (Picture layer in new[] { Valley.Sky, Valley.Far, Valley.Middle, Valley.Near, RoadStrip }) layer.Draw(pen.Canvas);
    }, SKRect.Create(-420, -200, 840, 400));

    public static readonly Template Hearts = Bursts.Of(8, 160, 1 / 72f, Pen.Draw(pen => pen.At(0, 0, 0.5f, () => Things.Heart(pen, Coral))));

    public static readonly Picture Puddle = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 0, 120, 22), Mix(Lake, Sky, 0.5f));
        pen.Mark(Shape.Oval(-30, -5, 46, 6), Clear(Milk, 0.6f));
    });

    public static readonly Picture Bed = Pen.Draw(pen => pen.Piece(() =>
    {
        // The board at the head, then the mattress from -190 to 210, then the pillow. The pillow
        // ends at -86 and the mattress begins at -110, so it sinks in by 24.
        pen.Fill(Shape.Box(-220, -250, 70, 250, 26), Clay, 8);
        pen.Fill(Shape.Box(-190, -110, 400, 96, 18), Milk, 6);
        pen.Fill(Shape.Box(-172, -176, 130, 90, 34), Linen, 6);
    }));

    /// <summary>
    /// Apart from Bed, so that it can be laid over whoever is in it. It uses the same measures: its
    /// board at the foot, from 192 to 228, covers the end of the mattress at 210. Who moves one
    /// must move the other.
    /// </summary>
    public static readonly Picture Blanket = Pen.Draw(pen => pen.Piece(() =>
    {
        SKPath cloth = Shape.Blob(-120, -120, -60, -150, 40, -146, 140, -134, 222, -110, 226, -20, 60, -8, -118, -14);
        pen.Fill(cloth, Lake, 9);
        // The stripes run from -170 to 0, longer than the cloth is high, and the cloth bounds
        // them; so they reach its wavy edges without a gap.
        foreach (float x in new[] { -70f, 0f, 70f, 140f }) pen.Stroke(Shape.Curve(x, -170, x + 8, -80, x, 0), Mix(Lake, Milk, 0.55f), 12, cloth);
        pen.Fill(Shape.Box(192, -150, 36, 150, 14), Clay, 6);
    }));

    public static readonly Picture Table = Pen.Draw(pen =>
    {
        // The table comes first, as the two coins lie on its top, 66 above the foot and 22 to
        // either side.
        Things.Table(pen);
        pen.At(-22, -66, 0.42f, () => Things.SilverCoin(pen));
        pen.At(22, -66, 0.42f, () => Things.SilverCoin(pen));
    });

    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        pen.At(0, 90, 0.8f, () =>
        {
            Hollow.Draw(pen.Canvas);
            Samaritan.Draw(pen, Pose.Stand);                          // without the shade: he is seen at a glance
            // The rock stands 22 lower than his feet and is drawn last, so it hides him from
            // below. Hidden sets the same rock at -22, because there y counts upwards.
            pen.At(0, 22, 1, () => Hides['r'].Look.Draw(pen.Canvas));
        });
    });

    /// <summary>The light of somebody who looks to the right, for windows.</summary>
    public static Picture Beam(SKColor colour, float strength) => beams.GetOrAdd((colour, strength), _ =>
        Pen.Draw(pen => pen.Mark(Shape.Svg($"M0 -10L300 -52Q318 0 300 52L0 10Z"), Clear(colour, strength))));

    /// <summary>He looks out over a rock, in its blue shade, and blinks.</summary>
    public static SceneObject Hidden(Place at, float scale) => new("Hiding", at, scale)
    {
        new Prop(Hollow), new Person(Samaritan, facesLeft: false), new Prop(Dusk), new Prop(Hides['r'].Look, at: (0, -22)),
    };

    /// <summary>The road goes on without an end.</summary>
    public static SceneObject NewRoad()
    {
        // Two strips laid this far apart cover each other by twice Land.Overlap, so no gap shows
        // where they meet. EndlessRow gets the same width and must go on getting it, or the row
        // would jump.
        float width = RoadStrip.Size.X - 2 * Land.Overlap;
        return new SceneObject("Road", scale: GameScene.Pixel, order: -900) { new EndlessRow(width), new Prop(RoadStrip), new Prop(RoadStrip, at: (width, 0)) };
    }

    /// <summary>In the middle of the road their light falls on him.</summary>
    public static IEnumerable<SceneObject> Found(float ground, float scale) =>
    [
        new Prop(Beam(Coral, 0.9f), at: (90, ground + 100 * scale), scale * 1.15f, flip: true),
        new Person(Samaritan with { Mood = Mood.Surprised }, at: (-190, ground), scale, Gesture.Afraid, facesLeft: false),
        new Person(Robber, at: (110, ground), scale, Gesture.Point, facesLeft: true),
        new Person(SecondRobber, at: (250, ground), scale, facesLeft: true),
    ];

    /// <summary>Two robbers try on his turban and look at themselves in a puddle; he stands by, bareheaded.</summary>
    public static IEnumerable<SceneObject> Robbed(float ground, float scale, float x = 0) =>
    [
        new Prop(Beam(Coral, 0.8f), at: (x + 60 * scale, ground + 120 * scale), scale, flip: true),
        new Prop(Puddle, at: (x + 60 * scale, ground - 4), scale),
        new Person(Samaritan with { Head = Head.None, Hair = Hair.Short, Mood = Mood.Surprised }, at: (x - 215 * scale, ground), scale,
            Gesture.Sad, facesLeft: false),
        new Person(Robber with { Head = Head.Turban, HeadCloth = Apricot, HeadTrim = Milk }, at: (x - 20 * scale, ground), scale,
            Gesture.Glad, facesLeft: false),
        new Person(SecondRobber, at: (x + 150 * scale, ground), scale, Gesture.Point, facesLeft: true),
    ];
}
