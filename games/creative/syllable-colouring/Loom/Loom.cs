namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>
/// The words of a board. One at a time is on the loom: the next one that isn't done yet, or the one that was tapped. The others
/// hang small on the line above, pale or in their colours, each always at its place.
/// </summary>
sealed class Loom : SceneObject
{
    public const float Width = 640, LineY = 252;

    const float Small = 0.19f, Apart = 20, Moves = 0.35f, GoesOnAfter = 1.6f;

    static readonly Vector2 middle = new(0, -22);

    readonly Vector2[] pegs;
    double restsFrom;

    public Loom(IReadOnlyList<Ribbon> ribbons) : base("Board")
    {
        (Ribbons, Looked) = (ribbons, ribbons[0]);
        float x = -ribbons.Sum(Room) / 2;
        pegs = [.. ribbons.Select(ribbon => new Vector2((x += Room(ribbon)) - Room(ribbon) / 2, LineY - Pictures.High * Small / 2 - 4))];
        Add(ribbons);
        Add(pegs.Select(peg => new Prop(Pictures.Peg, at: (peg.X, LineY))));
        foreach (var (ribbon, at, scale) in Places()) (ribbon.Position, ribbon.Scale, ribbon.IsLarge) = (at, new Vector2(scale), scale == 1);
    }

    public IReadOnlyList<Ribbon> Ribbons { get; }

    public Ribbon Looked { get; private set; }

    /// <summary>What is still to be done in the large one.</summary>
    public IEnumerable<SceneObject> Unwoven => Ribbons.Where(ribbon => ribbon == Looked).SelectMany(ribbon => ribbon.Boxes).Where(box => box.Find<SD2_SyllableBehaviour>() is not null);

    /// <summary>A second tap, while the words change places, isn't meant for the one that has just come under the finger.</summary>
    public bool Rests => Time.Now >= restsFrom;

    public void LookAt(Ribbon ribbon)
    {
        if (ribbon == Looked) return;
        restsFrom = Time.Now + Moves;
        Looked.StopClapping();
        Looked = ribbon;
        foreach (var (it, at, scale) in Places())
        {
            it.IsLarge = it == ribbon;
            it.SlideTo(at, Moves, Ease.InOutSine);
            it.ScaleTo(scale, Moves, Ease.InOutSine);
        }
    }

    /// <summary>A word is done, or doesn't exist. If the child doesn't turn to another one by itself, the next one comes and says its name.</summary>
    public void GoOn() => this.Later(GoesOnAfter, () =>
    {
        if (!(Looked.IsDone || Looked.IsNonsense) || Ribbons.FirstOrDefault(ribbon => !ribbon.IsDone && !ribbon.IsNonsense) is not Ribbon next) return;
        LookAt(next);
        next.SayIt();
    });

    static float Room(Ribbon ribbon) => ribbon.Wide * Small + Apart;

    IEnumerable<(Ribbon Ribbon, Vector2 At, float Scale)> Places() => Ribbons.Zip(pegs, (ribbon, peg) => ribbon == Looked ? (ribbon, middle, 1f) : (ribbon, peg, Small));
}
