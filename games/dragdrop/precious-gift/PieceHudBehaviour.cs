namespace Kelmo.Games.PreciosoPresente;

/// <summary>A stock of equal pieces, with their number. What becomes of a piece is for the bar to say.</summary>
public sealed class PieceHudBehaviour(Template piece, int howMany) : PieceStock(piece, howMany)
{
    public required Label m_howManyText;

    Action<PieceHudBehaviour>? m_onClickCallback;

    public void Initialize(Action<PieceHudBehaviour> callback)
    {
        m_onClickCallback = callback;
        OnChange = UpdateHowManyText;
        UpdateHowManyText();
    }

    public void UpdateHowManyText() => m_howManyText.Text = $"{Left}/{Count}";

    protected override void Give(Pointer pointer) => m_onClickCallback?.Invoke(this);
}
