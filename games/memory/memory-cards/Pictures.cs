namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>The green mountain above the lake, in layers, and the grass that the cards lie in.</summary>
static class Pictures
{
    static readonly SKColor grass = Mix(Meadow, Mint, 0.25f);

    public static readonly Picture
        Sky = Land.Wide(land =>
        {
            land.DaySky();
            land.Sun(250, 150, 56);
            land.Clouds(Milk, (520, 190, 0.9f), (900, 130, 1.1f), (1180, 240, 0.7f), (70, 270, 0.7f));
            land.Grain();
        }),
        Lake = Land.Wide(land =>
        {
            land.Hill(Mix(Lilac, Pal.Sky, 0.55f), 360, 320, 350, 300, 340, 310, 350);
            SKPath shore = land.Ridge(400, 396, 400, 398, 402);
            land.Pen.Gradient(shore, 396, 560, Mix(Pal.Sky, Milk, 0.35f), Mix(Pal.Lake, Pal.Sky, 0.4f));
            land.Put(pen => Buildings.House(pen, Milk, Coral), (1010, 398, 0.5f), (1060, 400, 0.42f));
        }),
        Mountain = Land.Wide(land =>
        {
            land.Hill(Mix(Meadow, Mint, 0.45f), 560, 520, 470, 430, 470, 520, 560);
            land.Put(Growth.Tree, Mix(Olive, Mint, 0.2f), (150, 540, 0.9f), (1130, 540, 0.9f));
            land.Hill(Meadow, 610, 600, 580, 560, 580, 600, 610);
            land.Grow(Mix(Meadow, Olive, 0.7f));
        }),
        Grass = Land.Wide(land =>
        {
            land.Pen.Gradient(Shape.Box(-4, -4, 1288, 728, 0), 0, 720, Mix(grass, Milk, 0.15f), grass, Mix(grass, Meadow, 0.6f));
            land.Put(Growth.Tuft, Mix(Meadow, Olive, 0.55f), (60, 250, 1.2f), (150, 430, 1), (40, 560, 1.3f), (170, 690, 1.2f), (1210, 230, 1.1f), (1130, 400, 1), (1240, 520, 1.3f), (1120, 690, 1.2f));
            land.Put(Growth.Flower, Coral, (110, 330, 1), (1190, 620, 1.2f));
            land.Put(Growth.Flower, Milk, (60, 660, 1.1f), (1170, 310, 1));
            land.Put(Growth.Flower, Lilac, (160, 560, 1), (1250, 410, 0.9f));
            land.Grain();
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-42, 6, 0.8f, () => Cards.Back.Draw(pen.Canvas), -12);
            pen.At(38, 0, 0.85f, () => Cards.Face(Named.Picture("Lily Milk"), colour: Rose).Draw(pen.Canvas), 10);
        });
}
