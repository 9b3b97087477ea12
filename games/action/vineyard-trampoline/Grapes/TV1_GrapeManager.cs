/*
 * Runs the rounds of ripening over the manager's Dispatcher. OnGameStart starts Ripen, which shows
 * the bunches in shuffled order and then waits for m_remainingGrapes to reach zero. Each bunch
 * reports back as collected or decayed, and Judge or Drop counts it off. OnGameEnd only clears
 * m_running, so a round under way still runs out, but no new one begins.
 */
namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>
/// Calls a colour and lets the grapes ripen, one after the other. When all of them are caught or have rotted, the next colour
/// is called.
/// </summary>
public sealed class TV1_GrapeManager : Component
{
    const float BelowTheScreen = -10 * Pergola.Unit;

    public required List<TV1_Grape> m_grapes;
    public required Template m_decayedGrapeTemplate;

    /// <summary>They fall in here, behind the worker.</summary>
    public required SceneObject Behind { get; init; }

    public float m_grapeGrowthInterval = 0.15f;
    public float m_grapeGrowthTime = 0.15f;
    public float m_grapeDecayTime = 1.5f;
    public float m_correctGrapePercent = 50;
    public float m_decayedGrapeFallTime = 1.5f;
    public SKColor m_decayedTint = Clay;

    GrapeColor m_currentColor;
    bool m_running;
    int m_remainingGrapes;

    public GrapeColor Wanted => m_currentColor;

    /// <summary>Grapes that are caught now count.</summary>
    public bool IsRunning => m_running;

    static TV1_GameManager Game => TV1_GameManager.Instance;

    protected override void OnCreated()
    {
        Game.Dispatcher.Subscribe<OnGameStart>(_ => Run(Ripen()));
        Game.Dispatcher.Subscribe<OnGameEnd>(_ => m_running = false);
        Game.Dispatcher.Subscribe<OnGrapeCollected>(caught => Judge(caught.Grape));
        Game.Dispatcher.Subscribe<OnGrapeDecayed>(rotted => Drop(rotted.Grape));
    }

    IEnumerator<Wait> Ripen()
    {
        m_running = true;
        while (m_running)
        {
            m_grapes.Shuffle();
            // Set to the full number before the first one shows, because a bunch can be caught or
            // rot while others are still to come.
            m_remainingGrapes = m_grapes.Count;
            m_currentColor = AnyColour();
            Game.Dispatcher.Emit(new OnGrapeColorChanged(m_currentColor));
            for (int i = 0; i < m_grapes.Count; i++) m_grapes[i].Announce(i * m_grapeGrowthInterval);
            foreach (TV1_Grape grape in m_grapes)
            {
                grape.Show(PickColour(), m_grapeGrowthTime, m_grapeDecayTime, m_decayedTint);
                // Must follow Show, which sets CurrentColor. The radius is also what the grape
                // asks when it decides whether hands may catch it.
                grape.Get<CircleCollider>().Radius = grape.CurrentColor == m_currentColor && !grape.IsHigh ? TV1_Grape.ForHands : TV1_Grape.ForHead;
                yield return Wait.Seconds(m_grapeGrowthInterval);
            }
            yield return Wait.Until(() => m_remainingGrapes == 0);
        }
    }

    /// <summary>
    /// With 50, about half get the wanted colour outright, and the others still draw it one time in
    /// four: about 62 % in all.
    /// </summary>
    GrapeColor PickColour() => m_correctGrapePercent > Chance.Whole(0, 100) ? m_currentColor : AnyColour();

    static GrapeColor AnyColour() => (GrapeColor)Chance.Whole(0, 4);

    /// <summary>What is touched after the end is gone too, but counts no more.</summary>
    void Judge(TV1_Grape grape)
    {
        m_remainingGrapes--;
        if (m_running) Game.Dispatcher.Emit(new OnGrapeCollectedEvaluated(grape.CurrentColor == m_currentColor, grape));
    }

    void Drop(TV1_Grape grape)
    {
        m_remainingGrapes--;
        SceneObject dark = m_decayedGrapeTemplate.Copy(Behind, at: grape.Object.WorldPosition);
        Image look = dark.Get<Image>();
        (look.Picture, look.Tint) = (grape.CurrentSprite, m_decayedTint);
        // A ripe bunch has scale 1 itself, so its size comes from its parent.
        dark.Scale = grape.Object.Parent!.Scale;
        dark.ScaleTo(0.4f, 0.35f);                                       // a raisin
        dark.Change(dark.Y, BelowTheScreen, m_decayedGrapeFallTime, y => dark.Y = y, Ease.InCubic).Then(dark.Destroy);
    }
}
