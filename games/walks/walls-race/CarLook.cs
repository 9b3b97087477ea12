namespace MuralhasDeJerico2;

/// <summary>A car as it is seen from where it drives.</summary>
public sealed class CarLook : SceneObject
{
    /// <summary>With its driver a quarter of the screen's height high.</summary>
    const float Pixel = 0.0105f;

    readonly IReadOnlyList<Picture> sides;
    readonly Image image = new();
    readonly SceneObject car;
    Vector2 shown;

    /// <param name="sides">From the side, from behind, from the front.</param>
    public CarLook(IReadOnlyList<Picture> sides) : base("Look")
    {
        this.sides = sides;
        Add(car = new SceneObject("Car", at: (0, -0.42f), scale: Pixel) { image });
        Show(Vector2.UnitY);
    }

    public void Show(Vector2 side)
    {
        if (side == shown || side == default) return;
        shown = side;
        image.Picture = sides[side.X != 0 ? 0 : side.Y > 0 ? 1 : 2];
        image.Flip = side.X < 0;
    }

    public void GetHit()
    {
        car.ShakePosition(0.12f, 0.6f);
        this.PunchScale(new Vector2(0.25f), 0.6f);
    }
}
