namespace Kelmo.Games.ACriacao2;

/// <summary>What lies behind each day. There is no sun before the fourth, and nobody has built a house or a boat.</summary>
static class Worlds
{
    const float Long = 1536, Longer = 2048, Longest = 2560;

    static readonly SKColor dawnSea = Mix(Lilac, Denim, 0.35f), daySea = Mix(Sky, Lake, 0.45f);

    public static readonly Vista
        Light = new(Land.Wide(land =>
        {
            land.Backdrop(Mix(Apricot, Sun, 0.5f), Mix(Sun, Milk, 0.55f), Milk, Mix(Rose, Milk, 0.4f));
            land.Rays(640, -220, 980, 40, 140, 9, Clear(Milk, 0.5f));
            land.Glow(640, 190, 420, Milk, 0.8f);
            land.Grain();
        }), Sea(Long, 430, 10, 128, Mix(dawnSea, Milk, 0.45f)), Sea(Longer, 510, 16, 170, Mix(dawnSea, Milk, 0.22f)), Sea(Longest, 590, 24, 256, dawnSea)),

        Heaven = new(Land.Wide(land =>
        {
            land.Backdrop(Mix(Sky, Denim, 0.35f), Sky, Mix(Sky, Milk, 0.6f), Milk);
            land.Glow(640, 60, 380, Milk, 0.5f);
            land.Grain();
        }), Strip(Long, land => land.Clouds(Clear(Milk, 0.6f), (180, 170, 0.8f), (640, 280, 1), (1120, 130, 0.9f))),
            Strip(Longer, land =>
            {
                land.Clouds(Clear(Milk, 0.85f), (330, 330, 1.5f), (1010, 210, 1.3f), (1640, 360, 1.6f));
                land.Waves(530, 14, 170, Mix(daySea, Milk, 0.3f));
            }), Sea(Longest, 600, 22, 256, daySea)),

        DryLand = new(Land.Wide(land =>
        {
            land.Backdrop(Mix(Mint, Sky, 0.45f), Mix(Mint, Milk, 0.5f), Mix(Linen, Milk, 0.4f));
            land.Glow(900, 140, 360, Milk, 0.6f);
            land.Clouds(Milk, (260, 130, 0.9f), (760, 190, 0.7f));
            land.Grain();
        }), Strip(Long, land =>
            {
                land.Hill(Mix(Lilac, Mint, 0.35f), 400, 250, 330, 210, 380, 300);
                land.Waves(452, 8, 128, Mix(daySea, Milk, 0.35f));
            }),
            Strip(Longer, land =>
            {
                land.Hill(Mix(Mint, Lake, 0.3f), 560, 400, 440, 560, 620, 430, 390);
                land.Waves(540, 12, 170, Mix(daySea, Milk, 0.15f));
            }), Sea(Longest, 610, 20, 256, daySea)),

        Lights = new(Land.Wide(land =>
        {
            land.Backdrop(Mix(Night, Cocoa, 0.2f), Night, Mix(Denim, Plum, 0.4f), Mix(Plum, Rose, 0.45f));
            land.Grain(0.5f);
        }), Strip(Long, land => land.Hill(Mix(Night, Plum, 0.45f), 400, 300, 370, 280, 400, 320)),
            Strip(Longer, land =>
            {
                land.Hill(Mix(Night, Cypress, 0.35f), 480, 430, 490, 420, 470);
                land.Put(Growth.Tree, Mix(Night, Cypress, 0.45f), (330, 470, 1), (1180, 470, 1.2f), (1300, 470, 0.8f));
            }), Sea(Longest, 600, 18, 256, Mix(Night, Lake, 0.45f))),

        Living = new(Land.Wide(land =>
        {
            land.Backdrop(Mix(Sky, Lake, 0.35f), Mix(Sky, Mint, 0.3f), Mix(Rose, Milk, 0.5f), Mix(Apricot, Milk, 0.4f));
            land.Clouds(Milk, (300, 150, 1), (760, 100, 0.7f));
            land.Grain();
        }), Strip(Long, land =>
            {
                land.Put(Furniture.Boulder, Mix(Coral, Lilac, 0.5f), (380, 440, 2.2f), (1140, 440, -1.7f));
                land.Waves(430, 10, 128, Mix(Lake, Milk, 0.4f));
            }),
            Strip(Longer, land =>
            {
                land.Put(Growth.Palm, Mix(Olive, Mint, 0.3f), (420, 500, 1.3f), (500, 505, -0.9f), (1500, 500, 1.2f));
                land.Hill(Mix(Sand, Milk, 0.2f), 640, 500, 500, 640, 640, 510, 640);
                land.Waves(530, 14, 170, Mix(Lake, Milk, 0.2f));
            }), Sea(Longest, 610, 24, 256, Mix(Lake, Sky, 0.2f))),

        Herds = new(Land.Wide(land =>
        {
            land.Backdrop(Mix(Apricot, Rose, 0.3f), Mix(Sun, Milk, 0.45f), Mix(Linen, Sun, 0.2f));
            land.Clouds(Clear(Milk, 0.8f), (260, 170, 0.9f), (720, 110, 0.8f));
            land.Grain();
        }), Strip(Long, land => land.Hill(Mix(Lilac, Apricot, 0.35f), 390, 300, 360, 270, 380, 310)),
            Strip(Longer, land =>
            {
                land.Hill(Mix(Straw, Meadow, 0.35f), 450, 410, 460, 420, 450);
                land.Put(Growth.Acacia, Mix(Olive, Straw, 0.4f), (360, 440, 1.4f), (1240, 450, 1.7f), (1760, 440, -1.2f));
            }),
            Strip(Longest, land =>
            {
                land.Hill(Mix(Meadow, Sun, 0.3f), 540, 510, 550, 520, 545, 510);
                land.Put(Growth.Bush, Mix(Olive, Meadow, 0.4f), (420, 540, 0.9f), (1460, 540, 1), (2200, 540, 0.8f));
            }));

    static Picture Sea(float width, float y, float height, float length, SKColor colour) => Strip(width, land => land.Waves(y, height, length, colour));

    static Picture Strip(float width, Action<Land> draw) => Land.Strip(land =>
    {
        draw(land);
        land.Grain();
    }, width);
}
