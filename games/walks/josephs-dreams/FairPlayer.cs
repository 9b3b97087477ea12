namespace Kelmo.Games.SonhosDeJose1;

/// <summary>Follows the stripe back from the tent to its start, and compares the pictures.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<VJ_GameManager>()?.HasErred ?? false;

    public void Play(IHand hand)
    {
        if (Scenes.Find<VJ_GameManager>() is not VJ_GameManager { shouldStartTimer: true } game) return;
        if (game.currentSeteErrosManager is VJ_SeteErrosManager pictures)
        {
            if (pictures.errors.FirstOrDefault(error => !error.IsFound && hand.CanTap(error.Object)) is VJ_ErrorManager next) hand.Tap(next.Object);
            return;
        }
        if (game.currentLabirintoManager is not VJ_LabirintoManager maze) return;
        var ways = new Ways(MazeLevel.ReadField(VJ_GameManager.currentLevel));
        Vector2 tent = Scenes.Find("Tent")!.WorldPosition;
        if (maze.currentKiro is SceneObject joseph)
        {
            // Somebody else may have chosen his stripe: then it ends at a thin cow.
            IEnumerable<Vector2> ends = Scenes.Objects().Where(it => it.Name == "Thin cow").Select(it => it.WorldPosition).Prepend(tent);
            ways.Walk(hand, joseph, ends.FirstOrDefault(end => ways.Find(joseph.WorldPosition, end).Count > 0, tent));
            return;
        }
        SceneObject? start = maze.allButtons.Select(button => button.Object).FirstOrDefault(it => ways.Find(it.WorldPosition, tent).Count > 0);
        if (start is not null && hand.CanTap(start)) hand.Tap(start);
    }
}
