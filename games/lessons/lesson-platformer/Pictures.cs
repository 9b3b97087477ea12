using PlayerScripts;

namespace Kelmo.Games.LessonPlatformer;

static class Pictures
{
    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        pen.At(-58, 92, 0.86f, () => Looks.LitLamp.Draw(pen.Canvas));
        pen.At(34, 92, 0.86f, () => PlayerLook.Kiro.Draw(pen, Pose.Cheer));
    });
}
