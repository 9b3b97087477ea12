/*
 * Puts together everything that lies over the river and connects it to the RJ2_UIController. Build
 * makes the controller first and fills the round's display afterwards, since the pause button
 * needs the controller. BoatArrows and SeesClock look into the scene for what has come up, so they
 * need no link to the obstacles.
 */
namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>What lies over the river: clock, arrows for the boat, the explanation, and the panels at the end.</summary>
static class Hud
{
    public static Canvas Build()
    {
        var timer = new Label("", Plate.Style);
        Plate clock = TopRow.Clock(timer);
        // The round's display starts hidden and is handed to the controller together with the
        // tutorial.
        SceneObject play = new("Round", active: false), tutorial = Explanation.Build();
        var ui = new RJ2_UIController
        {
            tutorial = tutorial, gameplay = play, timer = timer, stars = new StarFlight(clock),
            time = Sounds.Effect("time-up"), arrived = Sounds.Effect("party"), bell = Sounds.Effect("bell"),
            defeatBox = new EndPanel(Texts.Get("over"), Texts.Get("over.text"),
                again: () => RJ2_GameManager.Instance.RestartGame(), leave: () => RJ2_GameManager.Instance.GoToMenu(), why: LastPicture.TooLate()),
            victoryBox = new EndPanel(Texts.Get("won"), Texts.Get("won.text"),
                next: () => RJ2_UIController.Instance.goVictory(), shows: LastPicture.AtTheGate()),
        };
        play.Add([TopRow.Pause(ui.PauseGame), clock, BoatArrows(),
            new FirstSight(Texts.Get("clock"), Pictures.Clock, isThere: SeesClock),
            new FirstSight(Texts.Get("whale"), Pictures.WaitSign, isThere: () => Scenes.Find<RJ2_HandCrank>() is { foam.Active: true })]);
        play.Add(ui.stars);
        ui.defeatBox.IsFarOff = ui.victoryBox.IsFarOff = true;
        return new Canvas("Hud") { ui, play, tutorial, ui.defeatBox, ui.victoryBox, ui.MakePausePanel() };
    }

    /// <summary>
    /// A clock counts only once its place is inside the camera's area, as obstacles begin far to
    /// the right of it.
    /// </summary>
    static bool SeesClock() => Scenes.FindAll<RJ2_ObjectsID>().Any(it => it.id == RJ2_ObjectsID.Clock && Camera.Area.Contains(it.Object.WorldPosition));

    /// <summary>They are there while a boat waits for them, on the right: Mary stands on the left.</summary>
    static SceneObject BoatArrows()
    {
        // Both arrows, the helping hand and the check below share this variable; until a boat is
        // found, a press does nothing.
        RJ2_Boat? boat = null;
        var arrows = new Arrows(left: () => boat?.GoLeft(), right: () => boat?.GoRight()) { Active = false };
        var help = new ShownWay(arrows.Child("Cross")!, () => new Vector2(boat?.Way ?? 0, 0));
        arrows.Add(help);
        // The check sits beside the arrows and not within them, so hiding them does not touch the
        // object that has to show them again.
        return new SceneObject("Boat arrows", at: (928, 0))
        {
            arrows,
            new EachFrame(() =>
            {
                // Searched only when no living boat is known, so a boat that is gone gives way to
                // the next one.
                if (!boat.Alive()) boat = Scenes.Find<RJ2_Boat>();
                // Way is 0 when the boat has nowhere to go, and the arrows hide then.
                arrows.Active = boat.Alive() && boat!.Way != 0;
                help.Active = boat.Alive() && !Finger.IsOn(boat!.Object);          // who presses the boat itself needs no hand
            }),
        };
    }
}
