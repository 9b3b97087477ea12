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
        var help = new PressHere(patience: 1.2f, first: 1, rests: 6);
        Ask(help, hero, running, jumping, back, goesBack);
        Add(new SceneObject("Help") { help, new LostWay(() => hero()?.Object) });

        Crossing? Crosses(float side) => hero() is Controller2D it ? Crossing.Ahead(it.Ahead(side)) : null;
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

    /// <summary>
    /// Which button helps now? Asked from top to bottom, for a <see cref="PressHere"/> with six seconds of patience: a hand comes soon where he doesn't get
    /// on by what is held, and where the ground moves away under him. For a game with buttons of its own, which may have its own questions before these.
    /// </summary>
    /// <param name="run">The way on, to the right.</param>
    /// <param name="back">Left out where nothing is ever left behind.</param>
    /// <param name="goesBack">What helps lies behind him.</param>
    public static void Ask(PressHere help, Func<Controller2D?> hero, SceneObject run, SceneObject jump, SceneObject? back = null, Func<bool>? goesBack = null)
    {
        const float Soon = 0.5f;
        var ahead = new StepAhead(hero);
        if (back is not null && goesBack is not null)
        {
            help.Add(jump, () => (LeansLeft() || IsAtBrinkLeft()) && goesBack(), patience: Soon, besides: true);
            help.Add(back, () => ahead.IsAtWall && goesBack(), patience: Soon, besides: true);
            help.Add(back, () => hero() is not null && goesBack());
        }
        help.Add(jump, () => ahead.NeedsJump, patience: Soon, besides: true);
        help.Add(run, () => ahead.IsFree && LeansLeft(), patience: Soon, besides: true);
        help.Add(run, () => ahead.IsFree && ahead.IsOnItsWay, patience: Soon);
        help.Add(run, () => ahead.IsFree);

        bool LeansLeft() => hero()?.m_collisions is { m_left: true, m_below: true };
        bool IsAtBrinkLeft() => hero() is { m_collisions.m_below: true } it && it.Ahead(-1).IsAtBrink;
    }
}
