/*
 * Puts the start scene together: the manager with its two pieces of music and the title, the
 * garden with Daniel and a lion, and the menu's buttons. The three numbers stand 160 apart, and
 * each gets another value for its sway, 2.2, 2.5 and 2.8, so that they don't move alike.
 */
namespace Kelmo.Games.DanielNaCova;

/// <summary>Daniel waves from the garden, with his three numbers and a lion who is his friend.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("quiz-show", new Dress(Shift: 3, Pace: 0.95, Lead: "oud")), victory = Sounds.Music("praise");

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Manager") { new DCL1_GameManager { menuTheme = music, victoryTheme = victory, Title = Texts.All("title") } },
        Garden.Build(),
        new SceneObject("Lion", at: (-500, -270), scale: 1.7f) { new AnimalView(Animals.Lion with { Does = Doing.Lie }) },
        new Person(Cast.Daniel, at: (-250, -320), scale: 1.7f, Gesture.Wave),
        new Prop(Pictures.Numbers[0], at: (90, -280), scale: 1.2f) { new Sway(6, 2.2f) },
        new Prop(Pictures.Numbers[1], at: (250, -280), scale: 1.2f) { new Sway(6, 2.5f) },
        new Prop(Pictures.Numbers[2], at: (410, -280), scale: 1.2f) { new Sway(6, 2.8f) },
        new StartMenu(new DCL1_Menu()));
}
