using Kelmo.Games.LessonPlatformer;
using Managers;
using PlayerScripts;

namespace Gameplay;

/// <summary>The gate at the end. It acts once.</summary>
public sealed class FinishLineScript : Component, IContactListener
{
    bool isReached;

    public void OnContactBegin(Collider other)
    {
        if (isReached || other.Object.Find<PlayerCollider>() is null) return;
        isReached = true;
        BT_AudioHandler.Play(BT_AudioHandler.Begin);
        LessonEvents.LessonEnds.Raise();
    }
}
