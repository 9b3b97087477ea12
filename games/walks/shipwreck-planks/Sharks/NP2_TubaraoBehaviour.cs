namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>The biting shark: swims to a point, then to a plank near Paul and bites it, and so on.</summary>
/// <param name="sharkHead">Looks out of the water while it bites.</param>
sealed class NP2_TubaraoBehaviour(SceneObject sharkHead) : Shark
{
    const float ToBite = 2.2f, Surfaces = 0.5f, Chews = 1.7f, GoesAway = 40;

    static readonly AudioClip bite = Sounds.Effect("crash");

    /// <summary>Far outside the letters.</summary>
    static readonly Vector2[] myPath = [new(9, 10), new(12, -4), new(20, -4), new(26, 10), new(17, 10)];

    bool hasStarted;

    protected override float Pace => 3.2f;

    protected override float Turning => 10000;

    /// <summary>The plank it is after.</summary>
    public NP2_TabuaBehaviour? Prey { get; private set; }

    public void StartShark()
    {
        if (hasStarted) return;
        hasStarted = true;
        Run(CheckIfMoveOrBite());
    }

    public void SendSharkAway()
    {
        StopRoutines();
        sharkHead.Active = false;
        Prey = null;
        SwimIn(GoesAway, myVector[^1]);
    }

    protected override void OnCreated() => myVector = [.. myPath.Select(point => point * Wreck.Unit)];

    IEnumerator<Wait> CheckIfMoveOrBite()
    {
        yield return Wait.Seconds(Waits);
        while (true)
        {
            yield return SwimTo(myVector[nextPosition], Pace);
            nextPosition = (nextPosition + 1) % myVector.Length;
            if (Game.boardsSceneItem.ToArray() is { Length: > 0 } near) yield return Run(Bite(near.GetRandomItem()));
        }
    }

    IEnumerator<Wait> Bite(NP2_TabuaBehaviour plank)
    {
        Prey = plank;
        Vector2 edge = plank.CheckWhichSideIsCloserToShark(Object.WorldPosition);
        yield return SwimTo(edge, ToBite);
        sharkHead.Position = edge;
        (sharkHead.Active, sharkHead.Get<Image>().Picture) = (true, Pictures.HalfHead);
        yield return Wait.Seconds(Surfaces);
        plank.Shake();
        bite.Play(0.5f);
        sharkHead.Get<Image>().Picture = Pictures.FullHead;
        if (plank == Paul.boardImIn) Paul.Drowning(shouldMove: true);
        yield return Wait.Seconds(Chews);
        sharkHead.Get<Image>().Picture = Pictures.HalfHead;
        sharkHead.Active = false;
        Prey = null;
    }
}
