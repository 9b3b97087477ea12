namespace Kelmo.Games.ParabolaTalentosKiro;

/// <summary>One part of the bouquet that is being made. It says at once whether it is the one that was wished for.</summary>
/// <param name="image">Beside it.</param>
/// <param name="isFlower">A wrong flower hangs its head.</param>
sealed class PTB_Code(PTB_GameController game, Image image, bool isFlower = false) : Component
{
    const float Droops = 0.5f;

    readonly AudioClip m_rightObj = Sounds.Effect("right"), m_wrongObj = Sounds.Effect("wrong");

    string m_code = "";
    Tween? droop;

    /// <summary>Told of each choice.</summary>
    public Action<bool> OnChecked { get; set; } = _ => { };

    public bool IsEmpty => m_code.Length == 0;

    public bool IsWrong { get; private set; }

    public string GetCode() => m_code;

    public void SetCode(string character)
    {
        m_code = character;
        Object.Active = true;
        Object.Parent!.Active = true;
        Object.PunchScale(new(0.2f), 0.35f);
    }

    public void SetImage(Picture p_sprite) => image.Picture = p_sprite;

    public void ResetCode()
    {
        droop?.Stop();                                                // else the next flower would hang its head too
        m_code = "";
        IsWrong = false;
        image.Picture = null;
        Object.Angle = 0;
        Object.Position = Vector2.Zero;
        Object.Active = false;
        Object.Parent!.Active = false;
    }

    public void CheckWrapper() => Check(game.GetWrapperCode());

    public void CheckLace() => Check(game.GetLaceCode());

    public void CheckMessage() => Check(game.GetMessageCode());

    /// <param name="place">From 0, counted from the left.</param>
    public void CheckFlower(int place) => Check(game.GetNumberedFlowerCode(place));

    void Check(string wanted)
    {
        IsWrong = m_code != wanted;
        (IsWrong ? m_wrongObj : m_rightObj).Play(0.7f);
        if (IsWrong && isFlower) droop = Object.Animate(Droops, t => (Object.Angle, Object.Y) = (100 * t, -26 * t), Ease.OutBack);
        OnChecked(!IsWrong);
    }
}
