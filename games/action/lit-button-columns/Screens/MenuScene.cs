/*
 * Builds the menu: the hall's room, two near pillars, Samson with the boy, and the start buttons.
 * It also creates the SD1_GameManager with its music, which the game scene later asks for the
 * level. Once the menu is shown, the story's and the hall's pictures are painted ahead.
 */
namespace Kelmo.Games.SansaoEDalila;

/// <summary>A boy leads Samson into the hall.</summary>
static class MenuScene
{
    /// <summary>
    /// One piece of music rises with the levels: shift 4, 5, 6 and pace 0.92, 1, 1.08. The first
    /// also serves the menu.
    /// </summary>
    static readonly AudioClip
        feast = Sounds.Music("storm", new Dress(Shift: 4, Pace: 0.92)), faster = Sounds.Music("storm", new Dress(Shift: 5, Pace: 1)),
        fastest = Sounds.Music("storm", new Dress(Shift: 6, Pace: 1.08)), morning = Sounds.Music("praise", new Dress(Shift: -3, Lead: "flute"));

    public static void Build(Scene scene)
    {
        scene.Add(
            new SceneObject("Manager")
            {
                new SD1_GameManager
                {
                    menuTheme = feast, levelTwo = faster, levelThree = fastest, victoryTheme = morning,
                    Title = Texts.All("title"),
                },
            },
            new Prop(Pictures.Room),
            Pillar(-1), Pillar(1),
            new SceneObject("Samson and the boy", at: (0, -345), scale: 1.6f) { new Pair(Cast.Samson with { Mood = Mood.Calm }, Cast.BoyWithBowl, Touch.HandInHand).View() },
            new SceneObject("Next") { new WhenShown(() => Scenes.PaintAhead(new SceneObject("Ahead") { Story.Young(), new Hall().Build() })) },
            new StartMenu(new SD1_Menu()));
    }

    /// <summary>So near that its head is above the screen: the title has calm ground.</summary>
    static Prop Pillar(int side) => new(Pictures.Pillars[0], at: (side * 500, -350), scale: 1.3f, flip: side > 0);
}
