namespace Kelmo.Games.SauloJesus1;

/// <summary>Two pages before the first wall: what three of a kind do, and when there is no room left.</summary>
static class Tutorial
{
    const float Size = 0.96f, Step = Pictures.Cell * Size, Roof = 92;

    /// <summary>Half of the picture, still covered as in the game.</summary>
    static readonly Picture foam = Pen.Draw(pen =>
    {
        SKPath half = Shape.Box(-66, -90, 132, 180, 0);
        pen.Mark(half, Clear(Mix(Lake, Denim, 0.25f), 0.86f));
        pen.Stroke(half, Clear(Milk, 0.35f), 3);
    });

    public static void Build(Scene scene)
    {
        var turner = new PageTurner { AtEnd = () => Scenes.Load("Game") };
        turner.m_panels = [new TutorialPage(turner, Texts.Get("three"), Window(Three())), new TutorialPage(turner, Texts.Get("full"), Window(Full()))];
        scene.Add(new Prop(Scenery.Galilee), new Prop(Pictures.Pool), new Canvas { turner, turner.m_panels });
    }

    static SceneObject Window(SceneObject shown) => TutorialPage.Window(new Prop(Scenery.Galilee, scale: 0.6f), new Prop(Pictures.Pool, at: (0, 74), scale: 0.6f), shown);

    /// <summary>The hand lets a third one go: upright and across all three burst, and a part of the picture is clean. Aslant they stay.</summary>
    static SceneObject Three()
    {
        const float Column = -170, Picture = 236, Seen = 1.1f;
        Vector2 below = new(Column, -98);
        SceneObject third = Bubble(SignedColour.Red, below), button = new Prop(SignButton.Look(Pictures.DrawRise, Olive, radius: 46), at: (-314, -66));
        SceneObject leads = TutorialPage.LeadsTo((0, 0)), wrong = new Prop(Ui.Wrong, at: (4, 0), scale: 1.6f);
        SceneObject[] covers = [.. new[] { -1, 1 }.Select(side => new Prop(foam, at: (side * 66, 0)))];
        SceneObject[] rims = [.. Enumerable.Range(0, 3).Select(_ => new Prop(Pictures.Rim, scale: Size))];
        Attempt upright = new(Lies(0, 2), Red(0, 0), Red(0, 1)), across = new(Lies(0, 0), Red(-1, 0), Red(1, 0)),
            aslant = new(Lies(0, 1), Red(-1, 0), Red(1, 2), Bubble(SignedColour.Yellow, Lies(0, 0)), Bubble(SignedColour.Blue, Lies(1, 0)), Bubble(SignedColour.Green, Lies(1, 1)));
        Attempt[] all = [upright, across, aslant];
        return new SceneObject("Three")
        {
            Wall(Column, wide: 3),
            new SceneObject("Picture", at: (Picture, 0)) { new SceneWindow(264, 176, [new Prop(ThemeBook.Of(AppConstants.Theme.saulo).StillAt(1 / 6f), at: (66, 24), scale: 0.42f), .. covers]) },
            leads, wrong, all.SelectMany(attempt => attempt.Others), third, rims, button, new GuidedHand(Show),
        };

        static Vector2 Lies(int x, int row) => new(Column + x * Step, Roof - row * Step);

        static SceneObject Red(int x, int row) => Bubble(SignedColour.Red, Lies(x, row));

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            foreach (SceneObject cover in covers) cover.Alpha = 1;
            foreach (var (number, attempt) in all.Index())
            {
                Prepare(attempt);
                if (attempt == aslant) covers[1].FadeTo(1, 0.2f).InRealTime();         // there is still something to clean, and it stays covered
                yield return hand.Tap(button);
                hand.FadeTo(0, 0.1f).InRealTime();
                yield return third.SlideTo(attempt.Goal, 0.5f, Ease.OutQuad).InRealTime();
                if (attempt == aslant) break;
                SceneObject[] alike = [third, .. attempt.Others];
                foreach (var (bubble, rim) in alike.Zip(rims)) (rim.Active, rim.Position) = (true, bubble.Position);
                yield return Wait.RealSeconds(Seen);
                foreach (SceneObject rim in rims) rim.Active = false;
                foreach (SceneObject bubble in alike)
                {
                    bubble.ScaleTo(1.5f * Size, 0.25f).InRealTime();
                    bubble.FadeTo(0, 0.25f).InRealTime();
                }
                yield return covers[number].FadeTo(0, 0.6f).InRealTime();
                yield return Wait.RealSeconds(Seen);
            }
            (leads.Active, wrong.Active) = (false, true);
            yield return Wait.RealSeconds(2 * Seen);
        }

        void Prepare(Attempt attempt)
        {
            foreach (SceneObject bubble in all.SelectMany(it => it.Others).Append(third))
                (bubble.Alpha, bubble.Scale, bubble.Active) = (1, new(Size), bubble == third || attempt.Others.Contains(bubble));
            foreach (SceneObject rim in rims) rim.Active = false;
            (third.Position, leads.Active, wrong.Active) = (below, true, false);
        }
    }

    /// <summary>They pile up as far as the water: a heart that breaks.</summary>
    static SceneObject Full()
    {
        const float Column = -60;
        SceneObject[] pile =
        [
            .. from row in Enumerable.Range(0, 4)
               from x in Enumerable.Range(-1, 3)
               select Bubble(Pictures.Colours[(x + 1 + 2 * row) % Pictures.Colours.Count], new(Column + x * Step, Roof - row * Step)),
        ];
        SceneObject wrong = new Prop(Ui.Wrong, at: (Column + 190, 0), scale: 1.7f);
        var all = new SceneObject("Full") { Wall(Column, wide: 3), pile, new Bather(at: (-300, -92), scale: 0.6f), wrong };
        all.Add(new Retold(Fill));
        return all;

        IEnumerator<Wait> Fill()
        {
            while (true)
            {
                foreach (SceneObject bubble in pile) bubble.Alpha = 0;
                wrong.Alpha = 0;
                foreach (SceneObject bubble in pile)
                {
                    bubble.FadeTo(1, 0.15f);
                    yield return Wait.Seconds(0.16f);
                }
                wrong.Alpha = 1;
                yield return wrong.PunchScale(new(0.3f), 0.5f);
                yield return Wait.Seconds(2.5f);
            }
        }
    }

    static SceneObject Bubble(SignedColour colour, Vector2 at) => new Prop(Pictures.Bubbles[colour], at: (at.X, at.Y), scale: Size);

    /// <summary>The stripes in which they rise, below their roof.</summary>
    static Prop Wall(float x, int wide = 1) => new(
        Pen.Draw(pen =>
        {
            float half = wide * Step / 2 + 8;
            pen.Fill(Shape.Box(-half, -Roof - Step / 2, 2 * half, Roof + Step / 2 + 62, 6), Mix(Sand, Linen, 0.65f), 6);
            pen.Fill(Shape.Box(-half - 14, -Roof - Step / 2 - 16, 2 * half + 28, 18, 8), Mix(Clay, Sand, 0.25f), 5);
        }),
        at: (x, 0));

    /// <param name="Goal">Where the third red one stops.</param>
    sealed record Attempt(Vector2 Goal, params SceneObject[] Others);
}
