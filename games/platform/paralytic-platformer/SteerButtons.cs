namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Left and right for one thumb, up for the other. The arrows and the space bar do the same.</summary>
sealed class SteerButtons : SceneObject
{
    static readonly Vector2 left = new(96, 96), right = new(266, 96), up = new(106, 100);

    /// <param name="runner">Whom they steer, for the hand that helps.</param>
    public SteerButtons(Func<JCP_PlayerMovement?> runner, Action goLeft, Action goRight, Action jump) : base("Buttons")
    {
        Add(Steer("Left", Place.BottomLeft(left.X, left.Y), Icon.Left, Key.Left, goLeft));
        Add(Steer("Right", Place.BottomLeft(right.X, right.Y), Icon.Right, Key.Right, goRight));
        Add(Steer("Jump", Place.BottomRight(up.X, up.Y), Icon.Up, Key.Space, jump));
        Add(new HelpingHand
        {
            Runner = runner,
            RunHere = new SceneObject("Run here", at: Place.BottomLeft(right.X, right.Y), active: false) { Holding() },
            JumpHere = new SceneObject("Jump here", at: Place.BottomRight(up.X, up.Y), active: false) { Holding() },
        });
    }

    static SceneObject Holding() => new("Hand") { new PointingHand(default, new Vector2(0, -1)) { Drags = true } };

    static SceneObject Steer(string name, Place at, Icon icon, Key key, Action act)
    {
        var button = new RoundButton(icon, Denim, () => { }, radius: 72) { Key = key, Sound = null };
        return new SceneObject(name, at) { button, new JCP_ButtonInputs(button, act) };
    }
}

/// <summary>
/// Shows the button that helps now: the one to run when nobody moves, the one to jump when something is in the way.
/// </summary>
sealed class HelpingHand : Component
{
    const float Patience = 6, BeforeWall = 0.5f;

    public required Func<JCP_PlayerMovement?> Runner;

    /// <summary>Hands over the buttons, hidden at first.</summary>
    public required SceneObject RunHere, JumpHere;

    float resting = Patience - 1, pushing;

    protected override void OnCreated()
    {
        Object.Add(RunHere);
        Object.Add(JumpHere);
    }

    protected override void OnFrame()
    {
        if (Runner() is not { Enabled: true, m_controller: Controller2D body } runner) return;
        resting = MathF.Abs(runner.DeltaPosition.X) > 1 ? 0 : resting + Time.Delta;
        pushing = body.m_collisions is { m_right: true, m_below: true } ? pushing + Time.Delta : 0;
        JumpHere.Active = pushing > BeforeWall;
        RunHere.Active = !JumpHere.Active && resting > Patience;
    }
}
