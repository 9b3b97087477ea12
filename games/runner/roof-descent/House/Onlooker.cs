namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>Works at the wall until the mat comes past, then looks after it and goes on working in the air.</summary>
sealed class Onlooker(FigureView view, bool isLeft) : Component
{
    const float Notices = 4.5f;

    /// <summary>A hand that goes round with a ladle, a comb or a hammer.</summary>
    public static Gesture Working(Action<Pen> tool) => new(1.1f, 8, (t, _) => Pose.Hold with
    {
        Right = new(60 + 9 * MathF.Cos(t * MathF.Tau), -94 + 8 * MathF.Sin(t * MathF.Tau)),
        Bob = MathF.Sin(t * MathF.Tau),
    }, Loop: true)
    { Holds = tool, Travels = true };

    protected override void OnFrame()
    {
        bool sees = MathF.Abs(Camera.Position.Y + 1 - Object.WorldPosition.Y) < Notices;
        view.FacesLeft = sees != isLeft;
    }
}
