namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>
/// A vase that takes seeds of its colour, and water. In the first level it comes round empty again; in the second one it
/// comes with a seed and gives one flower each time it passes; in the third one it is empty as soon as its flower was picked.
/// </summary>
sealed class PDT1_VaseScript(PDT1_GameController game, int index, bool startsWithSeed) : Component
{
    /// <summary>Places on the way where a vase begins anew, has its seed, and has passed.</summary>
    const float Anew = -1700, Seeded = -1500, Passed = 1000;

    readonly AudioClip planted = Sounds.Effect("fits"), opens = Sounds.Effect("sparkle");

    /// <summary>The flower of this pass was counted.</summary>
    bool m_addOnce;

    public required Plant Plant { get; init; }

    public bool m_hasSeed { get; private set; }

    public bool m_finished { get; private set; }

    public int Getindex() => index;

    public bool CheckIfAvailable() => !m_hasSeed;

    /// <summary>It waits for water.</summary>
    public bool IsThirsty => m_hasSeed && !m_finished && !m_addOnce;

    public void ReactCollision()
    {
        if (m_finished || m_hasSeed) return;
        planted.Play(0.6f);
        Seed();
    }

    public void WaterVase()
    {
        if (!IsThirsty) return;
        m_finished = true;
        opens.Play(0.5f);
        Plant.Water();
    }

    /// <summary>The flower has grown.</summary>
    public void ResetVase()
    {
        if (game.GetLevel() == 0 || !m_finished) return;
        m_finished = false;
        Count();
        if (startsWithSeed) return;                                   // it blooms on until it has passed
        m_hasSeed = m_addOnce = false;
    }

    protected override void OnFirstFrame()
    {
        Plant.OnGrown = ResetVase;
        if (startsWithSeed) Seed();
    }

    protected override void OnFrame()
    {
        float x = Object.X;
        if (game.GetLevel() == 1 && x < Seeded && m_addOnce | m_finished) Seed();
        else if (game.GetLevel() == 1 && x > Passed && m_finished) Count();
        else if (game.GetLevel() == 0 && x < Anew) m_hasSeed = m_finished = false;
        Plant.Active = m_hasSeed;
    }

    void Seed()
    {
        (m_hasSeed, m_finished, m_addOnce) = (true, false, false);
        Plant.BeSprout();
    }

    void Count()
    {
        if (m_addOnce) return;
        m_addOnce = true;
        game.AddFlower(index, Object.WorldPosition + new Vector2(0, Pictures.VaseHeight + Pictures.StemHeight));
    }
}
