namespace Kelmo.Games.EliasEliseu2;

/// <summary>Tumbles through the air, a quarter of the screen high, and comes to rest beside its slot.</summary>
sealed class Die(IReadOnlyList<Picture> faces) : Component
{
    /// <summary>Until it lies there.</summary>
    public const float Seconds = 0.8f;

    const float Near = 1.5f, High = 210, TurnsAway = 540, FacesSeen = 9;

    readonly Image look = new(faces[0]);

    public static SceneObject Build(IReadOnlyList<Picture> faces, Place at) => new("Die", at, active: false, order: 10) { new Die(faces) };

    public void Fall(int value)
    {
        Object.Active = true;
        Object.Animate(Seconds, t =>
        {
            look.Picture = faces[t < 0.8f ? (int)(t * FacesSeen + value) % faces.Count : value - 1];
            Object.Angle = TurnsAway * (1 - t) * (1 - t);
            Object.Scale = new Vector2(1 + (Near - 1) * MathF.Sin(MathF.PI * MathF.Sqrt(t)));
            Object.Nudge = new Vector2(0, High * MathF.Abs(MathF.Cos(MathF.PI * 1.5f * t)) * (1 - t));
        }, Ease.Linear);
    }

    protected override void OnCreated() => Object.Add(look);
}
