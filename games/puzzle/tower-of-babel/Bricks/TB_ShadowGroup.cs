namespace Kelmo.Games.TorreDeBabel1;

/// <summary>Sinks ahead of its piece and shows where it will land.</summary>
public sealed class TB_ShadowGroup : Component
{
    public TB_Group? myGroup;
    public List<SceneObject> childrenImages = [];
    public bool canRotate;
    public TB_Grid grid = null!;
    public TB_GameManager gameManager = null!;

    public void MoveShadow() => Object.Position = myGroup!.Object.Position;

    public void ShadowRotate()
    {
        if (!canRotate) return;
        canRotate = false;
        TB_Group.TurnUpright(Object, -90);
        MoveShadow();
        if (isValidGroupPos()) return;
        TB_Group.TurnUpright(Object, 90);
        TurnOnImages();
    }

    /// <summary>The falling piece itself is never in the way, only what lies on the tower.</summary>
    public bool isValidGroupPos() => Object.Children.Select(stone => TB_Grid.roundVec2(stone.WorldPosition))
        .All(cell => grid.insideBorder(cell) && !IsTaken(cell));

    public void TurnOnImages() => Show(true);

    public void TurnOffImages() => Show(false);

    protected override void OnCreated()
    {
        grid = Scenes.Find<TB_Grid>()!;
        gameManager = Scenes.Find<TB_GameManager>()!;
        childrenImages = [.. Object.Children];
        TurnOffImages();
    }

    protected override void OnFrame()
    {
        if (!myGroup.Alive()) return;
        Object.Y--;
        if (isValidGroupPos()) return;
        Object.Y++;
        TurnOnImages();
    }

    bool IsTaken(Vector2 cell) => grid.IsBuilt(cell) && Object.Y < myGroup!.Object.Y && !gameManager.gameIsOver;

    void Show(bool shown)
    {
        foreach (SceneObject stone in childrenImages) stone.Active = shown;
    }
}
