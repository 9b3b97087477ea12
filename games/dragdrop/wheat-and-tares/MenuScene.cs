/*
 * Lays out the still picture behind the start menu and names "Game" as the scene that follows,
 * after a call to SPJT1_GameController.Forget before anything is placed.
 */
namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>The harvest has come: the farmer and Kiro between basket and oven.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        SPJT1_GameController.Forget();
        scene.Add(
            Yard.Land(),
            new Prop(Pictures.Basket, at: (-470, -200), scale: 1.1f),
            new Prop(Pictures.Oven, at: (470, -200), scale: 1.1f),
            new Person(Yard.Owner, at: (-190, -270), scale: 1.5f, Gesture.Wave),
            new Person(Cast.Kiro, at: (190, -270), scale: 1.5f),
            new Prop(Pictures.Wheat, at: (-380, -300), scale: 1.15f),
            new Prop(Pictures.Weeds, at: (350, -300), scale: 1.15f),
            new StartMenu(new MenuController { m_nextScene = "Game", m_soundTrack = Yard.Music }));
    }
}
