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
    readonly Steps steps = new();
    double restsFrom;

    public Loom(IReadOnlyList<Ribbon> ribbons) : base("Board")
    {
        (Ribbons, Looked) = (ribbons, ribbons[0]);
        float x = -ribbons.Sum(Room) / 2;
        pegs = [.. ribbons.Select(ribbon => new Vector2((x += Room(ribbon)) - Room(ribbon) / 2, LineY - Pictures.High * Small / 2 - 4))];
        Add(steps);
        Add(ribbons);
        Add(pegs.Select(peg => new Prop(Pictures.Peg, at: (peg.X, LineY))));
        foreach (var (ribbon, at, scale) in Places()) (ribbon.Position, ribbon.Scale, ribbon.IsLarge) = (at, new Vector2(scale), scale == 1);
    }

    public IReadOnlyList<Ribbon> Ribbons { get; }

    public Ribbon Looked { get; private set; }

    /// <summary>What is still to be done in the large one; if that wants no colour, in the others.</summary>
    public IEnumerable<SceneObject> Unwoven =>
        Ribbons.Where(ribbon => Looked.IsNonsense ? !ribbon.IsNonsense : ribbon == Looked).SelectMany(ribbon => ribbon.Boxes).Where(box => box.Find<SD2_SyllableBehaviour>() is not null);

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

    public bool IsSpeaking => Ribbons.Any(ribbon => ribbon.IsClapping || ribbon.IsSpeaking);

    /// <summary>
    /// Something was judged. If the child doesn't turn to another word by itself, the next one comes and says its name, unless
    /// this one is still to be finished: then it says its own.
    /// </summary>
    /// <param name="isHeard">Somebody else is still speaking, and is heard out.</param>
    public void GoOn(float after = GoesOnAfter, Func<bool>? isHeard = null)
    {
        Ribbon last = Looked;
        bool leaves = last.IsDone || last.IsNonsense || last.IsWrong;
        steps.Begin(Lead());

        IEnumerator<Wait> Lead()
        {
            yield return Wait.Seconds(after);
            if (Looked != last || (leaves ? NextAfter(last) : last) is not Ribbon next) yield break;
            LookAt(next);
            yield return Wait.Until(() => isHeard?.Invoke() != true);
            if (Looked == next) next.SayIt();
        }
    }

    /// <summary>From there on around, and at last the same one, if it is still to be done.</summary>
    Ribbon? NextAfter(Ribbon last) => Ribbons.SkipWhile(it => it != last).Skip(1).Concat(Ribbons).FirstOrDefault(it => !it.IsDone && !it.IsNonsense);

    static float Room(Ribbon ribbon) => ribbon.Wide * Small + Apart;

    IEnumerable<(Ribbon Ribbon, Vector2 At, float Scale)> Places() =>
        Ribbons.Zip(pegs, (ribbon, peg) => ribbon == Looked ? (ribbon, middle, 1f) : (ribbon, peg, Small));
}
