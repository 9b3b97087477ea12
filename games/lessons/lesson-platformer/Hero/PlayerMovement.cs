using Kelmo.Games.LessonPlatformer;
using Managers;

namespace PlayerScripts;

/// <summary>Runs at full speed or stands, in the air too; each jump is equally high.</summary>
public abstract class PlayerMovement : PlayerBase
{
    /// <summary>As wide as his soles: with less he stands on an edge and can't jump.</summary>
    const float groundCheckRadius = 0.38f;

    /// <summary>So many steps of the physics nobody hangs in the air: he stands, be it on the outermost edge.</summary>
    const int StillSteps = 3;

    /// <summary>Who rises faster has just jumped. A board that goes up is slower.</summary>
    const float Rising = 4;

    /// <summary>So long after the edge a jump still counts: a small finger is often a little late.</summary>
    const float LateSeconds = 0.1f;

    const float FootstepSeconds = 0.28f;

    /// <summary>So soon after a jump his feet are still near the ground.</summary>
    const float OffGround = 0.12f;

    /// <summary>So fast he goes up where he catches on the seam between two pieces of ground: a step that nobody sees.</summary>
    const float OverSeam = 1.6f;

    static readonly LayerMask groundLayer = LayerMask.Of(Layers.Ground), seen = LayerMask.Of(Layers.Ground, Layers.Helper);

    double moveAudioTimeStamp, stoodLast;
    int stillFor;
    float cameTo;

    public float horizontalAxis { get; private set; }

    /// <summary>Units a second, to the left below 0; a wall may stop him all the same.</summary>
    public float RunningSpeed => horizontalAxis * myAttributes.movementSpeed * Clock.PhysicsSeconds;

    public bool grounded { get; private set; } = true;

    public bool isJumping { get; protected set; }

    public bool isMoving { get; private set; }

    public bool forcingMovement { get; private set; }

    public bool IsFalling { get; private set; }

    /// <summary>Who has only a mouse can't run and jump at once. While he is led, others take care of him: see <see cref="Kelmo.Games.LessonPlatformer.Lookout"/>.</summary>
    public static bool IsHelped => Input.IsByFinger && Led.Now;

    /// <summary>What flies or rolls goes past who has only a mouse and stands, and while he is helped also past who runs: he couldn't get out of its way.</summary>
    public bool IsLeftAlone => Input.IsByFinger && (!isMoving || Led.Now) && Time.Now - stoodLast < OffGround;

    /// <summary>The way on which he is.</summary>
    internal Journey Journey => field ??= Scenes.Find<Journey>()!;

    Lookout Lookout => field ??= new(Object, Journey);

    /// <summary>He walks by himself, in a scene that is told.</summary>
    public void ForceMovement(float Velocity, bool FlipSprite)
    {
        forcingMovement = true;
        FlipCharacter(FlipSprite);
        horizontalAxis = Velocity;
    }

    public void UnforceMovement() => (horizontalAxis, forcingMovement) = (0, false);

    public void StartTrampoline(float JumpPower)
    {
        isJumping = false;
        BT_AudioHandler.Play(BT_AudioHandler.Jump);
        myRigidbody.Velocity = new Vector2(0, JumpPower * Clock.PhysicsSeconds);
        if (IsHelped) Lookout.StartFling();
    }

    protected virtual void FlipCharacter(bool Flipped) => isFlipped = Flipped;

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!CanAct) return;
        if (!forcingMovement) horizontalAxis = Controls.Now.Horizontal;
        grounded = IsGrounded();
        if (!grounded && Lookout.Flies is int way && horizontalAxis != -way) horizontalAxis = way;
        if (grounded)
        {
            Lookout.Land();
            isJumping = IsFalling = false;
            stoodLast = Time.Now;
        }
        bool hasJustLeft = !isJumping && myRigidbody.Velocity.Y <= 0 && Time.Now - stoodLast <= LateSeconds;
        if ((grounded || hasJustLeft) && Controls.Now.Vertical >= 0.5f && !isDefending) Jump();
        else if (!grounded && myRigidbody.Velocity.Y <= 0) IsFalling = true;
    }

    protected override void OnPhysicsStep()
    {
        stillFor = MathF.Abs(myRigidbody.Velocity.Y) < 0.05f ? stillFor + 1 : 0;
        if (!CanAct || isDefending) return;
        if (isMoving && grounded && Time.Now >= moveAudioTimeStamp)
        {
            BT_AudioHandler.instance?.PlayMovementSfx();
            moveAudioTimeStamp = Time.Now + FootstepSeconds;
        }
        float up = IsCaught() ? OverSeam : myRigidbody.Velocity.Y, aside = StopsByHimself() ? 0 : RunningSpeed;
        myRigidbody.Velocity = new Vector2(aside, up);
        isMoving = MathF.Abs(aside) > 0.02f;
        if (horizontalAxis == -1 && !isFlipped) FlipCharacter(true);
        if (horizontalAxis == 1 && isFlipped && !LooksBack(aside)) FlipCharacter(false);
    }

    /// <summary>He runs on flat ground and doesn't get on, and there is no wall.</summary>
    bool IsCaught()
    {
        const float AboveSoles = 0.2f, Ahead = 0.6f;
        Vector2 at = Object.WorldPosition;
        bool stands = isMoving && stillFor >= StillSteps && MathF.Abs(at.X - cameTo) < 0.001f;
        cameTo = at.X;
        return stands && Colliders.Ray(at + new Vector2(0, AboveSoles), new Vector2(horizontalAxis, 0), Ahead, groundLayer) is null;
    }

    /// <summary>Stopped where the way leads back, he goes on looking there.</summary>
    bool LooksBack(float runs) => IsHelped && runs == 0 && Lookout.LeadsBack && !SeesCloud(1);

    /// <summary>Keys lead him everywhere, since with them one can jump at any moment; but who lets go of them means to stand.</summary>
    bool StopsByHimself()
    {
        int side = MathF.Sign(horizontalAxis);
        bool isLedByKeys = !Input.IsByFinger && Input.Horizontal != 0;
        if (side == 0 || forcingMovement || isLedByKeys) return false;
        if (!grounded) return IsHelped && Lookout.FliesTooFar(side);
        return SeesCloud(side) || new Jumper(myCollider, side, groundLayer) { Shuns = IsWater }.IsAtBrink || (Input.IsByFinger && Lookout.Stops(side));
    }

    /// <summary>
    /// Somebody under a cloud is whole in the picture, and light would meet him. He doesn't see Kiro yet: who has only a mouse stops there, and
    /// throws.
    /// </summary>
    public bool SeesCloud(int side)
    {
        const float Chest = 0.95f, Far = 9.5f;
        return Colliders.Ray(Object.WorldPosition + new Vector2(0, Chest), new Vector2(side, 0), Far, seen) is { Collider.Object.Layer: Layers.Helper };
    }

    static bool IsWater(Vector2 place) => Colliders.AllAt(place, LayerMask.Of(Layers.Water)).Count > 0;

    void Jump()
    {
        (isJumping, grounded, IsFalling) = (true, false, false);
        BT_AudioHandler.Play(BT_AudioHandler.Jump);
        myRigidbody.Velocity = new Vector2(0, myAttributes.jumpPower * Clock.PhysicsSeconds);
    }

    bool IsGrounded()
    {
        if (myRigidbody.Velocity.Y >= Rising) return false;
        if (stillFor >= StillSteps) return true;
        foreach (Collider it in Colliders.InCircle(Object.WorldPosition, groundCheckRadius, groundLayer))
            if (it.IsSolid) return true;
        return false;
    }
}
