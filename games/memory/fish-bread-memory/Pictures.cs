/*
 * Draws the game's basket pictures and the round scenes for its panels. Static fields hold what
 * stays the same, such as lids, tags, open baskets and the loose fish and loaf; small lookup
 * methods hand them out, while Wanted and Sought compose a new picture at each call through Round.
 * Initialisers run from top to bottom, but several drawing delegates read fields that are assigned
 * further down, so Pen.Draw must not run them before the class is initialised.
 */
namespace Kelmo.Games.LoavesAndFishes;

/// <summary>Baskets from above, closed and open.</summary>
static class Pictures
{
    const float Rim = 76;

    /// <summary>On an open basket, from its middle.</summary>
    public static readonly Vector2 TagPlace = new(0, -62), MarkPlace = new(52, 56);

    /// <summary>Each basket has one on its lid and on its tag, for those who don't know numbers yet. Neighbours differ.</summary>
    static readonly SKColor[] bands = [Coral, Sky, Meadow, Lilac, Apricot, Lake, Rose];

    static readonly Picture fish = Animals.OrangeFish.Standing, loaf = Pen.Draw(Things.Loaf);

    /// <summary>
    /// Entry number - 1 belongs to the basket with that number, from 1 to Most. DrawLid puts the
    /// tag on the lid, and tags is filled after lids: drawn at once, the first lid would find tags
    /// null. The entries of open must keep the order of Kind's values, because the value is used as
    /// the index.
    /// </summary>
    static readonly Picture[]
        lids = [.. Enumerable.Range(1, PMP_GameSettings.Most).Select(number => Pen.Draw(pen => DrawLid(pen, number)))],
        tags = [.. Enumerable.Range(1, PMP_GameSettings.Most).Select(number => Pen.Draw(pen =>
        {
            pen.Line = 4;
            pen.Fill(Shape.Box(-30, -21, 60, 42, 18), BandOf(number), 4);
            // The pale plate is 42 by 30 inside 60 by 42, which leaves 9 of the basket's colour at
            // each side and 6 above and below.
            pen.Mark(Shape.Box(-21, -15, 42, 30, 13), Milk);
            Write(pen, number, 30);
        }))],
        open =
        [
            Basket(Mix(Clay, Chestnut, 0.3f), _ => { }),
            Basket(Mix(Sky, Lake, 0.2f), pen => Put(pen, fish, 112)),
            Basket(Mix(Coral, Rose, 0.5f), pen => Put(pen, loaf, 92)),
            Basket(Mix(Sun, Milk, 0.55f), pen => Put(pen, (Animals.Wolf with { Temper = Temper.Angry }).Standing, 122)),
        ];

    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        // The lid comes first, so that the open basket with the fish covers its edge.
        pen.At(-36, 24, 0.78f, () => lids[0].Draw(pen.Canvas), -10);
        pen.At(42, -18, 0.78f, () => open[(int)Kind.Fish].Draw(pen.Canvas));
    });

    /// <summary>
    /// Numbers start at 1; 0 or Most + 1 throws. PMP_GameSettings.Read refuses levels with more
    /// than Most cards, which keeps the numbers given by PMP_SetCards in range.
    /// </summary>
    public static Picture Lid(int number) => lids[number - 1];

    public static Picture Tag(int number) => tags[number - 1];

    public static Picture Open(Kind kind) => open[(int)kind];

    /// <summary>Out of its basket.</summary>
    public static Picture Of(Kind kind) => kind == Kind.Fish ? smallFish : smallLoaf;

    /// <summary>It is still missing.</summary>
    public static Picture Gap(Kind kind) => kind == Kind.Fish ? fishGap : loafGap;

    /// <summary>For the panels. So many are wanted in the large basket.</summary>
    public static Picture Wanted(Kind kind, int count) => Round(pen =>
    {
        // The foot is at 122 and the opening, 122 higher before scaling by 0.76, near 29, so the
        // things drawn next hover above it.
        pen.At(0, 122, 0.76f, () => BigBasket.Draw(pen.Canvas));
        // Centred on 0 and 96 apart: three stand at -96, 0 and 96. Each second one is 40 lower, at
        // -26 instead of -66.
        for (int i = 0; i < count; i++) pen.At((i - (count - 1) / 2f) * 96, i % 2 * 40 - 66, 1.35f, () => Of(kind).Draw(pen.Canvas));
    });

    /// <summary>For the panels. The baskets are closed, and the boy thinks of what was in one.</summary>
    public static Picture Sought(Kind kind) => Round(pen =>
    {
        pen.At(-88, 96, 1.3f, () => Cast.BoyWithLunch.Draw(pen, Pose.Think));
        pen.At(56, -74, 1.1f, () => Thought.Draw(pen.Canvas), 44);                                   // its bubbles lead to his head
        // Drawn apart from the cloud, which is turned by 44 degrees, so that the thing in it stays
        // upright.
        pen.At(56, -74, 1.4f, () => Of(kind).Draw(pen.Canvas));
        for (int i = 0; i < 2; i++) pen.At(2 + i * 96, 96 - i * 20, 0.66f, () => Lid(i + 1).Draw(pen.Canvas));
    });

    /// <summary>For the panels. Three of those by the lake, and what they would like.</summary>
    public static readonly Picture Hungry = Round(pen =>
    {
        // The one in the middle comes last and so is drawn over the two at the sides.
        foreach (var (who, x) in new[] { (Cast.Grandfather, -104f), (Cast.Martha, 104f), (Cast.Children[1], 0f) })
            pen.At(x, 116, 1, () => who.Draw(pen, Pose.Sit));
        pen.At(0, -88, 1, () =>
        {
            Thought!.Draw(pen.Canvas);
            pen.At(-28, -18, 0.95f, () => smallFish!.Draw(pen.Canvas));
            pen.At(28, 20, 0.95f, () => smallLoaf!.Draw(pen.Canvas));
        });
    });

    /// <summary>What the boy thinks of.</summary>
    public static readonly Picture Thought = Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Fill(Shape.Oval(14, 100, 9, 8), Milk, 3);
        pen.Fill(Shape.Oval(4, 82, 14, 12), Milk, 3);
        pen.Fill(Shape.Fluff(0, 0, 84, 64, 10), Milk, 7);
    });

    /// <summary>Woven, with a wide dark opening; its foot is at 0.</summary>
    public static readonly Picture BigBasket = Pen.Draw(pen =>
    {
        pen.Line = 6;
        pen.Shadow(0, 0, 200);
        SKPath body = Shape.Svg($"M-210 -122C-204 -60 -190 -14 -160 0Q0 14 160 0C190 -14 204 -60 210 -122Z");
        pen.Fill(body, Mix(Straw, Clay, 0.25f), 10);
        // Odd rows are moved by 20, nearly half the step of 44, so that the joints don't stand
        // above each other. The outermost strands reach past the body, which is passed along to
        // cut them off.
        for (int row = 0; row < 3; row++)
            for (int i = -4; i <= 4; i++) pen.Mark(Shape.Box(i * 44 - 15 + row % 2 * 20, -24 - row * 28, 30, 13, 7), Clear(Mix(Straw, Milk, 0.3f), 0.8f), body);
        pen.Fill(Shape.Oval(0, -122, 214, 62), Mix(Sun, Straw, 0.4f), 7);
        pen.Mark(Shape.Oval(0, -122, 190, 48), Mix(Clay, Chestnut, 0.45f));
    });

    /// <summary>
    /// The silhouettes are made from the small pictures, which therefore have to come first here. A
    /// gap has the same outline as the thing that will cover it.
    /// </summary>
    static readonly Picture smallFish = Ui.Centred(fish, 92), smallLoaf = Ui.Centred(loaf, 82),
        fishGap = Ui.Silhouette(smallFish, Mix(Clay, Linen, 0.4f)), loafGap = Ui.Silhouette(smallLoaf, Mix(Clay, Linen, 0.4f));

    /// <summary>On a round piece of the meadow, so that it isn't taken for something in the land behind it.</summary>
    static Picture Round(Action<Pen> draw) => Pen.Draw(pen =>
    {
        // The white disc is 12 wider than the meadow and stays visible as a ring, because the
        // drawing is kept inside the meadow.
        SKPath meadow = Shape.Oval(0, 0, 180, 180);
        pen.Fill(Shape.Oval(0, 0, 192, 192), Milk, 6);
        pen.Mark(meadow, Mix(Meadow, Milk, 0.35f));
        pen.Inside(meadow, () => draw(pen));
    });

    static void Put(Pen pen, Picture content, float size) => Ui.Centred(content, size).Draw(pen.Canvas);

    static Picture Basket(SKColor inside, Action<Pen> fill) => Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(6, 12, Rim + 4, Rim + 2), Clear(Plum, 0.35f));
        pen.Line = 5;
        pen.Fill(Shape.Oval(0, 0, Rim, Rim), Straw, 8);
        DrawWeave(pen, Rim - 9);
        // This dark oval reaches from -59 to 59, the lighter one after it from -51 to 59. The dark
        // edge is thus 8 wide at the top and gone at the bottom, which makes the basket look deep.
        pen.Mark(Shape.Oval(0, 0, Rim - 17, Rim - 17), Mix(inside, Cocoa, 0.3f));
        pen.Mark(Shape.Oval(0, 4, Rim - 20, Rim - 21), inside);
        fill(pen);
    });

    static void DrawLid(Pen pen, int number)
    {
        pen.Mark(Shape.Oval(6, 12, Rim + 4, Rim + 2), Clear(Plum, 0.35f));
        pen.Line = 5;
        pen.Fill(Shape.Oval(0, 0, Rim, Rim), Sun, 9);
        DrawWeave(pen, Rim - 10);
        SKPath lid = Shape.Oval(0, 0, Rim - 14, Rim - 14);
        pen.Fill(lid, BandOf(number), 5);
        // In C# -3 % 2 is -1, so odd rows above the middle move by -13 and those below it by 13.
        // With a step of 26 both give the same pattern, and seven boxes still cover the lid's
        // radius of 62 on either side.
        for (int row = -3; row <= 3; row++)
            for (int i = -3; i <= 3; i++) pen.Mark(Shape.Box(i * 26 - 10 + row % 2 * 13, row * 19 - 6, 20, 11, 5), Clear(Milk, 0.3f), lid);
        pen.Mark(Shape.Limb(-40, 4, 4, -6, 46, 4, 14, 14), Clear(Plum, 0.35f));
        foreach (float x in new[] { -42f, 42f }) pen.Fill(Shape.Oval(x, -6, 11, 11), Mix(Clay, Chestnut, 0.5f), 3);
        pen.Fill(Shape.Limb(-42, -8, 0, -24, 42, -8, 15, 15), Mix(Straw, Clay, 0.5f), 4);              // a handle to lift it by
        // TagPlace counts upward like the scene, the pen downward: -62 becomes 62, and the tag has
        // the same place on the lid as on the open basket.
        pen.At(TagPlace.X, -TagPlace.Y, 1, () => Tag(number).Draw(pen.Canvas));
    }

    /// <summary>
    /// The seven colours go round, so 1 and 8 are both Coral. Number 0 would give the index -1 and
    /// throw.
    /// </summary>
    static SKColor BandOf(int number) => bands[(number - 1) % bands.Length];

    static void DrawWeave(Pen pen, float radius)
    {
        // 24 strands at steps of 15 degrees close the circle. Each reaches from 4 outside the
        // radius to 7 inside it.
        for (int i = 0; i < 24; i++) pen.At(0, 0, 1, () => pen.Mark(Shape.Box(-3, -radius - 4, 6, 11, 3), Clear(Clay, 0.6f)), i * 15);
    }

    static void Write(Pen pen, int number, float size) => new TextBlock($"{number}", new TextStyle(size, Cocoa, Weight.Bold)).Draw(pen.Canvas, 0, 0);
}
