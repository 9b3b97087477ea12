namespace Kelmo.Games.GenteTaBiblia;

/// <summary>The shadow of a wrong sticker: it dances over the sheet on its head, and is gone.</summary>
public sealed class SillyShadow : SceneObject
{
    /// <summary>Small enough to dance without leaving the sheet.</summary>
    const float Small = 0.8f;

    readonly Image shadow = new();
    readonly SceneObject look;

    public SillyShadow() : base("Silly shadow", at: Sheet.Middle, active: false) => Add(look = new SceneObject("Look") { shadow });

    /// <param name="others">They make room for it.</param>
    public void Show(GamePiece piece, SceneObject others, float seconds)
    {
        shadow.Picture = piece.BWSprite;
        look.Y = piece.Below;                                         // it turns around its own middle
        Active = true;
        others.Alpha = 0;
        this.Change(0, 1, seconds, t =>
        {
            Angle = 180 + 16 * MathF.Sin(t * 18);
            Scale = Small * new Vector2(1 + 0.22f * MathF.Sin(t * 25), 1 - 0.22f * MathF.Sin(t * 25));
        }).Then(() =>
        {
            Active = false;
            others.Alpha = 1;
        });
    }
}
