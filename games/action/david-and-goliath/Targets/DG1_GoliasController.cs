namespace Kelmo.Games.DaviEGolias;

/// <summary>Comes up the valley in half a minute, larger with every step, until a stone meets him.</summary>
public sealed class DG1_GoliasController : Component
{
    const float StepSeconds = 3.75f, RetreatSeconds = 3, Gone = 0.1f;

    /// <summary>How large he is when he sets out.</summary>
    public const float FarAway = 0.3f;

    /// <summary>His way, place by place.</summary>
    public required List<SceneObject> points;

    /// <summary>Has the switch "Dead".</summary>
    public required Animator anim;

    public AudioClip? steps;
    public bool isAlive = true;

    Vector2 startPos;

    public static DG1_GoliasController instance => Scenes.Find<DG1_GoliasController>()!;

    static DG1_GameManager Game => DG1_GameManager.instance;

    public void StartGolias()
    {
        Run(Stamp());
        Run(Walk());
        Object.ScaleTo(1, StepSeconds * points.Count, Ease.Linear);
    }

    /// <summary>The stone is on its way; when it meets him he staggers back to where he came from.</summary>
    public void KillGolias()
    {
        StopRoutines();
        Object.StopTweens();
        isAlive = false;
        Game.SetGameState(false);
        DG1_UIController.instance.MakePoint();
        Object.Later(Shot.Seconds, () =>
        {
            anim.SetBool("Dead", true);
            Object.ScaleTo(Gone, RetreatSeconds, Ease.Linear);
            Object.MoveTo(startPos, RetreatSeconds, Ease.Linear).Then(DG1_UIController.instance.WinGame);
        });
    }

    /// <summary>He is drawn for his full size, and then stands far away.</summary>
    protected override void OnCreated()
    {
        startPos = Object.WorldPosition;
        Object.Scale = new Vector2(FarAway);
    }

    IEnumerator<Wait> Walk()
    {
        foreach (SceneObject point in points) yield return Object.MoveTo(point.WorldPosition, StepSeconds, Ease.Linear);
        if (Game.GetGameState()) DG1_UIController.instance.DefeatGolias();       // not after the last life is gone
    }

    IEnumerator<Wait> Stamp()
    {
        while (isAlive && Game.GetGameState())
        {
            steps.Play(Object.Scale.X);
            yield return Wait.Seconds(steps?.Seconds ?? 1);
        }
    }
}
