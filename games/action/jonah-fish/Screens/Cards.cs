namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>What the panels show before and after a stage.</summary>
static class Cards
{
    static readonly Living[] sad =
    [
        Animals.Octopus with { Temper = Temper.Sad },
        Animals.Jellyfish with { Temper = Temper.Sad },
        Animals.Starfish with { Temper = Temper.Sad },
    ];

    /// <summary>The sign, a fish to tap and one to leave alone. They differ only in what the sign means.</summary>
    public static SceneObject Of(int level) => level switch
    {
        1 => Window(Kind.Left, Tapped(0, 1.15f, SignedColour.Pink, toLeft: true), Wrong(252, 1.15f, SignedColour.Pink)),
        2 => Window(Kind.Big, Tapped(40, 1.75f, SignedColour.Green), Wrong(268, 0.9f, SignedColour.Green)),
        _ => Window(Kind.Colours[0], Tapped(0, 1.15f, SignedColour.Pink, hasSign: true), Wrong(252, 1.15f, SignedColour.Yellow, hasSign: true)),
    };

    /// <summary>After each stage the rock gives away a little more.</summary>
    public static SceneWindow Won(int level) => EndPanel.Window([
        new Prop(Sea.Picture, at: (0, 20), scale: 0.48f),
        level < 3
            ? new Prop(Pictures.RockAwake, at: (level == 1 ? 150 : 60, -100), scale: level == 1 ? 0.42f : 0.55f)
            : new Prop(LastPicture.Mouth, at: (100, -20), scale: 0.28f),
        Passing(-215, 40, SignedColour.Pink, 0.8f), Passing(-150, -46, SignedColour.Yellow, 0.6f), Passing(-244, -50, SignedColour.Green, 0.5f)]);

    static SceneObject Passing(float x, float y, SignedColour colour, float size) => new("Fish", at: (x, y), size)
    {
        new Sway(4), Pictures.Fish(colour, hasSign: false).Moving(),
    };

    /// <summary>Somebody of the sea is sad about the broken hearts, each time another one; a fish passes with its nose in the air.</summary>
    public static Why Broken()
    {
        var proud = new SceneObject("Fish", at: (18, -62), scale: 0.7f) { Pictures.Fish(SignedColour.Yellow, hasSign: false).Moving(flip: true) };
        proud.Angle = -18;
        return new Why(Why.Hearts,
            new Prop(Sea.Picture, at: (0, -40), scale: 0.5f), proud,
            new SceneObject("Sad", at: (180, 8), scale: 1.2f) { new Sway(5), sad.GetRandomItem().Moving(seconds: 1.6f) });
    }

    static SceneObject Tapped(float x, float size, SignedColour colour, bool toLeft = false, bool hasSign = false) => new("Fish", at: (x, 0))
    {
        new SceneObject("Look", scale: size) { Pictures.Fish(colour, hasSign).Moving(flip: toLeft) },
        new Prop(Ui.Right, at: (80, 66), scale: 1.2f), new SceneObject("Hand") { new PointingHand(new Vector2(20, -40)) },
    };

    static SceneObject Wrong(float x, float size, SignedColour colour, bool hasSign = false) => new("Fish", at: (x, 0))
    {
        new SceneObject("Look", scale: size) { Pictures.Fish(colour, hasSign).Moving() }, new Prop(Ui.Wrong, at: (62, 66), scale: 1.2f),
    };

    static SceneObject Window(Kind wanted, params SceneObject[] fish) =>
        TutorialPage.Window([new Prop(Sea.Picture, at: (0, -40), scale: 0.62f), Sign.With(wanted, at: (-250, 0)), .. fish]);
}
