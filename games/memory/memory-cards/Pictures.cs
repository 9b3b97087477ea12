/*
 * Draws the pictures that the scenes of this game share. Sky, Lake and Mountain are separate so
 * that Mountainside can stack them and the menu can move them at different rates. Back serves both
 * the cards on the board and the loose cards of the end panels. Within a drawing, later shapes
 * cover earlier ones.
 */
namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>The mountain above the lake, in layers, and the back of the cards: a dove is one of them, so it shows none.</summary>
static class Pictures
{
    public static readonly Picture
        Sky = Land.Wide(land =>
        {
            land.Sky(Pal.Sky, Mix(Pal.Sky, Milk, 0.55f), Linen);
            land.Sun(640, 236, 150, Mix(Sun, Milk, 0.45f));
            land.Clouds(Milk, (1090, 120, 0.8f), (250, 150, 0.9f));
            land.Grain();
        }),
        Lake = Land.Wide(land =>
        {
            land.Hill(Mix(Lilac, Pal.Sky, 0.55f), 360, 320, 350, 300, 340, 310, 350);
            SKPath shore = land.Ridge(400, 396, 400, 398, 402);
            // Starts at 396, the smallest height of the shore, so the two belong together.
            land.Pen.Gradient(shore, 396, 560, Mix(Pal.Sky, Milk, 0.35f), Mix(Pal.Lake, Pal.Sky, 0.4f));
            land.Put(pen => Buildings.House(pen, Milk, Coral), (812, 398, 0.5f), (852, 400, 0.42f));
        }),
        Mountain = Land.Wide(land =>
        {
            land.Hill(Mix(Meadow, Mint, 0.45f), 560, 520, 470, 430, 470, 520, 560);
            land.Put(Growth.Tree, Mix(Olive, Mint, 0.2f), (150, 540, 0.9f), (1130, 540, 0.9f));
            // The nearer hill comes after the trees and covers whatever of them reaches below its
            // ridge.
            land.Hill(Meadow, 610, 600, 580, 560, 580, 600, 610);
            land.Grow(Mix(Meadow, Olive, 0.7f));
        }),
        /// <summary>A seedling: no card shows one.</summary>
        Back = Cards.BackOf(Denim, sign: Pen.Draw(pen =>
        {
            pen.Stroke(Shape.Curve(0, 46, 2, 10, 0, -14), Cypress, 11);
            // The sign mirrors one leaf into two, with tips at x -52 and 52.
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Blob(0, -10, side * 16, -40, side * 52, -44, side * 44, -12), Meadow, 6);
        })),

        /// <summary>With the dove Jesus speaks of those who make peace.</summary>
        Saying = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Oval(0, 0, 104, 78).Plus(Shape.Round(4, 50, 40, 112, 92, 84, 20)), Milk, 0);
            pen.At(0, 58, 0.6f, () => new Pair(Cast.Kiro, Cast.Nuva, Touch.Hug).Standing.Draw(pen.Canvas));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            // Static fields are filled from top to bottom, so Back has to stay above this one.
            pen.At(-42, 6, 0.8f, () => Back.Draw(pen.Canvas), -12);
            pen.At(38, 0, 0.85f, () => Cards.Face(Named.Picture("Lily Milk"), colour: Rose).Draw(pen.Canvas), 10);
        });
}
