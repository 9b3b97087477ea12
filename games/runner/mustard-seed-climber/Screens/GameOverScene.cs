namespace Kelmo.Games.GraoMostarda1;

/// <summary>Grumo has got so far up that he doesn't dare to look down. He hugs the tree, and Nuva is with him.</summary>
static class GameOverScene
{
    /// <summary>Of both, on a bough.</summary>
    const float Feet = Why.Ground + 14;

    static readonly AudioClip music = Sounds.Music("sad-end");

    public static void Build(Scene scene)
    {
        var over = new GM1_GameOverController();
        scene.Add(
            new Prop(Heights.Dusk),
            new Canvas
            {
                over, new BackgroundMusic(music),
                new EndPanel(Texts.Get("over"), Texts.Get("over.text"),
                    again: () => over.LoadScene("Game"), leave: () => over.LoadScene("Menu"), why: Afraid()) { Active = true },
            });
    }

    static Why Afraid() => new(Why.Hearts,
        new Prop(Heights.Dusk, scale: 0.5f),
        new Prop(Growing.Bough, at: (150, Feet)), new Prop(Growing.Trunk, at: (150, 0), scale: 0.5f),
        new SceneObject("Grumo", at: (150, Feet + 4), scale: 1.15f) { new AnimalView(Animals.Grumo with { Mischief = Mischief.Hug, Temper = Temper.Surprised }) },
        new Person(Cast.Nuva with { Mood = Mood.Sad }, at: (26, Feet), scale: 1.1f, facesLeft: false));
}
