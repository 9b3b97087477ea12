namespace Kelmo.Games.JardimDeSalomao;

/// <summary>Around the beds: a finger plants the one that it touches, and each one through whose middle it runs, however fast. It may come down between two.</summary>
sealed class Sowing(Action<SS1_Quad> plant) : Component, IPressable
{
    /// <summary>Who slips over the edge of a bed doesn't mean the next one.</summary>
    const float Middle = 0.36f * Pictures.Bed;

    Pointer? finger;
    SS1_Quad? last;

    /// <summary>Where the finger was in the frame before: a quick one is beyond the next bed already.</summary>
    Vector2 before;

    void IPressable.OnPress(Pointer pointer)
    {
        finger = pointer;
        before = pointer.Position;
        if ((last = Under(before)) is not null) plant(last);
    }

    void IPressable.OnRelease(Pointer pointer)
    {
        if (pointer != finger) return;                                // another one has gone on
        Follow();
        finger = null;
    }

    protected override void OnDisabled() => finger = null;

    protected override void OnFrame() => Follow();

    void Follow()
    {
        if (finger is null) return;
        Vector2 way = finger.Position - before;
        int steps = Math.Max(1, (int)MathF.Ceiling((Object.ToOwn(finger.Position) - Object.ToOwn(before)).Length() / Middle));
        for (int i = 1; i <= steps; i++) Pass(before + way * i / steps);
        before = finger.Position;
    }

    void Pass(Vector2 place)
    {
        if (Under(place) is SS1_Quad bed && bed != last && bed.Object.ToOwn(place).Length() <= Middle) plant(last = bed);
    }

    static SS1_Quad? Under(Vector2 place) => World.Current.Input.HitAt(place)?.Components.OfType<SS1_Quad>().FirstOrDefault();
}
