namespace Kelmo.Games.EliasEliseu1;

/// <summary>Before each level: a shape goes into its outline, and the road can be walked.</summary>
static class PreLevelScene
{
    public static void Build(Scene scene, int number)
    {
        Form form = Form.Of(Level.Read(number).Forms[1]);
        var piece = new Prop(form.Picture, at: (-270, 30));
        scene.Add(
        [
            new SceneObject("Music") { new BackgroundMusic(Bank.Music) },
            .. Bank.Land(),
            new Canvas
            {
                new TutorialPage(Texts.Get($"level.{number}"), () => Scenes.Load($"EE1_Level{number}"), say: null, TutorialPage.Window(
                    new Prop(Pictures.Sky), new Prop(Pictures.River, at: (0, 20)),
                    new Prop(Pictures.Stone, at: (-40, -34)), new Prop(form.Outline, at: (-40, -34)),
                    TutorialPage.LeadsTo((76, -10), scale: 0.8f),
                    new Prop(Pictures.Stone, at: (262, -104)), new Prop(Pictures.Light, at: (262, -104)),
                    Bank.Prophet(new FigureView(Bank.Elijah, Gesture.Glad), Brick, at: (312, -98), scale: 1),
                    Bank.Prophet(new FigureView(Cast.Elisha, Gesture.Glad), Sun, at: (220, -98), scale: 1),
                    new SceneObject("Hand") { new EE1_TutorialManager(piece, new Vector2(-40, -34)) })),
            },
        ]);
    }
}
