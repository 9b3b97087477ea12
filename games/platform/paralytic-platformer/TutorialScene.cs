/*
 * Builds three pages, gives them to a PageTurner and puts them on a Canvas over the village
 * street. When the turner is at its end, the scene controller loads "Game".
 */
namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Whom the friends carry, and where to; then the buttons; then what bumps and what falls.</summary>
static class TutorialScene
{
    public static void Build(Scene scene)
    {
        var lead = new JCP1_SceneController();
        var turner = new PageTurner { AtEnd = () => lead.LoadScene("Game") };
        // Kept in a variable because the same view is shown on the first page and also makes the
        // "Run" animation for the Animator beside it.
        var friends = new TeamView(Team.Run);
        Story story = Story.Now;
        // Set after the turner is made, as each page takes the turner in its constructor. The
        // order here is the order of the array.
        turner.m_panels =
        [
            new TutorialPage(turner, story.Carry.Now,
                new SceneObject("Friends", at: (-190, -80), scale: 1.15f) { friends, new Animator { { "Run", friends.Through(0.6f, Team.Run) } } },
                new SceneObject("Arrow", at: (72, 0)) { new PointingArrow(-90) },
                new SceneObject("Healer", at: (210, -95), scale: 0.95f) { Named.View(story.Healers[0]) }),
            new TutorialPage(turner, Texts.Get("steer"),
                new Prop(RoundButton.Look(Icon.Left, Denim), at: (-230, 0)), new Prop(RoundButton.Look(Icon.Right, Denim), at: (-80, 0)),
                new Prop(RoundButton.Look(Icon.Up, Denim), at: (200, 0)),
                new SceneObject("Hand") { new PointingHand(new(-80, -10), new(200, -10)) }),
            new TutorialPage(turner, Texts.Get("bumps"),
                new SceneObject("Goat", at: (-250, -80), scale: 0.95f) { Animals.Goat.View() },
                new Prop(Pictures.Thorns, at: (-60, -80), scale: 1.6f),
                new Prop(Ui.LostHeart, at: (-155, 92), scale: 1.3f),
                new Prop(Pictures.Star, at: (190, -16), scale: 2.3f) { new Sway(6) }),
        ];
        // The pages have to be in the Canvas too; m_panels alone only tells the turner about them.
        scene.Add(new Prop(Scenery.VillageStreet), new Canvas { lead, turner, turner.m_panels });
    }
}
