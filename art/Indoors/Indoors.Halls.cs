namespace Art;

public static partial class Indoors
{
    /// <summary>Two pillars, banners, and a door as high as the hall.</summary>
    public static Picture Hall(Picture view) => Land.Wide(land =>
    {
        SKColor stone = Mix(Linen, Apricot, 0.25f), gold = Mix(Sun, Linen, 0.2f), red = Mix(Pomegranate, Coral, 0.3f);
        land.StoneWall(stone);
        Window(land, 470, 90, 340, 660, gold, view, crossed: false);
        foreach (var (x, colour) in new[] { (300f, red), (880f, red), (40f, Mix(Plum, Lilac, 0.3f)), (1140f, Mix(Plum, Lilac, 0.3f)) })
        {
            SKPath banner = Shape.Svg($"M{x} 70H{x + 104}V400L{x + 52} 452L{x} 400Z");
            land.Solid(banner, colour, 9);
            land.Pen.Mark(Shape.Star(x + 52, 210, 36), Mix(colour, Sun, 0.7f));
            land.Pen.Stroke(Shape.Svg($"M{x + 12} 70V394L{x + 52} 434L{x + 92} 394V70"), Mix(colour, Sun, 0.5f), 6, banner);
            land.Solid(Shape.Box(x - 16, 56, 136, 20, 10), gold, 4);
        }
        land.Put(pen => Furniture.Pillar(pen, Mix(Milk, Sand, 0.25f), 740), (212, 740, 1.25f), (1068, 740, 1.25f));
        land.Grain();
    });

    /// <summary>The open window of the <see cref="School"/>, from the middle of the screen, for whoever looks in.</summary>
    public static SKPath SchoolWindow => Opening(830 - 640, 64 - 360, 380, 350, round: true);

    /// <summary>A board to write on, and a large open window to dream out of.</summary>
    public static Picture School(Picture view, SKColor? wall = null) => Land.Wide(land =>
    {
        SKColor wood = Mix(Clay, Straw, 0.2f), slate = Mix(Cypress, Night, 0.25f);
        land.Wall(Mix(wall ?? Mint, Linen, 0.35f));
        Window(land, 830, 64, 380, 350, wood, view, crossed: false);
        land.Solid(Shape.Box(790, 414, 460, 30, 10), wood, 4);
        Sunbeam(land, 800, 446, 240);
        land.Solid(Shape.Box(124, 30, 560, 390, 16), wood, 9);
        SKPath board = Shape.Box(150, 56, 508, 338, 8);
        land.Pen.Gradient(board, 56, 394, slate, Mix(slate, Lake, 0.25f));
        land.Pen.Mark(Shape.Blob(200, 290, 330, 250, 500, 300, 600, 350, 360, 370), Clear(Milk, 0.06f));       // wiped with a sleeve
        land.Solid(Shape.Box(170, 420, 460, 18, 7), wood, 4);
        foreach (var (x, colour) in new[] { (210f, Milk), (256f, Mix(Sun, Milk, 0.4f)), (302f, Mix(Coral, Milk, 0.4f)) }) land.Pen.Mark(Shape.Box(x, 408, 36, 12, 5), colour);
        land.Grain();
    });
}
