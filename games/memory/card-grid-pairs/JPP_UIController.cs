/*
 * Runs the levels of the pairs game. Rounds calls createGrid to deal a level and then starts the
 * clock; a tap goes through clickCard to the PairPicker, which calls Turn, then Act, and for two
 * ordinary cards Collect or TurnBack. Act and Collect raise collectedCards and end in
 * verifyVictory, while OnTimeUp is the other way out. Both ask rounds.End, and whoever gets true
 * first decides the level.
 */
namespace Kelmo.Games.CardGridPairs;

/// <summary>Lays the cards out, compares them, says what the special ones do, and ends each level once.</summary>
public sealed class JPP_UIController : TimedHud
{
    const int LevelMinutes = 2, LevelSeconds = 30, Step = 10;
    const float Large = 1.3f;

    /// <summary>A special card that has acted is small and pale, so that nobody looks for its partner.</summary>
    const float Spent = 0.74f;

    static readonly ColourShift pale = new(Saturation: -0.3f, Light: 0.2f);

    static readonly Vector2 middle = new(-152, -30), room = new(722, 560), cardRoom = new(158, 212);

    static readonly Template sparkle = Bursts.Stars();

    public required SceneObject grid, gameplay, tutorial;
    public required Label timer;
    public required DescriptionBox descriptionBox;
    public required Torch torch;
    public required Rooster rooster;
    public required Sunrise sun;

    /// <summary>One for each level; the last one leads to the party.</summary>
    public required EndPanel[] victory;

    public required EndPanel defeat;

    readonly AudioClip grumoCard = Sounds.Effect("boing"), sheepCard = Sounds.Effect("harp-up"), hourglassCard = Sounds.Effect("wind"),
        levelComplete = Sounds.Effect("level-up"), gameComplete = Sounds.Effect("party"),
        rightPair = Sounds.Effect("right"), wrongPair = Sounds.Effect("wrong");

    readonly JPP_GameSettings[] levels = JPP_GameSettings.Read();
    readonly Rounds rounds;
    readonly PairPicker pairs;
    readonly Deck deck;
    readonly Dictionary<SceneObject, Vector2> places = [];            // also of a card that is on its way there
    /// <summary>
    /// Special cards count too: four pairs and two special cards make ten to collect.
    /// </summary>
    int cardsToCollect, collectedCards;

    public JPP_UIController()
    {
        (min, sec) = (LevelMinutes, LevelSeconds);
        // The things are drawn once here, so a level that is tried again shows the same ones in a
        // new order.
        deck = new Deck(levels);
        rounds = new Rounds(levels.Length) { Prepare = createGrid, Begin = _ => Manager.SetGameState(true), AtEnd = Manager.FinishGame, Pause = 1 };
        // Runs bars picking outside a playing round and while a pair is told. The lambda reads
        // descriptionBox later, since required members are set only after this constructor.
        pairs = new PairPicker
        {
            Lift = Turn, Alone = Act, Suit = (one, other) => one.Get<JPP_Cards>().id == other.Get<JPP_Cards>().id,
            OnPair = Collect, OnMiss = TurnBack, Runs = () => rounds.IsPlaying && !descriptionBox!.Active,
        };
    }

    public IEnumerable<JPP_Cards> Cards => grid.Children.Select(card => card.Get<JPP_Cards>());

    /// <summary>A card may be tapped now.</summary>
    public bool Waits => gameplay.Active && pairs.IsFree;

    /// <summary>The pair of the card that waits for its partner.</summary>
    public int? OpenId => pairs.First?.Get<JPP_Cards>().id;

    /// <summary>What belongs to that card.</summary>
    public SceneObject? Twin => Cards.FirstOrDefault(card => !card.IsUp && card.id == OpenId)?.Object;

    /// <summary>Two different cards were turned in this level.</summary>
    public bool HasErred { get; private set; }

    public int levelIndex => rounds.Index;

    /// <summary>From 0 to 1 through all levels: the morning comes.</summary>
    public float Progress => (levelIndex + (cardsToCollect == 0 ? 0 : (float)collectedCards / cardsToCollect)) / levels.Length;

    protected override Label ClockLabel => timer;

    protected override bool ClockWaits => true;

    /// <summary>The tutorial is over.</summary>
    public void StartPlay()
    {
        tutorial.Active = false;
        gameplay.Active = true;
        // The rounds join the scene only now, so that no level runs behind the tutorial.
        gameplay.Add(rounds);
    }

    public void clickCard(SceneObject card)
    {
        // A card that is up is left out, or it could be picked as its own partner.
        if (gameplay.Active && !card.Get<JPP_Cards>().IsUp) pairs.Pick(card);
    }

    /// <summary>Out of the pause: the present level is dealt anew.</summary>
    public override void RestartGame()
    {
        Time.Scale = 1;
        pauseBack!.Active = false;
        restartLevel();
    }

    public void restartLevel()
    {
        JPP_GameManager.Instance.PlayAgain();
        rounds.Again();
    }

    public void goNextLevel() => rounds.Next();

    protected override void OnCreated()
    {
        base.OnCreated();
        Manager.SetGameState(false);
        Object.Add(pairs);
        gameplay.Add([.. victory, defeat]);
    }

    protected override void OnTimeUp()
    {
        Manager.SetGameState(false);
        // False means that the level has already ended, so a win just before zero stands and no
        // defeat is played.
        if (!rounds.End(defeat)) return;
        rooster.Hide();
        JPP_GameManager.Instance.PlayDefeat();
    }

