namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>Jumps onto the called colour, and onto the letter if there is one.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<PSP2_GameManager>() is { imAtTutorial: false } game && (game.lifes < 3 || game.IsOver);

    public void Play(IHand hand)
    {
        if (hand.Scene != "Game") return;
        PSP2_BoxesManager boxes = hand.Find<PSP2_BoxesManager>();
        SignedColour? called = hand.Find<PSP2_ColorPicker>().currentRightColor;
        Lane[] right = [.. Board.Lanes.Where(lane => !boxes.Next(lane).HaveObstacle() && boxes.Next(lane).GetCurrentColor() == called)];
        if (right.Length == 0) return;
        JumpButton button = hand.Find<PSP2_GameManager>().jumpButtons[(int)right.MaxBy(lane => boxes.Next(lane).HaveLetter())];
        if (button.Interactable) hand.Tap(button.Object);
    }
}
