using Cinematics;
using Kelmo.Games.LessonPlatformer;
using Managers;
using PlayerScripts;

namespace Npc;

/// <summary>What is special about somebody who talks.</summary>
/// <param name="npcId">His place among the lesson's people, from 0. Told scenes know him by it.</param>
public sealed record NpcAttributes(int npcId)
{
    /// <summary>Goes away when all is said.</summary>
    public bool vanishes { get; init; }

    public float vanishAnimTime { get; init; } = 1;

    /// <summary>In place of the lesson's music while he talks.</summary>
    public AudioClip? npcMusic { get; init; }
}

/// <summary>Talks with Kiro when he comes. Helpers stand still meanwhile.</summary>
sealed class NpcScript : Component, IContactListener
{
    /// <summary>So far from the picture's edge he is seen whole.</summary>
    const float Whole = 1;

    public required NpcAttributes myAttributes { get; init; }

    public required Bystander Person { get; init; }

    /// <summary>Off, a told scene begins the talk.</summary>
    public bool playOnTrigger { get; init; } = true;

    /// <summary>What Kiro touches. Who has talked once is silent from then on.</summary>
    public required Collider myCollider { get; init; }

    /// <summary>Who has only something to call begins when Kiro sees him: before him it would be said to the end behind his back.</summary>
    protected override void OnFrame()
    {
        if (playOnTrigger && myCollider.Enabled && Person.IsPassed(AppController.USER_AGE) && IsSeen && NpcDialogue.instance is { IsCalled: false }) StartNpc();
    }

    public void OnContactBegin(Collider other)
    {
        if (playOnTrigger && myCollider.Enabled && other.Object.Find<PlayerCollider>() is { isDead: false }) StartNpc();
    }

    bool IsSeen => Stage.Kiro.gameStarted && MathF.Abs(Object.WorldPosition.X - Camera.Position.X) < LevelScene.HalfWidth - Whole;

    public void StartNpc()
    {
        if (NpcDialogue.instance is not { dialogueStarted: false } dialogue) return;
        if (Person.IsPassed(AppController.USER_AGE))
        {
            dialogue.CallAfter(this, Person.For(AppController.USER_AGE));
            myCollider.Enabled = false;
            Wave();
            return;
        }
        LessonEvents.SomebodyTalks.Raise();
        if (myAttributes.npcMusic is AudioClip own) BT_AudioHandler.instance?.PlayMusic(own, Loop: true);
        dialogue.StartNewDialogue(this);
    }

    public void EndDialogue()
    {
        myCollider.Enabled = false;
        LessonEvents.SomebodyTalks.Raise();
        if (myAttributes.npcMusic is not null) MusicHandler.instance?.GameplayMusic();
        if (myAttributes.vanishes) Object.FadeTo(0, myAttributes.vanishAnimTime).Then(() => Object.Active = false);
        else Wave();
    }

    /// <summary>Who can't get up stays where he sits.</summary>
    void Wave()
    {
        if (!Person.Sits) Object.Find<FigureView>()?.Do(Gesture.Wave);
    }
}
