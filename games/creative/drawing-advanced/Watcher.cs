/*
 * Turns, shifts and leans a cat's head toward the pointer, frame by frame.
 */
namespace Kelmo.Games.DrawingAdvanced;

/// <summary>A cat before the wall. Its head follows the finger that paints.</summary>
sealed class Watcher : Component
{
    const float Lean = 16, Reach = 9, FollowsPerSecond = 9;

    static readonly Vector2 neck = new(0, 96);

    readonly SceneObject head = new("Head", at: (neck.X, neck.Y), scale: 1.12f) { new Image(Animals.Cat.Head) };

    public SceneObject Cat => new("Cat", at: (-546, -350), scale: 1.25f)
    {
        this, new Prop(Pictures.CatTail) { new Sway(9, 2.6f) }, new Prop(Pictures.CatBody), head,
    };

    protected override void OnFrame()
    {
        Vector2 way = Input.Pointer.Position - Object.ToWorld(neck);
        // A pointer right on the neck gives no direction, and normalizing a zero vector gives NaN.
        if (way.Length() < 0.01f) return;
        way = Vector2.Normalize(way);
        head.Position = Smooth.Approach(head.Position, neck + way * Reach, FollowsPerSecond);
        // Looking up is a turn one way for a head that faces right and the other way for a
        // mirrored one, hence the sign.
        head.Angle = Smooth.Approach(head.Angle, way.Y * Lean * MathF.Sign(head.Scale.X), FollowsPerSecond);
        // Within 0.2 of straight up or down the head keeps its side, else it would flip to and
        // fro.
        if (MathF.Abs(way.X) > 0.2f) head.Scale = new Vector2(MathF.CopySign(head.Scale.Y, way.X), head.Scale.Y);
    }
}
