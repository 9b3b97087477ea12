using Kelmo.Games.GreetingCards;
using SkiaSharp;

namespace Varnik.Kelmo.Games.VadudirOzEzizide;

/// <summary>What is seen in this game only.</summary>
static class Pictures
{
    public static readonly Picture
        /// <summary>The table on which the card lies, with what is needed for it.</summary>
        Table = Pen.Draw(pen =>
        {
            SKColor wood = Mix(Sand, Linen, 0.35f);
            pen.Mark(Shape.Box(-640, -360, 1280, 720, 0), wood);
            for (int i = 0; i < 6; i++)
            {
                float y = -360 + i * 120;
                pen.Mark(Shape.Box(-640, y, 1280, 116, 0), Mix(wood, i % 2 == 0 ? Straw : Linen, 0.16f));
                pen.Mark(Shape.Box(-640, y + 114, 1280, 6, 0), Mix(wood, Clay, 0.35f));
                pen.Stroke(Shape.Curve(-600 + i * 170, y + 46, -480 + i * 170, y + 40, -330 + i * 170, y + 50), Mix(wood, Clay, 0.16f), 5);
            }
            foreach (var (x, y, degrees, colour) in new[] { (-400f, 318f, -24f, Coral), (-466f, 330f, 12f, Lake), (-398f, -322f, 64f, Apricot), (470f, -318f, -70f, Lilac) })
                pen.At(x, y, 1, () => Crayon(pen, Mix(colour, wood, 0.35f)), degrees);
        }, SKRect.Create(-640, -360, 1280, 720)),
        White = Pen.Draw(pen => pen.Mark(Shape.Box(-640, -360, 1280, 720, 0), Milk), SKRect.Create(-640, -360, 1280, 720)),

        /// <summary>The card's thickness and its shadow on the table.</summary>
        Edge = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-298, -290, 612, 612, 26), Clear(Plum, 0.28f));
            pen.Mark(Shape.Box(-306, -306, 612, 612, 24), Cocoa);
        }),

        Logo = Pen.Draw(pen => new TextBlock("Kelmo", Ui.Title(30)).Draw(pen.Canvas, 0, 0)),

        /// <summary>A card as a child could make it.</summary>
        Example = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-142, -138, 300, 300, 18), Clear(Plum, 0.25f));
            pen.Fill(Shape.Box(-150, -150, 300, 300, 14), Milk, 0);
            pen.Pattern(Shape.Box(-148, -148, 296, 296, 12), CardPictures.Patterns[4]);
            pen.At(0, 16, 0.92f, () => Things.Rainbow(pen));
            pen.At(0, 128, 1.15f, () => Animals.Lamb.Draw(pen));
            pen.At(-100, -96, 0.6f, () => Things.Heart(pen, Coral));
            pen.At(104, -84, 0.5f, () => Things.SunWithRays(pen));
        }),
        GameIcon = Pen.Draw(pen => pen.At(0, 0, 0.72f, () => Example.Draw(pen.Canvas), -6));

    static void Crayon(Pen pen, SKColor colour)
    {
        pen.Mark(Shape.Box(-42, -6, 92, 22, 8), Clear(Plum, 0.14f));
        pen.Mark(Shape.Round(5, 40, -11, 62, 0, 40, 11), colour);
        pen.Mark(Shape.Box(-48, -11, 92, 22, 6), colour);
        pen.Mark(Shape.Box(-30, -11, 50, 22, 0), Pal.Light(colour));
    }
}
