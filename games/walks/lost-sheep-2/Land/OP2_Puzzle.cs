namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>
/// A yard with a box and a hole that bars the way to a plank. Who comes back to a yard that he left half solved finds it as at
/// first, and who asks for a new beginning stands again where he came in.
/// </summary>
public sealed class OP2_Puzzle : Component
{
    readonly OP2_GameManager game;
    readonly SceneObject shepherd;
    Vector2 m_initialPlayerPosition;
    bool isInside;

    public OP2_Puzzle(OP2_GameManager game, BoxYard yard, SceneObject shepherd)
    {
        (this.game, this.shepherd, Yard) = (game, shepherd, yard);
        yard.Stored = () => game.Dispatcher.Emit(new OnPuzzlePieceStored());
        yard.Solved = () =>
        {
            Led.Manages();                                            // the rest of the land he explores by himself
            EndPuzzle();
        };
        game.Dispatcher.Subscribe<OnPuzzleRestart>(_ =>
        {
            if (!isInside) return;
            yard.Again();
            shepherd.WorldPosition = m_initialPlayerPosition;
        });
    }

    public BoxYard Yard { get; }

    /// <summary>The shepherd works here now.</summary>
    public bool IsOpen => isInside;

    /// <summary>Here the view rests; the upper edge belongs to clock and planks.</summary>
    protected override void OnFirstFrame() => Object.WorldPosition = Yard.Middle + new Vector2(0, 0.6f);

    protected override void OnFrame()
    {
        bool isThere = Yard.Contains(shepherd.WorldPosition);
        if (isThere == isInside || Yard.IsSolved || !game.IsPlaying) return;
        if (isThere) Enter();
        else EndPuzzle();
    }

    void Enter()
    {
        isInside = true;
        m_initialPlayerPosition = shepherd.WorldPosition;
        if (Yard.IsTouched) Yard.Again();
        game.Dispatcher.Emit(new OnPuzzleEnter { Puzzle = this });
    }

    void EndPuzzle()
    {
        isInside = false;
        game.Dispatcher.Emit(new OnPuzzleExit { Puzzle = this });
    }
}
