namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>The cook's cat sits in its pot, and slides from one end of the ship to the other whenever the deck tilts far enough.</summary>
sealed class Slides(Deck deck) : Component
{
    const float Pull = 75, End = 10.5f, Rest = 7;

    float speed, rests = 3;

    protected override void OnFrame()
    {
        if ((rests -= Time.Delta) > 0) return;
        speed -= deck.Slope * Pull * Time.Delta;
        Object.X += speed * Time.Delta;
        if (MathF.Abs(Object.X) < End) return;
        if (speed != 0 && speed > 0 == Object.X > 0 && MathF.Abs(speed) > 1) rests = Rest;
        (Object.X, speed) = (Math.Clamp(Object.X, -End, End), 0);
    }
}
