namespace Kelmo.Games.GraoMostarda1;

/// <summary>Nuva stays at her height, and the tree comes down past her. Here is how fast, on which branch she is, and how it ends.</summary>
public sealed class GM1_GameController : FoundSingleton<GM1_GameController>
{
    const float ChangedFor = 4, Chases = 0.5f, Catches = 1.2f, Sinks = 5;

    readonly FirstOnly end = new();
    readonly bool[] m_branchesActive = new bool[Tree.Branches];

    /// <summary>Units a second.</summary>
    public float m_speed = 1.6f;

    public float m_speedBase;

    /// <summary>From 1, on the left, to 5.</summary>
    public int m_branchIndex = 3;

    /// <summary>Grumo comes to get her; and: the time is over, and she is at the top.</summary>
    public bool m_endGame, m_winGame;

    public required SceneObject m_player, m_grumo, m_treeCup;

    public required IReadOnlyList<SceneObject> m_skies, m_trees, m_branches, m_objToSpawn;

    public string sceneVictory = "Victory", sceneGameOver = "GameOver";

    float height;

    /// <summary>How much of the way is done: 0 is down at the farm, 1 at the top.</summary>
    public float Height => height = m_winGame ? 1 : GM1_HudController.Found?.Done ?? height;

    public float GetSpeed() => m_speed;

    /// <summary>Something comes down there.</summary>
    public bool GetBranch(int branch) => m_branchesActive[branch];

    public void SetBranch(bool isBusy, int branch) => m_branchesActive[branch] = isBusy;

    /// <param name="direction">-1 is a branch to the left, 1 one to the right.</param>
    public void ChangeBranch(int direction)
    {
        if ((direction < 0 && m_branchIndex > 1) || (direction > 0 && m_branchIndex < Tree.Branches))
        {
            m_branchIndex += direction;
            m_player.X += direction * Tree.Distance;
            m_player.Child("Sfx")!.Get<AudioSource>().Play();
        }
        m_grumo.Get<GM1_GrumoBehavior>().AddOnArray(m_player.X);
    }

    /// <summary>For four seconds; 0 is the end.</summary>
    public void ChangeSpeed(float speed)
    {
        m_speed = speed;
        StopRoutines();
        if (speed == 0) EndGame();
        else Run(ClimbAsBefore());
    }

    public void EndGame()
    {
        m_grumo.Position = new Vector2(m_player.X, m_grumo.Y);
        m_grumo.Get<GM1_GrumoBehavior>().StopCopying();
        AudioSource laugh = m_grumo.Get<AudioSource>();
        laugh.Enabled = true;
        laugh.Play();
        m_endGame = true;
    }

    public void WinGame()
    {
        if (m_winGame) return;
        m_winGame = true;
        Scenes.Remove("HUD");
        m_player.Get<GM1_NuvaCollider>().m_collider.Enabled = false;
        foreach (SceneObject it in m_objToSpawn) it.Get<GM1_ObstaclesController>().StopAll();
    }

    protected override void OnFirstFrame()
    {
        m_speedBase = m_speed;
        Scenes.Add("HUD");
    }

    protected override void OnFrame()
    {
        if (Time.Delta == 0) return;
        if (TestKeys.Pressed(Key.P)) GM1_HudController.Found?.AddError();
        if (!m_endGame) Steer();
        foreach (SceneObject sky in m_skies) Move(sky, -11, 31.5f);
        foreach (SceneObject trunk in m_trees) Move(trunk, -10.5f, 40);
        foreach (SceneObject branch in m_branches) Move(branch, -11, 32.1f);
        foreach (SceneObject it in m_objToSpawn)
            if (it.Active && it.Get<GM1_ObstaclesController>().GetFallState()) Move(it, -6, 16, isFalling: true);
        if (m_endGame) Chase();
        if (!m_winGame) return;
        Move(m_treeCup, 0, 0);
        m_grumo.Y -= Sinks * Share;
    }

    static float Share => Math.Clamp(Time.Delta * Chases, 0, 1);

    void Steer()
    {
        if (Input.Pressed(Key.Right)) ChangeBranch(1);
        if (Input.Pressed(Key.Left)) ChangeBranch(-1);
    }

    void Chase()
    {
        m_grumo.Position = Vector2.Lerp(m_grumo.Position, m_player.Position, Share);
        if (Vector2.Distance(m_grumo.Position, m_player.Position) < Catches && end.Take()) Scenes.Load(sceneGameOver);
    }

    /// <summary>What has gone out below comes in again above; the top of the tree, whose lift is its limit, is the goal.</summary>
    void Move(SceneObject piece, float limit, float lift, bool isFalling = false)
    {
        piece.Y -= m_speed * Time.Delta;
        if (piece.Y >= limit) return;
        if (limit == lift)
        {
            if (end.Take()) Scenes.Load(sceneVictory);
            return;
        }
        piece.Y += lift;
        if (m_winGame) piece.Active = false;
        else if (isFalling) piece.Get<GM1_ObstaclesController>().StartFallBegin();
    }

    IEnumerator<Wait> ClimbAsBefore()
    {
        yield return Wait.Seconds(ChangedFor);
        m_speed = m_speedBase;
    }
}
