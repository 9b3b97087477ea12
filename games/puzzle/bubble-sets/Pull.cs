namespace Kelmo.Games.SauloJesus1;

/// <summary>The three bubbles follow a finger up and down the wall, and the arrow keys. Who only taps them lets them fly: that is what small children do first.</summary>
sealed class Pull(BubblePileBoard board) : Component
{
    /// <summary>A finger that taps may slip so far.</summary>
    const float Slip = 26;

    /// <summary>Where the finger was last, until they are there.</summary>
    int? row;

    /// <summary>It came down on one of the three, and hasn't moved yet.</summary>
    bool isTap;

    protected override void OnFrame()
    {
        if (Input.Pressed(Key.Up)) board.MoveControlledSetY(-1);
        if (Input.Pressed(Key.Down)) board.MoveControlledSetY(1);
        Pointer finger = Input.Pointer;
        if (finger.WentDown) isTap = board.IsReady && !finger.IsOverInterface && board.controlledSet.actors.Any(bubble => Vector2.Distance(bubble.Object.WorldPosition, finger.Position) < Pictures.Cell * 0.7f);
        isTap &= Vector2.Distance(finger.ScreenPosition, finger.PressedAt) < Slip;
        if (isTap)
        {
            if (!finger.WentUp) return;
            isTap = false;
            board.LetGo();
        }
        if (finger.IsDown && !finger.IsOverInterface && finger.Position.X > Object.WorldPosition.X - Pictures.Cell) row = board.grid.GetNearGridIndex(finger.Position).Y;
        if (row is not int goal || !board.IsReady) return;
        int way = Math.Sign(goal - board.Row);
        if (way != 0 && board.HasRoom(way)) board.MoveControlledSetY(way);
        else row = null;
    }
}
