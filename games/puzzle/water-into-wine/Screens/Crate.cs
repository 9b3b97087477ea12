namespace TransformaAguaEmVinho;

/// <summary>Pipes of one kind, and below them the button that turns the next one.</summary>
sealed class Crate : SceneObject
{
    /// <summary>So far from its middle a pipe still lies in it.</summary>
    public const float Room = 100;

    const float TurnRadius = 54;

    /// <param name="hand">Where pipes come that are taken out.</param>
    public Crate(PieceType kind, Place at, SceneObject hand, Func<Crate, SceneObject> pipe) : base($"Crate {kind}", at)
    {
        var count = new Label("", Plate.Style);
        var turn = new SceneObject("Turn", at: (0, -126)) { new RoundButton(Icon.Turn, Apricot, Turn, radius: TurnRadius) { Sound = null } };
        Stock = new(kind, new Template(() => pipe(this)), hand)
        {
            m_pieceToRotate = new Pipe(AV_PuzzlePiece.OpenSidesOf(kind), Pictures.Copper, scale: 0.72f), TurnButton = turn,
        };
        Stock.OnChange = () => count.Text = $"{Stock.Left}";
        Add(new Image(Pictures.Crate) { Touchable = true });
        Add(Stock);
        Add([Stock.m_pieceToRotate, new SceneObject("Count", at: (54, 68)) { new Image(Pictures.Tag), count }, turn]);
    }

    public AV_PieceHudBehaviour Stock { get; }

    void Turn() => Stock.OnRotatePieceClicked();
}
