namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>Samson has fallen asleep beside the loom.</summary>
sealed class Sleeper(Place at, float scale) : Person(Cast.Samson with { Mood = Mood.Asleep }, at, scale, Gesture.Sit, facesLeft: true, name: "Samson")
{
    /// <summary>He sleeps on.</summary>
    public void Stir() => this.ShakeAngle(4, 0.8f, vibrato: 4);
}
