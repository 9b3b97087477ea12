/*
 * Turns simple calls into gestures and a facing on the one figure it is given; Run sets both,
 * while Look changes only the facing.
 */
namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>The girl with the can.</summary>
sealed class PDT1_NuvaAnimation(FigureView nuva) : Component
{
    public static Gesture[] All => [Gesture.Run, Gesture.Pour, Gesture.Cheer];

    public void StartWaterAnimation() => nuva.Do(Gesture.Pour);

    public void StopWaterAnimation() => nuva.Do(Gesture.Idle);

    public void Run(bool toLeft)
    {
        nuva.FacesLeft = toLeft;
        nuva.Do(Gesture.Run);
    }

    public void Look(bool toLeft) => nuva.FacesLeft = toLeft;
}
