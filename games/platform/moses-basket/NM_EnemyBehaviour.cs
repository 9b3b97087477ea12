namespace Kelmo.Games.NascimentoDeMoises1;

/// <summary>An animal in the way. It is heard from afar, comes slowly nearer while Miriam stands, and trips up who touches it.</summary>
public sealed class NM_EnemyBehaviour(NM_PlayerMovement playerMovement, AudioClip myAudioClip) : Component, IContactListener
{
    const float Heard = 18, Behind = -4, Comes = 0.3f;

    /// <summary>Flies so high that only who jumps meets it.</summary>
    public bool IsHigh { get; init; }

    /// <summary>It has tripped her up, and does nothing more.</summary>
    public bool HasHit { get; private set; }

    /// <summary>Ahead of Miriam.</summary>
    public float Distance => Object.X - playerMovement.Object.X;

    public void OnContactBegin(Collider other)
    {
        if (HasHit || other.Object != playerMovement.Object) return;
        HasHit = true;
        playerMovement.Hit();
        Object.PunchScale(new Vector2(0.3f), 0.5f);
    }

    protected override void OnCreated()
    {
        bool IsHeard() => Distance <= Heard && !HasHit && !playerMovement.gameManager.gameIsOver;
        Object.Add(new SoundWhile(myAudioClip, IsHeard) { Volume = 0.6f });
    }

    protected override void OnFrame()
    {
        if (!HasHit && playerMovement.Pace == 0 && playerMovement.gameManager.runTimer) Object.X -= Comes * Time.Delta;
        if (Distance > Behind) return;
        if (!HasHit && !IsHigh) Led.Manages();
        Object.Destroy();
    }
}
