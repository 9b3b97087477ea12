namespace Kelmo.Games.MaiorDoReino2;

/// <summary>Four children stand in the garden: who are you? All else is seen in the game.</summary>
static class TutorialScene
{
    public static void Build(Scene scene)
    {
        var tutorial = new MRC2_TutorialManager();
        SceneObject[] children = [.. MRC2_PlayerInfo.All.Select((player, i) => new Person(player.Figure, at: (-360 + i * 240, Yard.Ground - 40), scale: 2.1f, Gesture.Wave, facesLeft: i > 1, name: $"Child {i + 1}")
        {
            new Tap(() => tutorial.SelectPlayer(player)),
        })];
        foreach (SceneObject child in children) child.Get<FigureView>().Touchable = true;
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Yard.Music) },
            new Canvas
            {
                tutorial, new SceneObject("Who", at: Place.Top(100)) { new Label(Texts.Get("who"), Ui.Title(76)), new SpokenText(Texts.Get("who")), new PopIn() },
                children, new SceneObject("Help") { IdleHelp.HowToChoose(children, first: 1.5f, most: 1) }, TopRow.Home(),
            });
    }
}
