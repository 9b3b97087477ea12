/*
 * Builds the closing scene: a victory manager with its praise music, and a canvas of story pages
 * that get the manager's Congratulations for their end.
 */
namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>How the night went on for the jailer.</summary>
static class VictoryScene
{
    static readonly AudioClip music = Sounds.Music("praise");

    public static void Build(Scene scene)
    {
        var victory = new PSP2_VictoryManager { music = music };
        scene.Add(new SceneObject("Victory") { victory }, new Canvas { new StoryPages(Texts.Story("end"), LastPicture.Story(), atEnd: victory.Congratulations) });
    }
}

sealed class PSP2_VictoryManager : PanelVictory;
