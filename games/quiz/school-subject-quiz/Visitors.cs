namespace Kelmo.Games.Marnova;

/// <summary>Two people of the story outside the window. They look in, and cheer at a right answer, where nothing else stands there.</summary>
sealed class Visitors : SceneObject
{
    const float Ground = -140, Hidden = -470;

    readonly Person[] people;
    int first = -2;
    bool areHere;

    public Visitors(IEnumerable<Figure> guests) : base("Visitors")
    {
        IsFarOff = true;                                              // they come when the question has been read
        people = [.. guests.Take(4).Select((who, i) => new Person(who, at: (0, Hidden), scale: 1.25f, also: [Gesture.Cheer], facesLeft: i % 2 == 1))];
        Add(new Clip(Indoors.SchoolWindow));
        Add(people);
    }

    IEnumerable<Person> Here => areHere ? people.Skip(first).Take(2) : [];

    /// <param name="besides">Somebody or something else stands there already: nobody squeezes in.</param>
    public void Come(bool besides)
    {
        foreach (Person gone in Here) gone.SlideTo(new Vector2(gone.X, Hidden), 0.4f, Ease.InQuad);
        (first, areHere) = ((first + 2) % people.Length, !besides);
        foreach (var (i, next) in Here.Index())
        {
            next.StopTweens();
            next.Position = new(15 + (i * 2 - 1) * 225, Hidden);
            Rise(next, 0.6f + i * 0.5f);
        }
    }

    public void Cheer()
    {
        foreach (Person one in Here)
        {
            one.View.Do(Gesture.Cheer);
            one.Later(2.6f, () => one.View.Do(Gesture.Idle));
        }
    }

    static void Rise(Person one, float delay) => one.SlideTo(new Vector2(one.X, Ground), 0.5f, Ease.OutBack).After(delay);
}
