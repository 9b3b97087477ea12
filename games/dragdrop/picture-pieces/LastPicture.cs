namespace Kelmo.Games.GenteTaBiblia;

/// <summary>The sheet has gone: all who were shadows stand in their land and wave.</summary>
static class LastPicture
{
    const int Most = 5;

    /// <summary>Babies can't stand there alone.</summary>
    const float Smallest = 130;

    public static void Build(Scene scene)
    {
        Figure[] people = [.. ThemeBook.Now.Things.Select(thing => thing.Person).OfType<Figure>()
            .Where(person => person.Picture().Size.Y > Smallest)
            .Concat(StoryLook.Now.People).Distinct().Take(Most)];
        scene.Add(
        [
            new Prop(StoryLook.Now.LandAt(Daylight.Noon)),
            .. people.Select((person, i) =>
                new Person(person with { Mood = Mood.Laugh }, at: ((i - (people.Length - 1) / 2f) * 205, -215 - i % 2 * 50),
                    scale: 1.4f, i % 2 == 0 ? Gesture.Wave : Gesture.Cheer)),
        ]);
    }
}
