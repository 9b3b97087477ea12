namespace Engine;

// Physics steps come fifty times a second, frames sixty times. What moves in physics steps would stand still in every
// sixth frame, and the eye sees that. So it is drawn on its way between its last two places.
public partial class SceneObject
{
    Vector2 positionBefore;
    float angleBefore;
    int movedInStep;

    /// <summary>Moves only what is seen, in the parent's units: for a hop that neither a rule nor a finger notices.</summary>
    public Vector2 Nudge { get; set; }

    /// <summary>Makes only what is seen larger or smaller, around its own point: neither a rule nor a finger notices.</summary>
    public float Magnify { get; set; } = 1;

    /// <summary>Where the object is seen now, in the world. Cameras follow this, the rules of a game read <see cref="WorldPosition"/>.</summary>
    public Vector2 DrawnPosition => DrawnMatrix.Translation;

    public Matrix3x2 DrawnMatrix
    {
        get
        {
            Clock clock = World.Current.Clock;
            Matrix3x2 own = movedInStep != 0 && movedInStep == clock.PhysicsStep && !HasJumped
                ? Matrix(Vector2.Lerp(positionBefore, Position, clock.StepPart), float.Lerp(angleBefore, angle, clock.StepPart))
                : Matrix(Position, angle);
            if (Magnify != 1) own = Matrix3x2.CreateScale(Magnify) * own;
            own.Translation += Nudge;
            return Parent is null ? own : own * Parent.DrawnMatrix;
        }
    }

    bool HasJumped => Vector2.Distance(positionBefore, Position) > Camera.HalfHeight / 5;

    /// <summary>Called before a change of place. Changes by a frame count at once, and so do jumps.</summary>
    void NoteStep()
    {
        int step = World.StepNow;
        if (step == 0) movedInStep = 0;
        else if (movedInStep != step) (movedInStep, positionBefore, angleBefore) = (step, Position, angle);
    }
}
