namespace Kelmo.Tests.Games;

/// <summary>Taps here and there, often on buttons, drags, holds keys and never reads. The same seed does the same.</summary>
sealed class WildChild(int seed)
{
    readonly Random luck = new(seed);

    /// <summary>Until the time is over, or the game has been left.</summary>
    public void GoWild(Play play, float seconds)
    {
        for (double until = Time.RealNow + seconds; Time.RealNow < until && play.Scene != "GameSelection";) DoSomething(play);
    }

    void DoSomething(Play play)
    {
        switch (luck.Next(10))
        {
            case 0: play.Drag(Anywhere(), Anywhere(), luck.NextSingle()); break;
            case 1: play.Press((Key)luck.Next(1, Enum.GetValues<Key>().Length)); break;
            case 2: Hold(play, (Key)luck.Next(1, 7)); break;
            case 3: play.Wait(luck.NextSingle() * 3); break;
            case 4 or 5: play.Tap(Anywhere()); break;
            default: TapSomeButton(play); break;
        }
    }

    void TapSomeButton(Play play)
    {
        Visual[] touchable = Sight.Touchable();
        if (touchable.Length > 0) play.Tap(Camera.ToScreen(touchable[luck.Next(touchable.Length)].Middle));
        else play.Frame();
    }

    void Hold(Play play, Key key)
    {
        World.Current.Input.KeyDown(key);
        play.Wait(luck.NextSingle());
        World.Current.Input.KeyUp(key);
        play.Frame();
    }

    Vector2 Anywhere() => new(luck.Next(-640, 640), luck.Next(-360, 360));
}
