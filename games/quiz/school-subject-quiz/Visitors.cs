namespace Kelmo.Games.Marnova;

/// <summary>Two people of the story outside the window. They look in where there is room for them, and come up to cheer at a right answer.</summary>
sealed class Visitors : SceneObject
{
    const float Ground = -140, Hidden = -470;

    readonly Person[] people;
    int first = -2, room;

    public Visitors(IEnumerable<Figure> guests) : base("Visitors")
    {
        IsFarOff = true;                                              // they come when the question has been read
        people = [.. guests.Take(4).Select((who, i) => new Person(who, at: (0, Hidden), scale: 1.25f, also: [Gesture.Cheer], facesLeft: i % 2 == 1))];
        Add(new Clip(Indoors.SchoolWindow));
        Add(people);
    }

    IEnumerable<Person> Here => people.Skip(first).Take(room);

    /// <param name="besides">Somebody or something else stands there already: one alone waits below the window.</param>
    public void Come(bool besides)
    {
        if (first >= 0) foreach (Person gone in Here) gone.SlideTo(new Vector2(gone.X, Hidden), 0.4f, Ease.InQuad);
        (first, room) = ((first + 2) % people.Length, besides ? 1 : 2);
        foreach (var (i, next) in Here.Index())
        {
            next.StopTweens();
            next.Position = new(besides ? 15 : 15 + (i * 2 - 1) * 225, Hidden);
            if (!besides) Rise(next, 0.6f + i * 0.5f);
        }
    }

    public void Cheer()
    {
        foreach (Person one in Here)
        {
            Rise(one, 0);
            one.View.Do(Gesture.Cheer);
            one.Later(2.6f, () => one.View.Do(Gesture.Idle));
        }
    }

    static void Rise(Person one, float delay) => one.SlideTo(new Vector2(one.X, Ground), 0.5f, Ease.OutBack).After(delay);
}
