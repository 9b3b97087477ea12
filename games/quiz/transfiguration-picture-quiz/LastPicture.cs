namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>How the story ends: Jesus and his friends come down the path towards us, and the cloud glows behind them.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(Path());

    public static void WithStory(Scene scene)
    {
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Pictures.Music) });
        ClosingStory.Build(scene, AppConstants.Theme.transfiguracaojesus, Path());
    }

    /// <summary>The cloud has closed again. The three hold on to each other, and the last one to a goat.</summary>
    public static Why Lost() => new(Why.Hearts,
        new Prop(Pictures.Summit, at: (0, 60), scale: 0.5f),
        new Prop(Pictures.Puffs[3], at: (-20, 66), scale: 0.46f),
        new Prop(Pictures.Puffs[7], at: (236, 70), scale: 0.46f),
        new Prop(Pictures.Puffs[5], at: (108, 74), scale: 0.5f),
        Holding(Cast.Peter, 14), Holding(Cast.James, 88), Holding(Cast.John, 162),
        new SceneObject("Goat", at: (250, Why.Ground), scale: 0.85f) { new AnimalView(Animals.BillyGoat) },
        new SceneObject("Fog") { new Prop(Pictures.Fog) { new Swing { Horizontal = 24, Frequency = 0.5f } } });

    static SceneObject Path() => new("Path")
    {
        new Prop(Pictures.Path),
        Coming(Cast.Peter, -330, -250, 1.45f), Coming(Cast.John, 300, -240, 1.4f), Coming(Cast.James, 150, -200, 1.3f),
        Coming(Cast.Jesus, -90, -300, 1.7f),
    };

    static Person Holding(Figure who, float x) =>
        new(who with { InRight = null, Mood = Mood.Surprised }, at: (x, Why.Ground), scale: 0.84f, Gesture.Push, facesLeft: false);

    static Person Coming(Figure who, float x, float y, float scale) =>
        new(who with { InRight = null, Stance = Pose.Stand }, at: (x, y), scale, Gesture.WalkDown);
}
