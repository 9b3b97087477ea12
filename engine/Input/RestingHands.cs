namespace Engine;

/// <summary>
/// Says which finger is none. Children hold the edge of a touch screen with a thumb, or lay the palm on it, and play with another finger; the
/// system tells of them all alike. What has lain still when another one comes only rests, until it moves. A mouse never does.
/// </summary>
sealed class RestingHands(Pointer[] pointers)
{
    /// <summary>Whatever hasn't moved further for so many seconds lies still.</summary>
    const float Seconds = 0.6f, Trembles = 24;

    /// <summary>Where each finger on the glass lies, and since when.</summary>
    readonly Dictionary<Pointer, (Vector2 Place, double Since)> lying = [];

    readonly HashSet<Pointer> resting = [];
    Pointer playing = pointers[0];

    /// <summary>The mouse or the first finger; if that one rests, who came after it.</summary>
    public Pointer Playing => playing.IsThere || pointers[0].IsThere ? playing : pointers[0];

    public bool Rests(Pointer pointer) => resting.Contains(pointer);

    /// <summary>It touches something, or moves, or has only just come.</summary>
    public bool Holds(Pointer pointer) => pointer.IsDown && (pointer.Pressed.Alive() || !LiesStill(pointer));

    /// <summary>Told before it is down.</summary>
    public void Come(Pointer pointer, Vector2 place, bool isOnGlass)
    {
        resting.UnionWith(pointers.Where(other => other.IsDown && LiesStill(other)));
        if (!playing.IsDown || Rests(playing)) playing = isOnGlass || pointers[0].IsDown ? pointer : pointers[0];
        resting.Remove(pointer);
        lying.Remove(pointer);
        if (isOnGlass) lying[pointer] = (place, World.Current.Clock.RealNow);
    }

    public void Move(Pointer pointer, Vector2 place)
    {
        if (!lying.TryGetValue(pointer, out var last) || Vector2.Distance(place, last.Place) <= Trembles) return;
        lying[pointer] = (place, World.Current.Clock.RealNow);
        resting.Remove(pointer);
    }

    /// <summary>Who carries something may wait with it.</summary>
    bool LiesStill(Pointer pointer) =>
        pointer.Dragged is null && lying.TryGetValue(pointer, out var last) && World.Current.Clock.RealNow - last.Since >= Seconds;
}
