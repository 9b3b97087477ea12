/*
 * Builds the menu: sea, ship and rock, four swaying fish, and the start menu that leads to the
 * Tutorial scene with the music of the stages.
 */
namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>Small fish swim before a rock that looks at them.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        Sea.Still(), Sea.Ship(new Rock()),
        Fish(SignedColour.Pink, -420, -90, 1.7f, toLeft: false), Fish(SignedColour.Yellow, -200, -240, 1.2f, toLeft: false),
        Fish(SignedColour.Green, 110, -270, 1.5f, toLeft: true), Fish(SignedColour.Red, 500, -210, 1.3f, toLeft: true),
        new StartMenu(new HJ1_MenuManager { m_nextScene = "Tutorial", m_soundTrack = StageScene.Music }));

    static SceneObject Fish(SignedColour colour, float x, float y, float size, bool toLeft) => new("Fish", at: (x, y), scale: size)
    {
        new Sway(4), Pictures.Fish(colour, hasSign: false).Moving(flip: toLeft),
    };
}

/// <summary>
/// Adds nothing to MenuController; Build gives it the next scene and the music.
/// </summary>
sealed class HJ1_MenuManager : MenuController;
