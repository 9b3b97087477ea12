namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>Shoots as soon as a finger comes down on it.</summary>
public sealed class Lever : ToyButton
{
    /// <summary>The stick at rest and pulled, and how long it is.</summary>
    public const float Up = 24, Down = -58, Long = 84;

    static readonly Picture stick = Pen.Draw(pen =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M0 0V-74"), 15), Silver, 4);
        pen.Fill(Shape.Oval(0, -Long, 25, 25), Coral, 8);
        pen.Mark(Shape.Oval(-8, -92, 7, 5), Clear(Milk, 0.8f));
    });

    static readonly Picture box = Pen.Draw(DrawBox);

    /// <summary>The knob can be pressed too.</summary>
    static readonly SkiaSharp.SKRect room = new(-90, -122, 90, 68);

    bool isShown;

    readonly SceneObject handle = new Prop(stick, at: (0, 6), name: "Handle");

    public Lever(Action shoot) : base(shoot, (pen, _) => DrawBox(pen), room)
    {
        (AtOnce, Key, Sound) = (true, Key.Space, null);
        handle.Angle = Up;
    }

    /// <summary>How it looks, to be shown in a page; the child "Handle" can be turned.</summary>
    public static SceneObject Look(Place at, float scale) => new("Lever's look", at, scale) { new Prop(box), new Prop(stick, at: (0, 6), name: "Handle") };

    public void Pull()
    {
        handle.StopTweens();
        handle.TurnTo(Down, 0.12f, Ease.OutQuad).Then(() => handle.TurnTo(Up, 0.5f, Ease.OutBack));
    }

    /// <summary>Goes along with a hand that shows how.</summary>
    public void Follow(PointingHand hand)
    {
        if (hand.IsDown && !isShown) Pull();
        isShown = hand.IsDown;
    }

    protected override void OnCreated() => Object.Add(handle);

    /// <summary>What the stick moves in.</summary>
    static void DrawBox(Pen pen)
    {
        pen.Mark(Shape.Oval(0, 50, 84, 15), Clear(Plum, 0.3f));
        pen.Fill(Shape.Round(20, -76, 46, -62, -12, 62, -12, 76, 46), Denim, 9);
        pen.Fill(Shape.Box(-40, -10, 80, 26, 13), Night, 2);
    }
}
