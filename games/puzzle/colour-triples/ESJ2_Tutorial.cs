namespace Kelmo.Games.SauloJesus2;

/// <summary>Two pages: what three of a colour bring, and what the two buttons do.</summary>
sealed class ESJ2_Tutorial : PageTurner
{
    const float Size = 1.25f, Step = Pictures.Cell * Size;

    public static SceneObject Build(Action close)
    {
        var turner = new ESJ2_Tutorial { AtEnd = close };
        turner.m_panels =
        [
            new TutorialPage(turner, Texts.Get("three"), TutorialPage.Window(new Prop(Street), Three())),
            new TutorialPage(turner, Texts.Get("buttons"), TutorialPage.Window(new Prop(Street), Buttons())),
        ];
        return new SceneObject("Tutorial", active: false) { Ui.Dimmed(), turner, turner.m_panels };
    }

    static Picture Street => Scenery.StarryNight;

    /// <summary>The third one comes: across in one place, upright in the other. They light up, and the cover beside them leaves.</summary>
    static SceneObject Three()
    {
        const float Low = -80, Left = -328, Upright = -96;
        SceneObject[] across = [Pane(SignedColour.Red, Left, Low), Pane(SignedColour.Red, Left + Step, Low), Pane(SignedColour.Red, Left + 2 * Step, Low)],
            upright = [Pane(SignedColour.Yellow, Upright, Low), Pane(SignedColour.Yellow, Upright, Low + Step), Pane(SignedColour.Yellow, Upright, Low + 2 * Step)];
        Picture cover = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Box(-50, -44, 100, 88, 8), Plum, 5);
            new TextBlock("?", new TextStyle(50, Milk, Weight.Bold)).Draw(pen.Canvas, 0, 0);
        });
        SceneObject[] covers = [new Prop(cover, at: (190, 48)), new Prop(cover, at: (294, 48)), new Prop(cover, at: (190, -44)), new Prop(cover, at: (294, -44))];
        SceneObject all = new("Three")
        {
            new SceneObject("Picture", at: (242, 2)) { new SceneWindow(208, 180, new Prop(ThemeBook.Now.StillAt(0.5f), scale: 0.27f)) }, covers,
            TutorialPage.LeadsTo((28, 0)), across, upright,
        };
        WhenShown opened = null!;
        all.Add(opened = new WhenShown(() => opened.Run(Play())));
        return all;

        IEnumerator<Wait> Play()
        {
            while (true)
            {
                foreach (SceneObject it in (SceneObject[])[.. across, .. upright, .. covers]) (it.Alpha, it.Scale) = (1, new Vector2(covers.Contains(it) ? 1 : Size));
                foreach (var (last, cover) in new[] { (across[2], covers[0]), (upright[2], covers[3]) })
                {
                    SceneObject[] three = last == across[2] ? across : upright;
                    Vector2 goal = last.Position;
                    last.Position = goal + new Vector2(0, 200);
                    yield return last.SlideTo(goal, 1.1f, Ease.Linear);
                    yield return Wait.Seconds(0.35f);
                    foreach (SceneObject pane in three)
                    {
                        pane.ScaleTo(Size * 1.5f, 0.4f);
                        pane.FadeTo(0, 0.6f);
                    }
                    yield return cover.ScaleTo(0, 0.5f, Ease.InBack);
                    yield return Wait.Seconds(0.5f);
                }
                yield return Wait.Seconds(1.2f);
            }
        }
    }

    /// <summary>Each button beside the panes that it changes.</summary>
    static SceneObject Buttons()
    {
        SceneObject turns = Trio(-130), swaps = Trio(280);
        SceneObject hand = new Prop(PointingHand.Look(pressing: true), at: (-290, -20), name: "Hand");
        SceneObject all = new("Buttons")
        {
            new Prop(RoundButton.Look(Icon.Turn, Apricot), at: (-290, 0), scale: 1.1f), turns, new Prop(SignButton.Look(Pictures.DrawSwap, Lilac), at: (110, 0), scale: 1.1f), swaps, hand,
        };
        WhenShown opened = null!;
        all.Add(opened = new WhenShown(() => opened.Run(Play())));
        return all;

        IEnumerator<Wait> Play()
        {
            while (true)
            {
                yield return hand.SlideTo(new Vector2(-290, -20), 0.6f);
                hand.PunchScale(new Vector2(-0.15f), 0.3f);
                yield return turns.TurnTo(turns.Angle - 90, 0.35f);
                yield return Wait.Seconds(1);
                yield return hand.SlideTo(new Vector2(110, -20), 0.6f);
                hand.PunchScale(new Vector2(-0.15f), 0.3f);
                SceneObject first = swaps.Children[0], third = swaps.Children[2];
                Vector2 goal = third.Position;
                third.SlideTo(first.Position, 0.4f);
                yield return first.SlideTo(goal, 0.4f);
                yield return Wait.Seconds(1);
            }
        }
    }

    static SceneObject Trio(float x) => new("Trio", at: (x, 0)) { Pane(SignedColour.Red, 0, -Step), Pane(SignedColour.Blue, 0, 0), Pane(SignedColour.Yellow, 0, Step) };

    static SceneObject Pane(SignedColour colour, float x, float y) => new Prop(Pictures.Panes[colour], at: (x, y), scale: Size);
}
