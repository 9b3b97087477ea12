/*
 * Builds the menu's picture, two brothers in a boat above a word made of fish, and starts the menu
 * over it.
 */
namespace Kelmo.Games.DiscipulosDeJesus;

/// <summary>Two brothers look over the rail at the letters in the water.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        scene.Add(
            new Prop(Pictures.Sky),
            new SceneObject("Boat", at: (0, 20))
            {
                Crew.AtRail(Cast.Peter, -430, 2.1f), Crew.AtRail(Cast.Andrew, 430, 2.1f),
                new Prop(Pictures.Hull),
                Crew.HandsOf(Cast.Peter, -430, 2.1f), Crew.HandsOf(Cast.Andrew, 430, 2.1f),
            },
            new Prop(Pictures.Waves, at: Place.Bottom(150)));
        string word = Texts.Get("menu");
        for (int i = 0; i < word.Length; i++)
        {
            // Spreads any length of word evenly about the middle: five letters stand 222 apart,
            // from -444 to 444. Odd indexes sit 34 higher, so y goes -265, -231, -265.
            float x = (i - (word.Length - 1) / 2f) * 1110 / word.Length, y = -265 + i % 2 * 34;
            scene.Add(new Prop(Pictures.Fish(word[i]), at: (x, y), scale: 1.55f) { new Sway(7) });
        }
        scene.Add(new StartMenu(new MenuController { m_nextScene = "Game", m_soundTrack = GameScene.Music }));
    }
}
