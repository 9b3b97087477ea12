/*
 * Builds the screen after a won game, where a tap on the heart has the prayer spoken while its
 * whole text stands on a paper. JEO1_VictoryController plays the speech and adds the party, which
 * follows a second after its end.
 */
namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>All is quiet. The child taps the heart, and the prayer is said; then comes the party.</summary>
static class VictoryScene
{
    public const string Button = "Pray";

    public static void Build(Scene scene)
    {
        var screens = new JEO1_ScenesController();
        Label words = new(Texts.Get("prayer"), Ui.Reading(1020, 32) with { Lines = 4 });
        // Inactive until Pray shows it, so the text comes together with the voice.
        SceneObject paper = new("Prayer", at: Place.Top(136, 50), active: false) { new Panel(1100, 210), new SceneObject("Words") { words } };
        var sign = new SpokenSign();
        SceneObject home = TopRow.Home();
        var victory = new JEO1_VictoryController();
        var heart = new SceneObject(Button, at: (0, 158)) { new Beckon() };
        // Once keeps a second press from starting the speech again and adding a second party.
        heart.Add(new RoundButton(Icon.Heart, Olive, Pray, radius: 78) { Once = true, Key = Key.Enter });
        scene.Add(
            new Prop(Room.ByCandle, order: -100), new Door().InRoom(),
            new Girl(0, -335, 2.7f, talks: () => victory.IsPraying), new Candle(206, -325),
            new Canvas("Canvas") { victory, screens, home, sign, heart, paper, new WhenShown(() => sign.Show(Texts.Get("together"))) });

        void Pray()
        {
            screens.UnloadSceneItem(home);                            // the party's own comes with the way on
            screens.UnloadSceneItem(sign);
            screens.UnloadSceneItem(heart);
            screens.LoadSceneItem(paper);
            victory.PlayPrayer();
        }
    }
}
