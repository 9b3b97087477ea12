using Kelmo.Games.Generics;

namespace Kelmo.Games.OBomPastor2;

/// <summary>Four shepherds before the fold; one of them is about to lose his beard.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        var menu = new OBP2_MenuManager();
        scene.Add(
            new SceneObject("Menu") { menu },
            new Prop(Fold.AtDawn),
            Stand(0, 0, 0, -455), Stand(2, 1, 2, -225), Stand(1, 2, 1, 455),
            new SceneObject("Thief", at: (225, -262), scale: 1.4f) { new Sway(2), new Prop(Pictures.DisguisedThief) },
            Fold.Sheep(),
            new StartMenu(menu.OnPlayClick, menu.OnCloseClick));
    }

    static SceneObject Stand(int head, int torso, int legs, float x) => new("Shepherd", at: (x, -262), scale: 1.4f) { new Sway(1.2f), new Prop(Costumes.Whole(head, torso, legs)) };
}
