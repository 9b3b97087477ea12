namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>What lies over the river: clock, arrows for the boat, the explanation, and the panels at the end.</summary>
static class Hud
{
    public static Canvas Build()
    {
        var timer = new Label("", Plate.Style);
        Plate clock = TopRow.Clock(timer);
        SceneObject play = new("Round", active: false), tutorial = Tutorial();
        var ui = new RJ2_UIController
        {
            tutorial = tutorial, gameplay = play, timer = timer, stars = new StarFlight(clock),
            time = Sounds.Effect("time-up"), arrived = Sounds.Effect("party"), bell = Sounds.Effect("bell"),
            defeatBox = new EndPanel(Texts.Get("over"), Texts.Get("over.text"), again: () => RJ2_GameManager.Instance.RestartGame(), leave: () => RJ2_GameManager.Instance.GoToMenu(), why: LastPicture.TooLate()),
            victoryBox = new EndPanel(Texts.Get("won"), Texts.Get("won.text"), next: () => RJ2_UIController.Instance.goVictory()),
        };
        play.Add([TopRow.Pause(ui.PauseGame), clock, BoatArrows()]);
        play.Add(ui.stars);
        ui.defeatBox.IsFarOff = ui.victoryBox.IsFarOff = true;
        return new Canvas("Hud") { ui, play, tutorial, ui.defeatBox, ui.victoryBox, ui.MakePausePanel() };
    }

    /// <summary>They are there while a boat waits for them, on the right: Mary stands on the left.</summary>
    static SceneObject BoatArrows()
    {
        RJ2_Boat? boat = null;
        var arrows = new Arrows(left: () => boat?.GoLeft(), right: () => boat?.GoRight(), helps: () => new Vector2(boat?.Way ?? 0, 0)) { Active = false };
        return new SceneObject("Boat arrows", at: (928, 0))
        {
            arrows,
            new EachFrame(() =>
            {
                if (!boat.Alive()) boat = Scenes.Find<RJ2_Boat>();
                arrows.Active = boat.Alive() && boat!.Way != 0;
            }),
        };
    }

    static SceneObject Tutorial()
    {
        var tutorial = new PageTurner { AtEnd = () => RJ2_UIController.Instance.CloseTutorial() };
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("help"), TutorialPage.Window(
                Land(), Mary(-250),
                new Prop(Pictures.Crate, at: (-60, -104)), new SceneObject("Hand") { new PointingHand(new Vector2(-50, -50)) },
                TutorialPage.LeadsTo((60, -20)), new Prop(Pictures.CityGate, at: (270, -104), scale: 0.45f))),
            new TutorialPage(tutorial, Texts.Get("whale"), TutorialPage.Window(
                Land(),
                new Prop(Crossings.NarrowWater, at: (-130, 80), scale: 0.75f), HalfBridge(-310, 42), HalfBridge(50, -42),
                new SceneObject("Whale", at: (-130, -50), scale: 0.8f) { Animals.Whale.View(flip: true), new Sway(4) }, new Prop(Crossings.NarrowWave, at: (-130, 80), scale: 0.75f),
                new Prop(Pictures.Wheel, at: (250, -14)), new Prop(Pictures.WaitSign, at: (250, -14), scale: 0.85f) { new Sway(5) })),
            new TutorialPage(tutorial, Texts.Get("clock"), TutorialPage.Window(
                Land(), Mary(-260), new Prop(Pictures.Clock, at: (-100, -20), scale: 1.3f) { new Sway(7) },
                TutorialPage.LeadsTo((20, 0)), new SceneObject("More time", at: (220, 0)) { new Plate(Icon.Clock, new Label("+15", Plate.Style), at: default) { Scale = new Vector2(1.6f) } })),
        ];
        return new SceneObject("Tutorial") { tutorial, tutorial.m_panels };
    }

    static SceneObject HalfBridge(float x, float degrees) => Obstacles.Turned(new Prop(Pictures.HalfBridge, at: (x, -86), scale: 0.72f, flip: x > 0), degrees);

    static Prop Land() => new(Riverside.Still, at: (0, 60), scale: 0.7f);

    static SceneObject Mary(float x) => new Person(Cast.MaryMagdalene, at: (x, -104), gesture: Gesture.Run, facesLeft: false);
}
