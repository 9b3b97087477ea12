namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>What the panels show before and after a stage.</summary>
static class Cards
{
    /// <summary>Which fish to tap, and which not.</summary>
    public static SceneObject Of(int level) => level switch
    {
        1 => Window(Tapped(150, 1.35f, SignedColour.Pink, toLeft: true), Wrong(-210, 1.35f, SignedColour.Green)),
        2 => Window(Tapped(-130, 1.9f, SignedColour.Green), Wrong(230, 0.9f, SignedColour.Pink)),
        _ => Window(Tapped(-180, 1.35f, SignedColour.Pink, hasSign: true), Wrong(200, 1.35f, SignedColour.Yellow, hasSign: true)),
    };

    /// <summary>An octopus holds up the broken hearts, and a fish passes with its nose in the air.</summary>
    public static Why Octopus() => new(Why.Hearts,
        new Prop(Sea.Picture, at: (0, -40), scale: 0.5f),
        new SceneObject("Octopus", at: (150, -50), scale: 1.5f) { new Sway(6), Animals.Octopus.Moving() });

    static SceneObject Tapped(float x, float size, SignedColour colour, bool toLeft = false, bool hasSign = false) => new("Fish", at: (x, 0))
    {
        new SceneObject("Look", scale: size) { Pictures.Fish(colour, hasSign).Moving(flip: toLeft) },
        new Prop(Ui.Right, at: (80, 66), scale: 1.2f), new SceneObject("Hand") { new PointingHand(new Vector2(0, -10)) },
    };

    static SceneObject Wrong(float x, float size, SignedColour colour, bool hasSign = false) => new("Fish", at: (x, 0))
    {
        new SceneObject("Look", scale: size) { Pictures.Fish(colour, hasSign).Moving() }, new Prop(Ui.Wrong, at: (70, 66), scale: 1.2f),
    };

    static SceneObject Window(params SceneObject[] fish) => TutorialPage.Window([new Prop(Sea.Picture, at: (0, -40), scale: 0.62f), .. fish]);
}
