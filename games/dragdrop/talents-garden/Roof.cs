namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>What stands on the roof close in front of us.</summary>
static class Roof
{
    /// <summary>At both edges; the vases come and go behind it.</summary>
    public static SceneObject Trellis() => new("Trellis")
    {
        new SceneObject("Left", at: (-118, 0)) { new Foreground(Front.Lattice, Corner.Left, Daylight.Dawn) },
        new SceneObject("Right", at: (118, 0)) { new Foreground(Front.Lattice, Corner.Right, Daylight.Dawn) },
    };
}
