/*
 * Holds the drawings that the levels, the cutscene and the icon share, so that they need not be
 * drawn anew for each object. Most are static fields; the thieves' ways are drawn on demand and
 * kept by length, and the stakes are drawn in nine stages from which Stakes picks one. Some shapes
 * take their measures from the behaviours they belong to, so the picture stays true to what
 * happens there. Whirl is the one moving drawing here: it runs through ten ready frames by its own
 * time.
 */
using System.Collections.Concurrent;

namespace Kelmo.Games.OFilhoProdigo;

/// <summary>What only this game draws, and the people as they look in it.</summary>
static class Pictures
{
    /// <summary>
    /// A copy with an empty right hand, standing calmly; Cast.YoungerSonPoor itself is unchanged.
    /// </summary>
    public static readonly Figure Son = Cast.YoungerSonPoor with { InRight = null, Stance = Pose.Stand, Mood = Mood.Calm };

    public static readonly Figure[] Thieves = [Cast.Robber, Cast.SecondRobber];

    /// <summary>
    /// Two patrols of the same length share one picture.
    /// </summary>
    static readonly ConcurrentDictionary<float, Picture> thievesWays = new();

    /// <summary>Red, as all ground on which something harms. It is so many places long, and leads up.</summary>
    public static Picture ThiefsWay(float places) => thievesWays.GetOrAdd(places, _ => Pen.Draw(pen =>
    {
        // The strip is centred on 0, so it can be placed halfway between the two ends of the
        // patrol.
        float high = places * Above.Cell;
        pen.Mark(Shape.Box(-38, -high / 2, 76, high, 26), Clear(Coral, 0.42f));
        // Two footprints to a place, left and right by turns. A way of 4 places gets 8 of them,
        // the first a quarter of a cell from the end.
        for (int i = 0; i < places * 2; i++)
            pen.Mark(Shape.Oval(i % 2 == 0 ? -13 : 13, (i + 0.5f) * Above.Cell / 2 - high / 2, 7, 12), Clear(Pomegranate, 0.5f));
    }));

    public static readonly Picture Heart = Finds.Shining(Ui.Heart);

    /// <summary>Blown clear by a whirlwind that goes round here, and which way it goes.</summary>
    public static readonly Picture Ring = Pen.Draw(pen =>
    {
        // Taken from the whirlwind's behaviour, so the ring on the ground grows with the path.
        const float Far = FP2_HurricaneBehavior.Ring * Above.Cell;
        pen.Stroke(Shape.Oval(0, 0, Far, Far), Clear(Coral, 0.42f), 84);
        for (int i = 0; i < 8; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 8 + 0.2f);
            // The arrow is drawn pointing up, which is along the ring at its right side. Turned by
            // its own angle, it points along the ring at each of the eight places.
            pen.At(cos * Far, sin * Far, 1, () =>
            {
                pen.Stroke(Shape.Curve(-20, 26, 2, 10, 4, -16), Clear(Milk, 0.75f), 8);
                pen.Stroke(Shape.Svg($"M-12 -4L4 -22L20 -6"), Clear(Milk, 0.75f), 8);
            }, float.RadiansToDegrees(MathF.Atan2(sin, cos)));
        }
    });

    /// <summary>The open place in a fence.</summary>
    public static readonly Picture Gap = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Box(-34, -120, 68, 240, 26), Clear(Sun, 0.45f));
        pen.Mark(Shape.Box(-22, -112, 44, 224, 20), Clear(Milk, 0.6f));
    });

    /// <summary>To the end of the level.</summary>
    public static readonly Picture WayOn = Pen.Draw(pen =>
    {
        // Three arrowheads 52 apart, each with its tip to the right.
        foreach (float x in new[] { -52f, 0f, 52f }) pen.Stroke(Shape.Svg($"M{x - 14} -30L{x + 14} 0L{x - 14} 30"), Clear(Milk, 0.9f), 15);
    });

    /// <summary>
    /// Both come from the same method, so only colours and glow change when Signpost.Light swaps
    /// them.
    /// </summary>
    public static readonly Picture Signpost = DrawSignpost(isLit: false), LitSignpost = DrawSignpost(isLit: true);

    /// <summary>Over a road of three places; one walks under it.</summary>
    public static readonly Picture CityGate = Pen.Draw(pen =>
    {
        // The same mixture as the city's walls in Land; whoever changes one must change the other,
        // or the gate no longer matches.
        SKColor wall = Mix(Sand, Rose, 0.35f);
        pen.Mark(Shape.Box(-40, -120, 110, 240, 10), Clear(Night, 0.3f));
        pen.Fill(Shape.Box(-48, -176, 96, 320, 8), wall, 9);
        // Seven stones on each side, from -172 to 104 in steps of 46.
        for (int i = 0; i < 7; i++)
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * 44 - 12, -172 + i * 46, 24, 24, 4), Mix(wall, Milk, 0.3f), 4);
        pen.Fill(Shape.Box(-58, 118, 116, 96, 8), Mix(Clay, Rose, 0.35f), 8);
        pen.Mark(Shape.Box(-14, 150, 28, 40, 12), Sun);
    });

    /// <summary>The sun comes up behind the father's house.</summary>
    public static readonly Picture Sunrise = Pen.Draw(pen =>
    {
        pen.Glow(0, 0, 420, Sun);
        // Fourteen rays, about 25.7 degrees apart.
        for (int i = 0; i < 14; i++) pen.At(0, 0, 1, () => pen.Mark(Shape.Svg($"M-10 -120L-34 -520H34L10 -120Z"), Clear(Sun, 0.16f)), i * 360f / 14);
    });

    /// <summary>
    /// Index 0 is open and 8 closed. Stakes(0.3f) gives 2.4, rounds to 2 and shows the stage drawn
    /// for 0.25. The value has to stay within 0 and 1, for a rounded -1 or 9 lies outside the
    /// array.
    /// </summary>
    static readonly Picture[] stakes = [.. Enumerable.Range(0, 9).Select(i => DrawStakes(i / 8f))];

    /// <summary>
    /// Keep it below Son: static fields are set from top to bottom, and this drawing uses him.
    /// </summary>
    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        pen.Glow(30, -30, 110, Sun);
        pen.At(-16, 84, 1, () => Son.Draw(pen, Pose.Run(0.1f)));
        pen.At(-76, 92, 0.62f, () => Piglet.Look.Draw(pen));
    });

    /// <summary>Pointed ones, which come up out of the ground.</summary>
    /// <param name="up">0 is open, 1 closed.</param>
    public static Picture Stakes(float up) => stakes[(int)MathF.Round(up * 8)];

    static Picture DrawStakes(float up) => Pen.Draw(pen =>
    {
        // The back row comes first, so the front one covers it.
        foreach (float y in new[] { -12f, 28f })
        {
            pen.Mark(Shape.Oval(0, y, 22, 10), Clear(Cocoa, 0.6f));
            float high = 70 * up;
            // Only the fully open stage stops here and shows bare holes; the next is already 70 /
            // 8 = 8.75 high.
            if (high < 4) continue;
            pen.Fill(Shape.Svg($"M-16 {y}V{y - high + 22}L0 {y - high - 8}L16 {y - high + 22}V{y}Q0 {y + 8} -16 {y}Z"), Mix(Clay, Chestnut, 0.3f), 6);
            pen.Mark(Shape.Svg($"M-10 {y - high + 19}L0 {y - high}L10 {y - high + 19}Q0 {y - high + 26} -10 {y - high + 19}Z"), Mix(Sand, Milk, 0.4f));
        }
    });

    /// <summary>A board that points on, with a house on it.</summary>
    static Picture DrawSignpost(bool isLit) => Pen.Draw(pen =>
    {
        if (isLit) pen.Glow(0, -40, 105, Sun);
        pen.Mark(Shape.Oval(6, 26, 30, 10), Clear(Cocoa, 0.25f));
        // Post and board are drawn as one piece, so no outline runs between them.
        pen.Piece(() =>
        {
            pen.Fill(Shape.Box(-8, -34, 16, 62, 5), Chestnut, 4);
            pen.Fill(Shape.Round(5, -46, -88, 34, -88, 62, -56, 34, -24, -46, -24), isLit ? Mix(Sun, Milk, 0.25f) : Mix(Clay, Sand, 0.45f), 6);
        });
        pen.Fill(Shape.Box(-24, -58, 36, 24, 3), isLit ? Milk : Linen, 3);
        pen.Fill(Shape.Round(3, -32, -56, -6, -80, 20, -56), Coral, 3);
        pen.Mark(Shape.Box(-11, -50, 10, 16, 3), isLit ? Coral : Cocoa);
    });
}

