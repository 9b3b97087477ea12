namespace Kelmo.Games.RuvivUvuzarovavOzozer2;

/// <summary>One tune for the whole village: busy in the kitchen, at ease in the garden.</summary>
static class Songs
{
    public static readonly AudioClip Kitchen = At(0.94f), Street = At(0.98f), Garden = At(0.88f);

    static AudioClip At(float pace) => Sounds.Music("happy-walk", new Dress(Shift: -4, Pace: pace, Lead: "vibes"));
}
