namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>All is quiet. The child taps the heart, and the prayer is said; then comes the party.</summary>
static class VictoryScene
{
    public const string Button = "Pray";

    public static void Build(Scene scene)
    {
        var screens = new JEO1_ScenesController();
        Label words = new(Texts.Get("prayer"), Ui.Reading(1000, 33) with { Lines = 4 });
        SceneObject paper = new("Prayer", at: Place.Top(136), active: false) { new Panel(1100, 210), new SceneObject("Words") { words } };
        var invitation = new SceneObject("Invitation");
        var victory = new JEO1_VictoryController();
        invitation.Add(new SpokenText(Texts.Get("together")));
        invitation.Add(new SceneObject(Button, at: (0, 190)) { new RoundButton(Icon.Heart, Olive, Pray, radius: 84) { Once = true, Key = Key.Enter }, new Beckon() });
        scene.Add(
            new Prop(Room.ByCandle, order: -100), new Door(),
            new Girl(0, -335, 2.7f, talks: () => victory.IsPraying), new Candle(206, -325),
            new Canvas("Canvas") { victory, screens, invitation, paper });

        void Pray()
        {
            screens.UnloadSceneItem(invitation);
            screens.LoadSceneItem(paper);
            victory.PlayPrayer();
        }
    }
}
