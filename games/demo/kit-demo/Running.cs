/*
 * Sets up an endless run with a single control, a jump. The object called things is the meeting
 * point: Oncoming and Ride are both given it, and IsNear searches its children to decide when the
 * helping hand should point at the button.
 */
namespace Kelmo.Games.KitDemo;

/// <summary>A small runner: Nuva runs through the desert and hops over what comes. Who only looks on sees a hand on the button.</summary>
static class Running
{
    /// <summary>
    /// Art is drawn 72 pixels to one world unit. With a half height of 5, the ground lies 1.8 above
    /// the lower edge of the view.
    /// </summary>
    const float Pixel = 1 / 72f, Ground = -3.2f, Ahead = 10;

    static readonly Template dust = Bursts.Of(8, 200, Pixel, Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 11, 9), Linen)));

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = 5;
        var things = new SceneObject("Things");
        var leap = new Leap { Height = 3 };
        leap.Landed = () => dust.Copy(at: leap.Object.WorldPosition);
        var jump = new HeldButton("Jump", Place.BottomRight(106, 100), Icon.Jump, leap.Jump, Key.Space, Key.Up);
        // True while something is between 1 and 7 units ahead of Nuva: 6 counts, but 0.5 is too
        // late, and what has been passed gives a negative number.
        bool IsNear() => things.Children.Any(it => it.X - leap.Object.WorldPosition.X is > 1 and < 7);
        scene.Add(
            new Panorama(Vistas.Desert, Pixel),
            things,
            new SceneObject("Ride")
            {
                new Ride(() => 5) { Along = things },
                new SceneObject("Nuva", at: (-4, Ground))
                {
                    leap, new CircleCollider(0.4f, new(0, 0.6f)), new SceneObject("Look", scale: Pixel) { new FigureView(Cast.Nuva, Gesture.Run) },
                },
                new SceneObject("Ahead", at: (Ahead, Ground))
                {
                    new Oncoming(Thing(Things.Rock, 0.6f), Thing(Things.Log, 0.7f)) { Along = things, From = 2, To = 3.5f, First = 0, IsVaried = true },
                },
            },
            new Canvas { jump, new SceneObject("Help") { new PressHere { { jump, IsNear } } }, TopRow.Home(() => Scenes.Load("Menu")), Pieces.More("Pieces") });
    }

    /// <summary>
    /// The picture is drawn once, outside the function, and the copies share it.
    /// </summary>
    static Template Thing(Action<Pen> draw, float scale)
    {
        Picture look = Pen.Draw(draw);
        return new Template(() => new Prop(look, scale: scale * Pixel));
    }
}
