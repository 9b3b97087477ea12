namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>Kiro stands at the bench and claps each word: once for every piece.</summary>
static class Kiro
{
    static readonly Pose together = new(new(-7, -88), new(9, -88)), apart = new(new(-54, -100), new(54, -100));

    /// <summary>It begins with the clap itself, so that the sound comes with it.</summary>
    public static readonly Gesture Clap = new(0.45f, 8, (t, _) => Pose.Blend(together, apart, MathF.Sin(t * MathF.PI)))
    {
        Mood = Mood.Laugh, EmptyHands = true,
    };

    public static Person At(Place at, float scale, Func<bool> talks)
    {
        var kiro = new Person(Cast.Kiro, at, scale, also: [Clap, Gesture.Hop, Gesture.Oops], facesLeft: false, name: "Kiro");
        kiro.View.TalksWhile = talks;
        return kiro;
    }
}
