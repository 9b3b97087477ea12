namespace Kelmo.Games.FiguraMaluca;

/// <summary>The week's toys, and all of them have been put together wrongly.</summary>
static class MenuScene
{
    public const string Name = "FIGURA_Menu_Inicial";

    public static void Build(Scene scene)
    {
        Toy[] toys = [.. Week.Now.Figures];
        scene.Add([
            .. Fair.Land(),
            .. toys.Select((toy, i) => new Prop(
                Toy.Mixed(toy.Blocks[0], toys[(i + 2) % toys.Length].Blocks[1], toys[(i + 3) % toys.Length].Blocks[2]), at: ((i - 2) * 225, -318), scale: 0.6f) { new Waddle() }),
            new StartMenu(new MenuController { m_nextScene = FIGURA_Tutorial.Name, m_soundTrack = Week.Now.Music })]);
    }
}
