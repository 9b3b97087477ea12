namespace Kelmo.Games.DoisFundamentos2;

/// <summary>Somebody of the week's story at the foot of the mountain, and letters of stone that wait.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        Words words = Words.Now;
        string word = Texts.Get("menu");
        scene.Add(
            new Foot(words.Land),
            new Person(Named.Person(words.Guide)!, at: (-420, -300), scale: 2.3f, Gesture.Welcome),
            new SceneObject("Goat", at: (430, -300), scale: 2) { new AnimalView(Animals.Goat) { FacesLeft = true } });
        for (int i = 0; i < word.Length; i++)
        {
            float x = (i - (word.Length - 1) / 2f) * 132, y = -250 + i % 2 * 12;
            scene.Add(new Prop(Pictures.Stone(word[i]), at: (x, y), scale: 1.4f) { Angle = i % 2 * 8 - 4 });
        }
        scene.Add(new StartMenu(new MenuController { m_nextScene = CommandmentsLetterBoxes.Gameplay(1), m_soundTrack = GameScene.Music }));
    }
}
