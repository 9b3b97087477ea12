namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>Paul: walks where the stick leads him, jumps over the water, and falls in where nothing holds him.</summary>
sealed class NP2_PlayerBehaviour : Component
{
    /// <summary>Lengths a second, and the seconds of a jump.</summary>
    public const float speed = 2, timeJump = 0.8f;

    const float Deflected = 0.1f, Height = 0.55f * Wreck.Unit, InWater = 1.7f, Slides = 1, Over = 0.5f * Wreck.Unit;

    static readonly Template splash = Bursts.Water();

    readonly AudioClip jumps = Sounds.Effect("jump"), lands = Sounds.Effect("knock"), falls = Sounds.Effect("splash");

    /// <summary>Moves up and down with his jumps; and what is seen of him in the water.</summary>
    public required SceneObject Look { get; init; }

    public required SceneObject Ripples { get; init; }

    public required FigureView View { get; init; }

    public required Joystick joystick;

    public required Button jumpButton;

    public int lifes = 3;

    public bool move, jumping;

    /// <summary>Where he walks and jumps; at first down the first plank, to the next one.</summary>
    public Vector2 sideToMove = -Vector2.UnitY;

    /// <summary>He is in the water: he neither walks nor falls again.</summary>
    public bool youLose, untouchabel;

    /// <summary>The plank he came onto last; none when he has just jumped off.</summary>
    public NP2_TabuaBehaviour? boardImIn, lastBoard;

    NP2_TabuaBehaviour? under;
    float air;

    static NP2_GameManager Game => NP2_GameManager.instance;

    /// <summary>He does what he is told.</summary>
    public bool IsFree => Game.IsPlaying && !jumping && !untouchabel;

    public bool IsWalking => move && IsFree;

    public void Jump()
    {
        if (!IsFree) return;
        (lastBoard, boardImIn, jumping, air) = (boardImIn, null, true, 0);
        jumps.Play();
        Run(Leap());
    }

    /// <summary>He falls into the water, which costs a heart.</summary>
    /// <param name="shouldMove">He slides off the plank on which he stands.</param>
    public void Drowning(bool shouldMove)
    {
        if (untouchabel || !Game.IsPlaying) return;
        untouchabel = youLose = true;
        if (shouldMove && boardImIn is not null) Object.MoveTo(boardImIn.Beside(Object.Position), Slides);
        else if (!jumping) Object.MoveTo(Object.Position + Vector2.Normalize(sideToMove) * Over, Slides / 2);
        falls.Play();
        splash.Copy(at: Object.WorldPosition);
        Ripples.Active = true;
        View.Do(Gesture.Struggle);
        if (!Game.RemoveLife(--lifes)) Run(ComeBack());
    }

    protected override void OnFrame()
    {
        if (Time.Delta == 0) return;
        Vector2 way = joystick.Direction;
        move = way.Length() > Deflected;
        if (move) sideToMove = way;
        if (Game.IsPlaying && !youLose) Object.Position += jumping ? Step(Vector2.Normalize(sideToMove)) : move ? Held(sideToMove) : default;
        air += Time.Delta;
        Look.Y = jumping && !youLose ? Height * MathF.Sin(MathF.PI * MathF.Min(1, air / timeJump)) : 0;
        Feel();
        jumpButton.Interactable = IsFree;
    }

    static Vector2 Step(Vector2 way) => way * speed * Wreck.Unit * Time.Delta;

    /// <summary>A thumb is seldom straight: he goes along the edge that he meets askew. Who walks straight off it falls in.</summary>
    Vector2 Held(Vector2 way)
    {
        Vector2 along = MathF.Abs(way.X) > MathF.Abs(way.Y) ? way with { Y = 0 } : way with { X = 0 };
        return !IsDry(Object.WorldPosition + Step(way)) && IsDry(Object.WorldPosition + Step(along)) ? Step(along) : Step(way);
    }

    static bool IsDry(Vector2 feet) => feet.X > Wreck.Shore * Wreck.Unit || Game.AllPlanks.Any(plank => plank.Holds(feet));

    /// <summary>What is under his feet.</summary>
    void Feel()
    {
        if (untouchabel || !Game.IsPlaying) return;
        Vector2 feet = Object.WorldPosition;
        NP2_TabuaBehaviour? now = under is not null && under.Holds(feet) ? under : Game.AllPlanks.FirstOrDefault(plank => plank.Holds(feet));
        if (now != under)
        {
            under?.isGone = true;
            if (now is not null) Game.ChangeLetter((boardImIn = now).myLetter);
        }
        under = now;
        if (feet.X > Wreck.Shore * Wreck.Unit) Game.YouWinGame();
        else if (now is { shaking: true })
        {
            Drowning(shouldMove: true);
            now.shaking = false;
        }
        else if (now is null && !jumping) Drowning(shouldMove: false);
        else if (now is not null && !jumping) boardImIn = now;
    }

    IEnumerator<Wait> Leap()
    {
        yield return Wait.Seconds(timeJump);
        jumping = false;
        if (!youLose) lands.Play(0.5f);
    }

    IEnumerator<Wait> ComeBack()
    {
        yield return Wait.Seconds(InWater);
        youLose = untouchabel = Ripples.Active = false;
        View.Do(Gesture.Idle);
        if ((boardImIn ?? lastBoard) is NP2_TabuaBehaviour plank) Object.Position = plank.Middle;
    }
}
