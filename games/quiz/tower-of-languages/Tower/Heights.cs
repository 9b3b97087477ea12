namespace Kelmo.Games.TorreDeBabel2;

/// <summary>A long sunset over a sea of clouds, so high that the earth is seen to be round.</summary>
static class Heights
{
    public static readonly AudioClip Music = Sounds.Music("quiz-show", new Dress(Shift: -1, Lead: "kalimba"));

    /// <summary>What a window shows at both sides of the upright screen: the sky and its sea of clouds go on there.</summary>
    public static readonly Picture Beside = Land.Around(land =>
    {
        land.Sky(Mix(Denim, Plum, 0.35f), Mix(Lilac, Denim, 0.2f), Mix(Rose, Lilac, 0.25f), Mix(Apricot, Rose, 0.4f), Mix(Pal.Sun, Apricot, 0.3f));
        land.Stars(80, above: 320);
        land.Clouds(Clear(Mix(Rose, Milk, 0.5f), 0.7f), (220, 420, 1.2f), (610, 560, 0.8f), (1720, 500, 0.9f), (2080, 380, 1.3f));
        for (int row = 0; row < 4; row++)
        {
            SKColor cloud = Mix(Mix(Rose, Lilac, 0.3f), Milk, 0.25f + row * 0.18f);
            float y = 830 + row * 96;
            for (int i = 0; i < 16; i++) land.Pen.Mark(Shape.Fluff(i * 160 - 40 + row % 2 * 80, y + i * 37 % 24, 132, 50, 10), cloud);
            land.Pen.Mark(Shape.Box(-10, y + 20, land.Width + 20, 500, 0), cloud);
        }
        land.Grain();
    });

    static readonly Picture
        Air = Land.Tall(land =>
        {
            land.Sky(Mix(Denim, Plum, 0.35f), Mix(Lilac, Denim, 0.2f), Mix(Rose, Lilac, 0.25f), Mix(Apricot, Rose, 0.4f), Mix(Pal.Sun, Apricot, 0.3f));
            land.Stars(26, above: 320);
            land.Grain();
        }),
        Sun = Pen.Draw(pen =>
        {
            foreach (var (size, strength) in new[] { (190f, 0.16f), (130f, 0.26f), (78f, 1f) }) pen.Mark(Shape.Oval(0, 0, size, size), Clear(Mix(Pal.Sun, Milk, 0.35f), strength));
        }),
        Earth = Pen.Draw(pen =>
        {
            SKPath round = Shape.Oval(0, 900, 1150, 900);
            pen.Mark(round, Mix(Lake, Lilac, 0.45f));
            pen.Mark(Shape.Blob(-340, 60, -200, 40, -120, 70, -190, 110, -320, 104), Mix(Olive, Lilac, 0.5f), round);
            pen.Mark(Shape.Blob(120, 30, 260, 44, 380, 90, 250, 120, 170, 76), Mix(Olive, Lilac, 0.5f), round);
        }),
        Sea = Pen.Draw(pen =>
        {
            for (int row = 0; row < 4; row++)
                for (int i = 0; i < 6; i++)
                    pen.Mark(Shape.Fluff(i * 160 - 400 + row % 2 * 80, row * 96 + i * 37 % 24, 132, 50, 10), Mix(Mix(Rose, Lilac, 0.3f), Milk, 0.25f + row * 0.18f));
            pen.Mark(Shape.Box(-420, 330, 840, 700, 0), Mix(Mix(Rose, Lilac, 0.3f), Milk, 0.8f));
        }),
        Near = Pen.Draw(pen =>
        {
            for (int row = 0; row < 2; row++)
                for (int i = 0; i < 5; i++)
                    pen.Mark(Shape.Fluff(i * 190 - 380 + row * 80, row * 70 + i * 53 % 20, 150, 64, 11), Mix(Mix(Lilac, Plum, 0.15f), Milk, 0.35f + row * 0.2f));
            pen.Mark(Shape.Box(-420, 90, 840, 240, 0), Mix(Mix(Lilac, Plum, 0.15f), Milk, 0.55f));
        });

    /// <summary>The first part stays, the others sink as the tower grows.</summary>
    public static SceneObject Build() => new("Clouds")
    {
        new Prop(Air), new Prop(Sun, at: (262, 40)), new Prop(Earth, at: (0, -60)), new Prop(Sea, at: (0, -190)),
    };

    /// <summary>Right in front of us; what has sunk is hidden by them.</summary>
    public static SceneObject NearClouds(float y = -492) => new("Near clouds") { new Prop(Near, at: (0, y)) };
}