    void createGrid(int level)
    {
        pairs.Clear();
        HasErred = false;
        descriptionBox.Active = false;
        // The children are copied first, because destroying them changes the list being walked.
        foreach (SceneObject old in grid.Children.ToArray()) old.DestroyNow();
        places.Clear();
        JPP_GameSettings settings = levels[level];
        (cardsToCollect, collectedCards) = (settings.Count, 0);
        SetClock(LevelMinutes, LevelSeconds);
        torch.Burn();
        rooster.Sleep();
        sun.Prepare(settings.Pairs);
        // Count must be a multiple of Columns. The division drops a remainder, and Zip then leaves
        // out cards that cardsToCollect still counts: ten cards in rows of four would get eight
        // places.
        var (rows, size) = CardRows.Lay([.. Enumerable.Repeat(settings.Columns, settings.Count / settings.Columns)], cardRoom, room);
        foreach (var (card, place) in deck.Deal(level, settings, clickCard).Zip(rows))
        {
            (card.Position, card.Scale) = (places[card] = place + middle, new Vector2(size));
            grid.Add(card);
        }
    }

    Tween Turn(SceneObject card)
    {
        rooster.Look();
        return card.Get<TurningCard>().Turn(up: true);
    }

    /// <summary>A special card acts as soon as it lies open; another one that is open goes on waiting for its partner.</summary>
    bool Act(SceneObject card)
    {
        // True means that the card has dealt with itself; false hands it on to be compared.
        int special = card.Get<JPP_Cards>().specialID;
        if (special == 0) return false;
        // The time may have run out while the card was turning. It then does nothing, but is still
        // not taken for half a pair.
        if (!rounds.IsPlaying) return true;
        collectedCards++;
        sparkle.Copy(card);
        card.ScaleTo(card.Scale * Spent, 1).Then(() => card.Get<Image>().Shift = pale);
        card.Get<Image>().Touchable = false;                          // its rays reach over its neighbours
        if (special == JPP_Cards.Antagonist)
        {
            grumoCard.Play();
            shuffleCards();
        }
        else
        {
            bool isMore = special == JPP_Cards.Bonus;
            Gain(isMore ? Step : -Step);
            (isMore ? sheepCard : hourglassCard).Play();
            torch.Take(isMore, from: card);
            Pulse(isMore ? Olive : Pomegranate);
        }
        verifyVictory();
        return true;
    }

    /// <summary>Those that lie face down move on by two places; of two or fewer none moves.</summary>
    void shuffleCards()
    {
        SceneObject[] down = [.. grid.Children.Where(card => !card.Get<JPP_Cards>().IsUp)];
        if (down.Length < 3) return;
        // Taken from places and not from Position, since a card may still be on its way from an
        // earlier shuffle. The goals are copied before the loop writes to places.
        Vector2[] goals = [.. down.Select(card => places[card])];
        for (int i = 0; i < down.Length; i++)
        {
            // With five cards, the first goal goes to card 2 and the fourth to card 0. With two,
            // each would land on its own place.
            SceneObject card = down[(i + 2) % down.Length];
            Vector2 from = card.Position, to = places[card] = goals[i];
            // The sine adds nothing at the start and end and 70 halfway, so the cards hop.
            card.Animate(0.9f, t => card.Position = Vector2.Lerp(from, to, t) + new Vector2(0, 70 * MathF.Sin(t * MathF.PI)));
        }
    }

    IEnumerator<Wait> Collect(SceneObject one, SceneObject other)
    {
        // Counted before the waits, so Progress moves at once, while the victory is checked only
        // when the cards have shrunk again.
        collectedCards += 2;
        float size = one.Scale.X;
        foreach (SceneObject card in new[] { one, other })
        {
            card.Order = 1;
            sparkle.Copy(card);
            card.ScaleTo(size * Large, 1);
        }
        rightPair.Play();
        sun.Light(one, other);
        yield return Wait.Seconds(1);
        JPP_Cards told = one.Get<JPP_Cards>();
        // The level can be lost during the second before this; then no box may open over the end
        // panel.
        if (told.showDescription && rounds.IsPlaying)
        {
            told.desactiveDescription();
            Manager.SetGameState(false);
            descriptionBox.Show(told);
            yield return Wait.Until(() => !descriptionBox.Active);
            // After the last pair the clock stays still, so it cannot run out before verifyVictory
            // ends the level.
            if (collectedCards < cardsToCollect) Manager.SetGameState(true);
        }
        one.ScaleTo(size, 1);
        yield return other.ScaleTo(size, 1);
        one.Order = other.Order = 0;
        verifyVictory();
    }

    IEnumerator<Wait> TurnBack(SceneObject one, SceneObject other)
    {
        HasErred = true;
        wrongPair.Play();
        yield return Wait.Seconds(1);
        // Both turn together, and only the second is waited for.
        one.Get<TurningCard>().Turn(up: false);
        yield return other.Get<TurningCard>().Turn(up: false);
    }

    void verifyVictory()
    {
        // End is asked only when everything is collected, and its answer keeps the sounds and the
        // crowing to one time per level.
        if (collectedCards < cardsToCollect || !rounds.End(victory[levelIndex])) return;
        Manager.SetGameState(false);
        rooster.Crow();
        sheepCard.Play();
        (levelIndex + 1 < levels.Length ? levelComplete : gameComplete).Play();
    }

    /// <summary>The clock shows what has happened to it.</summary>
    void Pulse(SKColor colour)
    {
        // Large and coloured first, then back to Plate.Style and size 1.
        SceneObject number = timer.Object;
        timer.Style = Plate.Style with { Colour = colour };
        number.ScaleTo(1.5f, 1).Then(() =>
        {
            timer.Style = Plate.Style;
            number.ScaleTo(1, 1);
        });
    }
}
