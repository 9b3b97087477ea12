namespace Kelmo.Games.SauloJesus1;

/// <summary>One page: Kiro's button blows three bubbles, and three alike burst.</summary>
static class Tutorial
{
    const float Scale = 0.78f, Step = Pictures.Cell * Scale, End = 92;

    public static SceneObject Build(Action close)
    {
        var turner = new PageTurner { AtEnd = close };
        turner.m_panels =
        [
            new TutorialPage(turner, Texts.Get("three"), TutorialPage.Window(new Prop(Scenery.Galilee), Three())),
        ];
        return new SceneObject("Tutorial", active: false) { Ui.Dimmed(), turner, turner.m_panels };
    }

    /// <summary>Three fly, and the middle one comes to lie beside two of its kind: those three light up and burst, and a part of the picture is washed clean.</summary>
    static SceneObject Three()
    {
        SceneObject[] flying = [Bubble(SignedColour.Yellow, 2, 1), Bubble(SignedColour.Red, 2, 0), Bubble(SignedColour.Blue, 2, -1)],
            alike = [flying[1], Bubble(SignedColour.Red, 1, 0), Bubble(SignedColour.Red, 0, 0)];
        SceneObject[] lights = [.. alike.Select(it => new Prop(Pictures.Glow, it.Position))], pops = [.. alike.Select(it => new Prop(Pictures.Pop, it.Position))];
        Vector2[] places = [.. flying.Select(it => it.Position)];
        Picture cover = Pen.Draw(pen => pen.Fill(Shape.Box(-50, -44, 100, 88, 8), Pictures.Dust, 5));
        SceneObject[] covers = [new Prop(cover, at: (210, 48)), new Prop(cover, at: (314, 48)), new Prop(cover, at: (210, -44)), new Prop(cover, at: (314, -44))];
        SceneObject hand = new Prop(PointingHand.Look(pressing: true), at: (-258, -42), name: "Hand");              // on the rim: it hides no sign
        return new SceneObject("Three")
        {
            new SceneObject("Picture", at: (262, 2)) { new SceneWindow(208, 180, new Prop(ThemeBook.Of(AppConstants.Theme.saulo).StillAt(5 / 6f), scale: 0.27f)) }, covers,
            new Prop(SignButton.Look(Pictures.DrawBlow, Olive), at: (-296, 0), scale: 1.15f), lights, alike[1], alike[2], flying, pops, hand, new Retold(Play),
        };

        IEnumerator<Wait> Play()
        {
            while (true)
            {
                foreach (SceneObject it in (SceneObject[])[.. flying, .. alike, .. covers]) it.Alpha = 1;
                foreach (SceneObject it in (SceneObject[])[.. lights, .. pops]) it.Alpha = 0;
                for (int i = 0; i < flying.Length; i++) flying[i].Position = places[i] - new Vector2(150, 0);
                yield return Wait.Seconds(0.7f);
                yield return hand.PunchScale(new Vector2(-0.2f), 0.35f);
                for (int i = 0; i < flying.Length; i++) flying[i].SlideTo(places[i], 0.7f, Ease.OutQuad);
                yield return Wait.Seconds(0.75f);
                foreach (SceneObject light in lights) light.FadeTo(1, 0.2f);
                yield return Wait.Seconds(0.3f);
                yield return covers[1].FadeTo(0, 0.5f);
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

    /// <summary>So many cells from the end of the wall, and from the middle.</summary>
    static SceneObject Bubble(SignedColour colour, int before, int up) => new Prop(Pictures.Bubbles[colour], at: (End - before * Step, up * Step), scale: Scale);
}
