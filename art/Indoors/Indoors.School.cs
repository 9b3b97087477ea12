namespace Art;

public static partial class Indoors
{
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
