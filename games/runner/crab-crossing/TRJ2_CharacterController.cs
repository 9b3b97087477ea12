using Engine.Physics;

namespace Kelmo.Games.RiverCrossing;

/// <summary>Whom he meets: what is out of its hole pinches him, and at the last one he has arrived.</summary>
public sealed class TRJ2_CharacterController : Component, IContactListener
{
    public void OnContactBegin(Collider other)
    {
        if (IsPlaying && other.Object.Find<TRJ2_ObstacleBehaviour>() is { isFinal: true }) TRJ2_UIController.instance.GoVictory();
    }

    public void OnContactStay(Collider other)
    {
        if (IsPlaying && other.Object.Find<TRJ2_ObstacleBehaviour>() is { active: true }) TRJ2_UIController.instance.LoseLife(other.Object);
    }

    protected override void OnCreated() => TRJ2_GameManager.instance.SetMoveState(false);

    static bool IsPlaying => TRJ2_GameManager.instance.GetGameState();
}
