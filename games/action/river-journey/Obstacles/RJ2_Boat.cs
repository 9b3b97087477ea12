namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>Comes when it is called with one arrow, and carries Mary over with the other. While she walks it stays where it is.</summary>
public sealed class RJ2_Boat : Component
{
    /// <summary>Seconds that it glides on after each press: small children tap, and don't hold.</summary>
    const float Glides = 0.45f;

    readonly AudioClip landing = Sounds.Effect("drop");

    float rowing;
    int side;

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

    public void GoLeft() => (side, rowing) = (-1, Glides);

    public void GoRight() => (side, rowing) = (1, Glides);

    protected override void OnFrame()
    {
        if (IsEmpty && Journey.maria.Meets(validator)) validator.id = 1;
        if (Way != 0 && Finger.IsOn(Object)) (side, rowing) = (MathF.Sign(Way), Glides);          // many press the boat, not its arrows
        if (!IsRowing) return;
        rowing -= Time.Delta;
        if (!Journey.Waits || validator.solved || !Move()) rowing = 0;
        else if (IsEmpty && side < 0 && Object.X <= min) Land(validatorLeft);
        else if (!IsEmpty && side > 0 && Object.X >= max) Land(validatorRigth, validator);
    }

    /// <returns>Whether it isn't at the bank yet.</returns>
    bool Move()
    {
        float before = Object.X;
        Object.X = Math.Clamp(before + side * speed * Time.Delta, min, max);
        if (!IsEmpty) Journey.maria.Object.X += Object.X - before;
        return Object.X != before;
    }

    void Land(params ReadOnlySpan<RJ2_ObjectsID> solved)
    {
        foreach (RJ2_ObjectsID it in solved) it.solved = true;
        rowing = 0;
        landing.Play();
        Journey.setMoving(true);
    }
}
