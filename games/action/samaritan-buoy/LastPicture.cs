/*
 * Paints the closing picture in layers from back to front: the shore, Kiro, the heads, the blanket
 * over them and the fire before it. Build() places the group by Middle and Ground, so it moves as
 * one, while DrawBlanket() draws the cloth round its own zero point.
 */
namespace Kelmo.Games.OBomSamaritano;

/// <summary>All six under one blanket at the fire, wolf beside sheep, with Kiro in the middle.</summary>
static class LastPicture
{
    /// <summary>The party has its arrow at the right.</summary>
    const float Middle = -30, Ground = -330;

    static readonly Picture blanket = Pen.Draw(DrawBlanket);

    /// <summary>The river is calm again behind the meadow.</summary>
    static readonly Picture shore = Land.Wide(land =>
    {
        land.Sky(Mix(Plum, Denim, 0.45f), Mix(Coral, Lilac, 0.45f), Apricot, Mix(Sun, Milk, 0.4f));
        land.Sun(880, 250, 62);
        land.Clouds(Clear(Mix(Coral, Milk, 0.4f), 0.7f), (230, 150, 1.3f), (1120, 170, 1));
        land.Hill(Mix(Lilac, Plum, 0.3f), 320, 270, 310, 290, 320, 280);
        land.Water(330, Mix(Lake, Rose, 0.45f), Mix(Lake, Lilac, 0.3f));
        land.Glitter(880, 336, 430, Mix(Sun, Milk, 0.4f));
        land.Hill(Mix(Meadow, Plum, 0.24f), 430, 444, 436, 440, 430);
        land.Put(Growth.OliveTree, Mix(Olive, Plum, 0.25f), (96, 470, 1.5f), (1190, 474, 1.5f));
        land.Hill(Mix(Meadow, Apricot, 0.2f), 540, 520, 526, 520, 540);
        land.Glow(610, 660, 460, Sun, 0.6f);
        land.Grow(Mix(Olive, Plum, 0.15f), pattern: 2);
        land.Grain(0.7f);
    });

    public static void Build(Scene scene)
    {
        // The gap in the middle is Kiro's place. It counts in the numbering from -3 to 3 and is
        // dropped only afterwards, so the heads beside him keep -1 and 1.
        string[] row = [Pictures.Sheep, Pictures.RedWolf, Pictures.Sheep, "", Pictures.PurpleWolf, Pictures.Sheep, Pictures.YellowWolf];
        scene.Add([
            new Prop(shore),
            new Person(Cast.Kiro with { Mood = Mood.Laugh }, at: (Middle, Ground + 4), scale: 1.75f),
            .. row.Select((who, i) => who == "" ? null : Head(who, i - 3)).OfType<SceneObject>(),
            new Prop(blanket, at: (Middle, Ground)),
            new Prop(Pen.Draw(Things.Campfire), at: (Middle, Ground - 22), scale: 1.3f),
            Weather.Steam(() => 0.1f),
        ]);
    }

    /// <summary>
    /// Heads farther out sit lower: place -3 gives x = -30 - 396 = -426 and y = -330 + 196 - 24 =
    /// -158. The second number for Sway runs from 1.49 to 2.51, different for each head.
    /// </summary>
    static SceneObject Head(string who, int place) => new(who, at: (Middle + place * 132, Ground + 196 - Math.Abs(place) * 8), scale: 1.75f)
    {
        new Sway(3, 2 + place * 0.17f), new Prop((Pictures.Swimmers[who] with { Temper = Temper.Happy }).Head, flip: place > 0),
    };

    /// <summary>Lies over all their shoulders and hangs down in folds, with a fringe.</summary>
    static void DrawBlanket(Pen pen)
    {
        const int Half = 545, Folds = 7;
        // The fringe comes before the cloth, which then covers its upper ends. The remainder makes
        // the threads lean unevenly: -505 % 3 is -1, so that one ends at -507.
        for (int x = -Half + 14; x < Half; x += 26) pen.Stroke(Shape.Svg($"M{x} -8L{x + x % 3 * 2} 18"), Mix(Coral, Plum, 0.45f), 9);
        SKPath cloth = Shape.Svg($"""
            M-{Half} 0L-520 -110Q-462 -150 -396 -122Q-330 -148 -264 -118Q-198 -144 -132 -114Q-66 -134 0 -112
            Q66 -134 132 -114Q198 -144 264 -118Q330 -148 396 -122Q462 -150 520 -110L{Half} 0Z
            """);
        pen.Fill(cloth, Coral, 12);
        foreach (var (y, colour, width) in new[] { (-84f, Linen, 9f), (-64, Sun, 15), (-44, Linen, 9), (-14, Mix(Coral, Plum, 0.4f), 10) })
            pen.Stroke(Shape.Curve(-Half, y, -200, y + 6, 200, y + 6, Half, y), colour, width, cloth);
        // The middle fold, i = 3, hangs straight at 0; the outer ones spread downwards, the far
        // left one from -465 to -486.
        for (int i = 0; i < Folds; i++) pen.Stroke(Shape.Curve(i * 155 - 465, -92, i * 158 - 474, -50, i * 162 - 486, 4), Clear(Plum, 0.22f), 9, cloth);
    }
}
