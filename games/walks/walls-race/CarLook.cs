namespace MuralhasDeJerico2;

/// <summary>A car as it is seen from where it drives, with its headlights in front.</summary>
public sealed class CarLook : SceneObject
{
    /// <summary>With its driver a sixth of the screen's height high.</summary>
    const float Pixel = 0.0088f;

    readonly IReadOnlyList<Picture> sides;
    readonly Image image = new();
    readonly SceneObject car;
    Vector2 shown;

    /// <param name="sides">From the side, from behind, from the front.</param>
    public CarLook(IReadOnlyList<Picture> sides) : base("Look")
    {
        this.sides = sides;
        Add(car = new SceneObject("Car", at: (0, -0.42f), scale: Pixel) { image });
        Add(Headlight = new SceneObject("Headlight"));
        Show(Vector2.UnitY);
    }

    /// <summary>Looks where the car drives.</summary>
    public SceneObject Headlight { get; }

    public void Show(Vector2 side)
    {
        if (side == shown || side == default) return;
        shown = side;
        image.Picture = sides[side.X != 0 ? 0 : side.Y > 0 ? 1 : 2];
        image.Flip = side.X < 0;
        Headlight.Angle = MathF.Atan2(side.Y, side.X) * 180 / MathF.PI;
        Headlight.Position = side * 0.5f;
    }

    public void GetHit()
    {
        car.ShakePosition(0.12f, 0.6f);
        this.PunchScale(new Vector2(0.25f), 0.6f);
    }
}
