namespace Kelmo.Tests.Games;

/// <summary>
/// Plays well for a while, and between does whatever comes into its head with all that can be touched: taps twice or too early, slips,
/// drags things half the way, uses two fingers, keys and the pause, and rests. The same seed does the same.
/// </summary>
sealed class OddChild(Play play, GameCard game, int seed)
{
    const int Remembers = 8;

    readonly Random luck = new(seed);
    readonly Queue<string> done = new();

    /// <summary>The last odd things, each with its second and screen.</summary>
    public string Diary => string.Join("; ", done);

    /// <summary>Why the fair player couldn't do what he wanted, the last time.</summary>
    public string? Hindrance { get; private set; }

    /// <summary>The house leads out to the shelf, and from there everywhere.</summary>
    bool IsInGame => World.Current.Scenes.Game?.Owner == game.Key;

    public void PlayOddly(float seconds)
    {
        for (double end = Time.RealNow + seconds; Time.RealNow < end;)
        {
            for (double until = Time.RealNow + Between(1, 15); Time.RealNow < until; play.Frame()) PlayWell();
            if (luck.Next(4) > 0) play.Keep();                        // else its other hand still lies on the keys
            for (int left = luck.Next(1, 10); left > 0 && IsInGame; left--) DoSomethingOdd();
        }
        play.Keep();
    }

    /// <summary>Comes back to the game from wherever it is, begins anew what was lost, and else does what the game's fair player does.</summary>
    public void PlayWell()
    {
        if (!IsInGame) Shell.Open(game);
        else if (Scenes.Find("Pause panel") is { IsActive: true } && play.CanTap("Resume")) play.Tap("Resume");
        else if (Scenes.Find("Leaving") is { IsActive: true } && play.CanTap("Stay")) play.Tap("Stay");
        else if (Scenes.Objects().Any(it => it is EndPanel { IsLost: true }) && play.CanTap("Again")) play.Tap("Again");
        else PlayFairly();
    }

    /// <summary>What he wants may still lie under something that closes. If it stays there, he never gets on, and this was the reason.</summary>
    void PlayFairly()
    {
        try
        {
            play.Fairly();
        }
        catch (PlayException hindered) when (World.Current.Log.Errors.Count == 0)
        {
            Hindrance = hindered.Message;
        }
    }

    void DoSomethingOdd()
    {
        Vector2 place = Somewhere();
        switch (luck.Next(16))
        {
            case < 4: Do("taps", place, () => Touch(place, place)); break;
            case 4 or 5: Do("taps twice", place, () => { Touch(place, place); play.Wait(Between(0, 0.25f)); Touch(place, place); }); break;
            case 6: Do("slips on", place, () => Touch(place, place + new Vector2(20, 0))); break;
            case 7: Do("holds", place, () => Touch(place, place, Between(0.2f, 1.5f))); break;
            case 8 or 9: Do("drags", place, () => Touch(place, Somewhere(), Between(0.1f, 1))); break;
            case 10: Do("drags half the way", place, () => Touch(place, Vector2.Lerp(place, Somewhere(), 0.5f), Between(0.1f, 1))); break;
            case 11: Do("has two fingers on", place, () => { play.Down(Somewhere(), finger: 1); Touch(place, place, Between(0, 0.5f)); play.Up(finger: 1); }); break;
            case 12: Press(SomeKey()); break;
            case 13: Pause(); break;
            case 14 when play.FirstToTap("Play", "Next", "Again") is string way:
                Do($"can't wait after {way} for", place, () => { play.Tap(way); play.Wait(Between(0, 0.5f)); Touch(place, place); });
                break;
            default: play.Wait(luck.Next(5) == 0 ? Between(5, 12) : Between(0.2f, 2)); break;
        }
    }

    void Press(Key key)
    {
        float seconds = luck.Next(2) * Between(0.1f, 1.2f);
        Do($"presses {key}", () => play.Press(key, seconds));
    }

    /// <summary>And something else in the same moment.</summary>
    void Pause()
    {
        Key key = SomeKey();
        Do($"pauses and presses {key}", () => { play.Press(Key.Escape); play.Wait(Between(0, 0.3f)); play.Press(key); play.Wait(Between(0, 3)); });
    }

    /// <summary>Also in the moment in which nothing should count: <see cref="Play.Tap(Vector2)"/> would wait for its end.</summary>
    void Touch(Vector2 from, Vector2 to, float seconds = 0)
    {
        if (from == to) play.Hold(from, seconds);
        else play.Drag(from, to, seconds);
    }

    void Do(string what, Vector2 place, Action act) => Do($"{what} {Sight.NameAt(place)}", act);

    void Do(string what, Action act)
    {
        done.Enqueue($"{Time.RealNow:0.0} s {play.Scene}: {what}");
        if (done.Count > Remembers) done.Dequeue();
        act();
    }

    /// <summary>Mostly on something that can be touched, whether or not something else lies over it.</summary>
    Vector2 Somewhere()
    {
        Vector2 half = Camera.ScreenSize / 2;
        Vector2[] things = luck.Next(8) == 0 ? [] : [.. Scenes.FindAll<Visual>().Where(it => it.Touchable && it.VisibleAlpha > 0).Select(it => Camera.ToScreen(it.Middle)).Where(it => Vector2.Abs(it).X < half.X && Vector2.Abs(it).Y < half.Y)];
        return things.Length > 0 ? things[luck.Next(things.Length)] : new(Between(-half.X, half.X), Between(-half.Y, half.Y));
    }

    /// <summary>Mostly one that means something.</summary>
    Key SomeKey() => (Key)luck.Next(1, luck.Next(4) == 0 ? Enum.GetValues<Key>().Length : (int)Key.Escape + 1);

    float Between(float least, float most) => least + luck.NextSingle() * (most - least);
}
