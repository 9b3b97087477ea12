namespace Kelmo.Games.FiguraMaluca;

/// <summary>The one example, in the game itself: a hand taps each row that shows a block of the toy that is sought. Over any other block it would be a lie.</summary>
sealed class FirstFigure : SceneObject
{
    /// <summary>Beside the block, which has to be seen.</summary>
    static readonly Vector2 aside = new(96, -16);

    public FirstFigure(Board board) : base("First figure", order: 5)
    {
        Row? Next() => board.Rows.FirstOrDefault(row => row is { IsStopped: false, IsSettled: true } && row.Shown == board.Sought);
        var hand = new SceneObject("Hand", active: false) { new PointingHand(default(Vector2)) };
        Add(hand);
        Add(new EachFrame(() =>
        {
            hand.Active = board.ShowsHow && Next() is not null;
            if (Next() is Row next) Position = next.Position + aside;
        }));
    }
}
