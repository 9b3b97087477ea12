namespace Kelmo.Games.ColourTheDrawing;

/// <summary>One level, as levels.json tells it: the pictures in their order, the colour of each, and the drops that hang there.</summary>
sealed record ACERTEASCORES_LevelSettings(string[] pictures, string[] colorAnswers, string[] pictureColors)
{
    public static ACERTEASCORES_LevelSettings[] Read() => GameFiles.Here.Json<ACERTEASCORES_LevelSettings[]>("levels.json");

    public IEnumerable<SignedColour> Drops => pictureColors.Select(SignedColour.Of);

    public SignedColour Answer(int picture) => SignedColour.Of(colorAnswers[picture]);
}
