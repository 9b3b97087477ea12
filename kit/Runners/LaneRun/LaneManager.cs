using Engine.Physics;
using Kelmo.Utils;

namespace Kelmo.Games.Generics;

/// <summary>Leads through such a game: sends dangers and letters, counts, and knows its ends.</summary>
public class LaneManager : Component
{
    public enum GameState { Initial, Tutorial, Running, Pause, GameOverSucess, GameOverFail, Wait }

    public const float MaxGameTime = 180, ObjectiveSpawnDelay = 5;

    /// <summary>How far ahead a danger begins its way at least: so one comes every two and a half seconds.</summary>
    const float Ahead = 18;

    /// <summary>Between a letter and the next danger in its lane, so that nobody has to choose between them.</summary>
    const float Apart = 5.5f;

    static readonly PerRun<HashSet<Type>> explained = new(() => []);
    static readonly PerRun<float> score = new();

    readonly AudioClip m_starClip = Sounds.Effect("coin"), letterSound = Sounds.Effect("level-up");
    readonly List<int> collected = [];
    readonly FirstOnly end = new();
    readonly FirstMove move;

    LaneRun run = null!;
    LanePlayer m_player = null!;
    LaneHud m_hudManager = null!;
    SceneObject things = null!;
    LaneController[] lanes = [];
    Template[] letters = [], dangers = [];
    float m_gameTime = MaxGameTime, m_objectiveSpawnTime = ObjectiveSpawnDelay;
    bool m_hasActiveObstacle;

    public LaneManager() => move = new FirstMove(() => State == GameState.Running);

    /// <summary>Stars of this play, for the last screen too.</summary>
    public static ref float Score => ref score.Value;

    public GameState State { get; private set; }

    /// <summary>Seconds of play that are left.</summary>
    public float TimeLeft => m_gameTime;

    /// <summary>By their places in the name, from 1 on, in the order in which they were found.</summary>
    public IReadOnlyList<int> Collected => collected;

    /// <summary>After the last letter it gallops on into the light.</summary>
    internal float Speed => State == GameState.Running || IsWon ? LaneRun.Speed : 0;

    /// <summary>What lies along the way, and goes when it is left behind.</summary>
    internal SceneObject Along => things;

    bool IsWon => collected.Count == letters.Length;

    internal void Begin(LaneRun run, LanePlayer player, LaneHud hud, SceneObject things, LaneController[] lanes, Template[] letters)
    {
        (this.run, m_player, m_hudManager, this.things, this.lanes, this.letters) = (run, player, hud, things, lanes, letters);
        dangers = [.. run.Dangers.Select(Danger)];
    }

    public void OnPause()
    {
        if (State != GameState.Running) return;
        State = GameState.Pause;
        PauseModalController.Show("Game", "Menu", () => State = GameState.Running);
    }

    public void OnCollectCollectable(LaneCollectable it)
    {
        if (State != GameState.Running) return;
        if (it.Type == LaneCollectable.Star) TakeStar(Above(it, LaneRun.StarHeight));
        else if (!collected.Contains(it.Type)) TakeLetter(it);
    }

    protected override void OnFirstFrame()
    {
        Object.Add(move);
        Score = 0;
        m_hudManager.Show(m_player.life);
        m_hudManager.Active = false;
    }

    protected override void OnFrame()
    {
        switch (State)
        {
            case GameState.Initial:
                if (explained.Value.Add(GetType())) State = GameState.Tutorial;
                else Start();
                break;
            case GameState.Tutorial:
                State = GameState.Wait;
                LaneTutorial.Show(Start);
                break;
            case GameState.Running:
                SendLetter();
                if (!move.IsMade) break;                              // letters come until the child reaches for one
                SendDanger();
                m_gameTime -= Time.Delta;
                if (m_gameTime <= 0 || m_player.life <= 0) End(GameState.GameOverFail);
                break;
            case GameState.GameOverSucess:
                State = GameState.Wait;
                m_hudManager.DoWhiteTransition(() => run.Won(Score));
                break;
            case GameState.GameOverFail:
                State = GameState.Wait;
                GameOverModal.Show("Game", "Menu", new Why(m_player.life <= 0 ? Why.Hearts : Why.Time, run.Sad()));
                break;
        }
    }

    void Start()
    {
        State = GameState.Running;
        m_hudManager.Active = true;
    }

    void End(GameState state)
    {
        if (end.Take()) State = state;
    }

    void TakeStar(Vector2 place)
    {
        m_starClip.Play(0.4f);
        bool isLevelUp = move.IsMade && m_player.TakeStar();          // who only looks on wins no hearts
        Score++;
        m_hudManager.AddStar(place, isLevelUp);
        if (isLevelUp) m_hudManager.Show(m_player.life);
        Scenes.Find<LaneStarCounter>()?.AddStarCount();
    }

    void TakeLetter(LaneCollectable it)
    {
        collected.Add(it.Type);
        letterSound.Play();
        m_hudManager.EnableCollectable(it.Type, Above(it, LaneRun.LetterHeight));
        if (IsWon) End(GameState.GameOverSucess);
    }

    /// <summary>Where it is seen, so that it flies off from there.</summary>
    static Vector2 Above(LaneCollectable it, float height) => it.Object.WorldPosition + new Vector2(0, height * LaneRun.Pixel);

    /// <summary>One is on its way at a time.</summary>
    void SendDanger()
    {
        if (m_hasActiveObstacle) return;
        m_hasActiveObstacle = true;
        LaneController lane = lanes.GetRandomItem();
        SceneObject it = dangers.GetRandomItem().Copy(things, Place(lane, Ahead));
        it.Add(new LaneObstacle { Lane = lane.Number, OnRelease = () => m_hasActiveObstacle = false });
        lane.Take(it);
    }

    /// <summary>
    /// Never one that was found, never behind a danger, and never where the rider is anyway: so all five can always be reached, and
    /// it isn't luck that wins.
    /// </summary>
    void SendLetter()
    {
        if ((m_objectiveSpawnTime -= Time.Delta) > 0) return;
        m_objectiveSpawnTime = ObjectiveSpawnDelay;
        LaneController lane = lanes.Where(lane => lane != m_player.Lane && IsFree(lane)).ToList().GetRandomItem();
        Template letter = letters.Where((_, i) => !collected.Contains(i + 1)).ToList().GetRandomItem();
        lane.Take(letter.Copy(things, Place(lane, LaneRun.Edge)));
        lane.Stars.Hold(1);
    }

    static bool IsFree(LaneController lane) =>
        !Scenes.FindAll<LaneObstacle>().Any(it => it.Lane == lane.Number && MathF.Abs(it.Object.WorldPosition.X - Place(lane, LaneRun.Edge).X) < Apart);

    static Vector2 Place(LaneController lane, float x) => new(Camera.Position.X + x, lane.Foot);

    Template Danger(Picture picture) => new(() => new SceneObject("Danger", tag: LaneObstacle.Tag)
    {
        new BoxCollider(new Vector2(picture.Bounds.Width * LaneRun.Pixel * 0.7f, 0.5f)) { IsSolid = false },
        new WhenTouched(Crash) { Goes = true },
        new SceneObject("Look", scale: LaneRun.Pixel)
        {
            new Image(picture), DangerSign.Over(LaneRun.SignHeight(picture), hero: () => m_player.Object.WorldPosition.X),
        },
    });

    void Crash()
    {
        if (State != GameState.Running) return;
        m_player.Crash();
        m_hudManager.Show(m_player.life);
    }
}
