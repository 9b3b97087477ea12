/*
 * Builds the screen after a won game, where a tap on the heart starts the spoken prayer.
 * JEO1_VictoryController plays it and brings the party after it; the Prayer object asks its Said
 * each frame for the sentence and pictures to show.
 */
namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>All is quiet. The child taps the heart, and the prayer is said; then comes the party.</summary>
static class VictoryScene
{
    public const string Button = "Pray";

    public static void Build(Scene scene)
    {
        var screens = new JEO1_ScenesController();
        var sign = new SpokenSign();
        SceneObject home = TopRow.Home();
        var victory = new JEO1_VictoryController();
        var prayer = new Prayer(() => victory.Said);
        var heart = new SceneObject(Button, at: (0, 158)) { new Beckon() };
        // Once matters: each call of PlayPrayer adds another party.
        heart.Add(new RoundButton(Icon.Heart, Olive, Pray, radius: 78) { Once = true, Key = Key.Enter });
        // Said is 0 until the prayer starts, so the hint points at the heart only before that.
        var help = new SceneObject("Help") { new PressHere(patience: 3) { { heart, () => victory.Said == 0 } } };
        scene.Add(
            new Prop(Room.ByDay, order: -100), new CandleLight((0, -70), default),
            new Girl(0, -335, 2.7f, talks: () => victory.IsPraying), new Candle(206, -325),
            new Canvas("Canvas") { victory, screens, home, sign, heart, prayer, help, new WhenShown(() => sign.Show(Texts.Get("together"))) });

        void Pray()
        {
            screens.UnloadSceneItem(home);                            // the party's own comes with the way on
            screens.UnloadSceneItem(sign);
            screens.UnloadSceneItem(heart);
            screens.LoadSceneItem(prayer);
            victory.PlayPrayer();
        }
    }
}
