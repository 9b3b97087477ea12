namespace Kelmo.Games.TorreDeBabel1;

/// <summary>
/// The piece that falls. The buttons move it, turn it and drop it faster. When it can't fall any further it stays where
/// it is and loses this component: then its stones are part of the tower.
/// </summary>
public sealed class TB_Group : Component
{
    /// <summary>A stone that comes to rest this high touches the clouds.</summary>
    public const float LossLine = 14;

    const int FramesForEachRow = 3;

    public float lastFall;
    public int frames;
    public bool goDown, canCallGoDown;

    /// <summary>Which of the two ways to come to rest may still ask for the next piece.</summary>
    public bool spawnAnotherGoDown, spawnAnotherNormal;

    public required Template myShadow;
    public SceneObject? instantiateObject;
    public TB_GameManager gameManager = null!;
    public TB_SoundManager soundManager = null!;
    public TB_Grid grid = null!;

    IEnumerable<SceneObject> Stones => Object.Children.Where(stone => stone.Tag == BrickShape.Tag);

    TB_ShadowGroup? Shadow => instantiateObject.Alive() ? instantiateObject.Get<TB_ShadowGroup>() : null;

    public void MoveLeft() => MoveAside(-1);

    public void MoveRight() => MoveAside(1);

    public void RotateGroup()
    {
        if (!this.Alive()) return;
        Turn(-90);
        if (!isValidGroupPos()) { Turn(90); return; }
        if (Shadow is TB_ShadowGroup shadow)
        {
            shadow.canRotate = true;
            shadow.ShadowRotate();
        }
        soundManager.groupMovement.Play();
        updateGrid();
    }

    public void MoveDownBegin() => goDown |= canCallGoDown;

    public void MoveDownEnd() => goDown = false;

    public bool isValidGroupPos() => Stones.Select(stone => TB_Grid.roundVec2(stone.WorldPosition))
        .All(cell => grid.insideBorder(cell) && (grid.At(cell) is not SceneObject other || other.Parent == Object));

    public void updateGrid() => grid.Register(Object, Stones);

    public bool PlayerLostGame() => Object.Children.Any(stone => MathF.Round(stone.WorldPosition.Y, 3) >= LossLine);

    public void PlaySoundWhenFit() => soundManager.encaixouSound.Play();

    protected override void OnFirstFrame()
    {
        canCallGoDown = true;
        grid = Scenes.Find<TB_Grid>()!;
        gameManager = Scenes.Find<TB_GameManager>()!;
        soundManager = Scenes.Find<TB_SoundManager>()!;
        gameManager.SetCurrentGroup(this);
        foreach (Stone stone in Stones.OfType<Stone>()) stone.AnswerTouch();
        instantiateObject = myShadow.Copy(Object.Parent, Object.WorldPosition - new Vector2(0, 2));
        instantiateObject.Get<TB_ShadowGroup>().myGroup = this;
        spawnAnotherGoDown = spawnAnotherNormal = true;
    }

    /// <summary>A held button drops the piece at its own pace, beside the timed fall, but not while the game is paused.</summary>
    protected override void OnFrame()
    {
        if (Time.Scale == 0) return;
        frames++;
        if (goDown && frames % FramesForEachRow == 0 && !FallOneRow())
        {
            canCallGoDown = goDown = false;
            ComeToRest(ref spawnAnotherGoDown, ref spawnAnotherNormal);
        }
        if (Time.Now - lastFall < gameManager.SecondsForRow || gameManager.gameIsOver || gameManager.Hangs(Object)) return;
        if (!FallOneRow()) ComeToRest(ref spawnAnotherNormal, ref spawnAnotherGoDown);
        lastFall = (float)Time.Now;
    }

    void MoveAside(int columns)
    {
        if (!this.Alive()) return;
        Object.X += columns;
        if (!isValidGroupPos())
        {
            PlaySoundWhenFit();
            Object.X -= columns;
            return;
        }
        Shadow?.MoveShadow();
        soundManager.groupMovement.Play();
        updateGrid();
    }

    void Turn(float degrees) => TurnUpright(Object, degrees);

    /// <summary>The stones go round, but each stays upright: their light comes from the upper left, as everywhere.</summary>
    internal static void TurnUpright(SceneObject piece, float degrees)
    {
        piece.Angle = (piece.Angle + degrees) % 360;
        foreach (SceneObject stone in piece.Children) stone.Angle = -piece.Angle;
    }

    bool FallOneRow()
    {
        Object.Y--;
        if (isValidGroupPos())
        {
            updateGrid();
            return true;
        }
        Object.Y++;
        return false;
    }

    void ComeToRest(ref bool mayAsk, ref bool otherMayAsk)
    {
        if (PlayerLostGame())
        {
            gameManager.YouLoseGame();
            instantiateObject?.Destroy();
            return;
        }
        PlaySoundWhenFit();
        foreach (Stone stone in Stones.OfType<Stone>()) stone.Squash();
        grid.deleteFullRows();
        gameManager.uiManager.SetRemainLinhasText();
        if (mayAsk)
        {
            otherMayAsk = false;
            gameManager.mySpawner.spawnNext();
        }
        instantiateObject?.Destroy();
        Object.Remove(this);
    }
}
