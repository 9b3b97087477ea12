namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>Story, explanation and play one after the other; clock, lives and quotes; the way from one bridge to the next.</summary>
public sealed class RJ_UIController : TimedHud
{
    const int AllLives = 3, GainedSeconds = 120;
    const float MoveSeconds = 1.5f;

    readonly AudioClip quoteCompleted = Sounds.Effect("level-up"), nextLevel = Sounds.Effect("star"),
        gameoverSOund = Sounds.Effect("harp-down"), transiction = Sounds.Effect("whoosh"),
        lostHeart = Sounds.Effect("heart-lost");

    public required SceneObject introduction, tutorial, gameplay;

    /// <summary>One for each way to lose.</summary>
    public required SceneObject boxTime, boxLife;

    public required HeartRow lifeDisplay;
    public required Label timer;

    /// <summary>The letters of both quotes, shown one after the other.</summary>
    public required QuoteRow[] quotes;

    public required RJ_Kiro kiro;

    /// <summary>For each bank, one for every letter: they come up with the planks.</summary>
    public required SceneObject[] flowers;

    public required Valley Valley { get; init; }

    public int lives = AllLives;

    int built;

    /// <summary>So many letters of the present quote are built.</summary>
    public int quoteIndex { get; private set; }

    /// <summary>On the way to the next bridge; the arrows rest.</summary>
    public bool moving { get; private set; }

    public RJ_UIController() => min = 4;

    public static RJ_UIController instance => Running<RJ_UIController>();

    /// <summary>How much of both bridges stands, from 0 to 1.</summary>
    public float Progress => built / (float)Valley.Quotes.Sum(quote => quote.Letters.Count);

    protected override Label ClockLabel => timer;

    /// <summary>Who has built both bridges can't be late any more.</summary>
    protected override bool ClockRuns => Game.isPlaying && Game.idLevel < Valley.Quotes.Count;

    protected override bool ClockWaits => Led.HasLost;

    static RJ_GameManager Game => RJ_GameManager.instance;

    public void CloseIntroduction()
    {
        introduction.Active = false;
        tutorial.Active = true;
    }

    public void CloseTutorial()
    {
        tutorial.Active = false;
        gameplay.Active = true;
        Led.Level = 0;
        Game.SetGameState(true);
    }

    /// <summary>The letter that is wanted now.</summary>
    public string getNextLetter() => Valley.Quotes[Math.Min(Game.idLevel, 1)].Letters[quoteIndex];

    /// <summary>One letter more is built.</summary>
    public void addQuoteIndex()
    {
        quotes[Game.idLevel].Build(quoteIndex);
        flowers[Game.idLevel].Children[quoteIndex].Active = true;
        quoteIndex++;
        built++;
        if (quoteIndex < Valley.Quotes[Game.idLevel].Letters.Count) return;
        quoteCompleted.Play();
        Object.Add(new SpokenText(Valley.Quotes[Game.idLevel].Words) { Delay = 0.7f });
        quoteIndex = 0;
        if (Game.idLevel == 0)
        {
            transiction.Play();
            Gain(GainedSeconds);
            timer.Object.PunchScale(new Vector2(0.6f), 0.8f);
        }
        Game.setLevelID();
        Led.Level = Math.Min(Game.idLevel, Valley.Quotes.Count - 1);      // the way to the cave is no level
        Run(moveScene());
    }

    /// <summary>A shock costs a heart, unless the game is over already.</summary>
    public void hit()
    {
        if (!Game.isPlaying) return;
        lives--;
        lifeDisplay.Show(lives);
        lostHeart.Play();
        if (lives <= 0) Lose(boxLife);
    }

    protected override void OnTimeUp() => Lose(boxTime);

    void Lose(SceneObject panel)
    {
        Game.SetGameState(false);
        panel.Active = true;
        gameoverSOund.Play();
    }

    /// <summary>All hearts are back, and Kiro runs on to where the next bridge begins.</summary>
    IEnumerator<Wait> moveScene()
    {
        moving = true;
        lives = AllLives;
        lifeDisplay.Show(lives);
        float from = kiro.Object.X, to = Valley.Start(Game.idLevel);
        kiro.Look(1);
        for (float t = 0; t < 1; t += Time.Delta / MoveSeconds)
        {
            kiro.Object.X = float.Lerp(from, to, t);
            kiro.Walk();
            yield return Wait.Frame;
        }
        kiro.Object.X = to;
        nextLevel.Play();
        Move.IsMade = false;                                          // the second bridge may be looked at first as well
        moving = false;
        for (int i = 0; i < quotes.Length; i++) quotes[i].Active = i == Math.Min(Game.idLevel, quotes.Length - 1);
    }
}
