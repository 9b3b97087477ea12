/*
 * Turns the walker's contacts into winning or losing a heart. Both handlers do nothing unless the
 * game is being played, and GoVictory ends play, so arriving counts once.
 */
namespace Kelmo.Games.RiverCrossing;

/// <summary>Whom he meets: what is out of its hole pinches him, and at the last one he has arrived.</summary>
public sealed class TRJ2_CharacterController : Component, IContactListener
{
    static readonly Template
        crumbs = Bursts.Of(18, 420, 1, Pictures.Crumb),
        lostHeart = new(() => new Prop(Ui.LostHeart, at: (0, 320), scale: 1.9f, name: "Lost heart", order: 60));

    public required FigureView View { get; init; }

    public void OnContactBegin(Collider other)
    {
        if (!IsPlaying || other.Object.Find<TRJ2_ObstacleBehaviour>() is not { isFinal: true }) return;
        TRJ2_UIController.instance.GoVictory();
        Object.Later(0.2f, () => View.Do(Gesture.Cheer));             // when he has come to a stand
    }

    /// <summary>
    /// Stay and not begin, because a crab may rise when he is already standing over it; the touch
    /// began while it was still harmless.
    /// </summary>
    public void OnContactStay(Collider other)
    {
        if (!IsPlaying || other.Object.Find<TRJ2_ObstacleBehaviour>() is not { active: true }) return;
        crumbs.Copy(at: other.Object.WorldPosition + new Vector2(0, 40));
        Object.PunchScale(new(0.16f), 0.4f);
        // Only the child is shaken, so the collider on the parent doesn't tilt. The name must
        // match the one in GameScene.Walker.
        Object.Child("Look")!.ShakeAngle(14, 0.7f);
        SceneObject lost = lostHeart.Copy(Object);
        lost.FadeTo(0, 0.8f).After(1).Then(lost.Destroy);
        TRJ2_UIController.instance.LoseLife(other.Object);
    }

    /// <summary>
    /// The move state lives in the manager and not in him, so a new walker clears what was left of
    /// it.
    /// </summary>
    protected override void OnCreated() => TRJ2_GameManager.instance.SetMoveState(false);

    static bool IsPlaying => TRJ2_GameManager.instance.GetGameState();
}
