/*
 * Builds the menu: a manager that carries the music and the spoken titles in three languages, the
 * hall as a living backdrop, and the start menu over it.
 */
namespace Kelmo.Games.SansaoEDalila;

/// <summary>Samson has his hands on the pillars already.</summary>
static class MenuScene
{
    /// <summary>
    /// One tune for the menu and the two later levels: Shift climbs 4, 5, 6 and Pace 0.92, 1, 1.08,
    /// so it grows higher and faster.
    /// </summary>
    static readonly AudioClip
        feast = Sounds.Music("storm", new Dress(Shift: 4, Pace: 0.92)), faster = Sounds.Music("storm", new Dress(Shift: 5, Pace: 1)),
        fastest = Sounds.Music("storm", new Dress(Shift: 6, Pace: 1.08)), morning = Sounds.Music("praise", new Dress(Shift: -3, Lead: "flute"));

    public static void Build(Scene scene)
    {
        Term title = Texts.All("title");
        scene.Add(
            new SceneObject("Manager")
            {
                new SD1_GameManager
                {
                    menuTheme = feast, levelTwo = faster, levelThree = fastest, victoryTheme = morning,
                    titlePortuguese = title.PtVoice, titleEnglish = title.EnVoice, titleSpanish = title.EsVoice,
                },
            },
            new Hall().Build(),
            new StartMenu(new SD1_Menu()));
    }
}
