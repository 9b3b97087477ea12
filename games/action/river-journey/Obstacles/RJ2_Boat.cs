namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>Comes when it is called with one arrow, and carries Mary over with the other. While she walks it stays where it is.</summary>
public sealed class RJ2_Boat : Component
{
    readonly AudioClip landing = Sounds.Effect("drop");

    float rowing;

    /// <summary>The left and the right end of the crossing.</summary>
    public float min, max;

    /// <summary>In units a second.</summary>
    public float speed = 140;

    /// <summary>The boat's own, and those of the two banks.</summary>
    public required RJ2_ObjectsID validator, validatorLeft, validatorRigth;

    /// <summary>The oars are heard.</summary>
    public bool IsRowing => rowing > 0;

    /// <summary>Where it has to go now: for a hand that shows it.</summary>
    public float Way => validator.solved || !RJ2_ObstacleController.instance.Waits ? 0 : IsEmpty ? -1 : 1;

    bool IsEmpty => validator.id == 0;

    static RJ2_ObstacleController Journey => RJ2_ObstacleController.instance;

    public void GoLeft()
    {
        if (!Row(-1) || !IsEmpty) return;
        validatorLeft.solved = Object.X <= min;
        if (validatorLeft.solved) Land();
    }

    public void GoRight()
    {
        if (!Row(1) || IsEmpty) return;
        validatorRigth.solved = validator.solved = Object.X >= max;
        if (validator.solved) Land();
    }

    protected override void OnFrame()
    {
        rowing -= Time.Delta;
        if (IsEmpty && Journey.maria.Meets(validator)) validator.id = 1;
    }

    /// <returns>Whether it has moved.</returns>
    bool Row(int side)
    {
        if (!Journey.Waits || validator.solved) return false;
        float before = Object.X;
        Object.X = Math.Clamp(before + side * speed * Time.Delta, min, max);
        if (Object.X == before) return false;
        if (!IsEmpty) Journey.maria.Object.X += Object.X - before;
        rowing = 0.15f;
        return true;
    }

    void Land()
    {
        landing.Play();
        Journey.setMoving(true);
    }
}
