/*
 * Builds the picture for the panels after a won level. The bills and butterflies are made once for
 * all five colours, and Arrange chooses and centres them when the picture is shown, because the
 * level isn't known at building time.
 */
namespace Kelmo.Games.ServoImpiedoso;

/// <summary>After a level: the king has the bills that were caught in it, and out of each comes a butterfly.</summary>
static class Forgiven
{
    const float Middle = 62, Apart = 86, King = -215, Ground = -92;

    public static SceneWindow Picture()
    {
        SceneObject[] bills = [.. OSI_LevelSettings.Colours.Select(Bill)];
        return EndPanel.Window(
        [
            new Prop(Pictures.Balcony, at: (0, 50), scale: 0.5f),
            new Person(Cast.King with { Mood = Mood.Laugh, InRight = null }, at: (King, Ground), scale: 0.82f, Gesture.Cheer),
            .. bills, new SceneObject("Caught") { new WhenShown(Arrange) },
        ]);

        void Arrange()
        {
            int asked = OSI_GameManager.Instance.getLevel().Asked.Count;
            // Bills past the asked count are hidden, so a level has to ask for an unbroken run
            // from the start of Colours. Three asked stand at -24, 62 and 148, two at 19 and 105.
            for (int i = 0; i < bills.Length; i++) (bills[i].Active, bills[i].X) = (i < asked, Middle + (i - (asked - 1) / 2f) * Apart);
        }
    }

    static SceneObject Bill(SignedColour colour) => new("Bill", at: (0, -34))
    {
        new Prop(Pictures.Paper(colour), scale: 0.74f) { new Sway(5, 2.2f) },
        new SceneObject("Butterfly", at: (8, 84), scale: 0.6f) { new AnimalView(new Butterfly(colour.Colour)) },
    };
}
