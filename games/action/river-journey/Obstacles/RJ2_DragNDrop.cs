namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>A stone of the bridge. It fits into the gap that has its number; from any other one it swings back.</summary>
public sealed class RJ2_DragNDrop : Component
{
    /// <summary>Until the stone lies firm: else the bridge would leave while it still slides into its gap.</summary>
    const float Settling = 0.3f;

    public int id;

    public bool moveAllowed = true;

    /// <summary>Lets a finger carry the stone, as long as Mary waits.</summary>
    public DragPiece Piece(SceneObject[] gaps) => new()
    {
        targets = gaps, onTaken = Settle, onRefused = () => RJ2_GameManager.HasErred = true,
        takenSound = Sounds.Effect("stone-drop"), runs = () => RJ2_ObstacleController.instance.Waits,
    };

    void Settle()
    {
        moveAllowed = false;
        RJ2_ObjectsID gap = Object.Get<DragPiece>().Place!.Object.Get<RJ2_ObjectsID>();
        Object.Later(Settling, () =>
        {
            gap.solved = true;
            RJ2_ObstacleController.instance.setMoving(true);
        });
    }
}
