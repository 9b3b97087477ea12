using Art;

namespace Kelmo.Tests.Games;

/// <summary>
/// Sees every frame of somebody's way through a game, whoever plays, and counts what matters to a child: what is lost, when hands come, how
/// many at once, and what they cost. Where a folder is given in PLAYERS, it becomes a row of the table there.
/// </summary>
sealed class Witness
{
    /// <summary>So soon after the child has done what a hand showed, a lost heart is the hand's fault.</summary>
    const float Soon = 1.6f;

    /// <summary>A hand that was away for so long comes anew. Between two strokes it fades for a moment.</summary>
    const float Anew = 0.45f;

    const float Look = 0.5f, LeftAlone = 36;

    readonly Play play;
    readonly string who;
    readonly ObedientChild? child;
    readonly List<string> diary;
    readonly GameCard game = GameShelf.Get(World.Current.Scenes.Game!.Owner);
    readonly IFairPlayer judge;
    readonly Dictionary<HeartRow, int> hearts = [];
    readonly Dictionary<Component, double> helps = [];
    double quiet = Time.RealNow, nextLook;
    EndPanel? panel;
    SceneObject? runner;
    Vector2 place;
    Visual? held;
    bool isTold, hasFailed, hasPlayed = true;

    /// <param name="child">Who does only what is shown, and so must be shown something.</param>
    public Witness(Play play, string who, ObedientChild? child = null)
    {
        (this.play, this.who, this.child, diary) = (play, who, child, child?.Diary ?? []);
        judge = game.NewPlayer()!;
        play.BeforeFrame = Watch;
    }

    public bool HasWon { get; private set; }

    /// <summary>The level that is played, from 0 on.</summary>
    public int Level { get; private set; }

    /// <summary>In which one chooses and can be wrong.</summary>
    public bool IsOfChoice => judge.HasErred is not null;

    /// <summary>Levels, from 0 on, without a lost heart or anything else wrong.</summary>
    public List<int> WonAtOnce { get; } = [];

    public int LostGames { get; private set; }

    /// <summary>How often a level has begun.</summary>
    public int Tries => Level + LostGames;

    public int LostHearts { get; private set; }

    public List<string> LostByObeying { get; } = [];

    /// <summary>The longest time in which nothing was shown, though the game waited for the child.</summary>
    public (float Seconds, string Where) Silence { get; private set; } = (0, "");

    /// <summary>What has shown something while the game led by the hand, a word for each time: in the first level, and in one that was lost.</summary>
    public List<string> Helps { get; } = [];

    /// <summary>What of these has taught the buttons.</summary>
    public HashSet<string> Teachers { get; } = [];

    /// <summary>What has shown something in all other levels, where nobody is led any more.</summary>
    public List<string> HelpsLater { get; } = [];

    public int HelpsAtOnce { get; private set; }

    /// <summary>Presses that the game has ended, while the finger was still on the button. Whoever is led and follows the hand is taken just so far as it was meant.</summary>
    public int TakenPresses { get; private set; }

    /// <summary>Until the party, or until the card that was made is in the family's hands.</summary>
    public void Follow(Action act, float seconds)
    {
        for (double end = Time.RealNow + seconds; Time.RealNow < end && !HasWon && play.Scene != "GameSelection"; play.Frame())
        {
            act();
            HasWon = Scenes.Find<CongratulationsController>() is not null || Scenes.Find("Share") is not null;
        }
        if (HasWon) EndLevel();
        PlayersTable.Write(game.Key, who, ToString(), diary);
    }

    public override string ToString() => string.Join(" | ",
        AppController.USER_AGE, HasWon ? "party" : play.Scene, $"{Time.RealNow:0}", Level, string.Join(", ", WonAtOnce), LostGames, LostHearts, LostByObeying.Count,
        child is null ? "" : $"{Silence.Seconds:0}", Helps.Count, string.Join(", ", Helps.Distinct()), HelpsLater.Count, HelpsAtOnce, TakenPresses);

    void Watch()
    {
        CountLevels();
        CountHearts();
        CountFalls();
        CountHelps();
        CountPresses();
        if (child is not null && Time.RealNow >= nextLook) Listen(child);
    }

