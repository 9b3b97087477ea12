using Drawing;
using Settings;

namespace Kelmo.Games.DrawingEasy;

/// <summary>Pencils as thick as fingers, in a tray along the lower edge. The one in use has a face.</summary>
static class Pencils
{
    public const string Name = "Pencil";

    const float Apart = 80, Room = 880;

    public static readonly SKColor[] Colours = [Chestnut, Honey, Rose, Pomegranate, Apricot, Sun, Meadow, Cypress, Sky, Denim, Plum, Mushroom, Milk];

    public static SceneObject Tray(out SceneObject row)
    {
        row = new SceneObject("Pencils") { new SwipeMenu { Spacing = Apart, swipeOptions = SwipeMenu.SwipeOptions.ColorSwap, selectedPencilId = Colours.Length / 2 } };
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
            new Image(Pictures.Pencil) { Touchable = true },
            new SceneObject("Paint") { paint },
            face,
            new Tap(pencil.PencilButton),
        };
    }
}
