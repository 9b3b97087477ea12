namespace Kelmo.Games.DaveDozeza2;

/// <summary>
/// The rounds of the duel: stones are dealt, seen, turned over and mixed; the child picks three; David throws, Goliath strikes the
/// water. The weaker Goliath is, the fewer smooth stones lie among the others.
/// </summary>
public sealed class DG2_GameManager : Component
{
    public const int GoliathsLife = 12, DavidsLife = 8;

    const int Picks = 3, SinkAtLevel2 = 4;

    const float SwimSeconds = 3;

    /// <summary>From so much life of Goliath's on: the level, and how many smooth stones there are at least and at most.</summary>
    static readonly (int Life, int Level, int Fewest, int Most)[] deals = [(12, 1, 5, 7), (8, 1, 3, 5), (4, 2, 5, 6), (1, 2, 3, 4)];

    /// <summary>For each level the places of its stones, and their size.</summary>
    static readonly (Vector2[] Places, float Size)[] slots = [Brook.Lay(12), Brook.Lay(21)];

    public required SceneObject tutorialCanvas, hud, backgroundPanel, youWinPanel, youLosePanel;

    public required PickRow backgroundPanelTopSceneItem;

    /// <summary>Holds the stones. They come down the brook.</summary>
    public required SceneObject allCardsPosition;

    public required DG2_CharacterBehaviour daviCharacter, goliasCharacter;

    public required DG2_AnimationController animationController;

    public int currentLevel = 1;

    /// <summary>The first stones have been mixed.</summary>
    bool isUnderWay;

    readonly List<DG2_CardBehaviour> cardsClick = [];

    readonly AudioClip comemoracaoSound = Sounds.Effect("cheer"), erroSound = Sounds.Effect("wrong"), batendoALanca = Sounds.Effect("drum"),
        embaralhar = Sounds.Effect("bubbles"), pedraNaTesta = Sounds.Effect("boing"), aparecerCartas = Sounds.Effect("splash"), pick = Sounds.Effect("pop");

    public IEnumerable<DG2_CardBehaviour> Cards => allCardsPosition.Children.Select(card => card.Get<DG2_CardBehaviour>());

    /// <summary>The stones have come to rest, and some may still be picked.</summary>
    public bool IsPicking { get; private set; }

    /// <summary>A wave was picked while smooth stones were left.</summary>
    public bool HasErred { get; private set; }

    /// <summary>The tutorial has been seen.</summary>
    public void InitGame()
    {
        tutorialCanvas.Active = false;
        hud.Active = true;
        SetUpCards(6, 6);
    }

    protected override void OnFirstFrame() => Object.Later(2, () => tutorialCanvas.Active = true);

    void StartNextRoundOfCards()
    {
        if (daviCharacter.life <= 0)
        {
            World.Current.Log.Write("Você perdeu");
            youLosePanel.Active = true;
            return;
        }
        (_, currentLevel, int fewest, int most) = deals.First(deal => goliasCharacter.life >= deal.Life);
        int good = Chance.Whole(fewest, most + 1);
        SetUpCards(good, slots[currentLevel - 1].Places.Length - good);
    }

    internal void SetUpCards(int numberOfGoodCards, int numberOfBadCards)
    {
        foreach (SceneObject old in allCardsPosition.Children.ToArray()) old.DestroyNow();
        backgroundPanel.FadeTo(1, 1);
        int count = numberOfGoodCards + numberOfBadCards;
        List<DG2_CardBehaviour> cards = [.. Enumerable.Range(0, count).Select(i => new DG2_CardBehaviour(i < numberOfGoodCards, Pick))];
        cards.Shuffle();
        (Vector2[] places, float size) = slots[currentLevel - 1];
        aparecerCartas.Play(0.5f);
        for (int i = 0; i < cards.Count; i++)
        {
            SceneObject card = new("Card", Brook.Source, scale: 0.2f) { cards[i] };
            allCardsPosition.Add(card);
            card.SlideTo(places[i], 1.5f);
            card.ScaleTo(size, 1.5f);
        }
        Run(FlipAllCards(cards, currentLevel == 1 ? 5 : 8));
    }

    IEnumerator<Wait> FlipAllCards(List<DG2_CardBehaviour> cards, float timeToWait)
    {
        yield return Wait.Seconds(timeToWait);
        foreach (DG2_CardBehaviour card in cards) card.Turn(down: true);
        yield return Wait.Seconds(1.5f);
        embaralhar.Play();
        if (isUnderWay) Scatter(cards);
        else TurnRound(cards);
        isUnderWay = true;
        yield return Wait.Seconds(SwimSeconds + 0.5f);
        for (int i = 0; currentLevel == 2 && i < SinkAtLevel2; i++)
        {
            DG2_CardBehaviour sinking = cards.GetRandomItem();
            sinking.FadeOutCard();
            cards.Remove(sinking);
        }
        foreach (DG2_CardBehaviour card in cards) card.Interactable = true;
        backgroundPanelTopSceneItem.Show();
        IsPicking = true;
    }

