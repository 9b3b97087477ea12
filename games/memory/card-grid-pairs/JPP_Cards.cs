namespace Kelmo.Games.CardGridPairs;

/// <summary>What a card is, and what it has to tell.</summary>
public sealed class JPP_Cards : Component
{
    public const int Bonus = 1, Antagonist = 2, Penalty = 3;

    /// <summary>The two cards of a pair have the same one.</summary>
    public required int id;

    /// <summary>0 for a card that has a partner.</summary>
    public int specialID;

    /// <summary>The name of what it shows, and a sentence about it. Special cards have none.</summary>
    public Term? objectName, description;

    /// <summary>Still to be told, when its pair is found.</summary>
    public bool showDescription;

    public bool IsUp => Get<TurningCard>().IsUp;

    public Picture Face => Get<TurningCard>().Face;

    public void desactiveDescription() => showDescription = false;
}
