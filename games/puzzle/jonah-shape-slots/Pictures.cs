/*
 * Draws the game's pieces, slots and figures once and keeps them in static tables, from which the
 * public methods only look up. A piece is found by its way and its colours, so callers can pass a
 * newly made Piece. Draw makes a single tile, and Turn gives the angle for shapes that are drawn
 * pointing right.
 */
namespace Kelmo.Games.JonasFormas;

/// <summary>Arrows in their colours, slots, and Jonah as a fish.</summary>
static class Pictures
{
    public const float Tile = 114, SlotWide = 100;

    const float Half = Tile / 2;

    /// <summary>
    /// Pairs each colour with all four. Where both are the same, the second becomes null, so Red
    /// with Red is the plain red piece. A piece that names its own colour as the special one is
    /// therefore not in the table.
    /// </summary>
    static readonly IReadOnlyDictionary<Piece, Picture> pieces = new[] { "Red", "Blue", "Yellow", "Green" }
        .SelectMany(colour => new[] { "Red", "Blue", "Yellow", "Green" }.Select(other => (Colour: colour, Other: other)))
        .SelectMany(it => Enum.GetValues<Way>().Select(way => new Piece(way, it.Colour, it.Other == it.Colour ? null : it.Other)))
        .ToDictionary(piece => piece, Draw);

    static readonly IReadOnlyDictionary<Piece, Picture> piles = pieces.ToDictionary(it => it.Key, it => Pen.Draw(pen =>
    {
        // The copy 16 away is drawn before the one 8 away, so the nearer covers the farther.
        for (int i = 2; i > 0; i--) pen.At(0, i * -8, 1, () => it.Value.Draw(pen.Canvas));
    }));

    static readonly IReadOnlyDictionary<Way, Picture> litStones = Enum.GetValues<Way>().ToDictionary(way => way, way =>
        Pen.Draw(pen => pen.At(0, 0, 1, () => pen.Fill(Shape.Round(3, -17, -22, 19, 0, -17, 22, -7, 0), Sun, 5), Turn(way))));

    static readonly IReadOnlyDictionary<string, Picture> emptySlots = new[] { "Red", "Blue", "Yellow", "Green" }.ToDictionary(name => name, name => Pen.Draw(pen =>
    {
        SignedColour colour = SignedColour.Of(name);
        pen.Fill(Shape.Box(-SlotWide / 2, -SlotWide / 2, SlotWide, SlotWide, 22), colour.Colour, 6);
        pen.Mark(Shape.Box(-39, -39, 78, 78, 15), Mix(colour.Colour, Cocoa, 0.42f));           // a hollow that waits
        // Starts 9 lower than the darker box and ends at the same edge, which leaves a dark strip
        // along the top like a shadow.
        pen.Mark(Shape.Box(-39, -30, 78, 69, 15), Mix(colour.Colour, Cocoa, 0.26f));
        pen.Draw(colour.Sign, -24, -22, 9, Mix(colour.Colour, Milk, 0.6f));
    }));

    /// <summary>
    /// These stand after the piece table because static fields are filled in the order of the text,
    /// and GameIcon already calls Of.
    /// </summary>
    public static readonly Picture
        /// <summary>The middle is between gill and fin, so that it can turn about it.</summary>
        JonahFish = Pen.Draw(pen => pen.At(0, 0, 1.5f, () =>
        {
            (Animals.GreenFish with { Colour = Olive }).Standing.Draw(pen.Canvas);
            pen.Fill(Shape.Blob(24, 20, 40, 19, 58, 17, 60, 32, 46, 50, 30, 40), Chestnut, 4);
            foreach (var (x, y, size) in new[] { (4f, -37f, 8f), (16f, -41f, 9f), (29f, -37f, 8f) }) pen.Fill(Shape.Oval(x, y, size, size * 0.8f), Chestnut, 3);
        })),
        Stone = Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 13, 9), Milk, 4)),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-30, 34, 0.95f, () => Of(new(Way.Right, "Red")).Draw(pen.Canvas), -6);
            pen.At(40, -40, 0.8f, () => Of(new(Way.Up, "Blue")).Draw(pen.Canvas), 7);
        });

    /// <summary>
    /// Throws for a colour outside the four or a pair that isn't in the table.
    /// </summary>
    public static Picture Of(Piece piece) => pieces[piece];

    /// <summary>What lies under an arrow in the market: there are always more of it.</summary>
    public static Picture Pile(Piece piece) => piles[piece];

    /// <summary>The head of an arrow along Jonah's way.</summary>
    public static Picture LitStone(Vector2 along) => litStones[along.X > 0 ? Way.Right : along.X < 0 ? Way.Left : along.Y > 0 ? Way.Up : Way.Down];

    /// <summary>It wears the colour that counts, and its sign, for who has forgotten what the level's card said.</summary>
    public static Picture EmptySlot(string colorType) => emptySlots[colorType];

    /// <summary>Other arrows for the market: a hand of cards.</summary>
    public static void DrawNewArrows(Pen pen)
    {
        pen.At(-17, 4, 0.4f, () => Of(new(Way.Down, "Red")).Draw(pen.Canvas), -16);
        pen.At(17, 0, 0.4f, () => Of(new(Way.Up, "Yellow")).Draw(pen.Canvas), 12);
    }

    static Picture Draw(Piece piece) => Pen.Draw(pen =>
    {
        SignedColour colour = SignedColour.Of(piece.ColorType);
        SKPath tile = Shape.Box(-Half, -Half, Tile, Tile, 26);
        pen.Fill(tile, colour.Colour, 8);
        if (piece.SpecialColor is string special)
        {
            SignedColour other = SignedColour.Of(special);
            // The triangle covers the lower right half. Its corners lie at 67, beyond the tile's
            // edge at 57, so no gap is left at the rim.
            pen.Inlay(Shape.Round(2, Half + 10, -Half - 10, Half + 10, Half + 10, -Half - 10, Half + 10), other.Colour, tile, 8);
            pen.Draw(other.Sign, 34, 34, 12, other.Ink);
        }
        pen.Draw(colour.Sign, -34, -34, 12, colour.Ink);
        // Only the arrow is turned; tile and signs stay upright. It comes last and so lies over
        // both colours.
        pen.At(0, 0, 1, () => pen.Fill(Shape.Round(5, -36, -12, 2, -12, 2, -32, 40, 0, 2, 32, 2, 12, -36, 12), Milk, 5), Turn(piece.ShapeType));
    });

    /// <summary>
    /// Degrees clockwise from Right. Up has no arm of its own and takes the last one, 270.
    /// </summary>
    static float Turn(Way way) => way switch { Way.Right => 0, Way.Down => 90, Way.Left => 180, _ => 270 };
}
