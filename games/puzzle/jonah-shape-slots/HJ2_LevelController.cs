namespace Kelmo.Games.JonasFormas;

/// <summary>The market, the slots, and what becomes of a row of arrows that was confirmed.</summary>
sealed class HJ2_LevelController : Component
{
    public const int Hearts = 3, MarketCells = 6;

    public required HJ2_LevelSettings currentLevel;

    /// <summary>Has a cell for each piece.</summary>
    public required SceneObject marketDisplay;

    public required IReadOnlyList<SceneObject> piecesDisplay;

    public required HeartRow lifeDisplay;

    readonly AudioClip drawn = Sounds.Effect("page"), taken = Sounds.Effect("pop");

    public int life = Hearts;

    public static HJ2_LevelController instance => Scenes.Find<HJ2_LevelController>()!;

    public IEnumerable<Slot> Slots => piecesDisplay.Select(slot => slot.Get<Slot>());

    public IEnumerable<SceneObject> Market => marketDisplay.Children.SelectMany(cell => cell.Children);

    /// <summary>Pieces can be moved: no panel lies over them, and Jonah stands.</summary>
    public bool CanLay => HJ2_GameManager.instance.isPlaying && !HJ2_CharacterController.instance.isWalking;

    public bool IsFull => Slots.All(slot => slot.Piece is not null);

    /// <summary>Empty ones too.</summary>
    public IEnumerable<Slot> Wrong => Slots.Where(slot => slot.Piece is not Piece piece || !currentLevel.Fits(piece, slot.Number));

    /// <summary>Something in the market belongs into a slot that is empty or wrongly filled, if there is one.</summary>
    public bool MarketHelps => !Wrong.Any() || Solver.Next(this, Wrong) is not null;

    /// <summary>Of the empty slots for which the market has something, the first on Jonah's way.</summary>
    public Slot? NextSlot => Solver.Next(this, Slots.Where(slot => slot.Piece is null))?.Slot;

    public void PieceClicked(SceneObject piece, Slot parent)
    {
        if (!CanLay || piece == parent.Held) return;
        parent.Lay(Build(piece.Get<HJ2_PiecesBehaviour>().Piece, isLaid: true));
    }

    /// <summary>Other pieces, as chance wants it.</summary>
    public void SwitchMarketPieces()
    {
        if (!CanLay) return;
        drawn.Play();
        FillMarket();
    }

    /// <summary>Takes the last piece out again.</summary>
    public void RestartPieces()
    {
        if (!CanLay || Slots.LastOrDefault(slot => slot.Piece is not null) is not Slot last) return;
        taken.Play();
        last.Clear();
    }

    /// <summary>The arrows were confirmed, and these are wrong.</summary>
    public void Judge(IReadOnlyCollection<Component> wrong)
    {
        if (wrong.Count == 0) return;
        lifeDisplay.Show(--life);
        if (life <= 0) HJ2_UIController.instance.LostGame();
    }

    protected override void OnFirstFrame() => FillMarket();

    void FillMarket()
    {
        List<Piece> pieces = [.. currentLevel.Pieces];
        foreach (SceneObject cell in marketDisplay.Children)
        {
            foreach (SceneObject old in cell.Children.ToArray()) old.Destroy();
            Piece piece = pieces.GetRandomItem();
            cell.Get<Image>().Picture = Pictures.Pile(piece);
            cell.Add(Build(piece));
        }
    }

    SceneObject Build(Piece piece, bool isLaid = false) => HJ2_PiecesBehaviour.Build(piece, piecesDisplay, () => CanLay, isLaid);
}
