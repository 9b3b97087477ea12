namespace Kelmo.Games.QuemDisse;

/// <summary>Somebody at a window, who can be tapped.</summary>
public sealed class JDP_Character : Component, IClickable
{
    /// <summary>The number in the lists of pictures and speakers.</summary>
    public required int ID;

    public void clicked() => JDP_UIController.Instance.checkAnswer(ID, Object);

    void IClickable.OnClick(Pointer pointer) => clicked();
}
