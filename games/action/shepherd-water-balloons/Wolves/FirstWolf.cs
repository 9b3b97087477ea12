namespace Kelmo.Games.OBomPastor1;

/// <summary>Points at a wolf of the called color until the child has hit one: for those who can't read.</summary>
sealed class FirstWolf : Component
{
    WolfColor called;
    OBP1_Wolf? shown;
    bool isKnown;

    static EventDispatcher Events => OBP1_GameManager.Instance.EventDispatcher;

    SceneObject Hand => Object.Children[0];

    protected override void OnCreated()
    {
        Events.Subscribe<OnWolfColorChanged>(call => called = call.Color);
        Events.Subscribe<OnWolfShow>(show => { if (!isKnown && shown is null && show.Wolf.CurrentColor == called) PointAt(show.Wolf); });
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
