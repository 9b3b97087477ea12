namespace Kelmo.Games.CardGridPairs;

/// <summary>Before sunrise: everybody waits, and the rooster is asleep.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("lullaby", new Dress(Shift: 1, Pace: 0.92f, Lead: "clarinet"));

    static readonly (float X, float Y, float Angle)[] cards = [(-300, -130, 5), (-130, -150, -4), (40, -140, 6), (210, -156, -7)];

    public static void Build(Scene scene)
    {
        SceneObject[] dealt = [.. cards.Select(card => new Prop(Pictures.Back, at: (card.X, card.Y)) { Angle = card.Angle })];
        scene.Add(
            new SceneObject("Manager") { new JPP_GameManager { menuTheme = music } },
            Steps.View(() => 0),
            Steps.Place(new Torch(() => 1)),
            new Rooster(at: Steps.Wall, scale: 1.75f),
            new SceneObject("Cards") { new JPP_AnimatorController { animators = dealt }, dealt },
            new SceneObject("Watchers") { Steps.Watchers() },
            new StartMenu(new JPP_Menu()));
    }
}
