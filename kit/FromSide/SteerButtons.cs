namespace Kelmo.Games.Generics;

/// <summary>
/// Left and right for one thumb, up for the other; arrows and the space bar do the same. A hand shows which button helps.
/// <code>new SteerButtons(() => hero, () => movement.Go(-1), () => movement.Go(1), movement.Jump)</code>
/// The arrows act in every frame while they are held; one press of "jump" is one jump. Who has only a mouse jumps over what is in the way
/// with that button alone.
/// </summary>
public sealed class SteerButtons : SceneObject
{
    static readonly Place leftAt = Place.BottomLeft(96, 96), rightAt = Place.BottomLeft(266, 96), jumpAt = Place.BottomRight(106, 100);

    /// <param name="hero">Whom they steer; nobody while he isn't there yet.</param>
    /// <param name="hold">A game may have its own way to hold a button; then a held jump goes on as well.</param>
    /// <param name="goesBack">What helps lies behind him: then the hand is on the way to the left.</param>
    public SteerButtons(
        Func<Controller2D?> hero, Action left, Action right, Action jump,
        Func<Button, Action, Component>? hold = null, Func<bool>? goesBack = null) : base("Buttons")
    {
        HeldButton back = new("Left", leftAt, Icon.Left, left, Key.Left, Key.A, hold);
        HeldButton running = new("Right", rightAt, Icon.Right, right, Key.Right, Key.D, hold);
        SceneObject jumping = hold is null ? Once(jump) : OnAndOn(jump, hold);
        jumping.Add(new LeapOn(() => running.IsHeld ? 1 : back.IsHeld ? -1 : 0, () => hero()?.m_collisions.m_below == true, Crosses) { Left = left, Right = right });
        Add([back, running, jumping]);
        Add(Help(hero, running, jumping, back, goesBack, new StepAhead(hero)));

        Crossing? Crosses(float side) => hero() is Controller2D it ? Crossing.Ahead(new Jumper(it.GetCollider(), side, it.m_layerMask)) : null;
    }

    /// <summary>One press is one jump.</summary>
    static SceneObject Once(Action jump)
    {
        var press = new EarlyPress(jump);
        return new SceneObject("Jump", jumpAt)
        {
            press, new RoundButton(Icon.Jump, Denim, press.Press, radius: 72) { Key = Key.Space, OtherKey = Key.Up, AtOnce = true, Sound = null },
        };
    }

    static HeldButton OnAndOn(Action jump, Func<Button, Action, Component> hold)
    {
        var one = new OneJump();
        return new("Jump", jumpAt, Icon.Jump, () => { if (!one.IsEnough) jump(); }, Key.Space, Key.Up, hold) { one };
    }

    /// <summary>The same hand for a game with buttons of its own, where the ground never ends.</summary>
    public static SceneObject Help(Func<Controller2D?> hero, SceneObject run, SceneObject jump) => Help(hero, run, jump, null, null, null);

    /// <summary>
    /// A hand on the button to run when nobody does anything, soon where the ground moves away, and on the one to jump where he doesn't get on
    /// without it: at a wall, a gap or a danger. Where the world ends and something was left behind, no jump helps: then it is on the way back. Who leans
    /// on a wall to the left with nothing there to fetch sees it on the button to run, though his finger is still on the other one.
    /// </summary>
    /// <param name="ahead">Left out where nothing lies between one ground and the next.</param>
    static SceneObject Help(Func<Controller2D?> hero, SceneObject run, SceneObject jump, SceneObject? back, Func<bool>? goesBack, StepAhead? ahead)
    {
        var middle = new SceneObject("Middle");                       // any other button ends the waiting too
        run.Add(middle);
        PressHere help = new(patience: 6, first: 1), atWall = new(patience: 0.5f), atTheEnd = new(patience: 0.5f), onTheWayBack = new(patience: 0.5f), onItsWay = new(patience: 0.5f);
        if (back is not null && goesBack is not null)
        {
            help.Add(back, () => hero() is not null && goesBack());
            atWall.Add(back, () => IsAtWall() && goesBack());
            onTheWayBack.Add(jump, () => hero()?.m_collisions is { m_left: true, m_below: true } && goesBack());
        }
        help.Add(middle, CanRun);
        atTheEnd.Add(run, () => hero()?.m_collisions is { m_left: true, m_below: true } && goesBack?.Invoke() != true && CanRun());
        atWall.Add(jump, () => IsAtWall() || ahead?.NeedsJump == true);
        onItsWay.Add(middle, () => ahead?.IsOnItsWay == true && CanRun());
        return new SceneObject("Help")
        {
            help,
            atWall,
            atTheEnd,
            onTheWayBack,
            onItsWay,
        };

        bool CanRun() => hero() is not null && !IsAtWall() && ahead is not { IsDeep: true } and not { IsDangerous: true };      // there the hand is on the jump
        bool IsAtWall() => hero()?.m_collisions is { m_right: true, m_below: true };
    }
}
