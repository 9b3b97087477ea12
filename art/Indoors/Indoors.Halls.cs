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
            Solid(land, banner, colour, 9);
            land.Pen.Mark(Shape.Star(x + 52, 210, 36), Mix(colour, Sun, 0.7f));
            land.Pen.Stroke(Shape.Svg($"M{x + 12} 70V394L{x + 52} 434L{x + 92} 394V70"), Mix(colour, Sun, 0.5f), 6, banner);
            Solid(land, Shape.Box(x - 16, 56, 136, 20, 10), gold, 4);
        }
        land.Put(pen => Furniture.Pillar(pen, Mix(Milk, Sand, 0.25f), 740), (212, 740, 1.25f), (1068, 740, 1.25f));
        land.Grain();
    });

    /// <summary>A board to write on, scrolls, and a window to dream out of.</summary>
    public static Picture School(Picture view) => Land.Wide(land =>
    {
        SKColor wall = Mix(Mint, Linen, 0.35f), wood = Mix(Clay, Straw, 0.2f), slate = Mix(Cypress, Night, 0.25f);
        land.Wall(wall);
        Window(land, 930, 110, 260, 310, wood, view);
        Sunbeam(land, 930, 452, 220);
        Solid(land, Shape.Box(90, 80, 640, 390, 16), wood, 9);
        SKPath board = Shape.Box(116, 106, 588, 338, 8);
        land.Pen.Gradient(board, 106, 444, slate, Mix(slate, Lake, 0.25f));
        land.Pen.Mark(Shape.Blob(180, 330, 330, 300, 560, 350, 640, 400, 400, 420), Clear(Milk, 0.07f));       // wiped with a sleeve
        Solid(land, Shape.Box(150, 470, 520, 18, 7), wood, 4);
        foreach (var (x, colour) in new[] { (190f, Milk), (236f, Mix(Sun, Milk, 0.4f)), (282f, Mix(Coral, Milk, 0.4f)) }) land.Pen.Mark(Shape.Box(x, 458, 36, 12, 5), colour);
        land.Put(pen => Furniture.Shelf(pen, wood, Furniture.Scrolls), (830, 250, 0.95f), (830, 420, 0.95f));
        land.Put(pen => Furniture.Pot(pen, Clay), (1150, 424, 0.9f));
        land.Grain();
    });
}
