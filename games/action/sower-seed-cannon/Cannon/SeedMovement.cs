namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>Flies head first, and tells the game where it has come down.</summary>
public sealed class SeedMovement : Component, IContactListener
{
    readonly AudioClip whoosh = Sounds.Effect("whoosh");

    public required Template m_smoke, m_plant;

    /// <summary>What becomes of a seed that can't grow.</summary>
    public required Template Tumbler { get; init; }

    bool hasLanded;

    protected override void OnFirstFrame()
    {
        float degrees = Object.Angle;
        var (up, along) = MathF.SinCos(degrees * MathF.PI / 180);
        Get<Body>().Push(Flight.Speed * new Vector2(along, up));
        Object.Angle = degrees - 90;
        Object.Later(0.25f, () => whoosh.Play(0.6f));
    }

    protected override void OnFrame()
    {
        Vector2 way = Get<Body>().Velocity;
        if (way.LengthSquared() > 1e-10f) Object.Angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI - 90;
        if (Object.Y < Flight.Lowest) End(0);
    }

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Layer is Farm.GoodSoil or Farm.Ground or Farm.Obstacle)
            End(Farm.LayerAt(Object.WorldPosition, Flight.Radius) is > 0 and int layer ? layer : other.Object.Layer);
    }

    void End(int layer)
    {
        if (hasLanded) return;
        hasLanded = true;
        if (layer != 0) m_smoke.Copy(GameController.instance.Loose, at: Object.WorldPosition);
        if (layer == Farm.GoodSoil)
        {
            m_plant.Copy(GameController.instance.Loose, at: Object.WorldPosition - new Vector2(0, Flight.Radius));
            GameController.instance.PlayerScored();
        }
        else
        {
            if (layer != 0) Tumbler.Copy(GameController.instance.Loose, at: Object.WorldPosition);
            GameController.instance.PlayerMissed(layer);
        }
        Object.Destroy();
    }
}
