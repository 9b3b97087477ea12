using System.Globalization;

namespace Kelmo.Games.GiraGira;

/// <summary>Leads through the show: moves the curtains, brings each turn onto the stage and takes it away, counts turns and hearts.</summary>
public sealed class GameManager : SingletonBehaviour<GameManager>
{
    public const string MainScene = "GIRAGIRA_01_MainMenu";

    const string CLASS_MINIGAME_FORMAT = "GIRAGIRA_{0:00}_Level_{1:00}";
    const int TurnsInShow = 6;

    /// <summary>A little under that of other games, for the crowd.</summary>
    const float MusicVolume = 0.35f;

    /// <summary>Where the middle of a curtain is, from that of the stage.</summary>
    const float Closed = 480, Open = 1440;

    public required LifeController m_lifeController;
    public required SceneObject m_mainLevelCanvas, m_mainMenuCanvas, m_leftDoor, m_rightDor, m_pause, m_lost;
    public required MessageBox m_textModal;
    public required Spectators m_friends;
    public required Button buttonSpin;
    public required AudioClip m_music;

    readonly AudioClip m_doorsOpenClip = Sounds.Effect("whoosh"), m_doorsCloseClip = Sounds.Effect("whoosh"), m_crowdClip = Sounds.Effect("cheer");
    readonly Template m_checkImage = new(() => new Prop(Pictures.Tick, at: (0, 210), name: "Tick"));

    SceneObject? turn;
    bool m_changing;
    int m_gameCompleted;

    /// <summary>From the moment a field is chosen until its turn has been counted.</summary>
    public bool IsAnyGameRunning { get; private set; }

    /// <summary>Something was wrong in this show.</summary>
    public bool HasErred { get; set; }

    /// <summary>The title leaves behind the closed curtains, and the wheel comes.</summary>
    public void ChangeScene()
    {
        if (m_changing) return;
        m_changing = true;
        CloseDoors(() =>
        {
            m_mainLevelCanvas.Active = m_pause.Active = true;
            m_mainMenuCanvas.Active = false;
            OpenDoors();
        });
    }

    /// <summary>The wheel has stopped: what belongs to this field is played.</summary>
    public void SetSelectedGame(MiniGameSlot selected)
    {
        IsAnyGameRunning = true;
        string name = string.Format(CultureInfo.InvariantCulture, CLASS_MINIGAME_FORMAT, (int)AppController.SELECTED_WEEK, (int)selected.MiniGame);
        SceneObject next = selected.Turn(name);
        Scenes.PaintAhead(next);
        m_textModal.Example = selected.Example();
        CloseDoors(() =>
        {
            m_mainLevelCanvas.Active = false;
            Scenes.Active.Add(turn = next);
            OpenDoors();
        });
    }

    public void ShowTextMessage(string message, Action? onClick) => m_textModal.Show(message, onClick);

    /// <summary>A turn was won: a large tick, and friends cheer.</summary>
    public void ShowCheckMessage(Action oncheckCompleted)
    {
        buttonSpin.Interactable = true;
        SceneObject tick = m_checkImage.Copy(m_textModal.Parent);
        tick.Alpha = 0;
        m_crowdClip.Play();
        m_friends.Cheer();
        tick.FadeTo(1, 1).Then(() => tick.FadeTo(0, 1).Then(() =>
        {
            oncheckCompleted();
            tick.Destroy();
        }));
    }

    /// <summary>Ends a turn that was won.</summary>
    public void UnLoadGameScene(string game) => TakeAway(game, CountTurn);

    /// <summary>Ends a turn that was lost, after its last words.</summary>
    public void LoseOneLife(string finalText, string gameSceneName)
    {
        HasErred = true;
        if (finalText == "") MoveToNext(gameSceneName);
        else ShowTextMessage(finalText, () => MoveToNext(gameSceneName));
    }

    public void MoveToNext(string gameSceneName)
    {
        buttonSpin.Interactable = true;
        TakeAway(gameSceneName, () => m_lifeController.LoseAlife(isAlive =>
        {
            if (isAlive) CountTurn();
            else EndBadly();
        }));
    }

    public void OnPauseButtonClicked() => PauseModalController.Show(MainScene, MainScene, () => { });

    public void OpenDoors(Action? callback = null) => MoveDoors(Open, m_doorsOpenClip, callback);

    public void CloseDoors(Action? callback = null) => MoveDoors(Closed, m_doorsCloseClip, callback);

    protected override void OnCreated() => AudioController.Instance.Play(m_music, AudioController.SoundType.Music, MusicVolume);

    protected override void OnEnabled()
    {
        World.Current.Scenes.SceneLoaded -= GoWithShow;
        World.Current.Scenes.SceneLoaded += GoWithShow;
    }

    /// <summary>The hearts are only seen beside the wheel.</summary>
    protected override void OnPhysicsStep()
    {
        if (m_lifeController.Alive()) m_lifeController.Object.Active = !IsAnyGameRunning;
    }

    void GoWithShow(Scene scene, bool added)
    {
        if (scene.Name is "GameSelection" or "ThemeSelection" or MainScene) Object.Destroy();
    }

    void MoveDoors(float x, AudioClip sound, Action? then)
    {
        sound.Play();
        m_rightDor.SlideTo(new Vector2(x, 0), 1);
        m_leftDoor.SlideTo(new Vector2(-x, 0), 1).Then(() => then?.Invoke());
    }

    /// <summary>Behind closed curtains.</summary>
    void TakeAway(string game, Action then) => CloseDoors(() =>
    {
        if (turn?.Name == game) turn.Destroy();
        m_mainLevelCanvas.Active = true;
        OpenDoors(then);
    });

    void CountTurn()
    {
        IsAnyGameRunning = false;
        ValidateGameProgress();
    }

    void ValidateGameProgress()
    {
        if (++m_gameCompleted < TurnsInShow) return;
        AppGradeManager.SaveInteraction();
        CongratulationsController.Show("GameSelection");
    }

    void EndBadly()
    {
        GenericAudioHolder.Instance.PlayRandomWrongAudio();
        CloseDoors(() => m_lost.Active = true);
    }
}
