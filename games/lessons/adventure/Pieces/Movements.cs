using Brotevo;

/// <summary>Flies or swims round its place.</summary>
public sealed class RandomFlyingMovement : Oscilate;

/// <summary>Lashes out when somebody comes near, and draws back when he has gone.</summary>
public sealed class EnemyAttackAnimation : Component, IContactListener
{
    public AudioClip? enemyAttackSound;

    public void OnContactBegin(Collider other)
    {
        if (!Layers.IsKiro(other)) return;
        Get<Animator>().SetTrigger("Attack");
        enemyAttackSound.Play();
    }

    public void OnContactEnd(Collider other)
    {
        if (Layers.IsKiro(other)) Get<Animator>().SetTrigger("Attack");
    }
}
