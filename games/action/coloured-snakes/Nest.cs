namespace Kelmo.Games.SnakeHit;

/// <summary>Calls the colour, lets the snakes come up, and knows what a tap leads to and how the round ends.</summary>
sealed class Nest : Component
{
    /// <summary>Seconds between two snakes; until the first one, so that the badge is seen; in which all hide when somebody was tapped by mistake.</summary>
    const float Pace = 0.9f, First = 1.1f, Scare = 2.6f;

    /// <summary>Within so many seconds somebody who knows what to do finds one.</summary>
    const float Quick = 2;

    /// <summary>So many others come before one of the wanted colour: who taps whatever comes up, taps them.</summary>
    const int LeastOthers = 1, MostOthers = 3;

    static readonly Template stars = Bursts.Stars();

    readonly AudioClip comes = Sounds.Effect("pop"), right = Sounds.Effect("star"), wrong = Sounds.Effect("boing");
    readonly AudioClip done = Sounds.Effect("level-up"), lost = Sounds.Effect("harp-down");
    float wait = First, unfound;
    int others = AnyOthers;
    bool isAnswered;

    public required Round Round { get; init; }

    public required Rounds Rounds { get; init; }

    public required SnakeHUD Hud { get; init; }

    public required SnakeHitActor[] Snakes { get; init; }

    public required RainbowSnake Rainbow { get; init; }

    public required SpokenText Voice { get; init; }

    /// <summary>Opens the panel of a round that was lost.</summary>
    public required Action ShowLost { get; init; }

    static int AnyOthers => Chance.Whole(LeastOthers, MostOthers + 1);

    public bool IsPlaying => Rounds.IsPlaying;

    public bool HasErred { get; private set; }

    /// <summary>Snakes of the wanted colour have been up for a while, and nobody has found one.</summary>
    public bool IsMissed => unfound > Quick;

    /// <summary>Another colour is wanted, which is shown and said.</summary>
    public void Call()
    {
        isAnswered = false;
        Hud.ChangeTargetColor();
        Voice.Text = Texts.Get(Hud.Wanted.Term);
    }

    public void Tap(SnakeHitActor snake)
    {
        if (IsPlaying) snake.SnakeClick();
    }

    protected override void OnCreated()
    {
        foreach (SnakeHitActor snake in Snakes) (snake.onHitCorrect, snake.onHitWrong) = (() => Find(snake), () => Startle(snake));
        Hud.OnReachScore = Win;
        Hud.OnReachTryOuts = Lose;
    }

    protected override void OnFrame()
    {
        if (!IsPlaying) return;
        bool isWantedUp = Snakes.Any(snake => snake.IsWanted);
        if (isWantedUp) unfound += Time.Delta;
        if (isAnswered && !isWantedUp) Call();                        // a twin of the found one is still right as long as it is up
        if ((wait -= Time.Delta) > 0) return;
        SnakeHitActor[] hidden = [.. Snakes.Where(snake => !snake.Available)];
        bool isDue = !isWantedUp && !isAnswered && others <= 0;
        if (hidden.Length == 0 || !isDue && Snakes.Length - hidden.Length >= Round.Most) return;
        SnakeHitActor next = hidden.GetRandomItem();
        do next.Show();
        while (next.IsWanted != isDue);
        if (isDue) others = AnyOthers;
        else if (!isWantedUp) others--;
        comes.Play(0.4f);
        wait = Pace;
    }

    void Find(SnakeHitActor snake)
    {
        SignedColour colour = Hud.Wanted;
        snake.View.Face = Face.Glad;
        right.Play(0.6f);
        stars.Copy(at: snake.Middle);
        Journey.Now.Find(colour);
        Rainbow.Join(colour, snake.Middle);
        Hud.AddToScore(1);
        isAnswered = Round.Changes;
        others = AnyOthers;
        unfound = 0;
    }

    /// <summary>It is dizzy, the others hide for a moment, and the badge shows once more what is wanted.</summary>
    void Startle(SnakeHitActor snake)
    {
        HasErred = true;
        snake.View.Face = Face.Dizzy;
        wrong.Play();
        HideAll();
        others = AnyOthers;
        wait = Scare;
        Hud.AddToTryout(1);
        if (!IsPlaying) return;
        Hud.PopBadge();
        Voice.Say();
    }

    void HideAll()
    {
        foreach (SnakeHitActor snake in Snakes) if (snake.Available && snake.Clickable) snake.Hide();      // also who is only just coming up
    }

    void Win()
    {
        if (!Rounds.End(Rounds.Next)) return;
        Hud.SubmitScore();
        HideAll();
        done.Play(0.7f);
        Rainbow.Cheer();
    }

    void Lose()
    {
        if (!Rounds.End(ShowLost)) return;
        Hud.SubmitScore();
        HideAll();
        lost.Play(0.7f);
    }
}
