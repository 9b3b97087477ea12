namespace Kelmo.Games.GiraGira;

/// <summary>Letters go to their places until the word is whole. A wrong one costs nothing.</summary>
public class MiniGameLigueAsLetras : MiniGameBase
{
    public required DragDropController m_dragDropController;
    public required int TotalPoints;

    int m_currentPoints;

    public void OnItemDropped(bool correct, Vector2 position)
    {
        if (!correct) SpawnError(position);
        else if (++m_currentPoints == TotalPoints) VictoryRoutine();
        else m_successAudio.Play();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_dragDropController.OnItemDropped = OnItemDropped;
    }
}

/// <summary>The pictures of a story go to their numbers. A wrong place costs nothing.</summary>
public sealed class MiniGameSequencia : MiniGameLigueAsLetras;

/// <summary>One of several pictures is brought to the empty place, and that decides the turn.</summary>
public class MiniGameQualAImagem : MiniGameBase
{
    public required DragDropControllerTwo dragDropControllerTwo;

    public void OnItemDropped(bool success, Vector2 position)
    {
        if (!IsPlaying) return;
        if (success) VictoryRoutine();
        else LoseAt(position, right: Scenes.FindAll<DragPiece>().First(piece => piece.Goal is not null).Object);
    }

    protected override void OnFirstFrame()
    {
        dragDropControllerTwo.OnItemDropped = OnItemDropped;
        base.OnFirstFrame();
    }
}

/// <summary>One of several pictures is brought to its dark shape, and that decides the turn.</summary>
public sealed class MiniGameQualEncaixa : MiniGameQualAImagem;
