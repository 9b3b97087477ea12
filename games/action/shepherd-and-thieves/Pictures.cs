using SkiaSharp;

namespace Kelmo.Games.OBomPastor2;

/// <summary>What only this game draws, besides the costumes and the fold.</summary>
static class Pictures
{
    public static readonly Picture
        /// <summary>Around its middle, with the loops for the ears.</summary>
        FalseBeard = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Curve(side * 28, -14, side * 44, -34, side * 30, -42, side * 24, -22), Cocoa, 4);
            pen.Piece(() =>
            {
                SKPath hair = Shape.Svg($"M-32 -20Q0 -6 32 -20C38 4 26 34 14 28Q10 44 0 46Q-10 44 -14 28C-26 34 -38 4 -32 -20Z");
                pen.Fill(hair, Chestnut, 7);
                foreach (float x in new[] { -14f, 0f, 14f }) pen.Stroke(Shape.Curve(x, 0, x * 0.8f, 24), Shade(Chestnut), 4, hair);
                pen.Fill(Shape.Oval(0, -8, 10, 4), Pomegranate, 2);
            });
        }),

        /// <summary>Who hides behind a disguise.</summary>
        ThiefHead = Pen.Draw(pen => (Cast.Robber with { Beard = Beard.None }).DrawPortrait(pen)),

        /// <summary>Find him and tap him.</summary>
        WantedThief = Pen.Draw(pen =>
        {
            pen.At(-4, 0, 1.05f, () => ThiefHead.Draw(pen.Canvas));
            pen.At(34, 34, 0.5f, () => RoundButton.Look(Icon.Hand, Sun).Draw(pen.Canvas));
        }),

        /// <summary>Dressed like a shepherd, but the beard hangs askew.</summary>
        DisguisedThief = Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 48);
            foreach (OBP2_BodyPart part in new[] { Costumes.Legs[0], Costumes.Torsos[3] }) part.Sprites[0].Draw(pen.Canvas);
            pen.At(1, -140, 1, () => ThiefHead.Draw(pen.Canvas));
            pen.At(8, -112, 0.8f, () => FalseBeard.Draw(pen.Canvas), 16);
        }),

        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-46, 76, 0.82f, () => Costumes.Whole(0, 1, 0).Draw(pen.Canvas));
            pen.At(42, 92, 0.98f, () => DisguisedThief.Draw(pen.Canvas));
        });
}
