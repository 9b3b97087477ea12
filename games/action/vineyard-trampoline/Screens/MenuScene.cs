namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>The worker bounces already, his basket is empty, and the donkey waits.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        var worker = new Person(Pergola.Dressed(GrapeColor.Purple), at: (0, Pergola.Mat), scale: 1.1f, Gesture.Cheer) { new Bounces(56, 0.7f) };
        scene.Add(
            Pergola.Land(), Pergola.Trampoline(GrapeColor.Purple),
            Hanging(GrapeColor.Blue, -390), Hanging(GrapeColor.Pink, -240), Hanging(GrapeColor.Green, 240), Hanging(GrapeColor.Purple, 390),
            Pergola.Donkey(), new Prop(Pictures.Basket(0), at: (400, -332)),
            worker, Pergola.Leaves(), Pergola.Posts(), Pergola.Spots(),
            new StartMenu(new MenuController { m_nextScene = "Tutorial", m_soundTrack = Pergola.Music }));
    }

    static SceneObject Hanging(GrapeColor colour, float x) => new("Grapes", at: (x, 130))
    {
        new Sway(3), new Prop(Pictures.LongTwig), new Prop(Pictures.Bunches.Map[colour], scale: 1.2f),
    };
}
