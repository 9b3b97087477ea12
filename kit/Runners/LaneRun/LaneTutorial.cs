namespace Kelmo.Games.Generics;

/// <summary>
/// Once in a run of the program: what to collect and what to avoid, then two lanes to try. It lies over the game, which stands
/// still meanwhile; any tap or key leads on.
/// </summary>
public class LaneTutorial : Component
{
    public const string SceneKey = "NascimentoTutorial";

    enum TutoriaState { Objective, FirstLane, SecondLane, Finish, Wait }

    /// <summary>Seconds until a page can be left, so that a double tap doesn't turn two.</summary>
    const float Least = 0.35f;

    static readonly PerRun<Action?> completed = new();

    TutoriaState m_tutorialState;
    double since;

    /// <summary>Objective, first lane, second lane.</summary>
    internal SceneObject[] TutorialImages { get; set; } = [];

    /// <summary>The lane that the child is to try now.</summary>
    internal LaneController? Asked => m_tutorialState switch
    {
        TutoriaState.FirstLane => Scenes.FindAll<LaneController>().MinBy(lane => lane.Number),
        TutoriaState.SecondLane => Scenes.FindAll<LaneController>().MaxBy(lane => lane.Number),
        _ => null,
    };

    public static void Show(Action oncompleted)
    {
        Time.Scale = 0;
        completed.Value = oncompleted;
        Scenes.Add(SceneKey);
    }

    /// <summary>The green arrow of the first page; a tap beside it does the same.</summary>
    internal void LeaveFirstPage()
    {
        if (m_tutorialState == TutoriaState.Objective) GoOn();
    }

    void GoOn()
    {
        if (m_tutorialState > TutoriaState.SecondLane) return;
        since = Time.RealNow;
        m_tutorialState++;
        if (m_tutorialState == TutoriaState.Finish) Run(Finish());
        else Turn((int)m_tutorialState);
    }

    protected override void OnFirstFrame() => since = Time.RealNow;

    protected override void OnFrame()
    {
        bool isForButton = Input.Pointer.WentDown && Input.Pointer.Under.FirstOrDefault()?.Find<Button>() is not null;
        if (Input.AnythingPressed && !isForButton && Time.RealNow - since >= Least) GoOn();
    }

    /// <summary>Who leaves the game here doesn't leave a world behind that stands still.</summary>
    protected override void OnDestroyed()
    {
        Time.Scale = 1;
        completed.Value = null;
    }

    void Turn(int page)
    {
        for (int i = 0; i < TutorialImages.Length; i++) TutorialImages[i].Active = i == page;
    }

    /// <summary>The rider arrives in his lane first.</summary>
    IEnumerator<Wait> Finish()
    {
        m_tutorialState = TutoriaState.Wait;
        yield return Wait.RealSeconds(1);
        Turn(-1);
        Time.Scale = 1;
        completed.Value?.Invoke();
        Scenes.Remove(SceneKey);
    }
}
