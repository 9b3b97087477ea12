/*
 * Builds three pages that a PageTurner leads through: whom they carry and to whom, how to steer,
 * and what costs a heart. After the last one the game is loaded. The small helpers below put the
 * same street, friends and hen into several windows.
 */
namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Whom the friends carry, and where to; then the buttons; then what bumps.</summary>
static class TutorialScene
{
    /// <summary>
    /// The feet of friends, hen and healer and the crate stand on this line, so they must move
    /// together.
    /// </summary>
    const float Ground = -112;

    public static void Build(Scene scene)
    {
        var lead = new JCP1_SceneController();
        var turner = new PageTurner { AtEnd = () => lead.LoadScene("Game") };
        Story story = Story.Now;
        // Set after the turner is made, since each page needs the turner itself.
        turner.m_panels =
        [
            new TutorialPage(turner, story.Carry.Now, TutorialPage.Window(
                Street(),
                Running(-190),
                TutorialPage.LeadsTo((30, -10), 1.2f),
                new SceneObject("Healer", at: (220, Ground), scale: 1.12f) { Named.View(story.Healers[0]) })),
            new TutorialPage(turner, Texts.Get("steer"), TutorialPage.Window(
                Street(),
                new Prop(RoundButton.Look(Icon.Right, Denim, radius: 56), at: (-308, -44)), Running(-140),
                new Prop(RoundButton.Look(Icon.Jump, Denim, radius: 56), at: (66, -44)), new Prop(Pictures.Crate, at: (250, Ground)), Jumping(250),
                new SceneObject("Hand") { new PointingHand(new(-308, -60), new(66, -60)) })),
            new TutorialPage(turner, Texts.Get("bumps"), TutorialPage.Window(
                Street(),
                Hen(-250), Jumping(-250), new Prop(Ui.Right, at: (-130, -84), scale: 1.2f),
                Running(70), Hen(200),
                new Prop(Ui.LostHeart, at: (296, 30), scale: 2) { new Sway(6) })),
        ];
        scene.Add(new Prop(Scenery.VillageStreet), new Canvas { lead, turner, turner.m_panels });
        // Asks for the game's pictures while the child is still reading.
        Scenes.PaintAhead("Game");
    }

    static Prop Street() => new(Scenery.VillageStreet, at: (0, 70), scale: 0.65f);

    static SceneObject Hen(float x) => new("Hen", at: (x, Ground), scale: 0.85f) { Animals.Hen.View(flip: true) };

    static SceneObject Running(float x)
    {
        Team team = Team.Now;
        var friends = new TeamView(team.Run);
        return new SceneObject("Friends", at: (x, Ground), scale: 1.15f) { friends, new Animator { { "Run", friends.Through(0.6f, team.Run) } } };
    }

    /// <summary>
    /// A still picture, raised 74 above the ground, so that they hang over the crate or the hen at
    /// the same x.
    /// </summary>
    static Prop Jumping(float x) => new(Team.Now.Rise, at: (x, Ground + 74), scale: 0.72f);
}
