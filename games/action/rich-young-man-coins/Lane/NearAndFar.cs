namespace Kelmo.Games.OJovemRico;

/// <summary>Shows one of two images of a thing that comes from far away: to shrink the large one in every frame takes too long.</summary>
sealed class NearAndFar : Component
{
    const float FarIsDrawn = 0.5f, IsNear = 0.7f;

    readonly SceneObject far, near;

    NearAndFar(Picture picture) => (far, near) = (new Prop(picture, scale: FarIsDrawn), new Prop(picture));

    public static SceneObject Make(string name, Picture picture, float scale, Component moves)
    {
        var both = new NearAndFar(picture);
        return new SceneObject(name, scale: scale) { moves, both, both.far, both.near };
    }

    protected override void OnCreated()
    {
        far.Scale = Vector2.One;
        near.Active = false;
    }

    protected override void OnFrame()
    {
        near.Active = Object.Scale.X > IsNear;
        far.Active = !near.Active;
    }
}
