namespace Kelmo.Games.GenteTaBiblia;

/// <summary>The shadow of a wrong glass: it dances over the cloth on its head, and is gone.</summary>
public sealed class SillyShadow : SceneObject
{
    readonly Image shadow = new();

    public SillyShadow() : base("Silly shadow", at: Tent.Middle, active: false) => Add(shadow);

    /// <param name="others">They make room for it.</param>
    public void Show(Picture picture, SceneObject others, float seconds)
    {
        shadow.Picture = picture;
        Active = true;
        others.Alpha = 0;
        this.Change(0, 1, seconds, t =>
        {
            Angle = 180 + 16 * MathF.Sin(t * 18);
            Scale = new Vector2(1 + 0.22f * MathF.Sin(t * 25), 1 - 0.22f * MathF.Sin(t * 25));
        }).Then(() =>
        {
            Active = false;
            others.Alpha = 1;
        });
    }
}
