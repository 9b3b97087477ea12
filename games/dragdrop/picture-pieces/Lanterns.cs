namespace Kelmo.Games.GenteTaBiblia;

/// <summary>A string of lanterns under the roof: one for each turn, lit when its shadows have their colours.</summary>
sealed class Lanterns : SceneObject
{
    readonly Image[] lanterns, glows;
    int lit;

    public Lanterns(int count) : base("Lanterns")
    {
        lanterns = [.. Enumerable.Range(0, count).Select(i => new Image(Pictures.Lantern(i, isLit: false)))];
        Add(new Prop(Pictures.Rope));
        glows = [.. lanterns.Select(_ => new Image(Pictures.Halo) { Enabled = false })];
        for (int i = 0; i < count; i++)
        {
            float x = (i + 0.5f) / count * 2 - 1;
            Add(new SceneObject("Lantern", at: (x * 450, 236 + 26 * x * x)) { glows[i], lanterns[i], new Sway(4, 2.4f + i * 0.2f) });
        }
    }

    public void LightOne()
    {
        Image lantern = lanterns[lit];
        lantern.Picture = Pictures.Lantern(lit, isLit: true);
        glows[lit++].Enabled = true;
        lantern.Object.PunchScale(new(0.5f), 0.6f);
    }
}
