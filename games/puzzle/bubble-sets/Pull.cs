namespace Kelmo.Games.SauloJesus1;

/// <summary>The three bubbles follow a finger up and down the wall, and the arrow keys.</summary>
sealed class Pull(BubblePileBoard board) : Component
{
    /// <summary>Where the finger was last, until they are there.</summary>
    int? row;

    protected override void OnFrame()
    {
        if (Input.Pressed(Key.Up)) board.MoveControlledSetY(-1);
        if (Input.Pressed(Key.Down)) board.MoveControlledSetY(1);
        Pointer finger = Input.Pointer;
        if (finger.IsDown && !finger.IsOverInterface) row = board.grid.GetNearGridIndex(finger.Position).Y;
        if (row is not int goal || !board.IsReady) return;
        int way = Math.Sign(goal - board.Row);
        if (way != 0 && board.HasRoom(way)) board.MoveControlledSetY(way);
        else row = null;
    }
}