/// <summary>Dust and leaves that turn round and round, and sway.</summary>
sealed class Whirl : Visual
{
    const int Turns = 10;

    /// <summary>
    /// The frames close into a loop: a turn of 10 would have the same phases as turn 0, so the step
    /// from the last frame back to the first does not show.
    /// </summary>
    static readonly Picture[] turns = [.. Enumerable.Range(0, Turns).Select(turn => Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 10, 46, 16), Clear(Cocoa, 0.35f));
        pen.Piece(() =>                                               // one funnel, not a pile of rings
        {
            for (int ring = 0; ring < 7; ring++) pen.Fill(Shape.Oval(Ring(ring).X, -ring * 19, Ring(ring).Wide, 18 + ring), Mix(Heather, Linen, 0.3f), 0);
        });
        // A second pass, after the funnel is complete, so streaks and leaves lie over all of it.
        for (int ring = 0; ring < 7; ring++)
        {
            (float x, float wide, float phase) = Ring(ring);
            float y = -ring * 19;
            pen.Stroke(Shape.Arc(x - wide * 0.7f, y + 3, x, y + 14 + ring * 0.6f, x + wide * 0.7f, y + 3), Clear(Milk, 0.75f), 5);
            pen.Mark(Shape.Oval(x + wide * 0.75f * MathF.Cos(phase), y + 7, 6, 5), Olive);
        }

        (float X, float Wide, float Phase) Ring(int ring)
        {
            // Each ring is 0.17 of a turn ahead of the one below, which makes the funnel wind
            // instead of swaying as a whole. Ring 2 in frame 5 stands at 0.5 + 0.34 = 0.84 of a
            // turn.
            float phase = (turn / (float)Turns + ring * 0.17f) * MathF.Tau;
            // It widens faster towards the top: 16 for ring 0, 16 + 36 * 1.5 = 70 for ring 6.
            return (7 * MathF.Sin(phase), 16 + ring * ring * 1.5f, phase);
        }
    }))];

    float time;

    /// <summary>
    /// Within this class the name means these frames and not the static class above.
    /// </summary>
    public override IEnumerable<Picture> Pictures => turns;

    public override SkiaSharp.SKRect Bounds => turns[0].Bounds;

    /// <summary>
    /// Fourteen frames a second, so a round takes about 0.7 seconds. After one second it is frame
    /// 14 % 10 = 4.
    /// </summary>
    public override void Draw(Painter painter) => painter.Draw(turns[(int)(time * 14) % Turns], Object, RestScale);

    protected override void OnFrame() => time += Time.Delta;
}
