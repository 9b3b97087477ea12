namespace Kelmo.Games.CaminhoVerdadeVida1;

/// <summary>As high as the screen, in a dim hall. It stands open a little: the further, the brighter the hall.</summary>
static class Door
{
    /// <summary>The picture's middle.</summary>
    public static readonly Vector2 Middle = new(-16, 72);

    const float Opening = 1.6f;

    /// <param name="light">Opens the door further.</param>
    public static SceneObject Build(float gap, out Action<float> light)
    {
        SceneObject slit = new Prop(Pictures.Slit, at: (Pictures.DoorRight, 0), name: "Slit"),
            floor = new Prop(Pictures.LightOnFloor, at: (Pictures.DoorRight, -360), name: "Light on the floor");
        slit.Scale = floor.Scale = new Vector2(gap / Pictures.SlitWidth, 1);
        light = wider =>
        {
            slit.ScaleTo(new Vector2(wider / Pictures.SlitWidth, 1), Opening);
            floor.ScaleTo(new Vector2(wider / Pictures.SlitWidth, 1), Opening);
        };
        return new("Door") { new Prop(Pictures.Hall), slit, floor };
    }
}
