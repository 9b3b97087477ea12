namespace Kelmo.Games.CaminhoVerdadeVida1;

/// <summary>As high as the screen, in a dim hall. It stands open a little: the further, the brighter the hall.</summary>
static class Door
{
    /// <summary>The carved picture's middle.</summary>
    public static readonly Vector2 Middle = new(-16, 72);

    const float Opening = 1.6f;

    /// <param name="light">Opens the door further.</param>
    public static SceneObject Build(float gap, out Action<float> light)
    {
        SceneObject slit = new Prop(Pictures.Slit, at: (Pictures.DoorRight, 0), name: "Slit"), floor = new Prop(Pictures.LightOnFloor, at: (Pictures.DoorRight, -360), name: "Light on the floor");
        slit.Scale = floor.Scale = new Vector2(gap / Pictures.SlitWidth, 1);
        light = wider =>
        {
            slit.ScaleTo(new Vector2(wider / Pictures.SlitWidth, 1), Opening);
            floor.ScaleTo(new Vector2(wider / Pictures.SlitWidth, 1), Opening);
        };
        return new("Door") { new Prop(Pictures.Hall), slit, floor };
    }

    /// <summary>What is behind it, seen only where a panel is missing: in each cell something else.</summary>
    public static SceneObject Behind()
    {
        const float Panel = Carvings.Drawn, Ground = -64, Room = 136;
        Vector2 Cell(int column, int row) => new(column * Panel, -row * Panel);
        SceneObject Waving(Figure who, int column, int row) => new Person(who with { Mood = Mood.Laugh }, at: Cell(column, row) + new Vector2(0, Ground), scale: 0.72f, Gesture.Wave);
        SceneObject Thing(Picture what, int column, int row) => new Prop(Ui.Centred(what, Room), at: Cell(column, row));
        return new SceneObject("Behind", at: Middle, scale: Carvings.Shown)
        {
            new Clip(Panel * Solver.Side, Panel * Solver.Side, 4), new Prop(Pictures.Garden),
            Thing(Pictures.SunFace, -1, -1), Thing(Animals.Dove.Standing, 0, -1), Waving(Cast.Children[3], 1, -1),
            Thing(Pictures.Tree, -1, 0), Waving(Cast.Nuva, 0, 0), Thing(Pictures.Table, 1, 0),
            Waving(Cast.Children[2], -1, 1), Thing(Animals.Lamb.Standing, 0, 1), Waving(Cast.Children[4], 1, 1), new Prop(Pictures.Dazzle),
        };
    }
}
