namespace Kelmo.Games.SonhosDeJose2;

/// <summary>Run from letter to letter, and a picture gets its colours; a wrong letter costs a heart, and there is a way to another picture.</summary>
static class Tutorial
{
    const string Word = "ABC";

    /// <summary>So near a ring counts as touched.</summary>
    const float Near = 16, Admired = 1.2f;

    static readonly Vector2[] stars = [new(-170, 76), new(170, 76), new(170, -70)];

    /// <summary>Nobody is asked for these.</summary>
    const string First = "Crown", Other = "Orange fish";

    public static SceneObject Build(Action begin)
    {
        var turner = new PageTurner { AtEnd = begin };
        turner.m_panels = [Page("trace", Trace()), Page("skip", Skip())];
        return new SceneObject("Tutorial") { Ui.Dimmed(), turner, turner.m_panels };

        TutorialPage Page(string term, SceneObject[] shown) =>
            new(turner, Texts.Get(term), TutorialPage.Window([new Prop(Pictures.Nile, at: (0, -30), scale: 0.62f), .. shown]));
    }

    /// <summary>The wanted letters on the left, in their order. A hand runs over the same ones in the sky.</summary>
    static SceneObject[] Trace()
    {
        var way = new Line(12, Milk);
        SceneObject coloured = new Prop(Pictures.Drawn(First), at: (-10, -34), scale: 0.5f);
        Prop[] rings = [.. stars.Select((at, i) => Ring(i, Shine.Normal, at))];
        int found = 0;
        return
        [
            new SceneObject("Wanted", at: (-288, 0), scale: 0.84f)
            {
                Word.Select((letter, i) => new Prop(Pictures.Tile(letter, Pictures.ColourOf(Word, i)), at: (0, (1 - i) * 74))),
            },
            new SceneObject("Sky", at: (90, 0))
            {
                new Prop(Pictures.InStars(First), at: (-10, -34), scale: 0.5f), coloured, new SceneObject("Way") { way }, rings,
                new SceneObject("Hand") { new PointingHand(stars) { Drags = true, Lifts = Follow } },
            },
        ];

        void Follow(Vector2 done)
        {
            Vector2 finger = stars[0] + done;
            if (done == default) found = 0;
            else if (found < stars.Length && Vector2.Distance(finger, stars[found]) < Near) found++;
            way.Clear();
            foreach (Vector2 star in stars.Take(found).Append(finger)) way.Add(star);
            foreach (var (i, ring) in rings.Index()) ring.Get<Image>().Picture = Look(i, i < found ? Shine.Right : Shine.Normal);
            coloured.Alpha = found / (float)stars.Length;
        }
    }

    /// <summary>C after A is wrong. A hand presses the blue button, and another picture comes.</summary>
    static SceneObject[] Skip()
    {
        var shape = new Image(Pictures.InStars(First));
        SceneObject button = new Prop(RoundButton.Look(Icon.Skip, Lake, radius: 54), at: (130, 0));
        SceneObject picture = new("Picture", at: (282, 0), scale: 0.4f) { shape };
        return
        [
            Ring(0, Shine.Right, new(-318, 0)), Ring(2, Shine.Wrong, new(-206, 0)),
            new Prop(Why.Heart, at: (-46, 0), scale: 0.9f) { new Sway(6) },
            button, picture, new GuidedHand(Play),
        ];

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            shape.Picture = Pictures.InStars(First);
            yield return hand.Tap(button, () => shape.Picture = Pictures.InStars(Other));
            picture.PunchScale(new(0.1f), 0.6f, vibrato: 4).InRealTime();
            yield return Wait.RealSeconds(Admired);
        }
    }

    static Prop Ring(int letter, Shine shine, Vector2 at) => new(Look(letter, shine), at, scale: 0.76f);

    static Picture Look(int letter, Shine shine) => Pictures.Ring(Word[letter], shine, shine == Shine.Normal ? Pictures.ColourOf(Word, letter) : null);
}
