/*
 * Paints a person with an animal over the shoulders by putting the person between two halves of
 * the animal. DrawBody takes the pose from the moment, walking or standing, then draws in layers
 * from back to front. The figure's own stance plays no part.
 */
namespace Art;

/// <summary>Somebody who carries an animal across the shoulders: <c>new Bearer(Cast.Shepherd, Animals.LostLamb).View()</c></summary>
public sealed record Bearer(Figure Person, Beast Animal) : Living
{
    protected override void DrawBody(Pen pen, Moment at)
    {
        // A changed copy, so the figure from the cast stays as it is. The hands are needed for the
        // animal, so whatever the person usually holds is left out.
        Figure person = Person with { InLeft = null, InRight = null, HeldBehind = false };
        Pose pose = at.Moves ? Pose.Walk(at.Phase) with { Turn = 0.1f, Lean = 0 } : Pose.Stand with { Turn = 0.1f };
        // Both hands go to mirrored places in front of the chest. Marking both arms as later
        // belongs with DrawLaterArms at the end, which brings them over the animal's front part.
        pose = pose with { LeftIsLater = true, RightIsLater = true, Left = new(-41, -62), Right = new(41, -62) };
        // The animal rises and falls with the step, since Bob is part of its height, and grows
        // with the person. With Bob 0 and Size 0.9 it lies at -91.8. It reads the pose when it is
        // called, so the pose has to be complete before the first call.
        void OnShoulders(bool front) => pen.At(0, (pose.Bob - 102) * person.Size, person.Size, () => Animal.DrawAcross(pen, at, front));
        // The order of these four calls makes the layers: the back of the animal, the person, the
        // front of the animal, the arms that hold it.
        OnShoulders(front: false);
        person.Draw(pen, pose, at.Blink ? Look.Blink : Look.Open);
        OnShoulders(front: true);
        person.DrawLaterArms(pen, pose);
    }
}
