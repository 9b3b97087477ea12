/*
 * Turns contacts with Nuva into changes of speed, hearts and effects. The name of the other object
 * decides: a shield speeds the climb up for a while and goes back above, a snake slows it down and
 * costs a heart.
 */
namespace Kelmo.Games.GraoMostarda1;

/// <summary>What a snake and a shield do to Nuva.</summary>
public sealed class GM1_NuvaCollider : Component, IContactListener
{
    const float Pulled = 5, Bitten = 1, ShieldWaitsAt = 8;

    readonly AudioClip hiss = Sounds.Effect("snake"), ouch = Sounds.Effect("boing");

    public BoxCollider m_collider = null!;

    public required FigureView Nuva { get; init; }

    public required Template Stars { get; init; }

    public void OnContactBegin(Collider other)
    {
        GM1_GameController game = GM1_GameController.instance;
        if (other.Object.Name == "Shield")
        {
            other.Object.Get<AudioSource>().Play();
            Stars.Copy(at: other.Object.WorldPosition);
            game.ChangeSpeed(Pulled);
            other.Object.Get<GM1_ObstaclesController>().StartFallBegin();
            other.Object.Y = ShieldWaitsAt;
        }
        else if (other.Object.Name == "Snake")
        {
            hiss.Play();
            ouch.Play();
            Nuva.Do(Gesture.Oops);
            // Before AddError: the last heart sets the speed to 0 there, and a ChangeSpeed after
            // it would start the climb again.
            game.ChangeSpeed(Bitten);
            other.Enabled = false;
            GM1_HudController.Found?.AddError();
        }
    }

    protected override void OnCreated() => m_collider = Get<BoxCollider>();
}
