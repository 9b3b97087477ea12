namespace Kelmo.Games.PreciosoPresente;

/// <summary>A stock of equal pieces, with their number. What becomes of a piece is for the bar to say.</summary>
public sealed class PieceHudBehaviour(Template piece, int howMany) : PieceStock(piece, howMany)
{
    public required Label m_howManyText;

    /// <summary>As many pictures as there were pieces: who can't read the number sees how many are left.</summary>
    public required SceneObject[] m_stock;

    Action<PieceHudBehaviour>? m_onClickCallback;

    public void Initialize(Action<PieceHudBehaviour> callback)
    {
        m_onClickCallback = callback;
        OnChange = UpdateHowManyText;
        UpdateHowManyText();
    }

    public void UpdateHowManyText()
    {
        m_howManyText.Text = $"{Left}/{Count}";
        for (int i = 0; i < m_stock.Length; i++) m_stock[i].Active = i < Left;
    }

    protected override void Give(Pointer pointer) => m_onClickCallback?.Invoke(this);
}
