namespace Kelmo.Games.NascimentoDeMoises1;

/// <summary>Miriam runs and jumps on the bank. Who runs into an animal sits there for two seconds, and the river doesn't wait.</summary>
public sealed class NM_PlayerMovement(SteerCross cross) : Component, IContactListener
{
    const float Dazed = 2;

    static readonly AudioClip footSpetSound = Sounds.Effect("step"), getHitSound = Sounds.Effect("boing"), leaps = Sounds.Effect("jump");
    static readonly Template stars = Bursts.Stars(Bank.Pixel);

    public float speed = 6.5f, jumpForce = 8;

    public bool hurt, moveLeft, dontMove = true, canJump;

    public required NM_GameManager gameManager;

    public required FigureView animator;

    /// <summary>
    /// For the button to jump: who has only a mouse jumps on over an animal beside the basket. Where none is near she jumps on the spot: who only
    /// taps on and on doesn't get along.
    /// </summary>
    public LeapOn Leap => field ??= new(() => cross.Way.X, () => canJump, side => side > 0 && gameManager.runTimer ? Lookout.Crossing : null);

    /// <summary>Units a second; above 0 she runs along with the river.</summary>
    public float Pace => myBody.Velocity.X;

    Body myBody => Object.Get<Body>();

    /// <summary>Who holds an arrow with the only finger can't jump: she waits before the animal until the finger is on the other button.</summary>
    bool StopsByHerself => canJump && !moveLeft && Leap.Way == 0 && Input.IsByFinger && Lookout.IsClose;

    bool IsFree => !hurt && gameManager is { gameIsOver: false, triggerOnce: true };

    /// <summary>To the left there is nothing yet: only a step to the right lets the basket go.</summary>
    public void AllowMovement(bool movement)
    {
        (dontMove, moveLeft) = (false, movement);
        if (!moveLeft) gameManager.InitGame();
    }

    public void DontAllowMovement() => dontMove = true;

    public void Jump()
    {
        if (!canJump || !IsFree) return;
        canJump = false;
        leaps.Play();
        myBody.Velocity = myBody.Velocity with { Y = jumpForce };
    }

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag == "Ground") canJump = true;
    }

    public void OnContactEnd(Collider other)
    {
        if (other.Object.Tag == "Ground") canJump = false;
    }

    public void Hit()
    {
        if (!IsFree) return;
        hurt = true;
        getHitSound.Play();
        stars.Copy(at: Object.WorldPosition + new Vector2(0, 1.6f));
        Object.Later(Dazed, () => hurt = false);
    }

    protected override void OnCreated() => Object.Add(new SoundWhile(footSpetSound, () => canJump && Pace != 0) { Volume = 0.75f });

    protected override void OnFrame()
    {
        DetectInput();
        bool isAtTheEdge = moveLeft && (Object.X < 1 || !gameManager.runTimer);
        myBody.Velocity = myBody.Velocity with { X = dontMove || !IsFree || isAtTheEdge || StopsByHerself ? 0 : moveLeft ? -speed : speed };
        if (!dontMove && IsFree) animator.FacesLeft = moveLeft;
        animator.Do(hurt ? Gesture.Sit : !canJump ? Gesture.Jump : Pace != 0 ? Gesture.Run : Gesture.Idle);
    }

    void DetectInput()
    {
        float way = cross.Way.X == 0 ? Leap.Way : cross.Way.X;
        if (way == 0) DontAllowMovement();
        else AllowMovement(way < 0);
    }
}
