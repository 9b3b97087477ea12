namespace Kelmo.Games.NascimentoDeMoises1;

/// <summary>Runs beside the basket, and jumps in good time.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float Early = 0.65f;

    public void Play(IHand hand)
    {
        if (hand.Scene != MosesBasket.Gameplay) return;
        hand.Keep(Key.Right);
        if (Lookout.Jump < Early) hand.Press(Key.Space);
    }
}
