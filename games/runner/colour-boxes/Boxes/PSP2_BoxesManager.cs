namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>The three lanes of boxes. With each jump all of them come one box nearer, and at most one new thing comes with them.</summary>
public sealed class PSP2_BoxesManager : Component
{
    const float ScrollSeconds = 0.3f;

    /// <summary>The box that Nuva stands on, and one that is half off the screen.</summary>
    const int Passed = 2;

    readonly Dictionary<Lane, PSP2_BoxBehaviour[]>
        lines = Board.Lanes.ToDictionary(lane => lane, _ => Row(Board.Columns, firstIsNear: true)),
        passed = Board.Lanes.ToDictionary(lane => lane, lane => Row(Passed, firstIsNear: lane == Lane.Middle));

    /// <summary>From the box that the next jump lands on to the far end.</summary>
    public IReadOnlyList<PSP2_BoxBehaviour> Line(Lane lane) => lines[lane];

    public PSP2_BoxBehaviour Next(Lane lane) => lines[lane][0];

    /// <summary>One comes nearer.</summary>
    public bool HaveLetter => lines.Values.Any(line => line.Any(box => box.HaveLetter()));

    /// <summary>The boxes ahead and those behind Nuva, each at its place.</summary>
    public SceneObject Build(Lane lane)
    {
        var all = new SceneObject($"{lane} line", order: Board.OrderOf(lane));
        for (int i = 0; i < passed[lane].Length; i++) all.Add(new SceneObject("Passed", at: Board.At(lane, Board.Nuva - i)) { passed[lane][i] });
        for (int i = 0; i < Board.Columns; i++) all.Add(new SceneObject($"Box {i}", at: Board.At(lane, i)) { lines[lane][i] });
        return all;
    }

    /// <summary>The box under Nuva stays bright; those beside it don't.</summary>
    public void StandOn(Lane lane)
    {
        foreach (Lane each in Board.Lanes) passed[each][0].IsNear = each == lane;
    }

    public void UpdateAllLines()
    {
        foreach (Lane lane in Board.Lanes) UpdateLines(lane);
        Object.StopTweens();
        Object.X = Board.Apart;                                       // all looks as before, and then it moves
        Object.SlideTo(Vector2.Zero, ScrollSeconds, Ease.InOutSine);
    }

    public void SpawnObjectInRandomLine() => RandomEnd().SpawnObject();

    public void SpawnLetterInRandomLine(Picture letter) => RandomEnd().SpawnLetter(letter);

    void UpdateLines(Lane lane)
    {
        PSP2_BoxBehaviour[] behind = passed[lane], line = lines[lane];
        behind[1].TakeLight(behind[0]);
        behind[0].TakeLight(line[0]);
        line[0].TakeLight(line[1]);
        behind[1].SetCurrentColor(behind[0].GetCurrentColor());
        behind[0].SetCurrentColor(line[0].GetCurrentColor());
        behind[1].UpdateObjects(behind[0]);
        behind[0].UpdateObjects(line[0]);
        for (int i = 0; i < line.Length - 1; i++)
        {
            line[i].SetCurrentColor(line[i + 1].GetCurrentColor());
            line[i].UpdateObjects(line[i + 1]);
        }
        line[^1].ChooseColor();
    }

    PSP2_BoxBehaviour RandomEnd() => lines[(Lane)Chance.Whole(0, Board.Lanes.Length)][^1];

    static PSP2_BoxBehaviour[] Row(int count, bool firstIsNear = false) =>
        [.. Enumerable.Range(0, count).Select(i => new PSP2_BoxBehaviour(isNear: firstIsNear && i == 0))];
}
