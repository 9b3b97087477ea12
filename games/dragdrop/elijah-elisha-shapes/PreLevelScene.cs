/*
 * Shows the tutorial page of a level, on which a hand takes one of its shapes to an outline, and
 * whose button loads that level.
 */
namespace Kelmo.Games.EliasEliseu1;

/// <summary>Before each level: a shape goes into its outline, and the road can be walked.</summary>
static class PreLevelScene
{
    public static void Build(Scene scene, int number)
    {
        // Takes the second form of the level, so each level needs at least two. The number counts
        // from 1.
        Form form = Form.Of(Level.Read(number).Forms[1]);
        // Handed to the tutorial manager together with (-40, -44), where the small stone and the
        // outline lie; move all three together.
        var piece = new Prop(form.Picture, at: (-270, 30));
        scene.Add(
        [
            new SceneObject("Music") { new BackgroundMusic(Bank.Music) },
            .. Bank.Land(Pictures.Lawn),
            new Canvas
            {
                new TutorialPage(Texts.Get($"level.{number}"), () => Scenes.Load($"EE1_Level{number}"), say: null, TutorialPage.Window(
                    new Prop(Pictures.River, at: (0, 60)),
                    new Prop(Pictures.SmallStone, at: (-40, -44)), new Prop(form.Outline, at: (-40, -44)),
                    TutorialPage.LeadsTo((86, -10), scale: 0.8f),
                    new Prop(Pictures.SmallRaised, at: (262, -150)),
                    Bank.Prophet(new FigureView(Bank.Elijah, Gesture.Glad), Brick, at: (306, -70), scale: 0.85f),
                    Bank.Prophet(new FigureView(Cast.Elisha, Gesture.Glad), Sun, at: (224, -70), scale: 0.85f),
                    new SceneObject("Hand") { new EE1_TutorialManager(piece, new Vector2(-40, -44)) })),
            },
        ]);
    }
}
