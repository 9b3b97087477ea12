using Kelmo.Games.LessonPlatformer;
using Managers;
using PlayerScripts;

namespace Gameplay;

/// <summary>The gate at the end: it lights up, Kiro goes through it, and he is back in the laboratory. It acts once.</summary>
public sealed class FinishLineScript : Component, IContactListener
{
    bool isReached;

    /// <summary>The gate itself.</summary>
    public required SceneObject Look { get; init; }

    /// <summary>Shines in it from then on.</summary>
    public required SceneObject Light { get; init; }

    public void OnContactBegin(Collider other)
    {
        if (isReached || other.Object.Find<PlayerCollider>() is not PlayerCollider kiro) return;
        isReached = true;
        kiro.Leave();
        TriggerDialogue();
    }

    void TriggerDialogue()
    {
        BT_AudioHandler.Play(BT_AudioHandler.Begin);
        Activate();
        LessonEvents.LessonEnds.Raise();
    }

    void Activate()
    {
        Light.Active = true;
        Look.PunchScale(Look.Scale * 0.15f, 0.5f);
    }
}
