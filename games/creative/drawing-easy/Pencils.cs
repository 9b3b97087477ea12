using SkiaSharp;
using Drawing;
using Settings;

namespace Kelmo.Games.DrawingEasy;

/// <summary>Pencils as thick as fingers, in a tray along the lower edge. The one in use has a face.</summary>
static class Pencils
{
    public const string Name = "Pencil";

    /// <summary>They stand a little lower than the tray, so that the chosen one, which is much larger, doesn't cover the sentence on the page.</summary>
    const float Sunk = 20;

    const float Apart = 104, Room = 880;

    /// <summary>The white one is whiter than the paper: so one sees that an area was painted with it.</summary>
    public static readonly SKColor[] Colours = [Chestnut, Honey, Rose, Pomegranate, Apricot, Sun, Meadow, Cypress, Sky, Denim, Plum, Mushroom, SKColors.White];

    /// <param name="scale">Of the world in which they fly.</param>
    public static Dictionary<SKColor, Template> Splashes(float scale) =>
        Colours.ToDictionary(colour => colour, colour => Bursts.Of(7, 230, scale, Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 8, 8), colour, 2))));

    public static SceneObject Tray(out SceneObject row)
    {
        row = new SceneObject("Pencils", at: (0, -Sunk))
        {
            new SwipeMenu { Spacing = Apart, swipeOptions = SwipeMenu.SwipeOptions.ColorSwap, selectedPencilId = Colours.Length / 2 },
        };
        return new SceneObject("Tray", at: Place.Bottom(0))
        {
            new SceneObject("Window") { new Clip(Room, 400), row },
            new Prop(Pictures.Tray),
        };
    }

    public static SceneObject One()
    {
        SceneObject face = new Prop(Pictures.PencilFace, name: "Face", active: false);
        var paint = new Image(Pictures.PencilPaint);
        var pencil = new SimplePencil { myImage = paint, selectedImage = face };
        return new SceneObject(Name)
        {
            pencil,
            new Image(Pictures.Pencil),
            new TapArea(Apart / 0.8f, 2 * Pictures.Pencil.Bounds.Height),            // no gap between two that small fingers could hit
            new SceneObject("Paint") { paint },
            face,
            new Tap(pencil.PencilButton),
        };
    }
}
