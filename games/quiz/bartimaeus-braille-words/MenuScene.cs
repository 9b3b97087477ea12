/*
 * Sets out the menu: the town, the sitting man, a translated word on swaying tablets, and the
 * start menu that leads to the tutorial.
 */
namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>He sits by the road in the dark, and reads.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        scene.Add(new Prop(Pictures.Town), new Person(Cast.Bartimaeus with { InRight = null }, at: (-390, -290), scale: 2.1f, Gesture.Sit));
        string word = Texts.Get("menu");
        // Odd places are shifted by 20: the second tablet is at (38, -185), the third at (186,
        // -205).
        for (int i = 0; i < word.Length; i++) scene.Add(new Prop(Pictures.Tablet(word[i], Seen.Read), at: (-110 + i * 148, -205 + i % 2 * 20), scale: 1.35f) { new Sway(3, 3) });
        scene.Add(new StartMenu(new MenuController { m_nextScene = "Tutorial", m_soundTrack = GameScene.Music }));
    }
}
