namespace Kelmo.Games.Marnova;

/// <summary>People of the story who look in at the window, two at a time, and whisper with each other.</summary>
sealed class Visitors : SceneObject
{
    const float Sill = -172, Hidden = -470, Left = 285, Right = 420;

    static readonly Picture whisper = Pen.Draw(pen =>
    {
        pen.Line = 4;
        pen.Fill(Shape.Oval(0, 0, 40, 26).Plus(Shape.Round(3, -22, 16, -34, 40, -4, 24)), Milk, 0);
        foreach (int x in new[] { -17, 0, 17 }) pen.Mark(Shape.Oval(x, 0, 5, 5), Lilac);
    });

    readonly Person[] people;
    readonly SceneObject bubble = new("Whisper", at: (352, 196), active: false) { new PopIn(), new Image(whisper) };
    int first = -2;

    public Visitors(IEnumerable<Figure> guests) : base("Visitors")
    {
        IsFarOff = true;                                              // they come when the question has been read
        people = [.. guests.Take(4).Select((who, i) => new Person(who, at: (i % 2 == 0 ? Left : Right, Hidden), scale: 1.5f, also: [Gesture.Cheer], facesLeft: i % 2 == 1))];
        Add(new Clip(Indoors.SchoolWindow));
        Add(people);
        Add(bubble);
    }

    IEnumerable<Person> Here => people.Skip(first).Take(2);

    public void Next()
    {
        if (first >= 0) foreach (Person gone in Here) gone.SlideTo(new Vector2(gone.X, Hidden), 0.4f, Ease.InQuad);
        first = (first + 2) % people.Length;
        float wait = 0.6f;
        foreach (Person next in Here) next.SlideTo(new Vector2(next.X, Sill), 0.6f, Ease.OutBack).After(wait += 0.5f);
        bubble.Active = false;
        this.Later(4, () => bubble.Active = true);
        this.Later(7, () => bubble.Active = false);
    }

    public void React(bool isRight)
    {
        bubble.Active = false;
        if (!isRight) return;
        foreach (Person one in Here)
        {
            one.View.Do(Gesture.Cheer);
            one.Later(2.2f, () => one.View.Do(Gesture.Idle));
        }
    }
}
