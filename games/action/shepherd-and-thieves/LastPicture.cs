namespace Kelmo.Games.OBomPastor2;

/// <summary>How the game ends: the sheep run to the good shepherd and his helpers. Or a thief leads a sheep away, in his beard.</summary>
static class LastPicture
{
    static readonly Picture rope = Pen.Draw(pen => pen.Stroke(Shape.Curve(-56, 10, -10, -16, 56, 0), Chestnut, 6));

    public static void Build(Scene scene) => scene.Add(
        new Prop(Fold.Land),
        new Person(Cast.Jesus with { InLeft = Held.Crook, HeldBehind = true }, at: (0, -258), scale: 1.58f, Gesture.Welcome),
        Stand(1, 3, 1, -500, -222), Stand(3, 0, 0, 485, -222), Stand(0, 1, 2, -270, -262), Stand(2, 2, 0, 270, -262),
        Running(-390, 1.15f), Running(-140, 1.2f), Running(150, 1.2f), Running(390, 1.15f));

    /// <param name="reason">What ran out.</param>
    public static Why Stolen(Picture reason) => new(reason,
        new Prop(Fold.Land, at: (0, 70), scale: 0.65f),
        new Person(Cast.Robber with { InRight = null }, at: (225, Why.Ground), scale: 1),
        new Prop(rope, at: (158, Why.Ground + 62)),
        new SceneObject("Sheep", at: (60, Why.Ground), scale: 0.95f)
        {
            Animals.Sheep.View(), new Prop(Pictures.FalseBeard, at: (43, 46), scale: 0.62f), new Sway(3, 0.7f),
        });

    static SceneObject Stand(int head, int torso, int legs, float x, float y) => new("Shepherd", at: (x, y), scale: 1.35f)
    {
        new Sway(2, 0.8f), new Prop(Costumes.Whole((head, torso, legs))),
    };

    static SceneObject Running(float x, float size) => new("Sheep", at: (x, -335), scale: size) { Animals.Sheep.View(flip: x > 0), new Sway(4, 0.6f) };
}
