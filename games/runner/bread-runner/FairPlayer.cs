namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>Jumps in good time, and runs on after a fall.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (Scenes.Find<MPP_KiroController>() is not { } kiro || !MPP_GameManager.Instance.verifyGame()) return;
        if (kiro.botao.IsActive) hand.Press(Key.Right);
        else if (!kiro.isJumping && Lookout.IsRight) hand.Press(Key.Space);
    }
}
