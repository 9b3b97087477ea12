namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>Grey weather here, sunshine there, and no bridge yet.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("calm-lake", new Dress(Shift: 5, Pace: 1.08, Lead: "clarinet"));

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Manager") { new RJ_GameManager { menuTheme = music } },
        new Prop(Scenery.Jerusalem),
        new SceneObject("River", at: (0, -40)) { Gorge.Between(-180, 300), new Prop(Gorge.Bank(0, 560), at: (-740, Valley.Ground)), new Prop(Gorge.Bank(2, 440), at: (300, Valley.Ground)) },
        new GreyWeather(() => 0.2f),
        StoryPictures.Falling("A", 50, -130), StoryPictures.Falling("B", 440, -20),
        new Person(Cast.Kiro, at: (-380, Valley.Ground - 40), scale: 1.7f, Gesture.Wave),
        new StartMenu(new RJ_Menu()));
}
