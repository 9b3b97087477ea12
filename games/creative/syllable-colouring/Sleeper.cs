namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>Samson has fallen asleep beside the loom, and one of his braids is tied to it.</summary>
sealed class Sleeper : SceneObject
{
    readonly Person samson = new(Cast.Samson with { Mood = Mood.Asleep }, gesture: Gesture.Sit, facesLeft: true, name: "Samson");

    /// <param name="at">Where he sits.</param>
    public Sleeper(Place at, float scale) : base("Sleeper", at, scale) => Add([new Prop(Pictures.Braid, at: (-88, 262), scale: 0.62f) { Angle = 32 }, samson]);

    /// <summary>He sleeps on.</summary>
    public void Stir() => samson.ShakeAngle(4, 0.8f, vibrato: 4);
}
