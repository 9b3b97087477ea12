namespace Kelmo.Games.DiscipulosDeJesus;

/// <summary>What to do: a letter goes from the net to its place. At the beginning, and whenever the child asks.</summary>
static class GameTutorialController
{
    public const string SceneName = "GameTutorialScene";

    const int Missing = 3;

    public static void Build(Scene scene)
    {
        var tutorial = new PagesOverGame();
        var page = new TutorialPage(tutorial, Texts.Get("spell"), TutorialPage.Window(Example(Texts.Get("example"))));
        tutorial.m_panels = [page];
        scene.Add(new Canvas { Ui.Dimmed(), new SceneObject("Tutorial") { tutorial }, page });
    }

    /// <summary>A name that isn't one of the twelve: his face, the letters, and the one that is still in the water.</summary>
    static SceneObject Example(string name)
    {
        const float Left = -128, Row = 46, Below = -66, Step = Pictures.FishStep;
        var scene = new SceneObject("Example")
        {
            new Prop(Pictures.Water, at: (0, 230)), new Prop(Portraits.Round(Cast.Jesus, Apricot), at: (-290, 20), scale: 1.3f),
            name.Select((letter, i) => new Prop(i == Missing ? Pictures.Hollow(letter) : Pictures.Fish(letter), at: (Left + i * Step, Row))),
            new SceneObject("Wanted", at: (Left + Missing * Step, Row)) { new Label(name[Missing..(Missing + 1)], Pictures.Wanted) },
            new Prop(Pictures.Fish('K'), at: (Left, Below)), new Prop(Pictures.Fish('O'), at: (Left + 4 * Step, Below)),
        };
        scene.Add(TutorialPage.Carry(new Prop(Pictures.Fish(name[Missing]), at: (Left + 1.6f * Step, Below)), new(Left + Missing * Step, Row)));
        return scene;
    }
}
