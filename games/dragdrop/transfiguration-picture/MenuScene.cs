namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>The friends mend the window; some of its pieces are still missing.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Room),
        new Prop(Pictures.Plan, at: (0, Pictures.WindowY)),
        new SceneObject("Pieces", at: (0, Pictures.WindowY)) { PictureParts.Places(StainedGlass.Whole, StainedGlass.Columns, StainedGlass.Rows).Index().Where(it => it.Index % 3 != 1).Select(it => new Prop(Pictures.Pieces[it.Index], at: (it.Item.MidX, -it.Item.MidY))) },
        new Person(Hut.Peter, at: (-500, -330), scale: 1.6f, Gesture.Wave),
        new Person(Hut.James, at: (400, -320), scale: 1.5f),
        new Person(Hut.John, at: (535, -345), scale: 1.65f, Gesture.Wave),
        new StartMenu(new MenuController { m_nextScene = "Game", m_soundTrack = Hut.Music }));
}
