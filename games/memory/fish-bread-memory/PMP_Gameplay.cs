namespace Kelmo.Games.LoavesAndFishes;

/// <summary>
/// A level: what is wanted is said, the baskets stand open for a while, and the child opens them again by heart. First the fish,
/// then the bread from other baskets.
/// </summary>
public sealed class PMP_Gameplay : PrefixedHud
{
    /// <summary>Seconds from a tap until it is judged.</summary>
    const float Judged = 1;

    /// <summary>A broken heart is looked at before it flies, and the cross beside it says why it broke.</summary>
    const float HeartRests = 0.7f;

    public required PMP_SetCards Grid;
    public required BigBasket sign;

    /// <summary>They wait for their meal.</summary>
    public required Person[] hungry;

    public required HeartRow vidaDisplay;
    public required Label timer;

    /// <summary>What is said between two things to do.</summary>
    public required PicturePanel Descricao;

    /// <summary>Explains the looking, for the fish and for the bread.</summary>
    public required SceneObject MemorizarPeixe, MemorizarPao;

    public required EndPanel posNivel, semVidas, semTempo;

    public required FigureView boy;

    readonly AudioClip timeOver = Sounds.Effect("time-up"), gameOver = Sounds.Effect("harp-down"), victory = Sounds.Effect("level-up"),
        acertou = Sounds.Effect("right"), errou = Sounds.Effect("wrong");

    readonly FirstMove move;
    int seg, left;
    bool memorizing;

    public PMP_Gameplay() => move = new FirstMove(() => Game.isPlaying) { WaitsAgain = true };

    public static PMP_Gameplay? Instance => Scenes.Find<PMP_Gameplay>();

    /// <summary>Fish, then bread.</summary>
    public Kind Wanted { get; private set; } = Kind.Fish;

    /// <summary>A wrong basket was opened in this level.</summary>
    public bool HasErred { get; private set; }

    static PMP_GameManager Game => PMP_GameManager.Instance;

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(move);
        Object.Add(new SecondClock(Tick) { Runs = () => memorizing || (Game.isPlaying && move.IsMade) });
        vidaDisplay.Show(Game.lives);
        ShowTime(Game.Nivel.Seconds);
    }

    protected override void OnFirstFrame() => Run(Lead());

    IEnumerator<Wait> Lead()
    {
        yield return Say(Pictures.Hungry, string.Format(Texts.Get("level"), Game.indice + 1));
        yield return Run(Seek(Kind.Fish, "fish", Game.Nivel.Fishes, MemorizarPeixe));
        yield return Run(Seek(Kind.Bread, "bread", Game.Nivel.Breads, MemorizarPao));
        sign.Jesus.Do(Gesture.Cheer);
        foreach (Person guest in hungry) guest.View.Do(Gesture.Cheer);
        yield return Wait.Seconds(1);
        victory.Play();
        posNivel.Active = true;
    }

    /// <summary>What is wanted, a look into the baskets, and once they are shut: where was it?</summary>
    IEnumerator<Wait> Seek(Kind kind, string term, int count, SceneObject memorizar)
    {
        (Wanted, left) = (kind, count);
        sign.Call(kind, count);
        yield return Say(Pictures.Wanted(kind, count), Texts.Get(term));
        Grid.CreateCards(Game.Nivel, Game.indice, kind, Click);
        if (Game.indice == 0) yield return Explain(memorizar);
        ShowTime(Game.Nivel.Look);
        memorizing = true;
        yield return Wait.Seconds(Game.Nivel.Look);
        memorizing = false;
        foreach (PMP_Cards card in Grid.Cards) card.Turn(up: false);
        yield return Wait.Seconds(0.6f);
        ShowTime(Game.Nivel.Seconds);
        yield return Say(Pictures.Sought(kind), Texts.Get(term + ".where"));
        move.IsMade = false;                                          // the bread waits for the child like the fish
        Game.isPlaying = true;
        yield return Wait.Until(() => left == 0);
        Game.isPlaying = false;
        boy.Do(Gesture.Cheer);
        yield return Wait.Seconds(1.2f);                              // the last one flies to the others
        boy.Do(Gesture.Idle);
    }

    Wait Say(Picture picture, string words)
    {
        Descricao.Show(picture, words);
        return Wait.Until(() => !Descricao.Active);
    }

    static Wait Explain(SceneObject page)
    {
        page.Active = true;
        return Wait.Until(() => !page.Active);
    }

    /// <summary>The baskets aren't seen meanwhile: nobody can look into them for longer.</summary>
    public override void PauseGame()
    {
        base.PauseGame();
        Grid.Object.Alpha = 0;
    }

    public override void ReturnGame()
    {
        base.ReturnGame();
        Grid.Object.Alpha = 1;
    }

    void Click(PMP_Cards card)
    {
        if (memorizing) card.Object.PunchScale(new Vector2(0.12f), 0.3f);      // not yet: it only nods
        if (!Game.isPlaying || !card.hideNumber) return;
        card.Turn(up: true);
        card.Object.Mark(card.id == Wanted, Pictures.MarkPlace, seconds: card.id == Wanted ? Judged : Judged + HeartRests);
        Object.Later(Judged, () => Score(card));
    }

    /// <summary>What is tapped in the last moment counts only if the level still runs.</summary>
    void Score(PMP_Cards card)
    {
        if (!Game.isPlaying || left == 0) return;
        if (card.id == Wanted)
        {
            acertou.Play();
            left--;
            card.Take();
            sign.Find(card.Object.WorldPosition);
            boy.Do(Gesture.Hop);
            return;
        }
        errou.Play();
        HasErred = true;
        vidaDisplay.Show(--Game.lives);
        BreakHeart(card.Object.WorldPosition, vidaDisplay.PlaceOf(Game.lives));
        boy.Do(Gesture.Oops);
        if (Game.lives > 0) return;
        Game.isPlaying = false;
        Lose(semVidas);
    }

    /// <summary>From the wrong basket to its place in the row: this one has cost it.</summary>
    void BreakHeart(Vector2 from, Vector2 to)
    {
        var heart = new Prop(Why.Heart, scale: 0.7f, name: "Broken heart", order: 1) { new PopIn() };
        Object.Add(heart);
        heart.WorldPosition = from;
        Object.Later(HeartRests, () => heart.MoveTo(to, 0.6f, Ease.InOutSine).Then(heart.Destroy));
    }

    void Tick()
    {
        ShowTime(seg - 1);
        if (memorizing || seg > 0) return;
        Game.isPlaying = false;
        timeOver.Play();
        Object.Later(1, () => Lose(semTempo));
    }

    void Lose(SceneObject panel)
    {
        panel.Active = true;
        gameOver.Play();
        Game.StopMusic();
    }

    void ShowTime(int seconds)
    {
        seg = Math.Max(0, seconds);
        timer.Text = ClockText.Short(seg);
    }
}
