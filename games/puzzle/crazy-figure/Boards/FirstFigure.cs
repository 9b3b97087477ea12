namespace Kelmo.Games.FiguraMaluca;

/// <summary>The one example, in the game itself: a hand goes to each row that shows a block of the toy that is sought, and presses there.</summary>
sealed class FirstFigure : SceneObject
{
    /// <summary>Beside the block, which has to be seen.</summary>
    static readonly Vector2 aside = new(96, -16);

    public FirstFigure(Board board) : base("First figure", order: 5)
    {
        bool Suits(Row row) => row is { IsStopped: false, IsSettled: true } && row.Shown == board.Sought;
        Row? Next() => board.Rows.FirstOrDefault(Suits) ?? board.Rows.FirstOrDefault(row => !row.IsStopped);
        var hand = new SceneObject("Hand", active: false) { new PointingHand(default(Vector2)) { PressesWhile = () => Next() is Row row && Suits(row) } };
        Add(hand);
        Add(new EachFrame(() =>
        {
            hand.Active = board.ShowsHow && Next() is not null;
            if (Next() is Row next) Position = next.Position + aside;
        }));
    }
}
