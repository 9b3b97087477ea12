/*
 * Keeps the song and the small drawings that the game's scenes share, each made once as a static
 * field.
 */
namespace Kelmo.Games.DodeViziVidudade1;

static class Pictures
{
    public static readonly AudioClip Song = Sounds.Music("happy-walk", new Dress(Shift: 1, Pace: 1.04f, Lead: "harp"));

    public static readonly Picture Bell = Pen.Draw(Things.Bell), Rock = Pen.Draw(Things.Rock),
        Sack = Pen.Draw(pen => Things.Sack(pen, Straw)), Jar = Pen.Draw(pen => Things.Jar(pen, Lake));

    /// <summary>The dog that is in every picture looks out of a jar.</summary>
    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        // The head comes before the basket, which then covers its lower part.
        pen.At(0, -8, 1.15f, () => Animals.Dog.Head.Draw(pen.Canvas));
        pen.At(0, 62, 0.62f, () => Things.Basket(pen));
    });
}
