/*
 * Fills the menu scene with a manager object that holds music and title, the treasury with its
 * figures, and a StartMenu around PSI_Menu. The menu and the game's UI reach the manager through
 * PSI_GameManager.instance.
 */
namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Kiro on tiptoe, and Grumo who holds on to the gold.</summary>
static class MenuScene
{
    static readonly AudioClip
        march = Sounds.Music("quiz-show", new Dress(Shift: -2, Pace: 1.1f, Lead: "pizzicato")),
        victory = Sounds.Music("praise", new Dress(Shift: -1, Lead: "glock"));

    public static void Build(Scene scene)
    {
        scene.Add(
            new SceneObject("Manager")
            {
                new PSI_GameManager
                {
                    // Menu and play share one clip, so a change to the march is heard in both.
                    menuTheme = march, gameplay = march, final_ = victory, changeLevel = Sounds.Effect("whoosh"),
                    Title = Texts.All("title"),
                },
            },
            new Prop(Pictures.Treasury),
            new MouseChest(at: (-20, -215), scale: 1.25f),
            new Person(Cast.Kiro with { Mood = Mood.Laugh }, at: (-330, -320), scale: 2.1f, Gesture.Wave),
            new SceneObject("Grumo", at: (330, -320), scale: 2) { Pictures.GreedyGrumo.View(flip: true) },
            new Prop(Pictures.Heap, at: (560, -350), scale: 1.9f), new Prop(Pictures.Heap, at: (-590, -360), scale: 1.5f),
            new StartMenu(new PSI_Menu()));
    }
}
