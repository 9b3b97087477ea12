namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>First light in the garden; a few cards lie ready.</summary>
static class MenuScene
{
    static readonly (float X, float Y, float Angle)[] cards = [(-440, -120, 8), (-290, -180, -6), (-130, -210, 5), (40, -190, -9)];

    public static void Build(Scene scene)
    {
        JRL1_GameController.Forget();
        scene.Add(
            Garden.View(() => 0.12f),
            new SceneObject("Cards") { cards.Select(card => new Prop(Pictures.Back, at: (card.X, card.Y), scale: 0.95f) { Angle = card.Angle }) },
            new SceneObject("Butterfly", at: (-270, -130), scale: 0.9f) { new AnimalView(Animals.Butterfly) },
            new Person(Story.Friends[0], at: (424, -330), scale: 1.55f, Gesture.Sit), new Person(Cast.Kiro, at: (574, -338), scale: 1.55f, Gesture.Sit),
            new Canvas("Front") { Garden.Blossom() },
            new StartMenu(new MenuController { m_soundTrack = Garden.Music }));
    }
}
