namespace Kelmo.Games.SauloJesus2;

/// <summary>The lamp maker and Kiro beside a lantern that is full of colours.</summary>
static class MenuScene
{
    static readonly AudioClip[] tunes =
        [.. new[] { 0.94f, 1, 1.08f }.Select((pace, level) => Sounds.Music("laboratory", new Dress(Shift: -3 + level, Pace: pace, Lead: "glock")))];
    static readonly AudioClip victory = Sounds.Music("praise", new Dress(Lead: "glock"));

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Manager") { new ESJ2_GameManager { menuTheme = tunes[0], levelClips = tunes, victoryTheme = victory } },
        new Prop(Scenery.VillageStreet),
        new Person(Pictures.LampMaker, at: (-330, -300), scale: 1.75f, Gesture.Welcome),
        new Person(Cast.Kiro, at: (330, -300), scale: 1.75f, Gesture.Cheer),
        new Prop(Pictures.Full, at: (0, -318), scale: 1.04f),
        new Prop(Pictures.HangingLamp(SignedColour.Green), at: (-630, 40), scale: 1.7f) { new Sway(2, 3.4f) },
        new Prop(Pictures.HangingLamp(SignedColour.Red), at: (632, -20), scale: 1.7f) { new Sway(2, 2.9f) },
        new StartMenu(new ESJ2_StartEndGame()));
}
