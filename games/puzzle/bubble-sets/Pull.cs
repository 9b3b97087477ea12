namespace Kelmo.Games.SauloJesus1;

/// <summary>The three bubbles follow a finger to the sides. Who only taps them lets them rise: that is what small children do first.</summary>
sealed class Pull(BubblePileBoard board) : Component
{
    /// <summary>A finger that taps may slip so far.</summary>
    const float Slip = 26;

    /// <summary>Where the finger was last, until they are there.</summary>
    int? column;

    /// <summary>It came down on one of the three, and hasn't moved yet.</summary>
    bool isTap;

    protected override void OnFrame()
    {
        Pointer finger = Input.Pointer;
        if (finger.WentDown) isTap = board.IsReady && !finger.IsOverInterface && IsOnBubble(finger);
        isTap &= Vector2.Distance(finger.ScreenPosition, finger.PressedAt) < Slip;
        if (isTap)
        {
            if (!finger.WentUp) return;
            isTap = false;
            board.LetGo();
        }
        if (finger.IsDown && !finger.IsOverInterface && board.grid.GetNearGridIndex(finger.Position).X is >= 0 and < BubblePileBoard.Columns and int under) column = under;
        if (column is not int goal || !board.IsReady) return;
        int way = Math.Sign(goal - board.Column);
        if (way != 0 && board.HasRoom(way)) board.MoveControlledSetX(way);
        else column = null;
    }

    bool IsOnBubble(Pointer finger) =>
        board.controlledSet.actors.Any(bubble => Vector2.Distance(bubble.Object.WorldPosition, finger.Position) < Pictures.Cell * 0.8f);
}
