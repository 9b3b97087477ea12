namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>What stands on the roof close in front of us.</summary>
static class Roof
{
    /// <summary>At both edges; the vases come and go behind it.</summary>
    public static SceneObject Trellis() => new("Trellis")
    {
        new SceneObject("Left", at: (-180, 0)) { new Foreground(Front.Lattice, Corner.Left, Daylight.Dawn) },
        new SceneObject("Right", at: (180, 0)) { new Foreground(Front.Lattice, Corner.Right, Daylight.Dawn) },
        new Prop(Pictures.Climbers, at: Place.Left(26), order: 901) { new Sway(1.2f, 4) },
        new Prop(Pictures.Climbers, at: Place.Right(26), order: 901) { new Sway(1.2f, 4.7f) },
    };
}
