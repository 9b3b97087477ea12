using Kelmo.Films;

namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>The words of a week: nine in each language, in words.json.</summary>
sealed record Board(Clue[] Pt, Clue[] En, Clue[] Es)
{
    public Clue[] Now => Picker.Pick(Pt, En, Es);

    public static Board OfWeek => GameFiles.Here.Json<Board>("words.json");
}

/// <summary>What asks for a word.</summary>
/// <param name="Says">The word stands between stars.</param>
/// <param name="Picture">One of <see cref="CluePictures"/>, a virtue, a scenery, or what <see cref="Wardrobe"/> draws.</param>
/// <param name="Shares">A word that has a letter in common with this one: whichever is solved first lays it into the other.</param>
sealed record Clue(string Says, string Picture, string? Shares = null)
{
    public WordInSentence Sentence => new(Says);

    /// <summary>Fills a square window.</summary>
    public Prop Look(float side) =>
        CluePictures.All.TryGetValue(Picture, out Picture? own) ? new(own, scale: side / 200)
        : Question.Virtues.Contains(Picture) ? new(VirtuePicture.Of(Picture), scale: side / 168)
        : Wardrobe.HasScenery(Picture) ? new(Wardrobe.Scenery(Picture), at: (0, side * 0.16f), scale: side / 500)
        : new(Ui.Centred(Wardrobe.Picture(Picture), side * 0.84f));
}
