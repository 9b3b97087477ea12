namespace Kelmo.Tests.Games;

/// <summary>A child who can't read, waits for the helping hand, and then does just what it has shown.</summary>
sealed class HandFollower
{
    readonly List<(Vector2 From, Vector2 To)> strokes = [];
    bool wasDown;

    public void Play(Play play)
    {
        if (new[] { "Play", "Next", "Close", "Go on" }.FirstOrDefault(play.CanTap) is string way) play.Tap(way);
        else if (Scenes.FindAll<Art.PointingHand>().FirstOrDefault(hand => hand.VisibleAlpha > 0.3f) is Art.PointingHand hand) Watch(hand);
        else DoTheSame(play);
    }

    void Watch(Art.PointingHand hand)
    {
        Vector2 tip = Camera.ToScreen(hand.Object.WorldPosition);
        if (hand.IsDown && !wasDown) strokes.Add((tip, tip));
        else if (hand.IsDown) strokes[^1] = strokes[^1] with { To = tip };
        wasDown = hand.IsDown;
    }

    void DoTheSame(Play play)
    {
        foreach (var (from, to) in strokes)
        {
            if (Vector2.Distance(from, to) < 12) play.Tap(from);
            else play.Drag(from, to);
            play.Wait(0.5f);
        }
        strokes.Clear();
        wasDown = false;
    }
}
