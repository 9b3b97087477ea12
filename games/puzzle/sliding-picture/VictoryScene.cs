/*
 * Shows the last picture with the closing words on a roll of paper, spoken and written, while the
 * manager holds the button that leads on.
 */
namespace Kelmo.Games.CaminhoVerdadeVida1;

/// <summary>The door is open, and the way lies there.</summary>
static class VictoryScene
{
    static readonly TextStyle style = Ui.Reading(700, 36);

    public static void Build(Scene scene)
    {
        // Manager and button need each other, so the empty holder is made first, given to the
        // manager, and filled once Congratulations can be named.
        var onward = new SceneObject("Onward", active: false);
        var victory = new CVV1_VictoryManager { music = Sounds.Music("praise"), finishButton = onward };
        onward.Add(new WayOn(victory.Congratulations, WayOn.Corner));
        string words = Texts.Get("end");
        LastPicture.Build(scene);
        scene.Add(new SceneObject("Victory") { victory }, new Canvas
        {
            new PaperRoll(Place.Top(112), scale: 0.94f)
            {
                new SpokenText(words) { Delay = 0.8f }, new SceneObject("Text") { new Label(Ui.InEvenLines(words, style), style) },
            },
            onward, TopRow.Home(),
        });
    }
}
