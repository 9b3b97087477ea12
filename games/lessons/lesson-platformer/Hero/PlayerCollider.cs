using Kelmo.Games.LessonPlatformer;
using Managers;

namespace PlayerScripts;

/// <summary>Has a shield in the lessons that give him one; on the ground it stops him.</summary>
public abstract class PlayerDefense : PlayerAttack
{
    public bool HasShield => AttributesManager.instance?.currentClass.HasShield == true;

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!CanAct) return;
        isDefending = HasShield && Controls.Now.Defend;
        if (isDefending && grounded) StopAllMovement();
    }
}

/// <summary>All of Kiro. Others know him by this: lamps, water, people, what hurts.</summary>
public sealed class PlayerCollider : PlayerDefense, IContactListener
{
    public void OnContactBegin(Collider other)
    {
        if (isDead) return;
        if (other.Object.Find<CheckPoint>() is CheckPoint reached)
        {
            lamp = reached;
            checkPointPos = lamp.ActivateCheckPoint();
        }
        else if (other.Object.Layer == Layers.Water)
        {
            StartDeath(true);
            BT_AudioHandler.Play(BT_AudioHandler.Water);
        }
    }
}