    void CountLevels()
    {
        hasFailed |= judge.HasErred == true || Led.HasLost;           // also his way, where no panel says so
        EndPanel? now = Scenes.Objects().OfType<EndPanel>().FirstOrDefault();
        if (now is { IsLost: true } && now != panel)
        {
            hasFailed = true;
            LostGames++;
            Note("has lost");
        }
        panel = now;
        if (Input.AnythingHeld && !hasPlayed) hasPlayed = play.CanTap("Pause");
        if (Led.Level > Level) EndLevel();
        Level = Led.Level;
        hasFailed |= Led.HasLost;                                     // led through it, because it was lost before
    }

    /// <summary>After the last one only its panel leads on: no level was played any more.</summary>
    void EndLevel()
    {
        if (!hasPlayed) return;
        Note($"has won level {Level}{(hasFailed ? "" : " at once")}");
        if (!hasFailed) WonAtOnce.Add(Level);
        hasFailed = hasPlayed = false;
    }

    void CountHearts()
    {
        foreach (HeartRow row in Scenes.Objects().OfType<HeartRow>())
        {
            int lost = hearts.GetValueOrDefault(row, row.Left) - row.Left;
            hearts[row] = row.Left;
            if (lost <= 0) continue;
            LostHearts += lost;
            hasFailed = true;
            Note("loses a heart");
            if (child is not null && Time.RealNow - child.Obeyed.When < Soon) LostByObeying.Add($"a heart at {Time.RealNow:0} s in {play.Scene}, after it {child.Obeyed.What}");
        }
    }

    /// <summary>Out of the water, and whatever else brings a runner back in one step: the obedient child only comes there by obeying.</summary>
    void CountFalls()
    {
        const float Step = 1;
        SceneObject? now = game.Runner;
        if (child is not null && now is not null && now == runner && now.WorldPosition.X < place.X - Step)
            LostByObeying.Add($"his way from {place:0} back to {now.WorldPosition:0} at {Time.RealNow:0} s in {play.Scene}");
        (runner, place) = (now, now?.WorldPosition ?? default);
    }

    void CountHelps()
    {
        Component[] now = [.. Sight.Helps()];
        if (now.Length > HelpsAtOnce) Note($"sees {now.Length} at once: {string.Join(", ", now.Select(it => it.Object.Path))}");
        HelpsAtOnce = Math.Max(HelpsAtOnce, now.Length);
        foreach (Component help in now)
        {
            if (Time.RealNow - helps.GetValueOrDefault(help, double.MinValue) > Anew)
            {
                (Led.Now ? Helps : HelpsLater).Add(Sight.KindOf(help));
                if (Led.Now && !Sight.IsOnSomebody(help)) Teachers.Add(Sight.KindOf(help));
                Note($"is shown something by {help.Object.Path}");
            }
            helps[help] = Time.RealNow;
        }
    }

    void CountPresses()
    {
        bool isDown = Input.Pointer.IsDown;
        Visual? now = !isDown ? null : Scenes.FindAll<Joystick>().FirstOrDefault(it => it.Direction != default) ?? (Visual?)Scenes.FindAll<Button>().FirstOrDefault(it => it.IsHeld);
        if (isDown && now is null && !Led.Now && held is { IsFree: true } and not Button { Interactable: false })
        {
            TakenPresses++;
            Note($"is stopped on {held.Object.Path}");
        }
        held = now;
    }

    /// <summary>While a game goes on by itself, nothing need be shown.</summary>
    void Listen(ObedientChild child)
    {
        nextLook = Time.RealNow + Look;
        if (child.LastShown > quiet || !Sight.WaitsForChild(play)) (quiet, isTold) = (Time.RealNow, false);
        float silent = (float)(Time.RealNow - quiet);
        if (silent > Silence.Seconds) Silence = (silent, $"from {quiet:0} s on in {play.Scene}");
        if (silent < LeftAlone || isTold) return;
        isTold = true;
        PlayersTable.Save(play, who);
    }

    void Note(string what) => diary.Add($"{Time.RealNow,6:0.0} s {play.Scene}: {what}");
}
