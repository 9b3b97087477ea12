namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>A word that doesn't exist. When all its pieces have a colour, it shakes them off.</summary>
sealed class SD2_WrongWordBehaviour(SD2_GameManager gameManager) : Component
{
    public readonly List<SD2_SyllableBehaviour> wrongSyllabs = [];

    /// <summary>One for each piece painted since it was fresh.</summary>
    public readonly List<bool> wrongSyllabsClicked = [];

    public void Add()
    {
        wrongSyllabsClicked.Add(true);
        if (wrongSyllabsClicked.Count < wrongSyllabs.Count) return;
        gameManager.wrongSound.Play();
        foreach (SD2_SyllableBehaviour syllable in wrongSyllabs) syllable.ClearPiece();
        wrongSyllabsClicked.Clear();
    }
}
