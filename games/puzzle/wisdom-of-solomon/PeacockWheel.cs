/*
 * Keeps a fan of feathers hidden until Open puts it at a world position and turns each feather to
 * its own angle.
 */
namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>The peacock's tail, as wide as the screen. It opens like a fan.</summary>
sealed class PeacockWheel : SceneObject
{
    const int Feathers = 13;
    const float Widest = 98, Seconds = 1.3f;

    public PeacockWheel(float scale) : base("Wheel", scale: scale, active: false)
    {
        for (int i = 0; i < Feathers; i++) Add(new Prop(i % 2 == 0 ? Pictures.Feather : Pictures.OtherFeather, name: "Feather"));
    }

    public void Open(Vector2 at)
    {
        (WorldPosition, Active) = (at, true);
        int i = 0;
        foreach (SceneObject feather in Children) feather.TurnTo(AngleOf(i++), Seconds, Ease.OutBack);
    }

    /// <summary>
    /// Spreads them evenly: feather 0 gets 98, feather 6 gets 0, feather 12 gets -98. The 2f keeps
    /// the division from being cut to whole numbers.
    /// </summary>
    static float AngleOf(int feather) => Widest * (1 - 2f * feather / (Feathers - 1));
}
