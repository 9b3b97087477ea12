namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>Light around whoever was hit, as long as everything else stands still.</summary>
public sealed class Highlight : SceneObject
{
    public Highlight() : base("Highlight", active: false)
    {
        Add(new Prop(Pictures.Halo, at: (0, 150)) { new PopIn() });
    }

    public void Show(SceneObject hit)
    {
        X = hit.X;
        Active = true;
        hit.PunchScale(new Vector2(0.16f), 0.6f, vibrato: 3);
    }
}
