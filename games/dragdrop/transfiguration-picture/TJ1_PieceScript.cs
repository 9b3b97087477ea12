namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>A loose piece of glass: small in the hands of a friend, in its full size in those of the child.</summary>
public sealed class TJ1_PieceScript(int index) : Component
{
    public const float m_oldScale = 0.65f;

    /// <summary>It must lie nearer to its own place than to the next one.</summary>
    const float Reach = 56;

    readonly AudioClip picked = Sounds.Effect("pick-up");

    DragPiece piece = null!;

    /// <summary>The slot it belongs to.</summary>
    public int m_index { get; } = index;

    /// <summary>What makes it move; beside this on the same object.</summary>
    public static DragPiece Hand(IReadOnlyList<SceneObject> slots) => new()
    {
        targets = slots, size = 1 / m_oldScale, reach = Reach, takenSound = null, refusedSound = null,
        runs = () => TJ1_GameController.Found is { IsPlaying: true },
    };

    protected override void OnCreated()
    {
        piece = Get<DragPiece>();
        piece.pickSound = picked;
        piece.onPick = () => piece.pickSound = null;                  // heard once; a child who tries and tries hears only what came of it
        piece.onMissed = () =>
        {
            if (Vector2.Distance(Object.Position, piece.Home) < DragPiece.OnlyTapped) piece.pickSound = picked;
            else TJ1_GameController.instance.PlayErrorSound();
        };
        piece.onRefused = () => TJ1_GameController.instance.PlayErrorSound();
        piece.onTaken = () => piece.Place!.Object.Get<TJ1_SlotScript>().Dock(Object);
    }
}
