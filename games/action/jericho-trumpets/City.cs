namespace Kelmo.Games.MurosDeJerico;

/// <summary>The wall of Jericho fills the screen, the sun rises behind it, and soldiers look over the top.</summary>
public sealed class City : SceneObject
{
    static readonly Figure soldier =
        Cast.Soldier with { Skin = Almond, HairColour = Cocoa, Beard = Beard.Full, InRight = null, InLeft = null, Mood = Mood.Surprised };

    static readonly Template pebbles = Bursts.Of(5, 150, 1, Pictures.Pebble);

    readonly SceneObject wall;

    /// <param name="top">The height of the wall, from the middle of the screen.</param>
    /// <param name="cracks">What has been done to it.</param>
    /// <param name="soldiers">The gaps in which they stand, counted from the middle.</param>
    public City(float top, Image cracks, params float[] soldiers) : base("City")
    {
        Add(new Prop(Pictures.Morning));
        Add(wall = new SceneObject("Wall", at: (0, top))
        {
            soldiers.Select(Deafened),
            new Prop(Pictures.Wall),
            new SceneObject("Cracks") { cracks },
        });
        Add(new Prop(Pictures.Ground, at: (0, Pictures.GroundHeight / 2 - 360)));
    }

    /// <summary>It trembles, and little stones jump out of it.</summary>
    /// <param name="x">Where the sound hits it.</param>
    public void Tremble(float x, float strength, float seconds)
    {
        wall.ShakePosition(strength, seconds);
        pebbles.Copy(at: new Vector2(x, wall.Y - 40));
    }

    /// <summary>Straight down, as if the ground had let go of it.</summary>
    public void Fall(float seconds) => wall.MoveTo(wall.WorldPosition - new Vector2(0, 520), seconds, Ease.InQuad);

    /// <summary>He holds his ears.</summary>
    static SceneObject Deafened(float gap) => new("Soldier", at: (gap * Pictures.Gap, -78), scale: 0.9f)
    {
        new Sway(2, 0.9f), new Person(soldier) { View = { Haste = 1 + 0.1f * gap } }, new Prop(Pictures.HandsOnEars(soldier.Skin)),
    };
}
