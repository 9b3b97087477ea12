namespace Kelmo.Games.FiguraMaluca;

/// <summary>The body of an animal that stands upright: a soft one with a pale belly, on paws or on the thin legs of a bird.</summary>
sealed record Coat(SKColor Fur, SKColor Belly, SKColor Feet, bool IsBird = false)
{
    public static Coat Of(Animal animal) => animal switch
    {
        Beast beast => new(beast.Fur, beast.Muzzle, beast.Feet),
        Bird bird => new(bird.Feathers, bird.Breast, bird.BeakColour, IsBird: true),
        Lizard lizard => new(lizard.Colour, Mix(Mint, Linen, 0.5f), Shade(lizard.Colour)),
        Grumo grumo => new(grumo.Fur, Light(grumo.Fur), Mix(grumo.Fur, Cocoa, 0.3f)),
        _ => throw new ArgumentException($"{animal.GetType().Name} can't stand upright"),
    };

    /// <summary>As wide at neck and waist as a person in a robe.</summary>
    public void DrawBody(Pen pen)
    {
        DrawTail(pen);
        if (IsBird) DrawThinLegs(pen);
        else DrawPaws(pen);
        pen.Piece(() =>
        {
            SKPath trunk = Shape.Svg($"M-17 -115C-27 -111 -29 -93 -30 -75C-33 -50 -36 -36 -30 -26Q-22 -14 0 -14Q22 -14 30 -26C36 -36 33 -50 30 -75C29 -93 27 -111 17 -115Z");
            pen.Fill(trunk, Fur, 9);
            pen.Inlay(Shape.Oval(0, -73, 15, 18), Belly, trunk, 4);
        });
        foreach (int side in new[] { -1, 1 })
            pen.Fill(Shape.Limb(side * 23, -98, side * 34, -86, side * 41, -64, 15, IsBird ? 20 : 15), IsBird ? Shade(Fur) : Fur, 5);
    }

    void DrawPaws(Pen pen)
    {
        foreach (int side in new[] { -1, 1 })
            pen.Piece(() =>
            {
                pen.Fill(Shape.Box(side * 17 - 12, -34, 24, 32, 9), Fur, 4);
                pen.Fill(Shape.Box(side * 19 - 16, -12, 32, 14, 7), Feet, 4);
            });
    }

    void DrawThinLegs(Pen pen)
    {
        foreach (int side in new[] { -1, 1 })
            pen.Piece(() =>
            {
                pen.Fill(Shape.Box(side * 13 - 3.5f, -24, 7, 24, 3), Feet, 2);
                pen.Fill(Shape.Svg($"M{side * 14} -8L{side * 14 + 18} 0Q{side * 14 + 16} 5 {side * 14 + 8} 3Q{side * 14} 6 {side * 14 - 8} 3Q{side * 14 - 16} 5 {side * 14 - 18} 0Z"), Feet, 2);
            });
    }

    void DrawTail(Pen pen) => pen.Piece(() =>
    {
        if (IsBird) pen.Fill(Shape.Svg($"M-22 -44L-58 -40Q-62 -34 -56 -30L-24 -20Z"), Shade(Fur), 4);
        else
        {
            pen.Fill(Shape.Tube(Shape.Svg($"M-24 -22C-44 -12 -60 -18 -56 -32"), 8), Fur, 2);
            pen.Fill(Shape.Oval(-56, -34, 8, 7), Feet, 2);
        }
    });
}
