namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>What lies over a board when it has ended.</summary>
static class ResultScenes
{
    public static void BuildLost(Scene scene)
    {
        var result = new SM1_ResultController();
        scene.Add(new Canvas("Lost")
        {
            result, new PlayAtStart(Sounds.Effect("time-up")), new SpokenText(Texts.Get("lost.text")),
            new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: result.ReloadGame, leave: Leave) { Active = true },
        });
    }

    public static void BuildWon(Scene scene)
    {
        var result = new SM1_ResultController();
        scene.Add(new Canvas("Won")
        {
            result, new PlayAtStart(Sounds.Effect("party")), new SpokenText(Texts.Get("won.text")),
            new EndPanel(Texts.Get("won"), Texts.Get("won.text"), again: result.ReloadGame, leave: Leave, next: result.LoadNextScene) { Active = true },
            Star(-130, 270, 0.95f, delay: 0.5f), Star(0, 292, 1.25f, delay: 0.8f), Star(130, 270, 0.95f, delay: 1.1f),
            new SceneObject("Paper") { new PaperRain() },
        });
    }

    static SceneObject Star(float x, float y, float size, float delay) => new Prop(Ui.Star, (x, y), size, name: "Star") { new PopIn(delay) };

    static void Leave() => Scenes.Load("Menu");
}
