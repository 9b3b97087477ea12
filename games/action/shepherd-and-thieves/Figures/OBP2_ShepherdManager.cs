namespace Kelmo.Games.OBomPastor2;

/// <summary>Dresses the figures of each round, puts them in their places and counts who was tapped.</summary>
public sealed class OBP2_ShepherdManager : Component
{
    public int m_chances = 5;
    public required IReadOnlyList<OBP2_BodyPart> m_heads;
    public required IReadOnlyList<OBP2_BodyPart> m_torsos;
    public required IReadOnlyList<OBP2_BodyPart> m_legs;
    public required List<OBP2_Shepherd> m_shepherdPool;

    /// <summary>Where they stand when thieves are among them.</summary>
    public List<Vector2> m_shepherdSlots = [];

    /// <summary>Where the shepherds stand while the child remembers them.</summary>
    public List<Vector2> m_statingSlots = [];

    List<OBP2_Shepherd> m_currentShepherds = [];
    List<OBP2_Shepherd.Body> m_allCombinations = [];
    LineUp lineUp = null!;
    int m_thiefCount;
    int m_thievesCaught;

    /// <summary>All figures of the round, hidden thieves too.</summary>
    public IReadOnlyList<OBP2_Shepherd> CurrentShepherds => m_currentShepherds;

    static EventDispatcher Events => OBP2_GameManager.Instance.Dispatcher;

    protected override void OnCreated()
    {
        m_allCombinations = [.. from head in m_heads from torso in m_torsos from legs in m_legs select new OBP2_Shepherd.Body(head, torso, legs)];
        Events.Subscribe<OnPrepareRound>(it => Deal(it.Round));
        Events.Subscribe<OnShepherdSelected>(it => Judge(it.Innocent));
        Events.Subscribe<OnRoundBegin>(_ => ShowLineUp());
    }

    void Deal(OBP2_GameManager.Round round)
    {
        m_thiefCount = round.ThievesCount;
        lineUp = new LineUp(round.ShepherdCount + round.ThievesCount, round.ShepherdCount);
        (m_shepherdSlots, m_statingSlots) = (lineUp.Places, lineUp.Alone);
        m_currentShepherds = [];
        var free = new List<OBP2_Shepherd.Body>(m_allCombinations);
        m_shepherdPool.Shuffle();
        foreach (OBP2_Shepherd figure in m_shepherdPool)
        {
            figure.Hide();
            figure.m_shadow.Object.Active = false;
        }
        for (int i = 0; i < round.ShepherdCount + round.ThievesCount; i++)
        {
            OBP2_Shepherd.Body body = free.GetRandomItem();
            free.RemoveAll(other => other.Head == body.Head);          // a child remembers faces and hats
            m_shepherdPool[i].Run(body, innocent: i < round.ShepherdCount);
            m_currentShepherds.Add(m_shepherdPool[i]);
            if (i >= round.ShepherdCount) continue;
            Place(m_shepherdPool[i], m_statingSlots[i]);
        }
    }

    /// <summary>The sun has gone with the fog: nothing but memory tells a thief from a shepherd.</summary>
    void ShowLineUp()
    {
        m_thievesCaught = 0;
        m_shepherdSlots.Shuffle();
        for (int i = 0; i < m_currentShepherds.Count; i++)
        {
            Place(m_currentShepherds[i], m_shepherdSlots[i]);
            m_currentShepherds[i].m_shadow.Vanish();
        }
    }

    /// <summary>The shadow of a shepherd is cast on the wall; a thief has none.</summary>
    void Place(OBP2_Shepherd figure, Vector2 at)
    {
        figure.Show(at, lineUp.Size);
        if (figure.Innocent) figure.m_shadow.Fall(figure.CurrentBody, lineUp.ShadowOf(at), lineUp.Size);
    }

    void Judge(bool innocent)
    {
        if (innocent)
        {
            Events.Emit(new OnChancesChanged(--m_chances));
            if (m_chances <= 0) Events.Emit(new OnGameOverChances());
            return;
        }
        Events.Emit(new OnThiefCaught(++m_thievesCaught));
        if (m_thievesCaught >= m_thiefCount) Events.Emit(new OnRoundEnd());
    }
}
