/*
 * Builds the closing scene from the last picture, a fanfare and a canvas whose text is both shown
 * and spoken, with a way on that calls FinishGame.
 */
namespace Kelmo.Games.LoavesAndFishes;

/// <summary>Twelve baskets were left over: to look at, then the party.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        // The same instance is part of the canvas and owns the handler given to WayOn.
        var buttons = new PMP_Buttons();
        LastPicture.Build(scene);
        scene.Add(
            new SceneObject("Fanfare") { new PlayAtStart(Sounds.Music("fanfare")) },
            new Canvas
            {
                buttons, TopRow.Home(),
                new SceneObject("Text", at: Place.Top(72))
                {
                    new Label(Texts.Get("final"), Ui.Title(56) with { Width = 1040 }), new PopIn(), new SpokenText(Texts.Get("final")) { Delay = 3 },
                },
                new WayOn(buttons.FinishGame, WayOn.Corner),
            });
    }
}
