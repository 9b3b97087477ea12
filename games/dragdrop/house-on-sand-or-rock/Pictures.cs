namespace Kelmo.Games.DoisFundamentos;

/// <summary>What only this bay has.</summary>
static class Pictures
{
    public static readonly Picture
        Palm = Pen.Draw(pen => pen.At(0, 0, 2.1f, () => Things.Palm(pen))),
        Planks = Pen.Draw(Things.PlankPile), Bricks = Pen.Draw(Things.Bricks),
        /// <summary>All that is left on the sand: a chimney that leans over, and somebody who moves in.</summary>
        LastChimney = Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 84);
            pen.Inside(Shape.Box(-160, -200, 320, 204, 0), () => pen.At(-12, 14, 1.1f, () =>
            {
                pen.Piece(() =>
                {
                    pen.Fill(Shape.Box(-36, -96, 72, 110, 5), Brick, 8);
                    pen.Fill(Shape.Box(-46, -110, 92, 24, 7), Clay, 5);
                });
                foreach (var (x, y) in new[] { (-18f, -66f), (12, -48), (-14, -28), (16, -14) }) pen.Mark(Shape.Box(x - 11, y - 6, 24, 11, 4), Mix(Brick, Clay, 0.6f));
            }, degrees: -19));
            pen.Mark(Shape.Oval(0, 8, 92, 13), Sand);
            pen.At(-74, 4, 1, () => pen.Fill(Shape.Box(-17, -18, 34, 18, 4), Brick, 4), degrees: 12);
            pen.At(26, 12, 1, () => pen.Fill(Shape.Round(5, -34, -22, 30, -26, 34, 0, -30, 0), Coral, 5), degrees: -6);
            pen.At(66, 6, 0.62f, () => Animals.Crab.Draw(pen));
        }),
        /// <summary>Far out only the roof still looks out of the water.</summary>
        Sinking = Pen.Draw(pen =>
        {
            pen.Inside(Shape.Box(-340, -520, 680, 520, 0), () => pen.At(0, 176, 1, () => House.Whole.Draw(pen.Canvas), degrees: -15));
            for (int i = -4; i <= 4; i++) pen.Mark(Shape.Oval(i * 66, i % 2 * 6, 48, 20), Clear(Milk, 0.95f));
        }),
        /// <summary>Where to build: the ground with a house that is only thought of.</summary>
        SandCard = Ground(isSand: true), RockCard = Ground(isSand: false),
        HeldDoor = Pen.Draw(pen => pen.At(0, 0, 1, () => pen.At(0, 66, 0.9f, () =>
        {
            Things.Door(pen);
            pen.Fill(Shape.Heart(0, -112, 15), Sky, 3);
            pen.Fill(Shape.Oval(26, -62, 9, 9), Sun, 3);              // with a window and a large knob, or it looks like a board
        }), degrees: 78)),
        Rainy = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-310, -125, 620, 250, 0), -120, 90, Mix(Night, Plum, 0.4f), Mix(Denim, Heather, 0.5f));
            pen.Mark(Shape.Oval(0, 160, 460, 90), Mix(Sand, Heather, 0.35f));
            for (int i = 0; i < 26; i++) pen.Stroke(Shape.Curve(i * 25 - 310, i * 71 % 190 - 120, i * 25 - 318, i * 71 % 190 - 86), Clear(Milk, 0.5f), 4);
        }),
        /// <summary>The house is washed away.</summary>
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-4, 88, 0.44f, () => House.Whole.Draw(pen.Canvas), degrees: -12);
            pen.Fill(Shape.Svg($"M-128 74Q-96 34 -64 66Q-32 98 0 66Q32 34 64 66Q96 98 128 60V104Q128 118 112 118H-112Q-128 118 -128 104Z"), Lake, 8);
        });

    /// <summary>Time is up: the builder of this ground holds the door over his head.</summary>
    public static Why NoRoof(Func<bool> isOnSand)
    {
        Person foolish = Roofless(Cast.FoolishBuilder), wise = Roofless(Cast.WiseBuilder);
        return new Why(Why.Time, new Prop(Rainy), new Prop(HeldDoor, at: (150, 58)), foolish, wise) { new WhenShown(() => (foolish.Active, wise.Active) = (isOnSand(), !isOnSand())) };
    }

    static Person Roofless(Figure builder) => new(builder with { Mood = Mood.Sad, Stance = Pose.Cheer }, at: (150, Why.Ground), scale: 0.66f);

    static Picture Ground(bool isSand) => Pen.Draw(pen =>
    {
        if (isSand)
        {
            pen.Fill(Shape.Svg($"M-120 40C-90 -6 90 -6 120 40Z"), Sand, 7);
            foreach (var (x, y) in new[] { (-60f, 26f), (-20, 18), (24, 28), (64, 24), (0, 34) }) pen.Mark(Shape.Oval(x, y, 5, 3), Clay);
            pen.At(74, 22, 0.4f, () => Animals.Crab.Draw(pen));
        }
        else
        {
            pen.Fill(Shape.Round(12, -120, 50, -100, 4, -60, -14, 70, -16, 108, 6, 120, 50), Heather, 9);
            pen.Stroke(Shape.Svg($"M-50 4L-36 24L-44 48M40 2L52 26"), Shade(Heather), 6);
        }
        pen.At(0, isSand ? 8 : -14, 0.26f, () =>
        {
            Ui.Silhouette(House.Whole, Milk, rim: 8, edge: Cocoa).Draw(pen.Canvas);
            House.DrawPlan(pen, House.Whole);
        });
    });
}
