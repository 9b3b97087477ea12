namespace Kelmo.Games.JardimDeSalomao;

/// <summary>Beside the beds: a finger plants the one that it touches, and each one through whose middle it runs.</summary>
sealed class Sowing(Action<SS1_Quad> plant) : Component, IPressable
{
    /// <summary>Who slips over the edge of a bed doesn't mean the next one.</summary>
    const float Middle = 0.36f * Pictures.Bed;

    Pointer? finger;
    SS1_Quad? last;

    void IPressable.OnPress(Pointer pointer)
    {
        finger = pointer;
        if ((last = Under(pointer)) is not null) plant(last);
    }

    void IPressable.OnRelease(Pointer pointer) => finger = null;

    protected override void OnDisabled() => finger = null;

    protected override void OnFrame()
    {
        if (finger is null || Under(finger) is not SS1_Quad bed || bed == last || bed.Object.ToOwn(finger.Position).Length() > Middle) return;
        plant(last = bed);
    }

    static SS1_Quad? Under(Pointer finger) => World.Current.Input.HitAt(finger.Position)?.Find<SS1_Quad>();
}
