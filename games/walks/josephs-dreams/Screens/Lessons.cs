/*
 * Builds two tutorial pages, in each of which a guided hand acts out the task before the player
 * tries it. Walk and Find make their props first and hand them to Page, together with a GuidedHand
 * whose Show routine switches those same props on and off as it goes. Page frames the scene in a
 * window with its text and passes begin on to the TutorialPage. A page starts inactive, so whoever
 * uses one has to switch it on.
 */
namespace Kelmo.Games.SonhosDeJose1;

/// <summary>What there is to do, played by a hand: choose a stripe and walk along it; find what has changed.</summary>
static class Lessons
{
    const float Upper = 62, Lower = -62, UpperStart = -130, LowerStart = -270;           // the hand on one covers the other nowhere

    static readonly Picture stripes = Pen.Draw(pen =>
    {
        // SVG counts y downwards and the scene upwards, hence the minus: the yellow stripe drawn
        // at y -62 lies under the props placed at Upper, 62.
        foreach (var (x, y, colour) in new[] { (UpperStart, -Upper, SignedColour.Yellow), (LowerStart, -Lower, SignedColour.Red) })
        {
            // H260 is an absolute end, so both stripes stop at x 260 wherever they start. Widths
            // 66 and 58 leave a rim of 4 on each side; 36 and 26 leave two light lines of 5.
            pen.Stroke(Shape.Svg($"M{x} {y}H260"), Line(colour.Colour), 66);
            pen.Stroke(Shape.Svg($"M{x} {y}H260"), colour.Colour, 58);
            pen.Stroke(Shape.Svg($"M{x} {y}H260"), Light(colour.Colour), 36);
            pen.Stroke(Shape.Svg($"M{x} {y}H260"), colour.Colour, 26);
        }
    });

    public static SceneObject Walk(Action begin)
    {
        SceneObject yellow = new Prop(Pictures.Starts[2], at: (UpperStart, Upper), scale: 0.72f);
        SceneObject red = new Prop(Pictures.Starts[0], at: (LowerStart, Lower), scale: 0.72f);
        SceneObject heart = new Prop(Why.Heart, at: (95, Lower + 4), scale: 0.75f), right = new Prop(Ui.Right, at: (322, Upper + 30), scale: 1.1f);
        var joseph = new Person(Cast.Joseph, scale: 0.5f, also: [.. Strides.All, Gesture.Oops, Gesture.Cheer], facesLeft: false);
        return Page("walk", begin,
            [new Prop(Pictures.Dawn, scale: 0.62f), new Prop(stripes), .. Ends(), yellow, red, joseph, heart, right, new GuidedHand(Show)]);

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            heart.Active = right.Active = joseph.Active = false;
            yield return Wait.Seconds(0.2f);
            yield return hand.Tap(red, () => Begin(LowerStart, Lower));
            // The y is the one that Begin sets, -88, so he walks level. He stops at 190, 72 short
            // of the cow at 262, just as he later stops at 150, 72 short of Jacob at 222.
            yield return joseph.View.WalkTo(joseph.Parent!.ToWorld(new Vector2(190, Lower - 26)), 2);
            joseph.View.Do(Gesture.Oops);
            heart.Active = true;
            yield return Wait.Seconds(1.3f);
            heart.Active = joseph.Active = false;
            yield return hand.Tap(yellow, () => Begin(UpperStart, Upper));
            yield return joseph.View.WalkTo(joseph.Parent!.ToWorld(new Vector2(150, Upper - 26)), 2);
            joseph.View.Do(Gesture.Cheer);
            right.Active = true;
            yield return Wait.Seconds(1.6f);
        }

        void Begin(float x, float y) => (joseph.Position, joseph.Active) = (new Vector2(x + 30, y - 26), true);
    }

    /// <summary>One stripe leads to his father, the other to a thin cow.</summary>
    static SceneObject[] Ends() =>
    [
        new Prop(Pictures.Glow, at: (270, Upper)), new Prop(Above.Tent, at: (270, Upper + 4), scale: 1.05f),
        new Person(Cast.Jacob, at: (222, Upper - 30), scale: 0.46f, Gesture.Welcome),
        new SceneObject("Cow", at: (262, Lower - 34), scale: 0.62f) { new AnimalView(Animals.ThinCow) { FacesLeft = true } },
    ];

    public static SceneObject Find(Action begin)
    {
        SceneObject there = new Prop(Pictures.Moon, at: (255, 10), scale: 0.9f);
        // The rings mark one spot in both halves, where Half puts its light: 190 + 65 is 255, and
        // -190 + 65 is -125. The moon is a prop of its own because the hand has to tap it, so the
        // right half gets no light.
        SceneObject ring = new Prop(Pictures.Ring, at: (255, 10)), other = new Prop(Pictures.Ring, at: (-125, 10));
        return Page("find", begin, Half(-190, Pictures.Sun), Half(190, null), there, ring, other, new GuidedHand(Show));

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            ring.Active = other.Active = false;
            yield return Wait.Seconds(0.2f);
            yield return hand.Tap(there, () => ring.Active = other.Active = true);
            yield return Wait.Seconds(3);                             // whoever looks up late still sees the rings
        }

        static SceneObject Half(float x, Picture? light) => new("Half", at: (x, 0))
        {
            new SceneWindow(364, 240,
            [
                new Prop(Pictures.Dawn, scale: 0.5f),
                new Person(Cast.Joseph, at: (-90, -100), scale: 0.8f, facesLeft: false), new Prop(Pictures.Sheaf, at: (0, -100), scale: 0.8f),
                .. light is null ? Array.Empty<SceneObject>() : [new Prop(light, at: (65, 10), scale: 0.8f)],
            ]),
        };
    }

    static SceneObject Page(string term, Action begin, params SceneObject[] scene) => new(term, active: false)
    {
        Ui.Dimmed(0.3f), new TutorialPage(Texts.Get(term), begin, say: null, TutorialPage.Window(scene)),
    };
}
