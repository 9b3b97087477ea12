namespace Kelmo.Games.ServoImpiedoso;

/// <summary>A chest full of gold in which a mouse plays king. It ducks as soon as somebody comes near.</summary>
sealed class MouseChest : SceneObject
{
    const float Near = 190, Up = 96, Down = 44;

    /// <param name="guest">Before whom it hides; without one it looks on all the time.</param>
    public MouseChest(Place at, float scale, SceneObject? guest = null) : base("Chest", at, scale)
    {
        SceneObject mouse = new("Mouse", at: (8, Up)) { new Prop(Pictures.Mouse, scale: 0.72f) { new Sway(5, 2.3f) } };
        Add([new Prop(Pictures.Chest), mouse, new Prop(Pictures.ChestFront)]);
        if (guest is not null)
            Add(new EachFrame(() => mouse.Y = Smooth.Approach(mouse.Y, Vector2.Distance(guest.WorldPosition, WorldPosition) < Near ? Down : Up, perSecond: 9)));
    }
}
