/*
 * Builds the picture of Jonah in the open mouth, which serves both as the card's last picture
 * through Build and as the page of the closing story through View.
 */
namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>The great fish opens its mouth: there sits Jonah by his lamp, and all the small fish look in.</summary>
static class LastPicture
{
    public static readonly Picture Mouth = Pen.Draw(Pictures.DrawMouth);

    static readonly Picture lamp = Pen.Draw(Things.OilLamp);

    public static void Build(Scene scene) => scene.Add(View());

    /// <summary>
    /// Makes new objects at each call, while the drawn mouth and lamp are shared.
    /// </summary>
    public static SceneObject View() => new("Picture")
    {
        new Prop(Sea.Picture), new Prop(Mouth, at: (0, -180)),
        new Person(Cast.Jonah with { Mood = Mood.Laugh }, at: (-50, -230), scale: 1.55f, Gesture.Sit), new Prop(lamp, at: (130, -220), scale: 1.1f),
        Fish(SignedColour.Pink, -500, -130, 1.3f, toLeft: false), Fish(SignedColour.Green, -400, -290, 1.5f, toLeft: false),
        Fish(SignedColour.Yellow, 470, -90, 1.3f, toLeft: true), Fish(SignedColour.Red, 290, -300, 1.3f, toLeft: true),
    };

    /// <summary>
    /// Unflipped fish look to the right. Those at negative x stay so and those at positive x are
    /// flipped, so all four look to the middle.
    /// </summary>
    static SceneObject Fish(SignedColour colour, float x, float y, float size, bool toLeft) => new("Fish", at: (x, y), scale: size)
    {
        new Sway(5), Pictures.Fish(colour, hasSign: false).Moving(flip: toLeft),
    };
}
