namespace Kelmo.Games.OBomPastor1;

/// <summary>For who has hit nobody when the second colour is called: a hand points at a wolf that has it, until the first hit.</summary>
sealed class FirstWolf : Component
{
    WolfColor called;
    OBP1_Wolf? shown;
    bool isKnown;
    int calls;

    static EventDispatcher Events => OBP1_GameManager.Instance.EventDispatcher;

    SceneObject Hand => Object.Children[0];

    protected override void OnCreated()
    {
        Events.Subscribe<OnWolfColorChanged>(call => (called, calls) = (call.Color, calls + 1));
        Events.Subscribe<OnWolfShow>(show => { if (!isKnown && calls > 1 && shown is null && show.Wolf.CurrentColor == called) PointAt(show.Wolf); });
        Events.Subscribe<OnWolfClicked>(_ => PointAt(null));
        Events.Subscribe<OnHitEvaluated>(hit => isKnown |= hit.Correct);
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
