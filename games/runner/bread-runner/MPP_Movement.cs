namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>The button that comes after a fall: Kiro runs on.</summary>
public sealed class MPP_Movement(MPP_KiroController kiro) : Component
{
    public void MoveDireita()
    {
        if (MPP_GameManager.Instance.verifyDead()) return;
        Object.Active = false;
        kiro.setMoving(true);
    }
}
