namespace Kelmo.Games.SauloJesus1;

/// <summary>Two pages before the first wall: what three of a kind do, and when there is no room left.</summary>
static class Tutorial
{
    const float Size = 0.96f, Step = Pictures.Cell * Size, Roof = 92;

    public static void Build(Scene scene)
    {
        var turner = new PageTurner { AtEnd = () => Scenes.Load("Game") };
        turner.m_panels = [new TutorialPage(turner, Texts.Get("three"), Window(Three())), new TutorialPage(turner, Texts.Get("full"), Window(Full()))];
        scene.Add(new Prop(Scenery.Galilee), new Prop(Pictures.Pool), new Canvas { turner, turner.m_panels });
    }

    static SceneObject Window(SceneObject shown) => TutorialPage.Window(new Prop(Scenery.Galilee, scale: 0.6f), new Prop(Pictures.Pool, at: (0, 74), scale: 0.6f), shown);

    /// <summary>The hand lets a third one go: all three burst, and a part of the picture is clean.</summary>
    static SceneObject Three()
    {
        const float Column = -190;
        Vector2 below = new(Column, -94), goal = new(Column, Roof - 2 * Step);
        SceneObject[] two = [.. Enumerable.Range(0, 2).Select(i => Bubble(SignedColour.Red, new(Column, Roof - i * Step)))];
        SceneObject third = Bubble(SignedColour.Red, below), button = new Prop(RoundButton.Look(Icon.Up, Olive, radius: 40), at: (-310, -70));
        SceneObject cover = new Prop(Pen.Draw(pen => pen.Mark(Shape.Box(-132, -88, 132, 176, 0), Mix(Lake, Denim, 0.3f))), at: (230, 0));
        SceneObject[] bubbles = [.. two, third];
        return new SceneObject("Three")
        {
            Wall(Column),
            new SceneObject("Picture", at: (230, 0)) { new SceneWindow(264, 176, new Prop(ThemeBook.Of(AppConstants.Theme.saulo).StillAt(1 / 6f), at: (66, 24), scale: 0.42f)) },
            cover, TutorialPage.LeadsTo((0, 0)), bubbles, button, new GuidedHand(Show),
        };

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            foreach (SceneObject bubble in bubbles) (bubble.Alpha, bubble.Scale) = (1, new(Size));
            (third.Position, cover.Alpha) = (below, 1);
            yield return hand.Tap(button);
            yield return third.SlideTo(goal, 0.6f, Ease.OutQuad).InRealTime();
            foreach (SceneObject bubble in bubbles) bubble.PunchScale(new(0.35f), 0.6f, vibrato: 3).InRealTime();
            yield return Wait.RealSeconds(0.7f);
            foreach (SceneObject bubble in bubbles) bubble.FadeTo(0, 0.25f).InRealTime();
            yield return cover.FadeTo(0, 0.6f).InRealTime();
            yield return Wait.RealSeconds(2);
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
}
