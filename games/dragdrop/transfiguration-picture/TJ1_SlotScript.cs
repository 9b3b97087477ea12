namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>A place in the window. Its own pane appears when the right piece has come.</summary>
public sealed class TJ1_SlotScript(int index) : Component
{
    /// <summary>Until a piece that was let go beside its place has slipped into it.</summary>
    const float SlipSeconds = 0.13f;

    readonly AudioClip fits = Sounds.Effect("fits");

    /// <summary>What appears in the window: of these, the one with the slot's number.</summary>
    public required SceneObject[] m_answeredPiece;

    /// <summary>Light comes in.</summary>
    public required Action OnLit { get; init; }

    public int GetIndex() => index;

    public void SetFilled()
    {
        fits.Play();
        foreach (SceneObject pane in m_answeredPiece.Where(pane => pane.Name == $"Piece {index}")) pane.Active = true;
        OnLit();
    }

    public void Dock(SceneObject piece)
    {
        TJ1_GameController.instance.DockPiece();
        Object.Later(SlipSeconds, () =>
        {
            piece.Active = false;
            SetFilled();
        });
    }
}
