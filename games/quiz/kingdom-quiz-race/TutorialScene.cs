namespace Kelmo.Games.MaiorDoReino2;

/// <summary>Four children stand in the garden: who are you? Then a page shows how that child grows.</summary>
sealed class TutorialScene
{
    readonly MRC2_TutorialManager tutorial;
    readonly GrowingPage growing;

    TutorialScene()
    {
        tutorial = new() { Choose = Show };
        growing = new(tutorial);
        tutorial.m_panels = [Choice(), growing.Page];
    }

    public static void Build(Scene scene) => scene.Add(new TutorialScene().All());

    SceneObject[] All() => [new("Music") { new BackgroundMusic(Yard.Music) }, new Canvas { tutorial, tutorial.m_panels }];

    void Show(MRC2_PlayerInfo player) => growing.Show(player);

    SceneObject Choice()
    {
        string ask = Texts.Get("who");
        SceneObject[] children = [.. MRC2_PlayerInfo.All.Select(Child)];
        return new("Choice")
        {
            new SceneObject("Who", at: Place.Top(100)) { new Label(ask, Ui.Title(76)), new SpokenText(ask), new PopIn() },
            children, new SceneObject("Help") { IdleHelp.HowToChoose(children, first: 1.5f, most: 1) }, TopRow.Home(),
        };
    }

    SceneObject Child(MRC2_PlayerInfo player, int i)
    {
        var child = new Person(player.Figure, at: (-360 + i * 240, Yard.Ground - 40), scale: 2.1f, Gesture.Wave, facesLeft: i > 1, name: $"Child {i + 1}")
        {
            new Tap(() => tutorial.SelectPlayer(player)),
        };
        child.Get<FigureView>().Touchable = true;
        return child;
    }
}
