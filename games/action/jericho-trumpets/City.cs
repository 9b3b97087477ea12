namespace Kelmo.Games.MurosDeJerico;

/// <summary>The wall of Jericho fills the screen, the sun rises behind it, and soldiers look over the top.</summary>
sealed class City : SceneObject
{
    /// <summary>They can't stand the trumpets.</summary>
    static readonly Figure soldier = Cast.Soldier with { InRight = null, InLeft = null, Mood = Mood.Surprised, Stance = Pose.Stand with { Left = new(-46, -132), Right = new(46, -132) } };

    /// <param name="top">The height of the wall, from the middle of the screen.</param>
    /// <param name="cracks">What has been done to it.</param>
    /// <param name="soldiers">The gaps in which they stand, counted from the middle.</param>
    public City(float top, Image cracks, params float[] soldiers) : base("City")
    {
        Add(new Prop(Pictures.Morning));
        Add(new SceneObject("Wall", at: (0, top))
        {
            soldiers.Select(gap => new Person(soldier, at: (gap * Pictures.Gap, -84), scale: 0.9f)),
            new Prop(Pictures.Wall),
            new SceneObject("Cracks") { cracks },
        });
    }
}
