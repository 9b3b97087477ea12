namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>The deck tilts, and Kiro watches the cook's cat roll past.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("victory", new Dress(Shift: -3, Pace: 0.95, Lead: "horn"));

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = 5;
        var deck = new Deck(new SceneObject("Still"), isCalm: () => false);
        scene.Add(
            new Prop(Pictures.StormSky, scale: Deck.Pixel),
            new Water(() => 0.8f, GameScene.Horizon, Pictures.SunnySky, Daylight.Noon, scale: Deck.Pixel), new Prop(Pictures.Gloom, scale: Deck.Pixel),
            new SceneObject("Ship", scale: Deck.Pixel) { deck },
            new SceneObject("Cat", scale: Deck.Pixel) { Rolling(deck) },
            new Person(Cast.Kiro, at: (4.6f, 0), scale: 1.9f * Deck.Pixel, Gesture.Afraid) { new OnDeck { Behind = -0.9f } },
            new SceneObject("Near rail", scale: Deck.Pixel) { new Deck.NearRail(deck) },
            Weather.Rain(() => 0.6f, Deck.Pixel),
            new StartMenu(new JAT2_MainMenu { m_nextScene = "Game", m_soundTrack = music }));
    }

    static SceneObject Rolling(Deck deck)
    {
        SceneObject barrel = GameScene.RollingBarrel();
        barrel.X = -4.5f / Deck.Pixel;
        barrel.Add(new Slides(deck));
        return barrel;
    }
}
