namespace Art;

public static partial class Indoors
{
    /// <summary>The open window of the <see cref="School"/>, from the middle of the screen, for whoever looks in.</summary>
    public static SKPath SchoolWindow => Glasses(0).Move(-640, -360);

    /// <summary>A bright schoolroom, whose large window looks like its teacher's glasses: the whole lesson is out there.</summary>
    public static Picture School(Picture view, SKColor? wall = null) => Land.Wide(land =>
    {
        SKColor wood = Mix(Clay, Straw, 0.2f);
        land.Wall(Mix(wall ?? Mint, Linen, 0.35f));
        land.Solid(Glasses(22), wood, 8);
        Look(land, Glasses(0), view);
        land.Solid(Shape.Box(1110, 250, 190, 24, 8), wood, 4);
        land.Put(Things.Globe, (1200, 196, 0.9f));
        Sunbeam(land, 560, 470, 240);
        land.Grain();
    });

    static SKPath Glasses(float rim) => Shape.Oval(470, 262, 224 + rim, 196 + rim).Plus(Shape.Oval(840, 262, 224 + rim, 196 + rim));
}
