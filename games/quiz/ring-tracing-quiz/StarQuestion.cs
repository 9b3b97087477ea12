namespace Kelmo.Games.SonhosDeJose2;

/// <summary>A question of questions.json.</summary>
/// <param name="Figure">What the stars become: a drawing of the art kit, or the pyramid.</param>
sealed record StarQuestion(string Figure, Asked Pt, Asked En, Asked Es)
{
    public Asked Now => LocalizationManager.Instance.CurrentLanguage switch
    {
        LocalizationLanguage.English => En,
        LocalizationLanguage.Spanish => Es,
        _ => Pt,
    };
}

/// <param name="Answer">No letter comes twice in it.</param>
/// <param name="Rings">One for each of its letters: x and y from the figure's middle. The straight way from each to the next touches no other.</param>
sealed record Asked(string Ask, string Answer, float[][] Rings)
{
    public IEnumerable<Vector2> Places => Rings.Select(at => new Vector2(at[0], at[1]));
}
