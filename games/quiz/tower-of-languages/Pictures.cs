namespace Kelmo.Games.TorreDeBabel2;

/// <summary>What only this game draws.</summary>
static class Pictures
{
    const float Floor = 246;

    /// <summary>Three floors are a section of the tower, as high as a row of builders needs.</summary>
    public const float SectionHeight = 3 * Floor, Foot = -344;

    static readonly SKColor brick = Mix(Sand, Rose, 0.45f), wood = Mix(Plum, Clay, 0.45f);

    /// <summary>As its people are dressed: who asks, what it says, the balloon with its word and that word in the book have one colour.</summary>
    public static readonly IReadOnlyDictionary<string, Picture>
        Balloons = Words.All.ToDictionary(it => it, it => Pen.Draw(pen => DrawBalloon(pen, Tint(it)))),
        Sayings = Words.All.ToDictionary(it => it, it => Pen.Draw(pen => DrawSaying(pen, Tint(it)))),
        Written = Words.All.ToDictionary(it => it, it => Pen.Draw(pen => DrawWritten(pen, Tint(it))));

    public static readonly Figure[] Builders =
    [
        Cast.BrickMaker with { Stance = Pose.Stand }, Cast.MasterBuilder,
        Cast.BrickCarrier with { OnHead = null, Stance = Pose.Stand }, Cast.RopePuller with { Stance = Pose.Stand },
    ];

