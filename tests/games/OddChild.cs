namespace Kelmo.Tests.Games;

/// <summary>
/// Plays well for a while, and between does whatever comes into its head with all that can be touched: taps twice or too early, slips,
/// drags things half the way, uses two fingers, keys and the pause, and rests. The same seed does the same.
/// </summary>
sealed class OddChild(Play play, GameCard game, int seed)
{
    /// <summary>So many odd things a failed test tells of.</summary>
    const int Remembers = 8;

    readonly Random luck = new(seed);
    readonly Queue<string> diary = new();
    double lastMove;
    string? hindrance;

    /// <summary>Seconds in which who plays well has found nothing to do.</summary>
    public double Idle => Time.RealNow - lastMove;

    /// <summary>The house leads out to the shelf, and from there everywhere.</summary>
    bool IsInGame => World.Current.Scenes.Game?.Owner == game.Key;

    /// <summary>Where it is, what it did last, and what has kept it from playing well.</summary>
    public override string ToString() => $"{game.Key}, seed {seed}, \"{play.Scene}\" after {string.Join("; ", diary)}. {hindrance}";

    public void PlayOddly(float seconds)
    {
        for (double end = Time.RealNow + seconds; Time.RealNow < end;)
        {
            for (double until = Time.RealNow + Between(1, 15); Time.RealNow < until; play.Frame()) PlayWell();
            if (luck.Next(4) > 0) play.Keep();                        // else its other hand still lies on the keys
            for (int left = luck.Next(1, 10); left > 0 && IsInGame; left--) DoSomethingOdd();
        }
        play.Keep();
        lastMove = Time.RealNow;
    }

    /// <summary>
    /// Comes back to the game from wherever it is, closes what lies over it, begins anew what was lost, and else does what the game's fair
    /// player does. What that one wants may still lie under something.
    /// </summary>
    public void PlayWell()
    {
        int presses = World.Current.Input.Presses;
        try
        {
            if (!IsInGame) Shell.Open(game);
            else if (play.FirstToTap("Resume", "Stay", "Close") is string back) play.Tap(back);
            else if (HasLost() && play.CanTap("Again")) play.Tap("Again");
            else play.Fairly();
        }
        catch (PlayException hindered) when (World.Current.Log.Errors.Count == 0)
        {
            hindrance = hindered.Message;
        }
        if (Input.AnythingHeld || World.Current.Input.Presses != presses) lastMove = Time.RealNow;
    }

    /// <summary>A game, or only a question.</summary>
    static bool HasLost() => Scenes.Objects().Any(it => it is EndPanel { IsLost: true } or PicturePanel);

    void DoSomethingOdd()
    {
        if (luck.Next(3) == 0 && play.FirstToTap("Play", "Next", "Again") is string way)
        {
            Do($"can't wait for what comes after {way}", () => { play.Tap(way); Hammer(Between(0, 1)); });
            return;
        }
        Vector2 place = Somewhere();
        string thing = Sight.NameAt(place);
        switch (luck.Next(15))
        {
            case < 4: Do($"taps {thing}", () => Touch(place)); break;
            case 4 or 5: Do($"taps {thing} twice", () => { Touch(place); play.Wait(Between(0, 0.25f)); Touch(place); }); break;
            case 6: Do($"slips on {thing}", () => play.Drag(place, place + new Vector2(20, 0), 0)); break;
            case 7: Do($"holds {thing}", () => Touch(place, Between(0.2f, 1.5f))); break;
            case 8 or 9: Do($"drags {thing}", () => play.Drag(place, Somewhere(), Between(0.1f, 1))); break;
            case 10: Do($"drags {thing} half the way", () => play.Drag(place, (place + Somewhere()) / 2, Between(0.1f, 1))); break;
            case 11: Do($"has two fingers on {thing}", () => { play.Down(Somewhere(), finger: 1); Touch(place, Between(0, 0.5f)); play.Up(finger: 1); }); break;
            case 12: Press(SomeKey(), luck.Next(2) * Between(0.1f, 1.2f)); break;
            case 13: PauseAndPress(SomeKey()); break;
            default: play.Wait(luck.Next(5) == 0 ? Between(5, 12) : Between(0.2f, 2)); break;
        }
    }

    /// <summary>Also in a moment in which a tap doesn't count yet: <see cref="Play.Tap(Vector2)"/> would wait for its end.</summary>
    void Touch(Vector2 place, float seconds = 0) => play.Hold(place, seconds);

    /// <summary>On this and that, and so on something new in its very first frame.</summary>
    void Hammer(float seconds)
    {
        for (double until = Time.RealNow + seconds; Time.RealNow < until && IsInGame;) Touch(Somewhere());
    }

    void Press(Key key, float seconds) => Do($"presses {key}", () => play.Press(key, seconds));

    /// <summary>Now in the same moment, now a little later.</summary>
    void PauseAndPress(Key key) => Do($"pauses and presses {key}", () =>
    {
        if (luck.Next(2) == 0) World.Current.Input.KeyDown(key);
        play.Press(Key.Escape);
        play.Wait(Between(0, 0.3f));
        play.Press(key);
        play.Wait(Between(0, 3));
    });

    void Do(string what, Action act)
    {
        diary.Enqueue($"{Time.RealNow:0.0} s {play.Scene}: {what}");
        if (diary.Count > Remembers) diary.Dequeue();
        act();
    }

    /// <summary>Mostly on something that can be touched, whether or not something else lies over it.</summary>
    Vector2 Somewhere()
    {
        Vector2 half = Camera.ScreenSize / 2;
        Vector2[] things = [.. Sight.Touchable().Select(it => Camera.ToScreen(it.Middle)).Where(it => Vector2.Abs(it).X < half.X && Vector2.Abs(it).Y < half.Y)];
        return things.Length > 0 && luck.Next(8) > 0 ? things[luck.Next(things.Length)] : new(Between(-half.X, half.X), Between(-half.Y, half.Y));
    }

    /// <summary>Mostly one that means something.</summary>
    Key SomeKey() => (Key)luck.Next(1, luck.Next(4) == 0 ? Enum.GetValues<Key>().Length : (int)Key.Escape + 1);

    float Between(float least, float most) => least + luck.NextSingle() * (most - least);
}
