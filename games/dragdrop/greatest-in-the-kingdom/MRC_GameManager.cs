using static Kelmo.Games.MaiorNoReinoDoCeu.MRC_PeopleSettings;

namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>Deals the cards for one person after the other, and knows when all is done or the time is up.</summary>
sealed class MRC_GameManager : Component
{
    /// <summary>For all seven together.</summary>
    public const float StatTime = 360;

    const int OwnParts = 3;
    const float DealSeconds = 2, AdmiredSeconds = 3, WhiteSeconds = 2, LastWhiteSeconds = 1;

    readonly AudioClip correctFigurine = Sounds.Effect("fits"), wrongDrop = Sounds.Effect("boing"),
        completeFigurine = Sounds.Effect("level-up"), timeUp = Sounds.Effect("time-up");
    readonly List<MRC_SlotController> m_slots = [];

    bool m_gameRunning = true, isDealt;
    int m_personIndex;

    public required MRC_Item[] Itens { get; init; }

    public required Vector2[] InitialPositions { get; init; }

    /// <summary>Light that covers the bench while the next cards are laid out.</summary>
    public required SceneObject WhiteImage { get; init; }

    public required Template SparkleEffect { get; init; }

    public required MRC_HUDManager Hud { get; init; }

    public required Carved[] Figurines { get; init; }

    public int Id => m_personIndex;

    /// <summary>The child can take cards. The clock is at 0 a frame before this manager hears of it.</summary>
    public bool IsPlaying => m_gameRunning && isDealt && Hud.Timer.Left > 0;

    public void OnWrongFigurineDrop() => wrongDrop.Play();

    public void OnCorrectSlotFigurineSound() => correctFigurine.Play();

    public void AddSlot(MRC_SlotController slot)
    {
        slot.HasItem = true;
        m_slots.Add(slot);
        Hud.Plan.Tick(slot.SlotPart);
    }

    /// <summary>The third part has found its place.</summary>
    public void Complete()
    {
        isDealt = false;
        completeFigurine.Play();
        Hud.Timer.StopTime();
        foreach (MRC_Item card in Itens) if (!card.IsCorrect) card.Object.FadeTo(0.3f, 1);
        SparkleEffect.Copy(at: Workshop.Turntable + new Vector2(0, 200));
        Run(WaitForTransition());
    }

    /// <summary>The button of a person's message.</summary>
    public void TransitionAndLoadNextPerson()
    {
        if (!m_gameRunning) return;
        if (m_personIndex >= Peoples.Count - 1) Scenes.Load("Victory");
        else Run(NextPerson());
    }

    protected override void OnFirstFrame()
    {
        var move = new FirstMove(() => IsPlaying);
        Object.Add(move);
        Hud.Timer.Runs = () => move.IsMade;
        Hud.Timer.ResetTimer(StatTime);
        WhiteImage.FadeTo(0, WhiteSeconds);
        LoadAllImages(m_personIndex);
        SetPositions();
    }

    protected override void OnFrame()
    {
        if (!m_gameRunning || Hud.Timer.Left > 0) return;
        m_gameRunning = false;
        timeUp.Play();
        Led.LosesAll();                                               // the first person comes again
        Hud.HandleDeathTime();
    }

    /// <summary>Three cards of this person, five of the others, whoever they are.</summary>
    void LoadAllImages(int index)
    {
        Led.Level = index;
        People[] others = [.. Peoples.Where((_, i) => i != index)];
        for (int i = 0; i < Itens.Length; i++)
            Itens[i].SetItem(i < OwnParts ? Peoples[index].BodyParts[i] : others.GetRandomItem().BodyParts.GetRandomItem(), isCorrect: i < OwnParts);
        Hud.Plan.Show(Peoples[index]);
    }

    void SetPositions()
    {
        int[] places = [.. Enumerable.Range(0, Itens.Length)];
        places.Shuffle();
        for (int i = 0; i < Itens.Length; i++) Itens[i].Lay(InitialPositions[places[i]], DealSeconds);
        Object.Later(DealSeconds, () => isDealt = true);
    }

    IEnumerator<Wait> WaitForTransition()
    {
        yield return Wait.Seconds(0.3f);                              // the last part clicks into its place
        foreach (MRC_Item card in Itens) if (card.IsCorrect) card.Object.Alpha = 0;
        Run(Figurines[m_personIndex].Wake());
        yield return Wait.Seconds(AdmiredSeconds - 0.3f);
        if (m_gameRunning) Hud.ShowBoxMessage(m_personIndex);
    }

    IEnumerator<Wait> NextPerson()
    {
        Carved last = Figurines[m_personIndex];
        Hud.HideBoxMessage();
        Run(last.ClimbTo(Workshop.ShelfPlace(m_personIndex)));
        yield return WhiteImage.FadeTo(1, WhiteSeconds, Ease.InCubic);
        last.Active = false;
        foreach (MRC_SlotController slot in m_slots) slot.HasItem = false;
        m_slots.Clear();
        m_personIndex++;
        LoadAllImages(m_personIndex);
        SetPositions();
        foreach (MRC_Item card in Itens) card.Object.Alpha = 1;
        yield return Wait.Seconds(1);
        WhiteImage.FadeTo(0, LastWhiteSeconds);
        Hud.LoadCompletedFigurine(m_personIndex - 1);
        Hud.Timer.ResetTimer(Hud.Timer.Left);
    }
}
