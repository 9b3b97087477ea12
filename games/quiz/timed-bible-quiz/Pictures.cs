/*
 * Draws what the quiz shows in and around its hourglass: the glass and its frame, sand, film and
 * castle, and the small things for the score. What is the same in every week is painted once into
 * static fields, while methods make what depends on the story. SandOf is the common root of the
 * story's sand things: it takes the first thing of the look, lets Standing fit it and set it on
 * its foot, and turns it into wet sand. The halves of the glass meet at y = 0, with negative y
 * above.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Kelmo.Games.Tavurin;

static class Pictures
{
    const float Half = 306, Neck = 13;

    /// <summary>
    /// Kept by the selected week alone: once a castle is there, the look passed to Castle is
    /// ignored, so it has to belong to that week.
    /// </summary>
    static readonly ConcurrentDictionary<AppConstants.Theme, Picture> castles = new();

    /// <summary>
    /// Pal.Sand is the colour; plain Sand would be the picture further down.
    /// </summary>
    static readonly SKColor sand = Mix(Pal.Sand, Sun, 0.3f);

    /// <summary>
    /// Both halves share the neck, 26 wide at y = 0. They also serve as clips for film, grains and
    /// mound, so a new outline changes those too.
    /// </summary>
    static readonly SKPath upper = Shape.Svg($"M-140 {-Half}H140C150 -170 {Neck + 6} -96 {Neck} 0H{-Neck}C{-Neck - 6} -96 -150 -170 -140 {-Half}Z"),
        lower = Shape.Svg($"M-140 {Half}H140C150 170 {Neck + 6} 96 {Neck} 0H{-Neck}C{-Neck - 6} 96 -150 170 -140 {Half}Z"), glass = upper.Plus(lower);

    /// <summary>
    /// Static fields are set in the order of the text: the paths and the sand colour must stay
    /// above these pictures, which use them at once.
    /// </summary>
    public static readonly Picture
        Glass = Pen.Draw(pen => pen.Mark(glass, Clear(Mix(Milk, Sky, 0.3f), 0.55f))),
        Frame = Pen.Draw(pen =>
        {
            pen.Stroke(glass, Mix(Cocoa, Denim, 0.2f), 7);
            foreach (int half in new[] { -1, 1 })
            {
                pen.Stroke(Shape.Curve(-116, half * 282, -112, half * 210, -78, half * 130), Clear(Milk, 0.75f), 13);
                pen.Mark(Shape.Oval(-58, half * 98, 7, 8), Clear(Milk, 0.75f));
            }
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * 153 - 9, -320, 18, 640, 8), Clay, 5);
            foreach (float y in new[] { -364f, Half }) pen.Fill(Shape.Box(-172, y, 344, 58, 16), Mix(Clay, Chestnut, 0.25f), 8);
        }),
        Sand = Pen.Draw(pen =>
        {
            pen.Mark(upper, sand);
            // A fixed seed, so the grains lie in the same places each time.
            var chance = new Random(3);
            for (int i = 0; i < 300; i++) pen.Mark(Shape.Oval(chance.Next(-140, 140), -chance.Next(306), 2.2f, 2.2f), i % 2 == 0 ? Mix(sand, Milk, 0.5f) : Mix(sand, Clay, 0.4f), upper);
        }, new SKRect(-150, -Half, 150, 62)),
        Tower = Material.WetSand.Of(Standing(Pen.Draw(Things.Tower), 52, 80)),
        Heap = Material.WetSand.Of(Pen.Draw(pen => pen.Fill(Shape.Svg($"M-25 0Q-18 -10 -10 -18Q0 -26 9 -17Q19 -9 25 0Z"), sand, 4))),
        GameIcon = Pen.Draw(pen => pen.At(0, 92, 1.45f, () => Things.Hourglass(pen)));

    public static AudioClip Music(StoryLook look) => Sounds.Music("quiz-show", look.Dress(new Dress(Shift: 4, Pace: 1.08, Lead: "glock")));

    /// <summary>The first scene of the film, a little bent by the round glass. It stands so high that nobody is stuck in the neck.</summary>
    public static Picture Film()
    {
        // The film is scaled to a height of 196 and starts at -316, so it ends at -120, well above
        // the neck.
        const float High = 196, Bent = 1.12f;
        Picture shot = ThemeBook.Now.Still(0);
        SKRect all = shot.Bounds;
        return new Picture(canvas =>
        {
            SKRect lens = SKRect.Create(-150, -Half - 10, 300, 300);
            using SKImageFilter bent = SKImageFilter.CreateMagnifier(lens, Bent, 90, new SKSamplingOptions(SKFilterMode.Linear));
            using var paint = new SKPaint { ImageFilter = bent };
            canvas.Save();
            canvas.ClipPath(upper, SKClipOperation.Intersect, true);
            // The layer gathers all that follows, and the lens bends it as a whole when the layer
            // is restored.
            canvas.SaveLayer(lens, paint);
            canvas.Clear(shot.ColourAt(all.MidX, all.Bottom - 4));    // the ground goes on down to the neck
            // Works from the last step to the first: the shot's top middle goes to the origin, is
            // scaled, and then moves up to the top of the lens.
            canvas.Translate(0, lens.Top);
            canvas.Scale(High / all.Height);
            canvas.Translate(-all.MidX, -all.Top);
            shot.Draw(canvas);
            // The first Restore closes the layer and applies the lens, the second takes away the
            // clip.
            canvas.Restore();
            canvas.Restore();
        }, upper.Bounds);
    }

    /// <summary>What the sand builds in the lower half of the glass.</summary>
    public static Picture Castle(StoryLook look) => castles.GetOrAdd(AppController.SELECTED_WEEK, _ =>
    {
        Picture castle = SandOf(look, 216, 186);
        return Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, Half + 10, 150, 46), sand, lower);
            // The castle's foot is at 286, 20 above the bottom of the glass, and it is drawn over
            // the mound.
            pen.At(0, Half - 20, 1, () => castle.Draw(pen.Canvas));
        });
    });

    /// <summary>As much of it as stands after a while.</summary>
    public static Picture Built(StoryLook look, float share)
    {
        Picture castle = SandOf(look, 190, 170);
        SKRect room = castle.Bounds;
        // Shows the lower part only, and at least a fifth: of a castle 170 high, 85 are seen at a
        // share of 0.5, and 34 at 0.1 as well as at 0.2.
        return Pen.Draw(pen => pen.At(0, 84, 1, () => pen.Inside(Shape.Box(room.Left, room.Bottom - room.Height * MathF.Max(0.2f, share), room.Width, room.Height, 0), () => castle.Draw(pen.Canvas))));
    }

    /// <summary>The theme's best known thing, standing on its foot. People aren't built of sand.</summary>
    public static Picture SandOf(StoryLook look, float width, float height) => Material.WetSand.Of(Standing(look.Things[0], width, height));

    static Picture Standing(Picture thing, float width, float height) => Pen.Draw(pen =>
    {
        // The smaller factor fits both limits: 100 by 200 in 216 by 186 is scaled by 0.93 to 93 by
        // 186. The shift below then puts the middle of its foot at the origin.
        float scale = MathF.Min(width / thing.Bounds.Width, height / thing.Bounds.Height);
        pen.At(-thing.Bounds.MidX * scale, -thing.Bounds.Bottom * scale, scale, () => thing.Draw(pen.Canvas));
    });
}
