namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>Turns the barrel to where the finger is, between flat and steep.</summary>
public sealed class CannonMovement : Component
{
    public const float Flattest = 0, Steepest = 75;

    /// <summary>From the axle to the muzzle.</summary>
    public const float Barrel = 1.6f;

    /// <summary>The last place that was aimed at.</summary>
    public Vector2 m_touchPos;

    public float m_degrees;

    /// <summary>The finger came down on the land, not on a button.</summary>
    bool aims;

    /// <summary>A finger turns the barrel now.</summary>
    public bool IsAiming { get; private set; }

    public float GetAngle() => (Object.Angle % 360 + 360) % 360;

    public void SetAngle(float angle) => Object.Angle = angle;

    /// <summary>Where a seed leaves it at this angle.</summary>
    public Vector2 Muzzle(float degrees)
    {
        var (up, along) = MathF.SinCos(degrees * MathF.PI / 180);
        return Object.WorldPosition + Barrel * new Vector2(along, up);
    }

    /// <summary>A seed that leaves it now will grow.</summary>
    public bool Hits => Flight.Ends(Muzzle(Object.Angle), Object.Angle) == Farm.GoodSoil;

    /// <summary>In the middle of the widest range that hits.</summary>
    public float? BestAngle()
    {
        int best = 0, run = 0;
        float? middle = null;
        for (float degrees = Flattest; degrees <= Steepest; degrees++)
        {
            run = Flight.Ends(Muzzle(degrees), degrees) == Farm.GoodSoil ? run + 1 : 0;
            if (run > best) (best, middle) = (run, degrees - (run - 1) / 2f);
        }
        return middle;
    }

    protected override void OnFrame()
    {
        Pointer finger = Input.Pointer;
        if (finger.WentDown) aims = !finger.IsOverInterface;
        IsAiming = aims && finger.IsDown && GameController.instance.IsReady;
        if (!IsAiming) return;
        m_touchPos = finger.Position;
        Vector2 way = m_touchPos - Object.WorldPosition;
        m_degrees = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        Object.Angle = Math.Clamp(m_degrees, Flattest, Steepest);
    }
}
