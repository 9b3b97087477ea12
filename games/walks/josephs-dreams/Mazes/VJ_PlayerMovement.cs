namespace Kelmo.Games.SonhosDeJose1;

/// <summary>Joseph in a maze: a thin cow is a dead end, and the tents are the way out.</summary>
public sealed class VJ_PlayerMovement(VJ_GameManager gameManager, AudioClip findEndPathSound) : Component, IContactListener
{
    Vector2 start;

    /// <summary>Along the stripe on which he stands.</summary>
    public required Vector2 FirstStep { get; init; }

    /// <summary>He has left the place where he began.</summary>
    public bool HasGone => Vector2.Distance(Object.WorldPosition, start) > 0.8f;

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag == "Enemy")
        {
            gameManager.HasErred = true;
            gameManager.YouLoseTurn();
        }
        else if (other.Object.Tag == "Finish")
        {
            findEndPathSound.Play();
            gameManager.YouWin();
        }
    }

    protected override void OnFirstFrame() => start = Object.WorldPosition;
}

/// <summary>Passes on to Joseph what the thumb or the arrow keys say, as long as he is on his way.</summary>
public sealed class VJ_ControllerManager(AudioClip stepSound) : Component
{
    public required SteerCross moveStick;

    public VJ_PlayerMovement? currentPlayer;

    public Vector2 Way => currentPlayer is null ? default : moveStick.Way;

    protected override void OnCreated() => Object.Add(new SoundWhile(stepSound, () => Way != default) { Volume = 0.4f });

    protected override void OnFrame() => moveStick.Object.Active = currentPlayer is not null;
}
