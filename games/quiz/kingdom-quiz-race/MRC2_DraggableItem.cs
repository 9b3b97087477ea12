using Kelmo.Games.MaiorDoReino2.Events;

namespace Kelmo.Games.MaiorDoReino2;

/// <summary>The child's token: tells when it is taken and let go, and which answer it is over. Whoever taps an answer sends it there.</summary>
sealed class MRC2_DraggableItem(EventDispatcher events, DragPiece piece, IReadOnlyList<MRC2_AnswerHolder> answers) : Component
{
    bool isDragged;

    /// <summary>It is over an answer.</summary>
    public bool m_hovering { get; private set; }

    public DragPiece Piece => piece;

    public void SendTo(MRC2_AnswerHolder answer)
    {
        DropPlace place = answer.Object.Get<DropPlace>();
        answer.Say();
        if (piece.IsHeld || piece.Place == place) return;
        events.Emit(new DragBegin(this));
        piece.PutInto(place);
    }

    protected override void OnCreated()
    {
        piece.onPick = () =>
        {
            isDragged = true;
            events.Emit(new DragBegin(this));
        };
        piece.onTaken = End;
        events.Subscribe<BeginHoveringAnswer>(_ => m_hovering = true);
        events.Subscribe<EndHoveringAnswer>(_ => m_hovering = false);
        events.Subscribe<QuestionStart>(_ => piece.GoHome());
    }

    protected override void OnFrame()
    {
        if (isDragged && !piece.IsHeld) End();                        // beside every answer, or a pause has come
        DropPlace? over = piece.Over;
        foreach (MRC2_AnswerHolder left in answers.Where(answer => answer.Object != over?.Object)) left.Hover(false);
        over?.Object.Get<MRC2_AnswerHolder>().Hover(true);
    }

    void End()
    {
        isDragged = false;
        events.Emit(new DragEnd(this));
        piece.Place?.Object.Get<MRC2_AnswerHolder>().Take(Object);
    }
}
