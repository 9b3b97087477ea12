namespace Kelmo.Games.SauloJesus1;

/// <summary>Two pages: the button lets three bubbles rise, and three alike burst; and how far down the foam may grow.</summary>
static class Tutorial
{
    const float Cell = Pictures.Cell, Top = 96;

    public static SceneObject Build(Action close)
    {
        var turner = new PageTurner { AtEnd = close };
        turner.m_panels =
        [
            new TutorialPage(turner, Texts.Get("three"), TutorialPage.Window(new Prop(Pictures.House), Three())),
            new TutorialPage(turner, Texts.Get("full"), TutorialPage.Window(new Prop(Pictures.House), Full(-190, Ui.Right, 1, 2, 1, 0, 1), Full(190, Ui.Wrong, 1, 2, 3, 2, 1))),
        ];
        return new SceneObject("Tutorial", active: false) { Ui.Dimmed(), turner, turner.m_panels };
    }

    /// <summary>They rise to two that hang there: upright in one place, across in the other.</summary>
    static SceneObject Three()
    {
        SceneObject[] upright = [Bubble(SignedColour.Red, -170, 0), Bubble(SignedColour.Red, -170, 1)], across = [Bubble(SignedColour.Yellow, -92, 0), Bubble(SignedColour.Yellow, -92 + Cell, 0)];
        SceneObject[] first = [Bubble(SignedColour.Red, -170, 2), Bubble(SignedColour.Blue, -170, 3)], second = [Bubble(SignedColour.Yellow, -92 + 2 * Cell, 0), Bubble(SignedColour.Green, -92 + 2 * Cell, 1), Bubble(SignedColour.Blue, -92 + 2 * Cell, 2)];
        Picture cover = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Box(-50, -44, 100, 88, 8), Mix(Lake, Milk, 0.35f), 5);
            new TextBlock("?", new TextStyle(50, Milk, Weight.Bold)).Draw(pen.Canvas, 0, 0);
        });
        SceneObject[] covers = [new Prop(cover, at: (210, 48)), new Prop(cover, at: (314, 48)), new Prop(cover, at: (210, -44)), new Prop(cover, at: (314, -44))];
        SceneObject hand = new Prop(PointingHand.Look(pressing: true), at: (-296, -24), name: "Hand");
        SceneObject all = new("Three")
        {
            new SceneObject("Picture", at: (262, 2)) { new SceneWindow(208, 180, new Prop(ThemeBook.Now.StillAt(0.5f), scale: 0.27f)) }, covers,
            TutorialPage.LeadsTo((66, -54)), new Prop(SignButton.Look(Pictures.DrawRise, Olive), at: (-296, 0), scale: 1.15f), upright, across, first, second, hand,
        };
        SceneObject[] bubbles = [.. upright, .. across, .. first, .. second];
        Vector2[] places = [.. bubbles.Select(it => it.Position)];
        WhenShown opened = null!;
        all.Add(opened = new WhenShown(() => opened.Run(Play())));
        return all;

        IEnumerator<Wait> Play()
        {
            while (true)
            {
                foreach (SceneObject it in (SceneObject[])[.. bubbles, .. covers]) (it.Alpha, it.Scale) = (1, Vector2.One);
                for (int i = 0; i < bubbles.Length; i++) bubbles[i].Position = places[i] - (first.Contains(bubbles[i]) || second.Contains(bubbles[i]) ? new Vector2(0, 300) : default);
                foreach (var (rising, burst, open) in new[] { (first, (SceneObject[])[.. upright, first[0]], covers[0]), (second, [.. across, second[0]], covers[3]) })
                {
                    yield return Wait.Seconds(0.5f);
                    yield return hand.PunchScale(new Vector2(-0.2f), 0.35f);
                    foreach (SceneObject it in rising) it.SlideTo(places[Array.IndexOf(bubbles, it)], 0.8f, Ease.OutQuad);
                    yield return Wait.Seconds(1.2f);
                    foreach (SceneObject it in burst)
                    {
                        it.ScaleTo(1.6f, 0.3f);
                        it.FadeTo(0, 0.35f);
                    }
                    yield return open.ScaleTo(0, 0.5f, Ease.InBack);
                    yield return Wait.Seconds(0.6f);
                }
                yield return Wait.Seconds(1);
            }
        }
    }

    /// <summary>Foam of so many bubbles in each column, and the water below it.</summary>
    static SceneObject Full(float x, Picture mark, params int[] columns)
    {
        var water = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-2.6f * Cell, 46, 5.2f * Cell, 90, 8), 40, 130, Lake, Mix(Lake, Night, 0.35f));
            pen.Stroke(Shape.Curve(-2.6f * Cell, 46, -Cell, 40, 0, 46, Cell, 52, 2.6f * Cell, 46), Clear(Milk, 0.85f), 7);
        });
        return new SceneObject("Foam", at: (x, 0))
        {
            new Prop(water),
            from column in Enumerable.Range(0, columns.Length) from row in Enumerable.Range(0, columns[column]) select Bubble(Pictures.Colours[(column + 2 * row) % 4], (column - 2) * Cell, row),
            new Prop(mark, at: (96, -72), scale: 1.5f),
        };
    }

    static SceneObject Bubble(SignedColour colour, float x, int row) => new Prop(Pictures.Bubbles[colour], at: (x, Top - row * Cell));
}
