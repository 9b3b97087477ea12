namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>Both ends of the way: the broken ship, and the beach on which those who are there already wave.</summary>
static class Island
{
    static readonly (Figure Who, float X, float Y)[] saved =
    [
        (Cast.Julius, 1.8f, 2.1f), (Cast.Islander, 3.1f, 3.4f), (Cast.Sailor, 1.9f, -1.5f), (Cast.Captain, 3.2f, -0.2f),
        (Cast.Children[1], 3.4f, 1.5f), (Cast.Crowd[4], 2.4f, 4.9f), (Cast.Crowd[0], 2.6f, -3.1f),
    ];

    public static SceneObject Ship() => new Prop(Pictures.BrokenShip, at: Wreck.At(-4.3f, 2.6f), name: "Ship");

    /// <param name="people">So much larger they are, to be seen from high above.</param>
    public static SceneObject Beach(float people = 1)
    {
        var beach = new SceneObject("Beach", at: Wreck.At(Wreck.Shore, 0)) { new Prop(Pictures.Beach) };
        foreach (var (x, y, what) in new[] { (5.4f, 5.8f, Above.Palm), (6.2f, 0.8f, Above.Palm), (5.2f, -3.4f, Above.Palm), (4.6f, 2.6f, Above.Campfire) })
            beach.Add(new Prop(what, at: Wreck.At(x, y), scale: 1.8f));
        foreach (var (who, x, y) in saved.OrderByDescending(it => it.Y))
        {
            var person = new Person(who, at: Wreck.At(x, y * MathF.Min(people, 1.8f)), scale: Pictures.PersonSize * people, Gesture.Wave, facesLeft: true);
            if (people == 1) person.Add(new SeenFromAfar(Pictures.PersonSize, keeps: 0.5f));
            beach.Add(person);
        }
        return beach;
    }
}
