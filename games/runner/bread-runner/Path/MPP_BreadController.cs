namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>A bread in the air. Kiro takes it with a jump, and the hill has more to eat.</summary>
public sealed class MPP_BreadController(Action score) : WhenTouched(score)
{
    public static Template Of(Picture picture, Template sparkle, Action score) => new(() => new SceneObject("Bread")
    {
        new MPP_BreadController(score) { Goes = true, Burst = sparkle },
        new Engine.Physics.CircleCollider(58) { IsSolid = false },
        new Prop(Pictures.Halo),
        new Prop(picture) { new Sway(7, 1.1f) },
    });
}
