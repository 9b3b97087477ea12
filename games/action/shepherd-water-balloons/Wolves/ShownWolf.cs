/*
 * Lends one hand to one wolf at a time: a call stores the colour, a matching wolf that shows
 * itself takes the hand if it is free, and any wolf's click releases it.
 */
namespace Kelmo.Games.OBomPastor1;

/// <summary>Points at the wolves that have the called colour, as they come up: for who has lost.</summary>
sealed class ShownWolf : Component
{
    WolfColor called;
    OBP1_Wolf? shown;

    static EventDispatcher Events => OBP1_GameManager.Instance.EventDispatcher;

    SceneObject Hand => Object.Children[0];

    protected override void OnCreated()
    {
        Events.Subscribe<OnWolfColorChanged>(call => called = call.Color);
        Events.Subscribe<OnWolfShow>(show => { if (Led.HasLost && shown is null && show.Wolf.CurrentColor == called) PointAt(show.Wolf); });
        Events.Subscribe<OnWolfClicked>(_ => PointAt(null));
    }

    protected override void OnFrame()
    {
        // Frees the hand when the wolf goes untapped, else no later one could get it.
        if (shown is not null && !shown.CanBeTapped) PointAt(null);
    }

    void PointAt(OBP1_Wolf? wolf)
    {
        shown = wolf;
        Hand.Active = wolf is not null;
        if (wolf is not null) Object.WorldPosition = wolf.Object.WorldPosition;
    }
}
