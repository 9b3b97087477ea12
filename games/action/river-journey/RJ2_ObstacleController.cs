namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>The state of the journey: whether it goes on, what is still to come, and what the obstacles must know of each other.</summary>
public sealed class RJ2_ObstacleController : FoundSingleton<RJ2_ObstacleController>
{
    bool isMoving, whale = true, whaleShowing;
    int actualBroken, all;
    Vector2 oldPosition;

    /// <summary>Still to come, in any order; then the castle.</summary>
    public required List<Template> obstacles;

    public required Template castle;

    public required RJ2_MariaController maria;

    /// <summary>What comes towards her stands in it.</summary>
    public required SceneObject way;

    /// <summary>How much of the way lies behind her, from 0 to 1.</summary>
    public float Done { get; private set; }

    public bool Goes => isMoving && IsPlaying;

    /// <summary>She stands before something and waits for the child.</summary>
    public bool Waits => !isMoving && IsPlaying;

    static bool IsPlaying => RJ2_GameManager.Instance.GetGameState();

    public void Begin()
    {
        all = obstacles.Count;
        Next();
        setMoving(true);
    }

    public void Next()
    {
        Done = 1 - obstacles.Count / (float)all;
        getObstacle().Copy(way);
    }

    public Template getObstacle()
    {
        if (obstacles.Count == 0) return castle;
        Template next = obstacles.GetRandomItem();
        obstacles.Remove(next);
        return next;
    }

    /// <summary>She goes on only when nothing stands before her any more.</summary>
    public void setMoving(bool moving) => isMoving = moving && !maria.IsBlocked;

    public bool getMoving() => isMoving;

    public int getTotalBroken() => actualBroken;

    public void addTotalBroken() => actualBroken++;

    public void setTotalBroken() => actualBroken = 0;

    public void setWhaleState(bool mayCome) => whale = mayCome;

    public bool getWhaleState() => whale;

    public void setWhaleShowingState(bool isHere) => whaleShowing = isHere;

    public bool getWhaleShowingState() => whaleShowing;

    public void setOldPosition(Vector2 finger) => oldPosition = finger;

    public Vector2 getOldPosition() => oldPosition;
}
