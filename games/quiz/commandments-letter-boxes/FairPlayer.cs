namespace Kelmo.Games.DoisFundamentos2;

/// <summary>Brings each letter to its box, then has the word judged.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<DF2_GameManager>() is { HasErred: true } || Led.HasLost;

    public void Play(IHand hand)
    {
        if (Scenes.Find<DF2_GameManager>() is not { IsPlaying: true } game) return;
        if (game.WrongBoxes.FirstOrDefault() is DropPlace box) hand.Drag(Scenes.Find($"Stock {box.Object.Name[^1]}")!, box.Object);
        else if (hand.CanTap("Press")) hand.Tap("Press");
    }
}
