namespace Kelmo.Games.DaveDozeza2;

/// <summary>A flat stone in the brook with something on its lower side: a smooth stone for the sling, or a wave.</summary>
public sealed class DG2_CardBehaviour(bool isGood, Action<DG2_CardBehaviour> picked) : Component
{
    const float Seconds = 1.5f, Passing = 50;

    Fading look = null!;
    bool isDown;

    public bool IsGood => isGood;

    public Picture Face { get; } = (isGood ? Pictures.Good : Pictures.Bad)[Chance.Whole(0, 2)];

    public bool Interactable { get => look.Touchable; set => look.Touchable = value; }

    public void Turn(bool down) => isDown = down;

    /// <summary>It sinks, and nobody gets it.</summary>
    public void FadeOutCard() => Object.FadeTo(0, Seconds);

    /// <summary>
    /// It swims round the middle of the brook, the shorter way: so an eye can follow it, and not all meet at one place. Nor does it
    /// leave the room of the stones: below the edge of the screen nobody could follow it.
    /// </summary>
    public void MoveTo(Vector2 goTo, float timeToMove)
    {
        Vector2 edge = new(0.42f, 0.355f), from = (Object.Position - Brook.Middle) / Brook.Room, to = (goTo - Brook.Middle) / Brook.Room;
        float begin = MathF.Atan2(from.Y, from.X), turn = MathF.IEEERemainder(MathF.Atan2(to.Y, to.X) - begin, MathF.Tau);
        Object.Animate(timeToMove, t =>
        {
            var (up, aside) = MathF.SinCos(begin + turn * t);
            Object.Position = Brook.Middle + Vector2.Clamp(float.Lerp(from.Length(), to.Length(), t) * new Vector2(aside, up), -edge, edge) * Brook.Room;
        }, Ease.InOutSine);
    }

    /// <summary>From place to place in a ring, back where the steps are less than 0.</summary>
    public void TurnRound(Vector2[] ring, int from, int steps, float seconds) => Object.Animate(seconds, t =>
    {
        float at = from + steps * t + ring.Length;
        int last = (int)at;
        Object.Position = Vector2.Lerp(ring[last % ring.Length], ring[(last + 1) % ring.Length], at - last);
    }, Ease.InOutSine);

    /// <summary>It passes a neighbour who comes the other way: both are seen all the time.</summary>
    public void Pass(Vector2 goTo, float seconds, bool above)
    {
        Vector2 middle = (Object.Position + goTo) / 2, aside = Object.Position - middle, up = new(0, above ? Passing : -Passing);
        Object.Animate(seconds, t =>
        {
            var (high, along) = MathF.SinCos(t * MathF.PI);
            Object.Position = middle + aside * along + up * high;
        }, Ease.InOutSine);
    }

    protected override void OnCreated()
    {
        Object.Add(look = new Fading(() => isDown ? 1 : 0, Face, Pictures.Back) { Seconds = Seconds });
        Object.Add(new Tap(() => picked(this)));
    }
}
