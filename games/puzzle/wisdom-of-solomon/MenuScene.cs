namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>Solomon thinks on his throne, and the animals have come to ask him something.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        (SS2_CharacterManager.Round, SS2_HanoiManager.Round, SS2_CharacterManager.shouldDestroyTutorial) = (0, 0, false);
        var menu = new SS2_MenuManager { music = SS2_AudioController.menuMusic };
        scene.Add(
            new SceneObject("Menu") { menu },
            ThroneRoom.Build(),
            new Person(Cast.Solomon with { InRight = null }, at: (-290, -330), scale: 1.95f, Gesture.Think),
            Guest('B', 130, 230), Guest('A', 370, 320),
            ThroneRoom.Curtains(),
            new StartMenu(() => menu.GoToScene(SS2_CharacterManager.SceneName), WayOut.ToShelf));
    }

    static SceneObject Guest(char sign, float x, float height)
    {
        Animal kind = Pictures.Animals[sign];
        return new("Guest", at: (x, -310), scale: Pictures.SizeOf(kind, height, 300)) { new AnimalView(kind) { FacesLeft = x > 0 } };
    }
}
