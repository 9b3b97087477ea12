namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>One level, as questions.json tells it: what is to be mixed, and which door is right. Colours are the numbers of <see cref="Dye"/>.</summary>
/// <param name="questionPart1">Its words are known by this name.</param>
/// <param name="answers1">Make the right mix.</param>
/// <param name="options1">Stand there to choose from.</param>
/// <param name="finalColor">Comes out of the vat.</param>
/// <param name="sum1">For a single colour: where it is missing, as a <see cref="Sum"/>.</param>
/// <param name="sum2">What the maze asks.</param>
/// <param name="options2">Behind the doors A, B and C.</param>
sealed record CVV2_Questions(
    string questionPart1, int[] answers1, int[] options1, int finalColor,
    string questionPart2, string sum2, int[] options2, int answer2, string? sum1 = null)
{
    public static CVV2_Questions[] Read() => GameFiles.Here.Json<CVV2_Questions[]>("questions.json");

    /// <summary>The cloth that the teacher holds: dyed in what the vat shall give, or with a sum in which that is missing.</summary>
    public void DrawWanted(Pen pen)
    {
        if (sum1 is null) Pictures.Cloths[finalColor].Draw(pen.Canvas);
        else new Sum(sum1).DrawOnCloth(pen);
    }

    public bool IsRightMix(IReadOnlyList<int> picked) => picked.Count == answers1.Length && picked.All(answers1.Contains);

    /// <summary>What is said about a wrong mix: mostly what kind of colour it is.</summary>
    /// <param name="picked">The only colour that was asked for, if one was.</param>
    public string Fault(int? picked) => (picked, finalColor) switch
    {
        (int dye, int asked) when Dye.IsPrimary(dye) && Dye.IsSecondary(asked) => "not-secondary-but-primary",
        (int dye, int asked) when Dye.IsPrimary(dye) && Dye.IsNeutral(asked) => "not-neutral-but-primary",
        (int dye, int asked) when Dye.IsSecondary(dye) && Dye.IsPrimary(asked) => "not-primary-but-secondary",
        (int dye, int asked) when Dye.IsSecondary(dye) && Dye.IsNeutral(asked) => "not-neutral-but-secondary",
        _ => "not-this-mix",
    };
}
