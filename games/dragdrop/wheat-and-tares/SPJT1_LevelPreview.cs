namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>Whose harvest it is: the owner comes, or Kiro, and there is wheat beside weeds.</summary>
static class SPJT1_LevelPreview
{
    public static void Build(Scene scene)
    {
        var turner = new PageTurner { AtEnd = LoadTutorial };
        Pages.Show(scene, turner, new TutorialPage(turner, Texts.Get(Pages.IsFirst ? "preview.1" : "preview.2"), TutorialPage.Window(
            new SceneObject("Field", at: (0, 44), scale: 0.62f) { Yard.Land(isEvening: !Pages.IsFirst) },
            Pages.Sheaf(Pictures.Wheat, -225), Pages.Sheaf(Pictures.Weeds, 225),
            new Person(Pages.IsFirst ? Yard.Owner : Cast.Kiro, at: (0, Pages.Ground), scale: 1.05f, Gesture.Wave))));
    }

    static void LoadTutorial() => Pages.Follow("LevelPreview", next: "Tutorial");
}