    public static readonly Picture
        /// <summary>What did you say? All that somebody gets whom nobody understands.</summary>
        Unclear = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Oval(0, 0, 54, 54), Apricot, 8);
            pen.At(0, 0, 1.35f, () => Icons.Draw(pen, Icon.Help, Milk, Wood.Below(Apricot)));
        }),
        Section = Pen.Draw(pen =>
        {
            SKPath wall = Shape.Box(-196, -SectionHeight, 392, SectionHeight + 1, 0);
            pen.Mark(wall, brick);
            for (int row = 0; row < 15; row++)
                for (int column = 0; column < 5; column++)
                    pen.Mark(Shape.Box(-196 + column * 98 - row % 2 * 49 + 4, row * 50 - SectionHeight + 4, 90, 42, 8), Mix(brick, (row * 7 + column * 3) % 5 < 2 ? Milk : Apricot, 0.2f), wall);
            foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Box(side * 186 - 10, -SectionHeight, 20, SectionHeight + 1, 0), Clear(Plum, 0.16f));
            for (int floor = 0; floor < 3; floor++)
            {
                float y = -floor * Floor;
                foreach (int side in new[] { -1, 1 })
                {
                    pen.Mark(Shape.Box(side * 318 - 7, y - Floor, 14, Floor, 0), wood);
                    pen.Stroke(Shape.Svg($"M{side * 316} {y - 90}L{side * 200} {y - 10}"), wood, 10);
                }
                pen.Line = 4;
                pen.Fill(Shape.Box(-362, y - 16, 724, 22, 6), Mix(wood, Straw, 0.35f), 6);
            }
        }),
        /// <summary>Behind the sentence, which is read over the growing tower too.</summary>
        Dusk = Pen.Draw(pen => pen.Gradient(Shape.Box(-400, 0, 800, 340, 0), 0, 340, Mix(Night, Plum, 0.4f), Clear(Mix(Night, Plum, 0.4f), 0.8f), Clear(Plum, 0))),
        ClosedBook = Pen.Draw(pen => pen.At(0, 0, 1, () =>
        {
            pen.Line = 5;
            pen.Shadow(0, 104, 84);
            pen.Fill(Shape.Box(-78, -96, 164, 196, 14), Milk, 6);
            pen.Fill(Shape.Box(-88, -104, 164, 196, 16), Pomegranate, 9);
            pen.Stroke(Shape.Svg($"M-66 -100V88"), Mix(Pomegranate, Cocoa, 0.35f), 5);
            pen.At(6, -44, 0.72f, () => Ui.Language("en").Draw(pen.Canvas));
            pen.At(12, 36, 0.72f, () => Ui.Language("ja").Draw(pen.Canvas));
            pen.At(66, 82, 0.66f, () => Unclear!.Draw(pen.Canvas));   // whoever hasn't understood a word asks it
        }, -5)),
        OpenBook = Pen.Draw(pen =>
        {
            pen.Line = 6;
            pen.Fill(Shape.Box(-258, -144, 516, 288, 26), Pomegranate, 9);
            foreach (int side in new[] { -1, 1 })
                pen.Fill(Shape.Svg($"M0 -118C{side * 60} -136 {side * 180} -132 {side * 240} -122V124C{side * 180} 114 {side * 60} 110 0 126Z"), Milk, 8);
            pen.Stroke(Shape.Svg($"M0 -116V122"), Clear(Plum, 0.25f), 7);
        }),
        Sheet = Pen.Draw(pen =>
        {
            pen.Line = 6;
            pen.Fill(Shape.Box(-334, -262, 668, 524, 34), Milk, 12);
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(side * 290, -230, 13, 13), Coral, 4);
        }),
        WideSky = Land.Wide(land =>
        {
            land.Sky(Mix(Lilac, Denim, 0.3f), Mix(Rose, Lilac, 0.25f), Mix(Apricot, Rose, 0.4f), Mix(Sun, Apricot, 0.3f));
            land.Sun(640, 420, 70);
            land.Clouds(Mix(Milk, Rose, 0.2f), (180, 560, 1.8f), (640, 600, 2.1f), (1080, 570, 1.9f), (400, 690, 2.4f), (900, 700, 2.4f));
            land.Grain();
        }),
        SmallCloud = Pen.Draw(pen => pen.Mark(Shape.Fluff(0, 0, 74, 22, 9), Clear(Milk, 0.75f))),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(26, -52, 0.8f, () => DrawBalloon(pen, Mix(Sky, Milk, 0.3f)));
            new TextBlock("人々", new TextStyle(64, Night, Weight.Bold)).Draw(pen.Canvas, 26, -54);
            pen.At(-96, 120, 1, () => Builders[0].Draw(pen, Pose.Cheer));
        });

    /// <summary>A house on a little hill that looks out of the clouds.</summary>
    public static Picture Island(Action<Pen> house) => Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 40, 120, 56), Mix(Meadow, Olive, 0.3f));
        house(pen);
        pen.Mark(Shape.Fluff(0, 78, 150, 34, 11), Mix(Milk, Rose, 0.15f));
    });

    /// <summary>It carries somebody who holds on to its string.</summary>
    public static Picture RoundBalloon(int number) => Pen.Draw(pen =>
    {
        SKColor colour = new[] { Coral, Sun, Lake, Meadow }[number];
        pen.Line = 5;
        pen.Stroke(Shape.Svg($"M0 90V222"), Cocoa, 4);
        pen.Fill(Shape.Round(4, 0, 86, 14, 106, -14, 106), colour, 3);
        pen.Fill(Shape.Oval(0, 0, 104, 96), colour, 11);
        pen.At(-56, -52, 1, () => pen.Mark(Shape.Oval(0, 0, 22, 11), Clear(Milk, 0.75f)), -38);
    });

    /// <summary>Where somebody stands: floor 0 is the upper one.</summary>
    public static Vector2 Slot(int floor, int slot) => new(new[] { -250, -64, 244 }[slot], Foot + (2 - floor) * Floor + 10);

    /// <summary>The middle of his balloon, seen from there; who stands at the right has it on his left.</summary>
    public static Vector2 Balloon(bool isMirrored) => new(isMirrored ? -226 : 226, 128);

    /// <summary>She asks for a heart, and he has no idea.</summary>
    public static SceneObject[] Misunderstood() =>
    [
        new Prop(Evening),
        new Person(Words.Speaker("en"), at: (62, Why.Ground), scale: 0.85f, Gesture.Wave, facesLeft: false),
        new Prop(Sayings["en"], at: (148, 66), scale: 0.5f), new Prop(Ui.Heart, at: (148, 66), scale: 0.9f),
        new Person(Words.Speaker("es"), at: (242, Why.Ground), scale: 0.85f, Gesture.Think, facesLeft: true), new Prop(Unclear, at: (242, 78), scale: 0.5f),
    ];

    /// <summary>Behind the small scenes of panels and pages.</summary>
    public static readonly Picture Evening = Pen.Draw(pen =>
    {
        pen.Gradient(Shape.Box(-400, -140, 800, 280, 0), -140, 140, Mix(Lilac, Sky, 0.3f), Mix(Rose, Apricot, 0.3f), Mix(Sun, Milk, 0.4f));
        for (int i = 0; i < 6; i++) pen.Mark(Shape.Fluff(i * 150 - 380, 132, 110, 40, 9), Mix(Milk, Rose, i % 2 * 0.3f));
    });

    static SKColor Tint(string language) => Mix(Words.Speaker(language).Cloth, Milk, 0.3f);

    /// <summary>Comes from somebody on its left.</summary>
    static void DrawSaying(Pen pen, SKColor colour)
    {
        pen.Line = 5;
        pen.Fill(Shape.Oval(0, 0, 118, 100).Plus(Shape.Round(4, -84, 28, -60, 72, -146, 66)), colour, 6);
        pen.Mark(Shape.Oval(0, 0, 94, 77), Milk);
    }

    /// <summary>Like a balloon, as flat as a line in the book.</summary>
    static void DrawWritten(Pen pen, SKColor colour)
    {
        pen.Line = 4;
        pen.Fill(Shape.Box(-114, -27, 228, 54, 27), colour, 4);
        pen.Mark(Shape.Box(-107, -20, 214, 40, 20), Milk);
    }

    /// <summary>Why nothing was understood: who asks and who answered are dressed differently.</summary>
    public static Picture NotTheSame(string asks, string answered) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Fill(Shape.Box(-126, -58, 252, 116, 40), Milk, 8);
        foreach (var (x, language) in new[] { (-68f, asks), (68f, answered) })
        {
            pen.Mark(Shape.Oval(x, 0, 50, 50), Mix(Tint(language), Milk, 0.3f));
            pen.At(x, 0, 0.9f, () => Words.Face(language).Draw(pen.Canvas));
        }
        pen.At(0, 0, 1, () => Ui.Wrong.Draw(pen.Canvas));
    });

    /// <summary>Its string goes down to the left, to somebody's hand.</summary>
    static void DrawBalloon(Pen pen, SKColor colour)
    {
        pen.Line = 4.5f;
        pen.Stroke(Shape.Curve(0, 98, -24, 118, -90, 102, -168, 62), Cocoa, 3.5f);
        pen.Fill(Shape.Round(4, 0, 96, 13, 114, -13, 114), colour, 3);
        pen.Fill(Shape.Oval(0, 0, 142, 104), colour, 10);
        pen.Mark(Shape.Oval(0, 0, 122, 84), Milk);
    }
}
