namespace Kelmo.Games.DanielNaCova;

/// <summary>Daniel waves from the street, and the lions in the wall look at him.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("quiz-show", new Dress(Shift: 3, Pace: 0.95, Lead: "oud")), victory = Sounds.Music("praise");

    static readonly Vector2 daniel = new(-330, -320);

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Manager") { new DCL1_GameManager { menuTheme = music, victoryTheme = victory, Title = Texts.All("title") } },
        Street.Build(() => daniel),
        new Person(Cast.Daniel, at: daniel, scale: 1.7f, Gesture.Wave),
        new Prop(Pictures.Numbers[0], at: (90, -280), scale: 1.2f) { new Sway(6, 2.2f) },
        new Prop(Pictures.Numbers[1], at: (250, -280), scale: 1.2f) { new Sway(6, 2.5f) },
        new Prop(Pictures.Numbers[2], at: (410, -280), scale: 1.2f) { new Sway(6, 2.8f) },
        new StartMenu(new DCL1_Menu()));
}
