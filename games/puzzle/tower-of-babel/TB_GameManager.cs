namespace Kelmo.Games.TorreDeBabel1;

/// <summary>Leads through the <see cref="Levels"/>: how many rows are full, how fast the bricks fall, and how it ends.</summary>
public sealed class TB_GameManager : Component
{
    /// <summary>In this row, well in sight, a piece hangs until the child's first move.</summary>
    const float Hanging = 6;

    /// <summary>Seconds for a row on a storey that was lost: so there is time for all that a hand shows.</summary>
    const float Slow = 4.4f;

    readonly FirstMove move;

    public TB_GameManager() => move = new(() => IsPlaying);

    public int currentLevel = 1;
    public int linhasCount, linhasCountToGet;

    /// <summary>Seconds in which a piece falls by one row.</summary>
    public float blockSpeed;

    public bool gameIsOver;

    public required Button buttonLeft, buttonRight, buttonRotate;
    public required HoldSignal buttonDown;
    public TB_Spawner mySpawner = null!;
    public TB_UIManager uiManager = null!;
    public TB_SoundManager soundManager = null!;
    public TB_Grid grid = null!;

    /// <summary>Bricks fall, and no panel lies over them.</summary>
    public bool IsPlaying => mySpawner.canProduce && !uiManager.preparePanel.Active && Time.Scale > 0;

    public float SecondsForRow => Led.HasLost ? Slow : blockSpeed;

    public bool Hangs(SceneObject piece) => !move.IsMade && piece.Y <= Hanging;

    /// <summary>From now on the buttons move this piece and no other.</summary>
    public void SetCurrentGroup(TB_Group piece)
    {
        buttonLeft.OnClick = piece.MoveLeft;
        buttonRight.OnClick = piece.MoveRight;
        buttonRotate.OnClick = piece.RotateGroup;
        buttonDown.OnDown = piece.MoveDownBegin;
        buttonDown.OnUp = piece.MoveDownEnd;
    }

    /// <summary>The bricks begin to fall.</summary>
    public void InitGame()
    {
        Led.Level = currentLevel - 1;                                 // who has lost begins with the first one again
        mySpawner.canProduce = true;
        mySpawner.Activate();
        uiManager.preparePanel.Restart("Out");
        if (currentLevel == 1) BegunRows.Lay(mySpawner, grid);
    }

    /// <summary>Makes the level ready whose number stands in <see cref="currentLevel"/> already.</summary>
    public void StartNextLevel()
    {
        Ask();
        uiManager.SetRemainLinhasText();
        if (currentLevel == 2) soundManager.PlayFase2Sound();
        else soundManager.PlayFase1e3Sound();
        ClearGrid();
        uiManager.SetLevelText();
        uiManager.SetThisLevelLinhasCount();
    }

    /// <summary>The level of that number begins: no row is full.</summary>
    void Ask()
    {
        linhasCount = 0;
        (linhasCountToGet, blockSpeed) = Levels.All[currentLevel - 1];
    }

    public void ClearGrid()
    {
        const int Rows = 20;                                          // more than can lie under the clouds
        for (int y = 0; y < Rows; y++) grid.deleteRow(y);
    }

    public void YouWinGame() => uiManager.finishGamePanel.Active = true;

    public void YouLoseGame()
    {
        Led.LosesAll();
        ClearGrid();
        soundManager.alcancouTopoSound.Play();
        gameIsOver = true;
        mySpawner.canProduce = false;
        uiManager.statePanel.Active = false;                          // nobody cheers over a fallen tower
        uiManager.stateCanvas.Active = true;
        uiManager.loseNivelPanel.Active = true;
    }

    protected override void OnCreated()
    {
        mySpawner = Scenes.Find<TB_Spawner>()!;
        soundManager = Scenes.Find<TB_SoundManager>()!;
        uiManager = Get<TB_UIManager>();
        grid = Scenes.Find<TB_Grid>()!;
        Ask();
        Object.Add(move);
    }
}
