/*
 * Builds the happy last scene and the picture that explains a lost round. The baby's arm is a
 * picture of its own, so that it can sway at another pace than the basket.
 */
namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>How the game ends: the baby grabs the princess's flower, or a kind hippo brings the basket back.</summary>
static class LastPicture
{
    /// <summary>
    /// The arm starts at 0, 0 and runs left to the hand at -94, which overlaps the sleeve-less end
    /// of the tube at -86 and hides the join.
    /// </summary>
    static readonly Picture reaching = Pen.Draw(pen =>
    {
        pen.Line = 6;
        SKColor skin = Cast.BabyMoses.Skin;
        pen.Piece(() =>
        {
            pen.Fill(Shape.Tube(Shape.Curve(0, 0, -40, -22, -86, -26), 34), skin, 6);
            pen.Fill(Shape.Oval(-94, -27, 24, 22), skin, 6);
        });
    });

    /// <summary>
    /// The arm comes after the basket and so lies over it. From -40 its hand reaches to about -134,
    /// towards the princess at -330.
    /// </summary>
    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.Egypt, at: (0, 60), scale: 1.2f),
        new Person(Cast.Miriam, at: (300, -430), scale: 2.2f, Gesture.Cheer),
        new Person(Cast.MosesMother with { InRight = null, Stance = Pose.Hug, Mood = Mood.Laugh }, at: (110, -380), scale: 2.3f),
        new Person(Cast.PharaohsDaughter with { Mood = Mood.Laugh }, at: (-330, -430), scale: 2.3f),
        new Prop(Pictures.BasketOnLand, at: (70, -250), scale: 3.4f) { new Sway(1.5f, 2.6f) },
        new Prop(reaching, at: (-40, -190)) { new Sway(6, 1.1f) });

    /// <summary>It sits on the hippo's back.</summary>
    public static Why BroughtBack() => new(Why.Hearts,
        new Prop(Pictures.Water), new Prop(Pictures.Ripples, scale: 0.8f),
        new Prop(Pictures.KindHippo, at: (150, -70), scale: 1.5f), new Prop(Pictures.BasketOnLand, at: (92, 10), scale: 1.15f) { new Sway(9, 0.7f) });
}
