/*
 * Builds the menu and puts both riddles back to their beginning. Starting leads through the menu
 * manager to the animals' riddle.
 */
namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>Solomon thinks on his throne, and the animals have come to ask him something.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        // The rounds are static and outlast a scene; without this a new game would go on in the
        // round last reached.
        SS2_CharacterManager.Round = SS2_HanoiManager.Round = 0;
        SS2_CharacterManager.shouldDestroyTutorial = SS2_HanoiManager.shouldDestroyTutorialCanvas = false;
        var menu = new SS2_MenuManager { music = SS2_AudioController.menuMusic };
        scene.Add(
            new SceneObject("Menu") { menu },
            ThroneRoom.Hall(),
            ThroneRoom.Throne(at: (-310, -330), scale: 2.1f), ThroneRoom.Solomon(at: (-310, -254), scale: 1.66f),
            Guest('B', 130, 230), Guest('A', 370, 320),
            ThroneRoom.Curtains(),
            new StartMenu(() => menu.GoToScene(SS2_CharacterManager.SceneName), WayOut.ToShelf));
    }

    static SceneObject Guest(char sign, float x, float height)
    {
        Animal kind = Pictures.Animals[sign];
        // Both guests stand right of the middle, so x > 0 turns them towards the throne.
        return new("Guest", at: (x, -310), scale: Pictures.SizeOf(kind, height, 300)) { new AnimalView(kind) { FacesLeft = x > 0 } };
    }
}
