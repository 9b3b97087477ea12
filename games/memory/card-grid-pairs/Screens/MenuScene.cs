/*
 * Sets up the menu from the same roofs, sun, torch and rooster as the game, but at rest. Constant
 * functions hold the morning at 0 and the torch at 1, so it stays night and the flame keeps its
 * full height.
 */
namespace Kelmo.Games.CardGridPairs;

/// <summary>Before sunrise: everybody waits, and the rooster is asleep.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("lullaby", new Dress(Shift: 1, Pace: 0.92f, Lead: "clarinet"));

    static readonly (float X, float Y, float Angle)[] cards = [(-380, -130, 5), (-220, -150, -4), (-60, -140, 6), (100, -156, -7)];

    public static void Build(Scene scene)
    {
        // Made into an array first, because the same four objects go into the scene and to the
        // animator, which lets them breathe in this order. A lazy query would make new cards each
        // time it is read.
        SceneObject[] dealt = [.. cards.Select(card => new Prop(Pictures.Back, at: (card.X, card.Y)) { Angle = card.Angle })];
        scene.Add(
            new SceneObject("Manager") { new JPP_GameManager { menuTheme = music } },
            Rooftop.View(() => 0),
            new Sunrise(() => 0),
            Rooftop.Sleepers(),
            Rooftop.Place(new Torch(() => 1)),
            new Rooster(at: Rooftop.Rooster, scale: 2.15f),
            new SceneObject("Cards") { new JPP_AnimatorController { animators = dealt }, dealt },
            new StartMenu(new JPP_Menu()));
    }
}
