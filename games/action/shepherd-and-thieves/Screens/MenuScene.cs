namespace Kelmo.Games.OBomPastor2;

/// <summary>Four shepherds before the fold. One of them has no shadow, and is about to lose his beard.</summary>
static class MenuScene
{
    const float Ground = -330, Wall = -295, Size = 1.6f;

    public static void Build(Scene scene)
    {
        var menu = new OBP2_MenuManager();
        ((int Head, int Torso, int Legs) Clothes, float X)[] shepherds = [((0, 0, 0), -520), ((2, 1, 2), -265), ((6, 3, 1), 410)];
        scene.Add(
            new SceneObject("Menu") { menu },
            new Prop(Fold.Land),
            new SceneObject("Shadows") { shepherds.Select(it => Shadow.Of(it.Clothes, new(it.X + 54, Wall), Size)) },
            new SceneObject("Shepherds")
            {
                shepherds.Select(it => new SceneObject("Shepherd", at: (it.X, Ground), scale: Size) { new Sway(1.2f), new Prop(Costumes.Whole(it.Clothes)) }),
            },
            new SceneObject("Thief", at: (150, Ground), scale: Size) { new Sway(2), new Prop(Pictures.DisguisedThief) },
            new StartMenu(menu.OnPlayClick, menu.OnCloseClick));
    }
}
