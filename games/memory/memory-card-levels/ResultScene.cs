/*
 * Builds the screen after a level from two end panels, the won one first and the lost one second.
 * The controller and the canvas share this one list, so both see the same panels. Texts, sound and
 * tomb follow the static state of the game, which has to be settled before Build runs.
 */
namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>After a level: how far the stone has rolled, or why it was lost.</summary>
static class ResultScene
{
    public static void Build(Scene scene)
    {
        var result = new JRL1_ResultController();
        // Strictly greater: a level equal to Levels still gets "won.text", and only a number
        // beyond it gets "open".
        bool isOpen = JRL1_GameController.m_level > JRL1_GameController.Levels;
        result.m_panels =
        [
            new EndPanel(Texts.Get("won"), Texts.Get(isOpen ? "open" : "won.text"), leave: Leave, next: result.LoadLevel, shows: Tomb()),
            new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), leave: Leave, again: result.LoadLevel, why: LastPicture.Fog()),
        ];
        scene.Add(
            new SceneObject("Sound") { new PlayAtStart(Sounds.Effect(JRL1_ResultController.IsWon ? "party" : "time-up")) },
            new Canvas { result, result.m_panels });
    }

    static void Leave() => Scenes.Load("Menu");

    static SceneWindow Tomb()
    {
        // Read once, so the stone keeps this place while the panel lives; without a game it is 0.
        float progress = JRL1_GameController.Found?.Progress ?? 0;
        return EndPanel.Window(
            new Prop(Garden.Morning, at: (120, -60), scale: 0.8f),
            new SceneObject("Tomb", at: (64, -92), scale: 0.85f) { Garden.Tomb(() => progress) },
            new Person(Story.Friends[0], at: (-122, -92), scale: 1.15f, Gesture.Cheer),
            new Person(Cast.Kiro, at: (-232, -92), scale: 1.15f, Gesture.Cheer));
    }
}
