namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>A disc, which can be taken when nothing lies on it. Another one shakes.</summary>
public sealed class SS2_PieceBehaviour : Component, IPressable
{
    const float FlightSeconds = 1.5f, FallSeconds = 0.3f, Above = 40;

    public SS2_PieceBehaviour() => Drag = new DragPiece
    {
        canLeave = true, homeSeconds = FlightSeconds, runs = () => CanMove,
        pickSound = SS2_AudioController.dragSound, takenSound = SS2_AudioController.dropSound,
    };

    /// <summary>Stands beside it on the disc.</summary>
    public DragPiece Drag { get; }

    /// <summary>1 is the smallest.</summary>
    public required int sizeID;

    public required SS2_DroperBehaviour Peg { get; set; }

    public bool IsResting => !Drag.IsHeld && Vector2.Distance(Object.Position, originalPosition) < 1;

    Vector2 originalPosition => Peg.PlaceOf(this);

    bool CanMove => Scenes.Find<SS2_HanoiManager>() is { IsPlaying: true } && Peg.Top == this && (Drag.IsHeld || IsResting);

    public void OnPress(Pointer pointer)
    {
        if (Peg.Top == this || !IsResting) return;
        SS2_AudioController.noSound.Play();
        Object.PunchAngle(4, 0.4f, vibrato: 6);
    }

    /// <summary>A larger disc may not lie on a smaller one.</summary>
    public void ReturnToOriginalPosition()
    {
        SS2_AudioController.backSound.Play();
        Drag.GoHome();
    }

    /// <summary>Out of the hand, down the peg.</summary>
    internal void FallOn(SS2_DroperBehaviour peg)
    {
        Move(peg);
        Object.Position = new Vector2(originalPosition.X, MathF.Max(Object.Y, originalPosition.Y + Above));
        (Drag.Home, Drag.homeSeconds) = (originalPosition, FallSeconds);
        Drag.GoHome();
        Drag.homeSeconds = FlightSeconds;
    }

    /// <summary>By itself, to where it came from.</summary>
    internal void FlyTo(SS2_DroperBehaviour peg)
    {
        Move(peg);
        Object.SlideTo(originalPosition, FlightSeconds, Ease.InOutSine);
    }

    void Move(SS2_DroperBehaviour peg)
    {
        Peg.Discs.Remove(this);
        Peg = peg;
        peg.Discs.Add(this);
    }
}

/// <summary>A peg, and what lies on it, the lowest first.</summary>
public sealed class SS2_DroperBehaviour : Component
{
    /// <summary>Room for the foot of the peg.</summary>
    public const float Foot = 36;

    internal List<SS2_PieceBehaviour> Discs { get; } = [];

    public SS2_PieceBehaviour? Top => Discs.LastOrDefault();

    internal Vector2 PlaceOf(SS2_PieceBehaviour disc) => Object.Position + new Vector2(0, Foot + Discs.IndexOf(disc) * Pictures.DiscHeight);

    /// <summary>Takes each disc; the manager says whether it may stay.</summary>
    public DropPlace NewPlace() => new()
    {
        room = int.MaxValue, onTaken = piece => Scenes.Find<SS2_HanoiManager>()!.Drop(piece.Object.Get<SS2_PieceBehaviour>(), this),
    };
}
