namespace Kelmo.Games.Generics;

/// <summary>
/// What the first page of the tutorial shows in its two windows: a hand taps the other lane, and the rider glides there, towards a
/// letter or away from a danger. It moves while the game stands still.
/// </summary>
static class LaneLesson
{
    const float Width = 372, Height = 252, Scale = 0.62f, Tallest = 262;

    /// <summary>Two neighbouring lanes, seen from the window's middle; the rider begins in the lower one.</summary>
    const float Lower = -104, Upper = Lower + LaneRun.Breadth / LaneRun.Pixel * Scale;

    const float RiderX = -112, Ahead = 108, Caught = RiderX + 60, Near = 84;

    public static SceneObject Take(LaneRun run, Picture letter, float x)
    {
        var thing = new Prop(letter, at: (Ahead - 34, Upper), scale: Scale);
        SceneObject rider = Riding(run);
        return Window(run, x, [thing, rider], new Ridden(rider, thing, Caught, tapsAt: Ahead - 14), new Prop(Ui.Right, at: (Width / 2 - 40, Height / 2 - 40)));
    }

    public static SceneObject Dodge(LaneRun run, float x)
    {
        SceneObject rider = Riding(run), thing = new("Danger", at: (Ahead + 24, Lower), scale: Scale)
        {
            new Prop(run.Dangers[0]), DangerSign.Over(LaneRun.SignHeight(run.Dangers[0])),
        };
        return Window(run, x, [rider, thing], new Ridden(rider, thing, Near, tapsAt: -24));
    }

    static SceneObject Riding(LaneRun run) =>
        new("Rider", at: (RiderX, Lower), scale: MathF.Min(run.RiderHeight, Tallest) / run.Rider.Standing.Bounds.Height * Scale) { run.Rider.Moving(seconds: 0.5f) };

    static SceneObject Window(LaneRun run, float x, SceneObject[] things, Ridden ridden, params SceneObject[] signs) => new("Window", at: (x, 0))
    {
        new SceneWindow(Width, Height,
        [
            new Prop(run.Land.Sky, at: (0, 100), scale: Scale),
            new Prop(run.Ground, at: (0, Lower - LaneRun.Feet[^1] / LaneRun.Pixel * Scale), scale: Scale),
            new Prop(LaneRun.Lit, at: (RiderX + 50, Upper), scale: Scale),                                  // what the hand taps
            .. things,
            new SceneObject("Hand") { ridden.Hand, ridden },          // what hangs out would lie on the words
        ]),
        signs,
    };

    /// <summary>As soon as the hand taps, the rider changes his lane, and what lies ahead comes nearer.</summary>
    sealed class Ridden(SceneObject rider, SceneObject thing, float comesTo, float tapsAt) : Component
    {
        const float Gliding = 0.45f, Coming = 0.9f;

        readonly float ahead = thing.X;
        bool wasDown;

        public PointingHand Hand { get; } = new(new Vector2(tapsAt, Upper + 24));

        protected override void OnFrame()
        {
            if (Hand.IsDown && !wasDown)
            {
                rider.Change(Lower, Upper, Gliding, y => rider.Y = y).InRealTime();
                thing.Change(ahead, comesTo, Coming, x => thing.X = x, Ease.Linear).InRealTime();
            }
            wasDown = Hand.IsDown;
            if (Hand.IsAway) (rider.Y, thing.X) = (Lower, ahead);
        }
    }
}
