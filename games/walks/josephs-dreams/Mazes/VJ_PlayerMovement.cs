namespace Kelmo.Games.SonhosDeJose1;

/// <summary>Joseph in a maze: a thin cow is a dead end, and the tent is the way out.</summary>
public sealed class VJ_PlayerMovement(VJ_GameManager gameManager, AudioClip findEndPathSound) : Component, IContactListener
{
    static readonly Vector2[] ways = [Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY];

    readonly HashSet<(int X, int Y)> been = [];

    /// <summary>The places of his stripe, where a hand shows how to steer.</summary>
    public required IReadOnlySet<(int X, int Y)> Shown { get; init; }

    /// <summary>The way on; nothing at a fork, where the child has to look.</summary>
    public Vector2 NextStep => WaysOn() is [var only] ? only : default;

    /// <summary>All ways on at a fork.</summary>
    public IReadOnlyList<Vector2> Fork => WaysOn() is { Count: > 1 } some ? some : [];

    protected override void OnFrame() => been.Add(Ways.PlaceOf(Object.WorldPosition));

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

    List<Vector2> WaysOn() => [.. ways.Where(way => Ways.PlaceOf(Object.WorldPosition + way) is var place && Shown.Contains(place) && !been.Contains(place))];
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
