namespace Kelmo.Games.DeusDesconhecido1;

/// <summary>Three tiles with faces, and none of them is upright.</summary>
static class MenuScene
{
    public static readonly AudioClip Music = Sounds.Music("happy-walk", new Dress(Shift: -4, Pace: 1.06, Lead: "oud"));

    public static void Build(Scene scene)
    {
        var menu = new DD1_MenuManager { music = Music };
        scene.Add(
            new SceneObject("Menu") { menu },
            new Prop(Scenery.Athens),
            Square(Pictures.Owl, -310, turns: 1), Square(Pictures.Face, 0, turns: 2), Square(Pictures.Mouse, 310, turns: 3),
            new StartMenu(menu.ClickPlayButton, WayOut.ToShelf));
    }

    /// <summary>It can be turned here already.</summary>
    static SceneObject Square(Picture face, float x, int turns) =>
        new("Square", at: (x, -118)) { new Sway(5, 3), new SceneObject("Face") { new Image(face) { Touchable = true }, new QuarterTurn { Turns = turns } } };
}
