/*
 * Draws the loaf, the jar and the game's icon once and keeps them, so that the scenes share the
 * same pictures.
 */
namespace Kelmo.Games.RuvivUvuzarovavOzozer2;

static class Pictures
{
    public static readonly Picture Loaf = Pen.Draw(Things.Loaf), Jar = Pen.Draw(pen => Things.Jar(pen, Plum));

    /// <summary>The cat has seen the fish first.</summary>
    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        pen.At(-10, 52, 1.5f, () => Animals.Cat.Draw(pen));
        pen.At(46, 50, 0.8f, () => Things.FishOnPlate(pen));
    });
}
