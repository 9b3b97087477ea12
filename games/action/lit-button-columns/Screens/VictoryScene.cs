namespace Kelmo.Games.SansaoEDalila;

/// <summary>How the story ends, and what the child takes home from it.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        var menu = new SD1_Menu();
        scene.Add(new Canvas { menu, Story.After(menu.FinishGame) });
    }
}
