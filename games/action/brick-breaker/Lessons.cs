namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>The pages before the first play: what the plank is for, and what must not happen.</summary>
static class Lessons
{
    const float PlankAt = -8;

    /// <summary>Hold an arrow: the cheese bounces off the plank, a crate flies away, and the sea sinks.</summary>
    public static SceneObject Bounce(Action next)
    {
        SceneObject arrow = new Prop(RoundButton.Look(Icon.Right, Denim, radius: 52), at: (-306, 20)), plank = Crew();
        SceneObject cheese = new Prop(Pictures.Cheese, scale: 0.72f), crate = new Prop(Pictures.Cargo[3][0], at: (-20, 92));
        var porthole = new Porthole(at: (284, 4), scale: 0.68f);
        return Page("bounce", next, arrow, new Prop(Pictures.Cargo[3][1], at: (136, 92)), crate, cheese, plank, porthole, new GuidedHand(Show));

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            (plank.Position, cheese.Position, crate.Position, crate.Angle, crate.Active) = (new(-150, PlankAt), new(60, 34), new(-20, 92), 0, true);
            porthole.Sea.Y = Porthole.High;
            yield return hand.Tap(arrow);
            yield return plank.SlideTo(new Vector2(100, PlankAt), 0.7f, Ease.Linear);
            yield return cheese.SlideTo(new Vector2(100, PlankAt + 36), 0.3f, Ease.InQuad);
            yield return cheese.SlideTo(new Vector2(42, 42), 0.4f, Ease.Linear);
            crate.TurnTo(-120, 0.6f, Ease.Linear);
            crate.SlideTo(new Vector2(-100, 260), 0.6f, Ease.Linear);
            porthole.Sea.SlideTo(new Vector2(0, Porthole.High - 70), 0.8f, Ease.Linear);
            yield return cheese.SlideTo(new Vector2(-14, 4), 0.6f, Ease.Linear);
            yield return Wait.Seconds(1);
        }
    }

    /// <summary>The plank is elsewhere: the cheese falls into the water and floats there, and over it a heart breaks.</summary>
    public static SceneObject Fall(Action next)
    {
        SceneObject plank = Crew(), cheese = new Prop(Pictures.Cheese, scale: 1.1f), heart = new Prop(Why.Heart, at: (110, 18)) { new Sway(6) };
        SceneObject water = new("Water", at: (0, -132)) { new Wallpaper(Pictures.Slops, 780, 90) { Speed = new Vector2(34, 0) } };
        return Page("fall", next, plank, cheese, water, heart, new GuidedHand(Show));

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            (plank.Position, cheese.Position, heart.Active) = (new(-170, PlankAt + 18), new(60, 90), false);                      // their feet are dry
            yield return Wait.Seconds(0.6f);
            yield return cheese.SlideTo(new Vector2(110, -112), 0.9f, Ease.InQuad);
            heart.Active = true;
            yield return cheese.SlideTo(new Vector2(110, -80), 0.4f, Ease.InOutSine);
            yield return Wait.Seconds(2);
        }
    }

    static SceneObject Crew() => new("Plank", at: (-110, PlankAt), scale: 0.48f) { Sailors.WithPlank() };

    static SceneObject Page(string term, Action next, params SceneObject[] scene) => new(term, active: term == "bounce")
    {
        Ui.Dimmed(0.35f), new TutorialPage(Texts.Get(term), next, say: null, TutorialPage.Window([new Prop(Pictures.WholeHold, scale: 0.62f), .. scene])),
    };
}
