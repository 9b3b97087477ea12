namespace Kelmo.Games.SonhosDeJose2;

/// <summary>A question of questions.json.</summary>
/// <param name="Figure">What the stars become: a drawing of the art kit, or the pyramid.</param>
sealed record StarQuestion(string Figure, Asked Pt, Asked En, Asked Es)
{
    /// <exception cref="FormatException">A question can't be drawn: a line needs two rings.</exception>
    public static StarQuestion[] Read()
    {
        StarQuestion[] all = GameFiles.Here.Json<StarQuestion[]>("questions.json");
        if (all.SelectMany(it => new[] { it.Pt, it.En, it.Es }).FirstOrDefault(it => !it.CanBeDrawn) is Asked wrong)
            throw new FormatException($"questions.json: \"{wrong.Answer}\" needs a ring for each letter, and two at least");
        return all;
    }

    public Asked Now => Picker.Pick(Pt, En, Es);
}

/// <param name="Answer">No letter comes twice in it.</param>
/// <param name="Rings">One for each of its letters: x and y from the figure's middle. The straight way from each to the next touches no other.</param>
sealed record Asked(string Ask, string Answer, float[][] Rings)
{
    public bool CanBeDrawn => Rings.Length >= 2 && Rings.Length == Answer.Length;

    public IEnumerable<Vector2> Places => Rings.Select(at => new Vector2(at[0], at[1]));
}
