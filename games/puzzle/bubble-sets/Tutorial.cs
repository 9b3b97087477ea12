namespace Kelmo.Games.SauloJesus1;

/// <summary>Two pages: the button lets three bubbles rise, and three alike burst; and how far down the foam may grow.</summary>
static class Tutorial
{
    const float Cell = Pictures.Cell, Top = 88;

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

    /// <summary>Three rise, and the uppermost comes to lie beside two of its kind: those three light up and burst, and a cover leaves the picture.</summary>
    static SceneObject Three()
    {
        const float Left = -166;
        SceneObject[] rising = [Bubble(SignedColour.Red, Left + 2 * Cell, 0), Bubble(SignedColour.Yellow, Left + 2 * Cell, 1), Bubble(SignedColour.Blue, Left + 2 * Cell, 2)],
            alike = [Bubble(SignedColour.Red, Left, 0), Bubble(SignedColour.Red, Left + Cell, 0), rising[0]];
        SceneObject[] lights = [.. alike.Select(it => new Prop(Pictures.Glow, it.Position))], pops = [.. alike.Select(it => new Prop(Pictures.Pop, it.Position))];
        Vector2[] places = [.. rising.Select(it => it.Position)];
        Picture cover = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Box(-50, -44, 100, 88, 8), Lake, 5);
            new TextBlock("?", new TextStyle(50, Milk, Weight.Bold)).Draw(pen.Canvas, 0, 0);
        });
        SceneObject[] covers = [new Prop(cover, at: (210, 48)), new Prop(cover, at: (314, 48)), new Prop(cover, at: (210, -44)), new Prop(cover, at: (314, -44))];
        SceneObject hand = new Prop(PointingHand.Look(pressing: true), at: (-258, -42), name: "Hand");              // on the rim: it hides no sign
        return new SceneObject("Three")
        {
            new SceneObject("Picture", at: (262, 2)) { new SceneWindow(208, 180, new Prop(ThemeBook.Of(AppConstants.Theme.saulo).StillAt(0.5f), scale: 0.27f)) }, covers,
            TutorialPage.LeadsTo((80, 0)), new Prop(SignButton.Look(Pictures.DrawRise, Olive), at: (-296, 0), scale: 1.15f), lights, alike[0], alike[1], rising, pops, hand, new Retold(Play),
        };

        IEnumerator<Wait> Play()
        {
            while (true)
            {
                foreach (SceneObject it in (SceneObject[])[.. rising, .. alike, .. covers]) (it.Alpha, it.Scale) = (1, Vector2.One);
                foreach (SceneObject it in (SceneObject[])[.. lights, .. pops]) it.Alpha = 0;
                for (int i = 0; i < rising.Length; i++) rising[i].Position = places[i] - new Vector2(0, 130);
                yield return Wait.Seconds(0.7f);
                yield return hand.PunchScale(new Vector2(-0.2f), 0.35f);
                for (int i = 0; i < rising.Length; i++) rising[i].SlideTo(places[i], 0.7f, Ease.OutQuad);
                yield return Wait.Seconds(0.75f);
                foreach (SceneObject light in lights) light.FadeTo(1, 0.2f);
                yield return Wait.Seconds(0.3f);
                yield return covers[0].ScaleTo(0, 0.5f, Ease.InBack);
                yield return Wait.Seconds(1);
                foreach (SceneObject light in lights) light.Alpha = 0;
                foreach (SceneObject it in alike) it.Alpha = 0;
                foreach (SceneObject pop in pops)
                {
                    pop.Alpha = 1;
                    pop.PunchScale(new Vector2(0.5f), 0.4f);
                }
                yield return Wait.Seconds(1.8f);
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
