namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>Rolls from one end of the ship to the other whenever the deck tilts far enough.</summary>
sealed class Slides(Deck deck) : Component
{
    const float Pull = 75, End = 10.5f, Rest = 7;

    float speed, rests = 3;

    protected override void OnFrame()
    {
        if ((rests -= Time.Delta) > 0) return;
        speed -= deck.Slope * Pull * Time.Delta;
        float x = Object.WorldPosition.X + speed * Time.Delta;
        if (MathF.Abs(x) < End)
        {
            Object.WorldPosition = new(x, Object.WorldPosition.Y);
            return;
        }
        if (speed != 0 && speed > 0 == x > 0 && MathF.Abs(speed) > 1) rests = Rest;
        Object.WorldPosition = new(Math.Clamp(x, -End, End), Object.WorldPosition.Y);
        speed = 0;
    }
}
