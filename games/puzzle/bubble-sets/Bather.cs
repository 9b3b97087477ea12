namespace Kelmo.Games.SauloJesus1;

/// <summary>Kiro in his tub, with his shirt on. With each burst his foam gets another shape.</summary>
sealed class Bather : SceneObject
{
    const float Joy = 1.4f, Breath = 0.7f;

    static readonly Gesture blows = Gesture.Idle with { Mood = Mood.Surprised };

    readonly Image foam = new(Pictures.Shapes[0]);
    readonly SceneObject hat;
    readonly Person person;
    int shape;

    /// <param name="at">The middle of the tub's edge.</param>
    public Bather(Place at, float scale, int shape = 0) : base("Bather", at, scale)
    {
        person = new Person(Cast.Kiro, at: (0, -48), scale: 1.3f, also: [Gesture.Cheer, blows]);
        hat = new SceneObject("Foam", at: (0, 166)) { foam };
        Add(person);
        Add(new TapArea(230, 400));
        Add(new Tap(() => Tapped?.Invoke()));
        Add(hat);
        Add(new Prop(Pictures.Tub));
        foam.Picture = Pictures.Shapes[this.shape = shape];
    }

    public Action? Tapped { get; set; }

    public void ChangeFoam()
    {
        shape = shape % (Pictures.Shapes.Length - 1) + 1;             // the plain one was only the beginning
        foam.Picture = Pictures.Shapes[shape];
        hat.StopTweens();
        hat.Scale = Vector2.One;
        hat.PunchScale(new Vector2(0.35f), 0.5f);
        Do(Gesture.Cheer, Joy);
    }

    public void Blow() => Do(blows, Breath);

    void Do(Gesture gesture, float seconds)
    {
        person.View.Do(gesture);
        person.StopTweens();
        person.Later(seconds, () => person.View.Do(Gesture.Idle));
    }
}
