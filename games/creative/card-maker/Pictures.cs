using Kelmo.Games.GreetingCards;
using SkiaSharp;

namespace Varnik.Kelmo.Games.VadudirOzEzizide;

/// <summary>What is seen in this game only.</summary>
static class Pictures
{
    public static readonly Picture
        White = Pen.Draw(pen => pen.Mark(Shape.Box(-640, -360, 1280, 720, 0), Milk), SKRect.Create(-640, -360, 1280, 720)),

        Heart = Pen.Draw(pen => Things.Heart(pen, Coral)),

        Logo = Pen.Draw(pen => new TextBlock("Kelmo", Ui.Title(30)).Draw(pen.Canvas, 0, 0)),

        /// <summary>A card as a child could make it.</summary>
        Example = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-142, -138, 300, 300, 18), Clear(Plum, 0.25f));
            pen.Fill(Shape.Box(-150, -150, 300, 300, 14), Milk, 0);
            pen.Pattern(Shape.Box(-148, -148, 296, 296, 12), CardPictures.Patterns[4]);
            pen.At(0, 20, 0.86f, () => LambInTheSun(pen));
        }),
        GameIcon = Pen.Draw(pen => pen.At(0, 0, 0.72f, () => Example.Draw(pen.Canvas), -6));

    /// <summary>On the first card, coloured in the example and white for the child.</summary>
    public static void LambInTheSun(Pen pen)
    {
        pen.Fill(Shape.Blob(-160, 96, -90, 66, 10, 72, 110, 62, 160, 98, 120, 132, 0, 140, -120, 132), Meadow, 5);
        pen.At(-16, 104, 2, () => Animals.Lamb.Draw(pen));
        pen.At(116, -96, 0.72f, () => Things.SunWithRays(pen));
        pen.At(-112, -88, 0.74f, () => Things.Heart(pen, Coral));
        pen.At(122, 104, 0.7f, () => Things.Flower(pen, Rose));
    }
}
