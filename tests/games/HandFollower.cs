namespace Kelmo.Tests.Games;

/// <summary>A child who can't read, waits for the helping hand, and then does just what it has shown.</summary>
/// <param name="patience">So many times it watches before it does them all, one after the other.</param>
sealed class HandFollower(int patience)
{
    const float LongestWatch = 30;

    readonly List<(Vector2 From, Vector2 To)> strokes = [];
    bool wasDown;
    SceneObject? hopped;
    float watched;

    /// <summary>It has done in play what it saw there.</summary>
    public bool HasFollowed { get; private set; }

    public void Play(Play play)
    {
        if (new[] { "Play", "Next", "Close", "Go on", "Press", "Confirm" }.FirstOrDefault(play.CanTap) is string way)
        {
            play.Tap(way);
            return;
        }
        watched = strokes.Count > 0 ? watched + Time.RealDelta : 0;
        if (Scenes.FindAll<Art.PointingHand>().FirstOrDefault(hand => hand.VisibleAlpha > 0.3f) is Art.PointingHand hand) Watch(hand);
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
            if (Vector2.Distance(from, to) < 12) play.Tap(from);
            else play.Drag(from, to);
            play.Wait(0.5f);
        }
        HasFollowed |= strokes.Count > 0 && Scenes.Find<IdleHelp>() is not null;
        strokes.Clear();
        wasDown = false;
        hopped = null;
    }
}