    /// <summary>All of them at once, wherever the lot sends them.</summary>
    void Scatter(List<DG2_CardBehaviour> cards)
    {
        Vector2[] places = [.. slots[currentLevel - 1].Places];
        places.Shuffle();
        for (int i = 0; i < cards.Count; i++) cards[i].MoveTo(places[i], SwimSeconds);
    }

    /// <summary>In the first deal two eddies take the stones along, six each: all lie elsewhere then, and the eye of a small child can follow.</summary>
    static void TurnRound(List<DG2_CardBehaviour> cards)
    {
        foreach (int[] eddy in new int[][] { [0, 1, 2, 8, 7, 6], [3, 4, 5, 11, 10, 9] })
        {
            Vector2[] ring = [.. eddy.Select(i => cards[i].Object.Position)];
            int steps = Chance.Whole(1, 4) * (Chance.Whole(0, 2) == 0 ? 1 : -1);
            for (int i = 0; i < ring.Length; i++) cards[eddy[i]].TurnRound(ring, i, steps, SwimSeconds);
        }
    }

    /// <summary>Each stone can be picked once, and after the third one none.</summary>
    void Pick(DG2_CardBehaviour card)
    {
        if (!IsPicking) return;
        card.Interactable = false;
        card.Turn(down: false);
        pick.Play();
        HasErred |= !card.IsGood && Cards.Any(other => other is { IsGood: true, Interactable: true });
        cardsClick.Add(card);
        backgroundPanelTopSceneItem.Fill(cardsClick.Count - 1, card.Face);
        if (cardsClick.Count < Picks) return;
        IsPicking = false;
        foreach (DG2_CardBehaviour other in Cards) other.Interactable = false;
        Run(ClearPanelAndCalculateHits());
    }

    IEnumerator<Wait> ClearPanelAndCalculateHits()
    {
        backgroundPanel.FadeTo(0, 1.2f);
        yield return Wait.Seconds(1.2f);
        backgroundPanelTopSceneItem.Hide();
        Run(GoliasGetHit());
    }

    IEnumerator<Wait> GoliasGetHit()
    {
        int hits = Bring(good: true);
        yield return Wait.Seconds(1);
        animationController.PlayDaviThrowAnimation(hits);
        yield return Wait.Seconds(DG2_AnimationController.ThrowSeconds);
        if (hits == 0) animationController.PlayMissAnimation();
        else
        {
            comemoracaoSound.Play(0.5f);
            animationController.PlayGoliasHeadGetHitAnimation();
            pedraNaTesta.Play();
            animationController.PlayGoliasGetHitAnimation();
        }
        goliasCharacter.CharacterGetHit(hits);
        if (goliasCharacter.life <= 0)
        {
            YouWinGame();
            yield break;
        }
        yield return Wait.Seconds(2);
        Run(DaviGetHit());
    }

    IEnumerator<Wait> DaviGetHit()
    {
        int hits = Bring(good: false);
        World.Current.Log.Write($"{hits}");
        yield return Wait.Seconds(1);
        animationController.PlayGoliasAttackAnimation(reaches: hits > 0);
        batendoALanca.Play();
        yield return Wait.Seconds(DG2_AnimationController.WaveSeconds);
        if (hits == 0) animationController.PlayDaviStaysDryAnimation();
        else
        {
            erroSound.Play(0.5f);
            animationController.PlayDaviGetHitAnimation();
        }
        daviCharacter.CharacterGetHit(hits);
        cardsClick.Clear();
        yield return Wait.Seconds(2);
        StartNextRoundOfCards();
    }

    /// <returns>How many of this kind were picked.</returns>
    int Bring(bool good)
    {
        DG2_CardBehaviour[] some = [.. cardsClick.Where(card => card.IsGood == good)];
        foreach (DG2_CardBehaviour card in some) animationController.Bring(card);
        return some.Length;
    }

    /// <summary>The last picture comes when the cheering is over.</summary>
    void YouWinGame()
    {
        World.Current.Log.Write("Você venceu");
        comemoracaoSound.Play(0.5f);
        animationController.PlayGoliasGivesUpAnimation();
        allCardsPosition.FadeTo(0, 0.6f);
        youWinPanel.Active = true;
        Object.Later(comemoracaoSound.Seconds, () => Scenes.Load("EndScene"));
    }
}
