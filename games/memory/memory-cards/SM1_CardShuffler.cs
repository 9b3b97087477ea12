/*
 * Gives each card its number, message, picture and sound on the first frame, and reopens the board
 * when a message is closed. The lists of pairs run in parallel, so one number picks from all of
 * them.
 */
namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>Deals the cards: the places stay, what lies there changes.</summary>
public sealed class SM1_CardShuffler : Component
{
    public required SceneObject m_layerBlack;
    public required List<SM1_CardScript> m_allCards;

    /// <summary>Each pair's number twice.</summary>
    public required List<int> m_index;

    /// <summary>Picture, sound and message of each pair.</summary>
    public required List<Picture> m_frontCards;
    public required List<AudioClip> sounds;
    public required List<SceneObject> m_message;

    static SM1_GameController Game => SM1_GameController.instance;

    public void CloseMessage()
    {
        // Hides all of them, so it need not know which one is open.
        foreach (SceneObject message in m_message) message.Active = false;
        m_layerBlack.Active = false;
        Game.Hands.Empty();
        Game.ChangePlayable(true);
    }

    protected override void OnFirstFrame()
    {
        foreach (SM1_CardScript card in m_allCards) Game.AddCard(card.Object);
        Game.SetCardCounter(m_allCards.Count);
        // Mixes the numbers in place, while the lists they point into stay in order. If m_index[5]
        // becomes 2, the sixth card gets everything of the third pair.
        MemoryDeal.RandomizeArray(m_index);
        for (int i = 0; i < m_allCards.Count; i++)
        {
            SM1_CardScript card = m_allCards[i];
            card.SetIndex(m_index[i]);
            card.SetMessage(m_message[m_index[i]]);
            card.SetFrontCard(m_frontCards[m_index[i]]);
            card.Get<AudioSource>().Clip = sounds[m_index[i]];
        }
    }
}
