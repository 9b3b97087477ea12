namespace Kelmo.Games.JardimDeSalomao;

/// <summary>On the whole screen: a hand takes the yellow flowers, plants the three beds of a drawing and presses the tick, and a picture comes.</summary>
sealed class SS1_Tutorial : SceneObject
{
    const int White = 0, Yellow = 2;
    const float Wide = 1.15f, Large = Pictures.ThreeLarge * Wide, Apart = 128 * Wide, Middle = -70, Row = -6;

    readonly Image[] beds = [.. Enumerable.Range(0, 3).Select(_ => new Image(Pictures.Beds[White]))];
    readonly SceneObject[] quads;
    readonly SceneObject yellowColor = Colour(Yellow, Middle), confirmButton = new Prop(RoundButton.Look(Icon.Check, Olive, radius: 70), at: (330, Row), name: "Tick"),
        picture = new Prop(Pictures.Reward, at: (Middle, 30), scale: 1.2f, name: "Picture", active: false) { new PopIn() };

    readonly SceneObject buttonSkip;
    readonly AudioClip click = Sounds.Effect("tap"), paint = Sounds.Effect("fits"), win = Sounds.Effect("level-up");

    public SS1_Tutorial(Action close) : base("Tutorial", active: false)
    {
        var sign = new SpokenSign();
        quads = [.. beds.Select((bed, i) => new SceneObject("Quad", at: (Middle + (i - 1) * Apart, Row), scale: Large) { bed })];
        buttonSkip = new SceneObject("Skip", WayOn.Corner) { new PopIn(), new WayOn(close, at: default) };
        Add([new Prop(Pictures.Lawn), Garden.Trees(), new Prop(Pictures.ThreePaths, at: (Middle, Row), scale: Wide), new Prop(Pictures.ThreeDrawn, at: (Middle, 182), scale: 0.8f)]);
        Add([Colour(White, Middle - 160), yellowColor, Colour(4, Middle + 160), confirmButton]);
        Add(quads);
        Add([picture, sign, TopRow.Home(), new GuidedHand(StartTutorial), buttonSkip]);
        Add(new WhenShown(() => sign.Show(Texts.Get("tutorial"))));
    }

    static SceneObject Colour(int number, float x) => new Prop(Cards.Face(Pictures.Seeds[number], colour: Pictures.GroundOf(number), width: 126, height: 130), at: (x, -222), name: "Colour");

    IEnumerator<Wait> StartTutorial(GuidedHand hand)
    {
        foreach (Image bed in beds) bed.Picture = Pictures.Beds[White];
        (picture.Active, yellowColor.Scale, confirmButton.Scale) = (false, Vector2.One, Vector2.One);
        yield return Wait.Seconds(0.6f);
        yield return hand.Tap(yellowColor, () => Press(yellowColor));
        foreach (var (quad, bed) in quads.Zip(beds))
            yield return hand.Tap(quad, () =>
            {
                paint.Play();
                bed.Picture = Pictures.Beds[Yellow];
            });
        yield return hand.Tap(confirmButton, () => Press(confirmButton));
        hand.FadeTo(0, 0.2f);
        win.Play();
        picture.Active = true;
        yield return Wait.Seconds(3);
    }

    void Press(SceneObject button)
    {
        click.Play();
        button.ScaleTo(1.2f, 0.4f);
    }
}
