/*
 * Builds the start screen: six jars in a slightly staggered row between the servant and the sad
 * master, and a menu that leads on to "AV_Story".
 */
namespace TransformaAguaEmVinho;

/// <summary>The courtyard with six empty jars.</summary>
static class MenuScene
{
    /// <summary>
    /// The game scene plays this clip as well, so a change is heard there too.
    /// </summary>
    public static readonly AudioClip Music = Sounds.Music("laboratory", new Dress(Shift: -4, Pace: 0.92f, Lead: "oud"));

    public static void Build(Scene scene) => scene.Add(
    [
        new Prop(Pictures.Courtyard),
        .. Enumerable.Range(0, 6).Select(i => new Prop(Pictures.Jar, at: ((i - 2.5f) * 176, i % 2 * 30 - 312), scale: 1.6f)),
        new Person(Cast.ServantWithJug, at: (-530, -345), scale: 2f), new Person(Cast.MasterOfTheFeast with { Mood = Mood.Sad }, at: (530, -345), scale: 2f),
        new StartMenu(new MenuController { m_nextScene = "AV_Story", m_soundTrack = Music }),
    ]);
}
