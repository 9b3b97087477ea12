namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>Mary runs on the spot while the land goes past, and stops before whatever isn't solved.</summary>
public sealed class RJ2_MariaController : Component, IContactListener
{
    readonly List<RJ2_ObjectsID> met = [];

    public required FigureView anim;

    /// <summary>So fast she falls back to her place after a crossing, in units a second.</summary>
    public float speed = 150;

    public bool IsBlocked => met.Exists(it => !it.solved);

    public bool Meets(RJ2_ObjectsID it) => met.Contains(it);

    static RJ2_ObstacleController Journey => RJ2_ObstacleController.instance;

    public void OnContactBegin(Collider other)
    {
        if (IdOf(other) is RJ2_ObjectsID it) met.Add(it);
    }

    public void OnContactEnd(Collider other)
    {
        if (IdOf(other) is RJ2_ObjectsID it) met.Remove(it);
    }

    public void OnContactStay(Collider other)
    {
        if (IdOf(other) is not RJ2_ObjectsID it || !RJ2_GameManager.Instance.GetGameState()) return;
        if (!it.solved) Journey.setMoving(false);
        else if (it.id == RJ2_ObjectsID.Clock) TakeClock(it);
        else if (it.id == RJ2_ObjectsID.Goal) RJ2_UIController.Instance.victory();
        else Journey.setMoving(true);
    }

    protected override void OnFrame()
    {
        anim.Do(Journey.Goes ? Gesture.Run : Gesture.Idle);
        if (Journey.Goes) Object.X = MathF.Max(0, Object.X - speed * Time.Delta);
    }

    static RJ2_ObjectsID? IdOf(Collider other) => other.Object.Components.OfType<RJ2_ObjectsID>().FirstOrDefault();

    static void TakeClock(RJ2_ObjectsID clock)
    {
        if (!clock.Object.IsActive) return;                           // taken in this very step
        clock.Object.Active = false;
        RJ2_UIController.Instance.TakeTime(clock.Object.WorldPosition);
    }
}
