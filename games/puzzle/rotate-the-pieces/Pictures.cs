/*
 * Draws the single pictures around the puzzle: the red outline, a plain ground, heads on a sky,
 * the game's icon and the frames. The single ones are static fields, made once. A frame depends
 * only on a mosaic's columns and rows, so FrameOf makes it when first asked and keeps it in a
 * shared dictionary.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Kelmo.Games.DeusDesconhecido1;

/// <summary>Frames and single faces.</summary>
static class Pictures
{
    public static readonly TextStyle Reading = Ui.Reading(720, 34) with { Height = 140 };

    /// <summary>
    /// Must stay above Bare: static fields are set from top to bottom, and Bare's drawing reads
    /// both colours.
    /// </summary>
    static readonly SKColor marble = Mix(Milk, Sky, 0.3f), pale = Mix(Sky, Lake, 0.22f);

    static readonly ConcurrentDictionary<(int, int), Picture> frames = new();

    public static readonly Picture
        RedOutline = Pen.Draw(pen =>
        {
            // The rim runs 7 inside the square's edge, from -108 to 108. The dark stroke goes
            // first, and 3 of it stay visible on either side of the narrower red one.
            SKPath rim = Shape.Box(7 - Mosaic.Side / 2, 7 - Mosaic.Side / 2, Mosaic.Side - 14, Mosaic.Side - 14, 12);
            pen.Stroke(rim, Cocoa, 17);
            pen.Stroke(rim, Pomegranate, 11);
        }),
        /// <summary>Plain ground, for a small window.</summary>
        Bare = Pen.Draw(pen => pen.Gradient(Shape.Box(-390, -140, 780, 280, 0), -140, 140, marble, pale)),
        Face = DrawFace(Animals.Cat), LaughingFace = DrawFace(Animals.Cat, laughs: true), Owl = DrawFace(Animals.Owl), Mouse = DrawFace(Animals.Mouse),
        GameIcon = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Box(-70, -70, 140, 140, 14), Mix(Lake, Sky, 0.3f), 8);
            pen.At(0, -14, 1.15f, () => Animals.Cat.DrawHead(pen), 180);
            pen.Fill(Shape.Tube(Shape.Arc(40, -92, 92, -88, 92, -34), 15).Plus(Shape.Round(2, 66, -38, 118, -38, 92, -4)), Sun, 4);
        });

    /// <summary>Laid around a mosaic.</summary>
    public static Picture FrameOf(Mosaic mosaic) => frames.GetOrAdd((mosaic.Columns, mosaic.Rows), size => Pen.Draw(pen =>
    {
        // For 2 by 2 squares this is 460 by 460, and the box below is 500 by 500: 20 show on each
        // side.
        float width = size.Item1 * Mosaic.Side, height = size.Item2 * Mosaic.Side;
        pen.Fill(Shape.Box(-width / 2 - 20, -height / 2 - 20, width + 40, height + 40, 16), Mix(Sun, Clay, 0.35f), 8);
    }));

    static Picture DrawFace(Animal animal, bool laughs = false) => Pen.Draw(pen =>
    {
        pen.Gradient(Shape.Box(-110, -110, 220, 220, 0), -110, 110, Mix(Lake, Sky, 0.3f), Mix(Sky, Milk, 0.4f));
        pen.At(0, 14, 2, () => animal.DrawHead(pen, blink: laughs));
    }, SKRect.Create(-110, -110, 220, 220));
}
