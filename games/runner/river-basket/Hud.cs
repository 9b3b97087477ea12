/*
 * Builds the layers over the river and ties them to the basket. Build makes the story, the
 * tutorial, the round's controls and the end panel, and gives them to NM2_UIController, which also
 * supplies the pause action and panel. The steering buttons call the basket's moves, and
 * Lookout.WayAround decides which of them the help points at.
 */
namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>What lies over the river, one after the other: the story, the tutorial, hearts and clock and the buttons that steer, and the panels.</summary>
static class Hud
{
    public static Canvas Build(NM2_MoisesManager basket)
    {
        var timer = new Label("", Plate.Style);
        HeartRow hearts = TopRow.Hearts(3);
        // The round and the tutorial start inactive, so that they don't lie over the story.
        SceneObject story = new NM2_PapirusIntro(), tutorial = Tutorial(), play = new("Round", active: false);
        var ui = new NM2_UIController
        {
            intro = story, tutorial = tutorial, gameplay = play, timer = timer, lifeDisplay = hearts,
            defeat = new EndPanel(Texts.Get("over"), Texts.Get("over.text"), again: () => NM2_GameManager.instance.RestartGame(), leave: () => NM2_GameManager.instance.GoToMenu(), why: LastPicture.Stranded()),
            endgame = Sounds.Effect("harp-up"),
        };
        // Both are kept in variables because the help below needs the same buttons that are shown.
        // Each listens to an arrow key and a letter key.
        HeldButton left = new("Left", Place.BottomLeft(100, 100), Icon.Left, basket.MoveToTheLeft, Key.Left, Key.A),
            right = new("Right", Place.BottomRight(100, 100), Icon.Right, basket.MoveToTheRigth, Key.Right, Key.D);
        // A negative way points at the left button and a positive one at the right; at 0 neither
        // condition holds.
        play.Add(
        [
            TopRow.Pause(ui.PauseGame), hearts, TopRow.Clock(timer),
            left, right,
            new SceneObject("Help") { new PressHere { { left, () => Lookout.WayAround() < 0 }, { right, () => Lookout.WayAround() > 0 } } },
        ]);
        return new Canvas("Hud") { ui, play, story, tutorial, ui.defeat, ui.MakePausePanel() };
    }

    static SceneObject Tutorial()
    {
        var tutorial = new NM2_Tutorial();
        // Each page takes the tutorial it belongs to, so that must be made before the list.
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("steer"),
                new Prop(RoundButton.Look(Icon.Left, Denim), at: (-200, 0)),
                new Prop(Pictures.Basket, scale: 1.5f) { new Sway(4) },
                new Prop(RoundButton.Look(Icon.Right, Denim), at: (200, 0)),
                new SceneObject("Hand") { new PointingHand(new(-200, -10), new(200, -10)) }),
            new TutorialPage(tutorial, Texts.Get("avoid"),
                new Prop(Pictures.Crocodile, at: (-220, -10), scale: 1.2f), new Prop(Ui.LostHeart, at: (45, 0), scale: 1.6f), new Prop(Pictures.Log, at: (230, 0), scale: 1.2f)),
            new TutorialPage(tutorial, Texts.Get("lotus"),
                new Prop(Pictures.Lotus, at: (-110, -10), scale: 1.6f), new Prop(Ui.Heart, at: (120, 0), scale: 1.6f) { new Sway(6) }),
        ];
        return new SceneObject("Tutorial", active: false) { tutorial, tutorial.m_panels };
    }
}
