namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>Jumps onto the called colour, and onto the letter if there is one.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<PSP2_GameManager>() is { imAtTutorial: false } game && (game.lifes < 3 || game.IsOver);

    public void Play(IHand hand)
    {
        if (hand.Scene != "Game" || hand.Find<PSP2_ColorPicker>().Right is not Lane right) return;
        JumpButton button = hand.Find<PSP2_GameManager>().jumpButtons[(int)right];
        if (button.Interactable) hand.Tap(button.Object);
    }
}
