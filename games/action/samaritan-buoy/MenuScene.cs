/*
 * Puts the start menu, which leads on to "Story", before the river in a storm, and holds the music
 * that the play and end scenes share.
 */
namespace Kelmo.Games.OBomSamaritano;

static class MenuScene
{
    public static readonly AudioClip Music = Sounds.Music("run", new Dress(Shift: 1, Pace: 0.9, Lead: "clarinet"));

    public static void Build(Scene scene) => scene.Add(
        new Prop(River.Land.In(Daylight.Storm)),
        new StartMenu(new MenuController { m_nextScene = "Story", m_soundTrack = Music }));
}
