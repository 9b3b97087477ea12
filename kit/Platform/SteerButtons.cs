namespace Kelmo.Games.Generics;

/// <summary>
/// Left and right for one thumb, up for the other; arrows and the space bar do the same. A hand shows which button helps.
/// <code>new SteerButtons(() => hero, () => movement.Go(-1), () => movement.Go(1), movement.Jump)</code>
/// What they do is done in every frame while they are held.
/// </summary>
public sealed class SteerButtons : SceneObject
{
    static readonly Place leftAt = Place.BottomLeft(96, 96), rightAt = Place.BottomLeft(266, 96), jumpAt = Place.BottomRight(106, 100);

    /// <param name="hero">Whom they steer; nobody while he isn't there yet.</param>
    /// <param name="hold">A game may have its own way to hold a button.</param>
    public SteerButtons(Func<Controller2D?> hero, Action left, Action right, Action jump, Func<Button, Action, Component>? hold = null) : base("Buttons")
    {
        Add(new HeldButton("Left", leftAt, Icon.Left, left, Key.Left, Key.A, hold));
        Add(new HeldButton("Right", rightAt, Icon.Right, right, Key.Right, Key.D, hold));
        Add(new HeldButton("Jump", jumpAt, Icon.Up, jump, Key.Space, Key.Up, hold));
        Add(new HelpingHand { Hero = hero, RunHere = Hand(rightAt), JumpHere = Hand(jumpAt) });
    }

    /// <summary>A finger that stays down.</summary>
    public static SceneObject Hand(Place at) => new("Help", at, active: false) { new SceneObject("Hand") { new PointingHand(default, new Vector2(0, -1)) { Drags = true } } };
}

/// <summary>For who can't read: points at the button to run when nobody moves, and at the one to jump when a wall is in the way.</summary>
public sealed class HelpingHand : Component
{
    const float Patience = 6, First = 1, AtWall = 0.5f, Moved = 0.005f;

    public required Func<Controller2D?> Hero;

    public required SceneObject RunHere, JumpHere;

    float resting = Patience - First, pushing, last;

    protected override void OnCreated()
    {
        Object.Add(RunHere);
        Object.Add(JumpHere);
    }

    protected override void OnFrame()
    {
        if (Hero() is not Controller2D hero) return;
        float x = hero.Object.WorldPosition.X;
        resting = MathF.Abs(x - last) > Moved ? 0 : resting + Time.Delta;
        last = x;
        pushing = hero.m_collisions is { m_right: true, m_below: true } ? pushing + Time.Delta : 0;
        JumpHere.Active = pushing > AtWall;
        RunHere.Active = !JumpHere.Active && resting > Patience;
    }
}
