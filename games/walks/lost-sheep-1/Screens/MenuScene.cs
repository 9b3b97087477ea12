/*
 * Builds the title screen, with a lit shepherd in a dark valley, two pairs of swaying eyes, and a
 * start menu that is handed the next scene's name and the tune.
 */
namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>Night in the ravine: the shepherd lifts his lantern, and something looks at him.</summary>
static class MenuScene
{
    /// <summary>
    /// Tutorial and stages hand this same clip to their BackgroundMusic, so a change here is heard
    /// there too.
    /// </summary>
    public static readonly AudioClip Music = Sounds.Music("lullaby", new Dress(Shift: -5, Pace: 1.1f, Lead: "ney"));

    public static void Build(Scene scene)
    {
        SceneObject shepherd = new Person(Pictures.Shepherd, at: (-250, -310), scale: 2.2f, facesLeft: false);
        var night = new Darkness(() => 0.55f, Night);
        night.Light(shepherd, 330, up: 170);
        scene.Add(
            new Prop(Scenery.RockyValley.In(Daylight.Night)), shepherd, night,
            new SceneObject("Eyes", at: (330, -90), scale: 2.2f, order: 900) { new Image(Pictures.Eyes), new Sway(4, 4) },
            new SceneObject("More eyes", at: (520, 30), scale: 1.2f, order: 900) { new Image(Pictures.Eyes), new Sway(4, 5) },
            new Foreground(Front.Thorns, Corner.Right, Daylight.Night, size: 0.8f),
            new StartMenu(new MenuController { m_nextScene = "Tutorial", m_soundTrack = Music }));
    }
}
