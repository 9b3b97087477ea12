namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>Deals the cards: the places stay, what lies there changes, and which picture belongs to which number.</summary>
public sealed class JRL1_CardShuffler : Component
{
    public required List<JRL1_CardScript> m_allCards;

    /// <summary>Each pair's number twice, from 1 on, and those of the special cards.</summary>
    public required List<int> m_index;

    /// <summary>The pairs' faces, and those of Kiro, Grumo and the clock.</summary>
    public required List<Picture> m_frontCards, m_specialCards;

    protected override void OnFirstFrame()
    {
        foreach (JRL1_CardScript card in m_allCards) JRL1_GameController.Found?.AddCard(card.Object);
        MemoryDeal.RandomizeArray(m_index);
        MemoryDeal.RandomizeArray(m_frontCards);
        foreach (var (card, index) in m_allCards.Zip(m_index))
        {
            card.SetIndex(index);
            card.SetFrontCard(index > 0 ? m_frontCards[index - 1] : m_specialCards[-index]);
        }
    }
}
