namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>Brings the right colours, stirs them, and walks to the right door.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<CVV2_GameManager>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<CVV2_LevelController>() is { Waits: true } vat)
        {
            if (vat.NextDrop is SceneObject drop) hand.Drag(drop, Scenes.Find("Vat")!);
            else hand.Tap("Mix");
        }
        else if (Scenes.Find<CVV2_LabirinthQuestionsController>() is { IsPlaying: true } maze) maze.WalkOn(hand);
    }
}
