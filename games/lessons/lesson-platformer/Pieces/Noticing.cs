using Managers;
using Npc;
using ObjectPool;
using PlayerScripts;

namespace Gameplay
{
    /// <summary>Notices Kiro when he comes: does something, or looks after him from then on.</summary>
    public sealed class TriggerAction : Component, IContactListener
    {
        SceneObject? player;
        bool? isFlipped;

        public bool activateOnPlayer { get; init; } = true;

        /// <summary>Once, when he comes.</summary>
        public Action? animationAction { get; init; }

        /// <summary>Told whether to look to the left.</summary>
        public Action<bool>? flipToPlayerAction { get; init; }

        public required Collider myCollider { get; init; }

        public void OnContactBegin(Collider other)
        {
            if (!activateOnPlayer || other.Object.Find<PlayerCollider>() is null) return;
            player = other.Object;
            myCollider.Enabled = false;
            animationAction?.Invoke();
        }

        /// <summary>While somebody talks, all look where the talk wants it.</summary>
        protected override void OnFrame()
        {
            if (player is null || flipToPlayerAction is null || NpcDialogue.instance is { dialogueStarted: true }) return;
            bool isLeft = player.X < Object.WorldPosition.X;
            if (isLeft == isFlipped) return;
            isFlipped = isLeft;
            flipToPlayerAction(isLeft);
        }
    }
}

/// <summary>A place that is heard when Kiro comes there, or from which on another tune plays.</summary>
public sealed class SoundTrigger : Component, IContactListener, IPooledObjects
{
    public bool triggersMusic { get; init; }

    public AudioClip? musicToTrigger { get; init; }

    public bool triggerSfx { get; init; }

    public AudioClip? clipToTrigger { get; init; }

    /// <summary>Only the first time.</summary>
    public bool deactivateOnTrigger { get; init; }

    public required Collider myCollider { get; init; }

    public void OnObjectSpawn() => myCollider.Enabled = true;

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Find<PlayerCollider>() is null) return;
        if (triggerSfx) BT_AudioHandler.instance?.PlaySfx(clipToTrigger!);
        if (triggersMusic) BT_AudioHandler.instance?.PlayMusic(musicToTrigger!, Loop: true);
        if (deactivateOnTrigger) myCollider.Enabled = false;
    }
}

/// <summary>Something that grows in front of the way. Whoever runs through it is still seen.</summary>
public sealed class BushCross : Component, IContactListener
{
    const float Seconds = 0.2f;

    /// <summary>How opaque it is, and how much of it is left while Kiro is inside.</summary>
    public float normalColor { get; init; } = 1;
    public float alphaColor { get; init; } = 0.45f;

    public required SceneObject mySpriteRenderer { get; init; }

    public void ResetBush() => mySpriteRenderer.FadeTo(normalColor, Seconds);

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Find<PlayerCollider>() is not null) mySpriteRenderer.FadeTo(alphaColor, Seconds);
    }

    public void OnContactEnd(Collider other)
    {
        if (other.Object.Find<PlayerCollider>() is not null) ResetBush();
    }
}
