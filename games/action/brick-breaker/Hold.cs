namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>Where everything is in the ship's hold. Porthole, speeds and arrows are to the left of it.</summary>
static class Hold
{
    /// <summary>What speeds are counted in.</summary>
    public const float Unit = 68;

    public const float Left = -300, Right = 632, Top = 352, Water = -336, Middle = (Left + Right) / 2;

    /// <summary>The far side's upper edge: over it is the sky.</summary>
    public const float Rail = 98;

    /// <summary>The cheese begins clear of the plank.</summary>
    public static readonly Vector2 Plank = new(Middle, -125), Cheese = new(Middle, -40);

    const float Thick = 60;

    /// <summary>Four walls; past the lowest one the cheese is lost.</summary>
    public static SceneObject[] Walls =>
    [
        Wall("ColliderUp", Middle, Top + Thick / 2, Right - Left, Thick), Wall("ColliderDown", Middle, Water - Thick / 2 - 10, 2 * (Right - Left), Thick),
        Wall("ColliderLeft", Left - Thick / 2, 0, Thick, 900), Wall("ColliderRight", Right + Thick / 2, 0, Thick, 900),
    ];

    static SceneObject Wall(string name, float x, float y, float width, float height) => new(name, at: (x, y)) { new BoxCollider(new Vector2(width, height)) };
}
