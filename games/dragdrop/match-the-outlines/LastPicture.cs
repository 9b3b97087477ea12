namespace Kelmo.Games.AcerteAsCores;

/// <summary>The window stands open: the week's people cheer outside, and every seed on the sill blooms.</summary>
static class LastPicture
{
    public static void Build(Scene scene)
    {
        Figure[] people = [.. ThemeBook.Now.Things.Select(thing => thing.Person).OfType<Figure>().Take(3)];
        FlowerPot[] pots = [.. new[] { -585, -420, 425 }.Select((x, i) => new FlowerPot(3 + i % 2, at: (x, -352), inBloom: true))];
        scene.Add(
        [
            new Prop(ThemeBook.Now.Film.Scenes[^1].Place, at: (0, 30)),
            .. people.Select((person, i) => new Person(person, at: ((i - (people.Length - 1) / 2f) * 250, -250), scale: 1.75f, Gesture.Cheer)),
            new Prop(Pictures.OpenWindow),
            .. pots,
        ]);
    }
}
