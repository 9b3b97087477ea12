namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>The yard in the red evening, with the treading vat, its funnel and the bin.</summary>
static class Yard
{
    public const float Ground = -118, Belt = -318;

    /// <summary>Steps a second, as fast as the music.</summary>
    const float Beat = 118 * 1.1f / 60;

    static readonly Picture hill = Scenery.Vineyard.In(Daylight.Evening);

    static readonly Figure[] treaders = [.. new[] { Cast.NoonWorker, Cast.Children[1], Cast.LateWorker }.Select(who => who with { Boots = Plum, InRight = null, Stance = Pose.Stand, Mood = Mood.Laugh })];

    public static readonly AudioClip Music = Sounds.Music("laboratory", new Dress(Shift: 1, Pace: 1.1, Lead: "ukulele"));

    public static SceneObject Land() => new("Yard") { new Prop(hill), new Prop(Pictures.Wall, at: (0, Ground + 30)), Lamp(-590), Lamp(590) };

    /// <summary>Feet stamp in it in time with the music.</summary>
    public static SceneObject Vat(Place at, float scale = 1) => new("Vat", at, scale)
    {
        new Prop(Pictures.VatBack),
        treaders.Select((who, i) => Treader(who, i)),
        new Prop(Pictures.VatFront),
    };

    /// <summary>They hang in from the side, clear of the title.</summary>
    public static SceneObject Leaves() => new("Leaves", at: (130, 30)) { new Foreground(Front.VineLeaves, Corner.Right, Daylight.Evening) };

    static SceneObject Lamp(float x) => new("Lamp", at: (x, Ground + 94)) { new Prop(Pictures.LampBowl), new SceneObject("Flame", at: (0, 30), scale: 0.9f) { new Flame() } };

    static Person Treader(Figure who, int number)
    {
        var person = new Person(who, at: ((number - 1) * 112, 112), scale: 0.86f, facesLeft: number == 2);
        float time = number * 0.5f / Beat;
        person.Add(new EachFrame(() =>
        {
            time += Time.Delta;
            person.Y = 104 + 22 * MathF.Abs(MathF.Sin(time * Beat * MathF.PI));
        }));
        return person;
    }
}
