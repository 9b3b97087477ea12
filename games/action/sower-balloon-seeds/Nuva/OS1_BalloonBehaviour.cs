namespace Kelmo.Games.Semeador1;

/// <summary>One of the three that carry Nuva.</summary>
public sealed class OS1_BalloonBehaviour : Component
{
    const float Bursting = 0.1f;

    readonly AudioClip pop = Sounds.Effect("balloon");

    public required Template Scraps { get; init; }

    /// <summary>Whole again, also in the middle of its end.</summary>
    public void Restart()
    {
        (Object.Active, Object.Scale, Get<CircleCollider>().Enabled) = (true, Vector2.One, true);
    }

    /// <summary>Swells, and is gone.</summary>
    public void Explode()
    {
        Get<CircleCollider>().Enabled = false;
        pop.Play();
        Scraps.Copy(at: Object.WorldPosition);
        Object.ScaleTo(new Vector2(1.3f), Bursting).Then(Destroy);
    }

    /// <summary>After the last frame of its end.</summary>
    public void Destroy() => Object.Active = false;
}
