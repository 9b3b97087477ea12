namespace Kelmo.Games.TesouroCeu;

/// <summary>A piece of the picture, by its number in it.</summary>
public sealed class PuzzlePiece : Component
{
    public int PieceID;
}

/// <summary>
/// The picture lies there whole for a moment. Then it falls apart, and the pieces wait beside it, in another order each time.
/// </summary>
public sealed class PuzzlePiecesController : Component
{
    /// <summary>Seconds for which the picture is whole.</summary>
    public const float Seen = 1.6f;

    const float FlySeconds = 0.7f, Between = 0.05f;

    /// <summary>So much of its cell on the cloud a piece fills.</summary>
    const float Filling = 0.88f;

    public required SceneObject[] pieces, places;

    /// <summary>Where the pieces wait.</summary>
    public required Area tray;

    /// <summary>Told of each piece that has found its place.</summary>
    public Action? OnDropCorrectPieceCallback;

    /// <summary>A piece was let go where it doesn't belong.</summary>
    public bool HasErred { get; private set; }

    readonly AudioClip apart = Sounds.Effect("whoosh");
    readonly Template stars = Bursts.Stars(), puffs = Bursts.Of(9, 190, scale: 1, Pictures.Puff);

    SkiaSharp.SKRect Place => places[0].Get<TapArea>().Bounds;

    /// <summary>Shows the picture, then hands out its pieces.</summary>
    public void Initialize()
    {
        foreach (SceneObject piece in pieces) piece.Add(Draggable(piece));
        Object.Later(Seen, SpawnPieces);
    }

    public void SpawnPieces()
    {
        apart.Play(0.5f);
        int side = (int)MathF.Sqrt(pieces.Length);
        Vector2 cell = tray.Size / side;
        float scale = Filling * MathF.Min(cell.X / Place.Width, cell.Y / Place.Height);
        Vector2 PlaceOf(int i) => tray.Middle + new Vector2(i % side - (side - 1) / 2f, (side - 1) / 2f - i / side) * cell;
        List<Vector2> spawnPoints = [.. Enumerable.Range(0, pieces.Length).Select(PlaceOf)];
        spawnPoints.Shuffle();
        for (int i = 0; i < pieces.Length; i++)
        {
            pieces[i].ScaleTo(scale, FlySeconds, Ease.InOutSine).After(i * Between);
            pieces[i].SlideTo(spawnPoints[i], FlySeconds, Ease.InOutSine).After(i * Between);
        }
        Object.Later(FlySeconds + pieces.Length * Between, () =>
        {
            foreach (DragPiece piece in pieces.Select(it => it.Get<DragPiece>())) (piece.size, piece.canClick) = (1 / scale, true);
        });
    }

    /// <summary>Beside every place is as wrong as on another one's: the piece goes back to where it lay.</summary>
    DragPiece Draggable(SceneObject piece) => new()
    {
        targets = places, canClick = false, missIsWrong = true, reach = Place.Height * 0.45f,
        onRefused = () =>
        {
            HasErred = true;
            puffs.Copy(at: piece.WorldPosition);
        },
        onTaken = () =>
        {
            piece.Index = 0;                                          // under those that are still looking for their place
            stars.Copy(at: piece.WorldPosition);
            OnDropCorrectPieceCallback?.Invoke();
        },
    };
}
