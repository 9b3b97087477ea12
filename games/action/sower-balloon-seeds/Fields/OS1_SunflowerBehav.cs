/*
 * Lets a new sunflower spring up from nothing, then turns its head and shifts its face each frame
 * by how far Nuva is to the side.
 */
namespace Kelmo.Games.Semeador1;

/// <summary>Grows out of the ground; then its face follows Nuva wherever she flies.</summary>
public sealed class OS1_SunflowerBehav : Component
{
    const float Growing = 0.6f, Turned = 16, Reach = 9;

    public required SceneObject Head { get; init; }

    public required SceneObject Face { get; init; }

    protected override void OnCreated()
    {
        // The full size is read before the look shrinks to zero, since it is the goal of the
        // growing.
        SceneObject look = Object.Child("Look")!;
        Vector2 full = look.Scale;
        look.Scale = Vector2.Zero;
        look.ScaleTo(full, Growing, Ease.OutBack);
    }

    protected override void OnFrame()
    {
        if (OS1_GameController.Found is not OS1_GameController game) return;
        // From 4 units away the turn is full. With Nuva 2 units to the right this is 0.5: the
        // angle becomes -8 and the face moves to (4.5, 4.5).
        float aside = Math.Clamp((game.Nuva.Object.X - Object.X) / 4, -1, 1);
        Head.Angle = -Turned * aside;
        Face.Position = new Vector2(Reach * aside, Reach * (1 - MathF.Abs(aside)));
    }
}
