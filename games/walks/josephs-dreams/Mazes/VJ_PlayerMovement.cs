namespace Kelmo.Games.SonhosDeJose1;

/// <summary>Joseph in a maze: a thin cow is a dead end, and the tent is the way out.</summary>
public sealed class VJ_PlayerMovement(VJ_GameManager gameManager, AudioClip findEndPathSound) : Component, IContactListener
{
    /// <summary>The places of his stripe, as far as a hand shows the way.</summary>
    public required (int X, int Y)[] Shown { get; init; }

    /// <summary>To the next corner, while it is shown.</summary>
    public Vector2 NextStep
    {
        get
        {
            int next = Array.IndexOf(Shown, Ways.PlaceOf(Object.WorldPosition)) + 1;
            return next == 0 || next == Shown.Length ? default : Ways.Straight(Object.WorldPosition, Shown[next..]);
        }
    }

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
