namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>Knows the story, and blows one puff after the other away.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => TJ2_QuestionController.Found is { Mistakes: > 0 };

    public void Play(IHand hand)
    {
        if (TJ2_QuestionController.Found is not TJ2_QuestionController asks) return;
        SceneObject? next = asks.IsHubOpen ? Scenes.FindAll<TJ2_PieceScript>().FirstOrDefault()?.Object : asks.Hud.IsOpen ? asks.Hud.Right : null;
        if (next is not null && hand.CanTap(next)) hand.Tap(next);
    }
}
