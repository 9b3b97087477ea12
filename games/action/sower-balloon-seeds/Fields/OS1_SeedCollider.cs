/*
 * Settles what becomes of a seed at its first touch of something named Ground or Obstacle: Fall
 * sends it down, OnContactBegin plants it or makes it jump, and OnFrame clears away what has left
 * the field below.
 */
namespace Kelmo.Games.Semeador1;

/// <summary>Falls straight down from where it was let go. On good soil it becomes a sunflower, anywhere else it jumps away.</summary>
public sealed class OS1_SeedCollider : Component, IContactListener
{
    /// <summary>
    /// FlowerAbove makes up for the 0.7 by which the sunflower's look hangs below its object, so
    /// the stem's foot stands at Ground.Lies.
    /// </summary>
    const float Push = 5, Deepest = -10, FlowerAbove = 0.7f;

    readonly AudioClip m_goodClip = Sounds.Effect("pop"), m_badClip = Sounds.Effect("boing");

    public required Template m_particle, m_sunflower;

    bool m_alreadyCollided;

    public void Fall() => Get<Body>().Push(new Vector2(0, -Push));

    public void OnContactBegin(Collider other)
    {
        if (m_alreadyCollided || other.Object.Name is not ("Ground" or "Obstacle")) return;
        // Set before either outcome, so that a seed which jumped off an obstacle can't plant a
        // flower when it comes down on soil.
        m_alreadyCollided = true;
        if (other.Object.Name == "Obstacle")
        {
            m_badClip.Play(0.6f);
            Get<Body>().Velocity = new Vector2(1.5f, 7);
            return;
        }
        OS1_HudController.Found?.PlantSeed();
        m_particle.Copy(at: Object.WorldPosition);
        m_sunflower.Copy(OS1_GameController.instance.Loose, at: new Vector2(Object.X, Ground.Lies + FlowerAbove));
        m_goodClip.Play(0.5f);
        Object.Destroy();
    }

    protected override void OnFrame()
    {
        if (Object.Y < Deepest) Object.Destroy();
    }
}
