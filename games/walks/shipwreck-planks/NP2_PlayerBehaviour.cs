namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>Paul: walks where the stick leads him, jumps over the water, and falls in where nothing holds him.</summary>
sealed class NP2_PlayerBehaviour : Component
{
    /// <summary>Lengths a second, and the seconds of a jump.</summary>
    public const float speed = 2, timeJump = 0.8f;

    const float Deflected = 0.1f, Height = 0.55f * Wreck.Unit, InWater = 1.7f, Slides = 1, Over = 0.5f * Wreck.Unit;

    /// <summary>So long he is pushed at the edge until he jumps by himself, if a plank is ahead; else he totters on, and steps off.</summary>
    const float Jumps = 0.6f, Totters = 1.5f;

    /// <summary>A jump that would end so close beside a plank still ends on it.</summary>
    const float Reaches = 0.5f * Wreck.Unit;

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

    /// <summary>Where he walks and jumps.</summary>
    public Vector2 sideToMove = Vector2.UnitY;

    /// <summary>He is in the water: he neither walks nor falls again.</summary>
    public bool youLose, untouchabel;

    /// <summary>The plank he came onto last; none when he has just jumped off.</summary>
    public NP2_TabuaBehaviour? boardImIn, lastBoard;

    NP2_TabuaBehaviour? under;
    float air, pushed;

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
        if (Game.IsPlaying && !youLose) Object.Position += jumping ? Step(Vector2.Normalize(sideToMove)) + ToPlank() : move ? Held(sideToMove) : default;
        if (!move || !IsFree) pushed = 0;
        Look.Angle = pushed > 0 ? 7 * MathF.Sin(18 * pushed) : 0;
        air += Time.Delta;
        Look.Y = jumping && !youLose ? Height * MathF.Sin(MathF.PI * MathF.Min(1, air / timeJump)) : 0;
        Feel();
    }

    static Vector2 Step(Vector2 way) => way * speed * Wreck.Unit * Time.Delta;

    /// <summary>A thumb is seldom straight: he goes along the edge that he meets on the way. Straight off it he only goes after a while.</summary>
    Vector2 Held(Vector2 way)
    {
        Vector2 along = MathF.Abs(way.X) > MathF.Abs(way.Y) ? way with { Y = 0 } : way with { X = 0 };
        foreach (Vector2 dry in new[] { way, along })
        {
            if (!IsDry(Object.WorldPosition + Step(dry))) continue;
            pushed = 0;
            return Step(dry);
        }
        pushed += Time.Delta;
        if (pushed >= Totters) return Step(way);
        if (pushed >= Jumps && IsNearPlank(Object.WorldPosition + Vector2.Normalize(way) * speed * Wreck.Unit * timeJump)) Jump();
        return default;
    }

    /// <summary>What he still has to drift aside in this frame of a jump.</summary>
    Vector2 ToPlank()
    {
        float left = timeJump - air;
        if (left <= Time.Delta) return default;
        Vector2 landing = Object.WorldPosition + Vector2.Normalize(sideToMove) * speed * Wreck.Unit * left;
        return !IsDry(landing) && IsNearPlank(landing) ? Aside(landing) * Time.Delta / left : default;
    }

    /// <summary>To the nearest plank.</summary>
    static Vector2 Aside(Vector2 landing) => Game.AllPlanks.Select(plank => Vector2.Clamp(landing, plank.Board.Least, plank.Board.Most) - landing).MinBy(it => it.LengthSquared());

    static bool IsNearPlank(Vector2 landing) => IsDry(landing) || Aside(landing).Length() < Reaches;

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
