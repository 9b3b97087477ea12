namespace Kelmo.Games.MesaPosta;

/// <summary>The bread in it rises while the table is laid, and is done at the end.</summary>
/// <param name="done">From 0 to 1.</param>
sealed class Oven : SceneObject
{
    const float Least = 0.42f, Most = 1;

    readonly SceneObject bread;

    public Oven(Func<float> done) : base("Oven", at: (492, -40))
    {
        SceneObject baked = new Prop(Pictures.Bread, name: "Baked");
        bread = new SceneObject("Bread", at: (0, -50), scale: Least) { new Prop(Pictures.Dough), baked };
        float now = 0;
        baked.Alpha = 0;
        Add([new Prop(Pictures.Oven), new SceneObject("Left flame", at: (-74, -24), scale: 1.1f) { new Flame() }, new SceneObject("Right flame", at: (74, -24), scale: 1.1f) { new Flame() }, bread, new Prop(Pictures.Sill)]);
        Add(new EachFrame(() =>
        {
            now = Smooth.Approach(now, done(), perSecond: 2);
            bread.Scale = new Vector2(Least + (Most - Least) * now);
            baked.Alpha = now;
        }));
    }

    /// <summary>The bread is on the table.</summary>
    public bool IsEmpty { init => bread.Active = !value; }
}
