namespace Kelmo.Games.OBomPastor1;

/// <summary>
/// For who has hit nobody when the second colour is called: a hand points at a wolf that has it, until the first hit, and again when
/// there was none for a while.
/// </summary>
sealed class ShownWolf : Component
{
    const float Patience = 20;

    WolfColor called;
    OBP1_Wolf? shown;
    double helpsFrom;
    int calls;

    static EventDispatcher Events => OBP1_GameManager.Instance.EventDispatcher;

    SceneObject Hand => Object.Children[0];

    protected override void OnCreated()
    {
        Events.Subscribe<OnWolfColorChanged>(call => (called, calls) = (call.Color, calls + 1));
        Events.Subscribe<OnWolfShow>(show => { if (Time.Now >= helpsFrom && calls > 1 && shown is null && show.Wolf.CurrentColor == called) PointAt(show.Wolf); });
        Events.Subscribe<OnWolfClicked>(_ => PointAt(null));
        Events.Subscribe<OnHitEvaluated>(hit => helpsFrom = hit.Correct ? Time.Now + Patience : helpsFrom);
    }

    protected override void OnFrame()
    {
        if (shown is not null && !shown.CanBeTapped) PointAt(null);
    }

    void PointAt(OBP1_Wolf? wolf)
    {
        shown = wolf;
        Hand.Active = wolf is not null;
        if (wolf is not null) Object.WorldPosition = wolf.Object.WorldPosition;
    }
}
