namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>
/// Three ways for the main shark round each letter, in lengths. Each goes under a single plank, so that there is always one
/// beside it on which one can wait.
/// </summary>
static class NP2_PositionsManager
{
    static readonly Vector2[]
        j1 = [new(5, -2.4f), new(-2.4f, -2.4f), new(-2.4f, 4.6f), new(1.6f, 4.4f), new(5, 3.6f)],
        j3 = [new(-2.4f, -2.4f), new(1.1f, -2.4f), new(1.5f, 2.2f), new(1.5f, 4.5f), new(-2.4f, 4.6f)],
        e1 = [new(5.9f, 8.4f), new(5.9f, 4.2f), new(10.9f, 4.6f), new(10.9f, 8.4f)],
        e2 = [new(5, -2.4f), new(5, 1.3f), new(10.7f, 1.7f), new(10.7f, -2.4f)],
        s1_1 = [new(12.7f, -2.4f), new(12.7f, 1.4f), new(17.9f, 1.4f), new(17.9f, -2.4f)],
        s1_2 = [new(11, 8.4f), new(11, 4.2f), new(18.3f, 4.5f), new(18.3f, 8.4f)],
        u1 = [new(18.3f, 8.4f), new(18.3f, 2.4f), new(20.9f, 2.8f), new(20.9f, 8.4f)],
        u2 = [new(20.9f, 8.4f), new(20.9f, 3.4f), new(23.9f, 3.4f), new(23.9f, 8.4f)],
        s2_1 = [new(23.9f, 8.4f), new(23.9f, 1.6f), new(26.9f, 1.6f), new(26.9f, 8.4f)],
        s2_2 = [new(26.7f, -2.4f), new(26.7f, 1.3f), new(28.7f, 1.3f), new(28.7f, -2.4f)];

    /// <summary>The third way is one of the others, swum the other way round.</summary>
    public static readonly IReadOnlyDictionary<string, Vector2[][]> All = new Dictionary<string, Vector2[][]>
    {
        ["J"] = [j1, Back(j1), j3],
        ["E"] = [e1, e2, Back(e1)],
        ["S1"] = [s1_1, s1_2, Back(s1_1)],
        ["U"] = [u1, u2, Back(u1)],
        ["S2"] = [s2_1, s2_2, Back(s2_1)],
    };

    public static Vector2[] ChooseRandomTransformBasesOnLetter(string letter) => [.. All[letter][Chance.Whole(0, 3)].Select(point => point * Wreck.Unit)];

    static Vector2[] Back(Vector2[] way) => [way[0], .. way.Skip(1).Reverse()];
}
