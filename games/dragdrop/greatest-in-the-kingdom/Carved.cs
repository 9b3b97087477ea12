namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>A finished figure on the turntable: it blinks, stretches and hops up the ladder to its place on the shelf.</summary>
sealed class Carved : SceneObject
{
    /// <summary>The whole way up.</summary>
    public const float ClimbSeconds = 2;

    static readonly Gesture asleep = Gesture.Idle with { Mood = Mood.Asleep };

    readonly FigureView view;

    public Carved(Figurine figurine) : base("Carved", at: Workshop.Turntable, scale: Figurine.Scale, active: false)
    {
        IsFarOff = true;
        Order = 10;                                                   // in front of the cards that are left
        Add(view = new FigureView(figurine.Person) { Also = [asleep, Gesture.Cheer, Gesture.Wave] });
    }

    public IEnumerator<Wait> Wake()
    {
        (Active, Position, Scale) = (true, Workshop.Turntable, new Vector2(Figurine.Scale));
        foreach (var (gesture, seconds) in new[] { (asleep, 0.35f), (Gesture.Idle, 0.25f), (asleep, 0.15f), (Gesture.Idle, 0.25f), (Gesture.Cheer, 1.3f) })
        {
            view.Do(gesture);
            yield return Wait.Seconds(seconds);
        }
        view.Do(Gesture.Wave);
    }

    public IEnumerator<Wait> ClimbTo(Vector2 place)
    {
        const int Hops = 3;
        view.Do(Gesture.Cheer);                                       // its face stays in sight: it isn't leaving
        this.ScaleTo(Workshop.OnShelf, ClimbSeconds * 0.6f);
        for (int hop = 0; hop < Hops; hop++)
            yield return this.JumpTo(new Vector2(Workshop.Rope.X, float.Lerp(Workshop.Rope.Y, place.Y, hop / (Hops - 1f))), 40, ClimbSeconds * 0.2f);
        yield return this.JumpTo(place, 40, ClimbSeconds * 0.3f);
    }
}
