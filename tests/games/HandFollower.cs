namespace Kelmo.Tests.Games;

/// <summary>A child who can't read, waits for the helping hand, and then does just what it has shown.</summary>
/// <param name="patience">So many times it watches before it does them all, one after the other.</param>
sealed class HandFollower(int patience)
{
    const float LongestWatch = 30;

    /// <summary>Seconds in which the hand has come again and again, however seldom it comes.</summary>
    const float LongestBoredom = 90;

    readonly List<(Vector2 From, Vector2 To)> strokes = [];
    readonly HashSet<(Vector2 From, Vector2 To)> seen = [];
    readonly HashSet<string> read = [];
    double lastNews = Time.RealNow;
    bool wasDown;
    SceneObject? hopped;
    float watched;

    /// <summary>It has done in play what it saw there.</summary>
    public bool HasFollowed { get; private set; }

    /// <summary>The hand only repeats itself, and what was done after it has changed no word and no number: so it would go on for ever.</summary>
    public bool IsBored => Time.RealNow - lastNews > LongestBoredom;

    public void Play(Play play)
    {
        if (play.FirstToTap("Play", "Next", "Close", "Go on", "Press", "Confirm") is string way)
        {
            play.Tap(way);
            return;
        }
        watched = strokes.Count > 0 ? watched + Time.RealDelta : 0;
        if (Sight.Hand() is Art.PointingHand hand) Watch(hand);
        else if (Scenes.FindAll<Hops>().FirstOrDefault()?.Now is SceneObject next) Watch(next);
        else if (strokes.Count >= patience || watched > LongestWatch) DoTheSame(play);
        else wasDown = false;
    }

    void Watch(Art.PointingHand hand)
    {
        Vector2 tip = Camera.ToScreen(hand.Object.WorldPosition);
        if (hand.IsDown && !wasDown) strokes.Add((tip, tip));
        else if (hand.IsDown) strokes[^1] = strokes[^1] with { To = tip };
        wasDown = hand.IsDown;
    }

    void Watch(SceneObject next)
    {
        if (next == hopped) return;
        hopped = next;
        Vector2 middle = Camera.ToScreen(Room.MiddleOf(next));
        strokes.Add((middle, middle));
    }

    void DoTheSame(Play play)
    {
        foreach (var (from, to) in strokes)
        {
            if (seen.Add((Roughly(from), Roughly(to)))) lastNews = Time.RealNow;
            if (Vector2.Distance(from, to) < 12) play.Tap(from);
            else play.Drag(from, to);
            play.Wait(0.5f);
        }
        if (Sight.WordsWithoutClocks().Count(read.Add) > 0) lastNews = Time.RealNow;
        HasFollowed |= strokes.Count > 0 && Scenes.Find<IdleHelp>() is not null;
        strokes.Clear();
        wasDown = false;
        hopped = null;
    }

    static Vector2 Roughly(Vector2 place) => Vector2.Round(place / 40);
}
