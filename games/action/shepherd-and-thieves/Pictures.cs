namespace Kelmo.Games.OBomPastor2;

/// <summary>What only this game draws, besides the costumes and the fold.</summary>
static class Pictures
{
    public static readonly Picture
        /// <summary>Around its middle, with a moustache and the loops for the ears.</summary>
        FalseBeard = DrawBeard(Mix(Clay, Apricot, 0.45f)),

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
            pen.At(-46, 76, 0.82f, () => Costumes.Whole((0, 1, 0)).Draw(pen.Canvas));
            pen.At(42, 92, 0.98f, () => DisguisedThief.Draw(pen.Canvas));
        });

    static Picture DrawBeard(SKColor colour) => Pen.Draw(pen =>
    {
        foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Curve(side * 34, -16, side * 50, -30, side * 40, -44, side * 32, -24), Cocoa, 3.5f);
        pen.Piece(() =>
        {
            SKPath hair = Shape.Svg($"M-36 -24C-50 0 -46 20 -32 21C-32 38 -18 40 -14 34C-12 54 12 54 14 34C18 40 32 38 32 21C46 20 50 0 36 -24Q0 -10 -36 -24Z");
            pen.Fill(hair, colour, 7);
            foreach (float x in new[] { -22f, -8f, 8f, 22f }) pen.Stroke(Shape.Curve(x, 12, x * 1.15f, 20, x * 0.9f, 30), Shade(colour), 4, hair);
        });
        pen.Fill(Shape.Oval(0, -1, 12, 7), Pomegranate, 0);
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Svg($"M0 -20C{side * 14} -28 {side * 28} -18 {side * 44} -30C{side * 44} -10 {side * 20} 2 0 -8Z"), Mix(colour, Milk, 0.35f), 4);
    });
}
