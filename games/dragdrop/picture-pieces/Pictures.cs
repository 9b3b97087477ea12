namespace Kelmo.Games.GenteTaBiblia;

/// <summary>The sheet and what hangs there, the blanket in front, and what lies on it.</summary>
static class Pictures
{
    /// <summary>The height at which flags hang.</summary>
    public const float Line = 246;

    const float Size = 172;

    public static readonly SKColor Shadow = Mix(Mix(Plum, Night, 0.4f), Cocoa, 0.25f), PaleShadow = Mix(Plum, Coral, 0.6f);

    public static readonly SKColor[] Papers = [Sun, Coral, Olive, Apricot, Lake];

    static readonly SKColor sunlit = Mix(Sun, Milk, 0.7f);

    /// <summary>The sun stands behind it.</summary>
    public static readonly Picture Cloth = Pen.Draw(pen =>
    {
        pen.Line = 5;
        SKPath cloth = Shape.Svg($"M-438 -238Q0 -214 438 -238L432 176Q330 190 216 178T0 180T-216 178T-432 176Z");
        pen.Mark(cloth.Move(10, 14), Clear(Plum, 0.16f));
        pen.Fill(cloth, sunlit, 5);
        for (int i = 0; i < 6; i++) pen.Mark(Shape.Oval(0, -26, 430 - i * 56, 210 - i * 24), Clear(Milk, 0.2f), cloth);
        for (int i = -4; i <= 4; i++) pen.Stroke(Shape.Curve(i * 98, -230, i * 98 + 7, -30, i * 98 - 4, 186), Clear(Sun, 0.2f), 12, cloth);
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * 452 - 11, -292, 22, 500, 9), Clay, 6);
        pen.Stroke(Shape.Curve(-452, -258, 0, -236, 452, -258), Cocoa, 5);
    });

    /// <summary>On the grass, for all stickers.</summary>
    public static readonly Picture Blanket = Pen.Draw(pen =>
    {
        pen.Line = 5;
        SKPath blanket = Shape.Svg($"M-520 196H520L590 380H-590Z");
        pen.Mark(blanket.Move(0, -8), Clear(Plum, 0.16f));
        pen.Fill(blanket, Mix(Sky, Lake, 0.3f), 0);
        for (int i = -3; i <= 3; i++) pen.Mark(Shape.Svg($"M{i * 150 - 24} 190H{i * 150 + 24}L{i * 170 + 28} 384H{i * 170 - 28}Z"), Clear(Milk, 0.3f), blanket);
        pen.Mark(Shape.Box(-620, 196, 1240, 12, 0), Clear(Milk, 0.6f), blanket);
    });

    public static readonly WeekPicture GameIcon = new(1, thing => Pen.Draw(pen =>
    {
        Wood.Box(pen, 200, 190, 26, Apricot, 8);
        for (int i = 0; i < 3; i++) pen.Mark(Shape.Oval(0, 0, 86 - i * 14, 82 - i * 14), Clear(sunlit, 0.35f));
        Ui.Centred(ShadowOf(thing.Picture), 140).Draw(pen.Canvas);
    }));

    /// <summary>A thing as its shadow: light parts are paler, so that it can be told from others.</summary>
    public static Picture ShadowOf(Picture thing) => Pen.Draw(pen =>
    {
        const float Deepest = 0.02f, Range = 0.6f / 3;
        float[] Row(byte shadow, byte light)
        {
            float way = (light - shadow) / 255f;
            return [Range * way, Range * way, Range * way, 0, shadow / 255f + Deepest * way];
        }
        pen.Through(thing, [.. Row(Shadow.Red, PaleShadow.Red), .. Row(Shadow.Green, PaleShadow.Green), .. Row(Shadow.Blue, PaleShadow.Blue), 0, 0, 0, 1, 0]);
    });

    public static Picture Flag(SKColor colour) => Pen.Draw(pen =>
    {
        pen.Line = 4;
        pen.Fill(Shape.Round(5, -24, 0, 24, 0, 0, 50), colour, 4);
    });

    /// <summary>Somebody of the story, cut out along a white edge.</summary>
    public static Picture Sticker(Picture picture)
    {
        Picture small = Ui.Centred(picture, Size);
        return Pen.Draw(pen =>
        {
            Ui.Silhouette(small, Milk, rim: 9, Mix(Plum, Linen, 0.4f)).Draw(pen.Canvas);
            Ui.Silhouette(small, Milk, rim: 7, Milk).Draw(pen.Canvas);
            small.Draw(pen.Canvas);
        });
    }
}
