namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>Three pages before the journey, each with a small scene that plays itself: clear the way, let the whale pass, take the clocks.</summary>
static class Explanation
{
    const float Ground = -104, Open = 42;

    public static SceneObject Build()
    {
        var tutorial = new PageTurner { AtEnd = () => RJ2_UIController.Instance.CloseTutorial() };
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("help"), TutorialPage.Window(
                Land(), Mary(-250),
                new Prop(Pictures.Crate, at: (-60, Ground)), new SceneObject("Hand") { new PointingHand(new Vector2(-50, -50)) },
                TutorialPage.LeadsTo((60, -20)), new Prop(Pictures.OpenGate, at: (270, Ground), scale: 0.45f))),
            new TutorialPage(tutorial, Texts.Get("whale"), WhalePasses()),
            new TutorialPage(tutorial, Texts.Get("clock"), ClockGivesTime()),
        ];
        return new SceneObject("Tutorial") { tutorial, tutorial.m_panels };
    }

    /// <summary>The hand turns, leaves the wheel as soon as the whale is there, and goes on when it has gone.</summary>
    static SceneObject WhalePasses()
    {
        Vector2 middle = new(250, -6);
        SceneObject left = HalfBridge(-310), right = HalfBridge(50), wheel = new Prop(Pictures.Wheel, at: middle, scale: 0.85f),
            whale = new("Whale", at: (-130, -50), scale: 0.8f) { Animals.Whale.View(flip: true), new Sway(4) },
            stop = new Prop(Pictures.WaitSign, at: middle, scale: 0.6f) { new Sway(5) },
            hand = new Prop(PointingHand.Look(pressing: true), name: "Hand");
        SceneObject window = TutorialPage.Window(
            Land(), new Prop(Crossings.NarrowWater, at: (-130, 80), scale: 0.75f), left, right, whale, new Prop(Crossings.NarrowWave, at: (-130, 80), scale: 0.75f), wheel, stop, hand);
        window.Add(new Retold(Show));
        return window;

        IEnumerator<Wait> Show()
        {
            while (true)
            {
                whale.Active = stop.Active = false;
                yield return Turn(Open, 26);
                (whale.Active, stop.Active, hand.Active) = (true, true, false);
                whale.Y = -190;
                yield return whale.SlideTo(new Vector2(whale.X, -50), 0.5f, Ease.OutBack);
                yield return Wait.Seconds(2.2f);
                yield return whale.SlideTo(new Vector2(whale.X, -190), 0.4f, Ease.InQuad);
                whale.Active = stop.Active = false;
                yield return Turn(26, 0);
                yield return Wait.Seconds(1);
            }
        }

        Tween Turn(float from, float to)
        {
            hand.Active = true;
            return window.Change(from, to, 1.3f, angle =>
            {
                (left.Angle, right.Angle) = (angle, -angle);
                wheel.Angle = 6 * (angle - Open);
                var (aside, up) = MathF.SinCos(-wheel.Angle * MathF.PI / 180);
                hand.Position = middle + 72 * new Vector2(aside, up);                    // on the red knob
            }, Ease.Linear);
        }
    }

    /// <summary>Mary's clock flies to the one that runs down, and more of that is green again.</summary>
    static SceneObject ClockGivesTime()
    {
        const int Little = 2, Much = 8;
        Vector2 found = new(-105, -10);
        var face = new Image(Pictures.TimeLeft[Little]);
        SceneObject clock = new Prop(Pictures.Clock, at: found) { new Sway(7) }, left = new("Time left", at: (240, 0), scale: 1.25f) { face };
        SceneObject window = TutorialPage.Window(Land(), Mary(-300), TutorialPage.LeadsTo((62, 0), 0.9f), left, new Prop(Pictures.Clock, at: found, name: "Where it was") { Alpha = 0.4f }, clock);
        window.Add(new Retold(Show));
        return window;

        IEnumerator<Wait> Show()
        {
            while (true)
            {
                (clock.Position, clock.Scale, face.Picture) = (found, Vector2.One, Pictures.TimeLeft[Little]);
                clock.Active = true;
                yield return Wait.Seconds(1.2f);
                clock.ScaleTo(0.5f, 0.7f);
                yield return clock.SlideTo(left.Position, 0.7f, Ease.InQuad);
                clock.Active = false;
                left.PunchScale(new Vector2(0.25f), 0.4f);
                yield return left.Change(Little, Much, 0.6f, hours => face.Picture = Pictures.TimeLeft[(int)hours]);
                yield return Wait.Seconds(2);
            }
        }
    }

    static SceneObject HalfBridge(float x) => Obstacles.Turned(new Prop(Pictures.HalfBridge, at: (x, -86), scale: 0.72f, flip: x > 0), x > 0 ? -Open : Open);

    static Prop Land() => new(Riverside.Still, at: (0, 60), scale: 0.7f);

    static SceneObject Mary(float x) => new Person(Cast.MaryMagdalene, at: (x, Ground), gesture: Gesture.Run, facesLeft: false);
}
