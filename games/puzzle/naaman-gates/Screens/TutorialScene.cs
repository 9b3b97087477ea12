namespace Kelmo.Games.HistoriaNaama2;

/// <summary>Before the first gate: a hand opens one on wasps, and a heart breaks; then the one with the way out, and Naaman walks on by himself to the river.</summary>
static class TutorialScene
{
    const float Small = 0.56f, Foot = -76, Wrong = -40, Right = 140, Start = -270, River = 318, Opened = 90, Opens = 0.7f, Walks = 2.2f, Looks = 1.3f;

    public static void Build(Scene scene)
    {
        var tutorial = new PageTurner { AtEnd = () => Scenes.Load("Game") };
        tutorial.m_panels = [new TutorialPage(tutorial, Texts.Get("look"), Lesson())];
        scene.Add(new SceneObject("Tutorial") { tutorial }, new Prop(Caves.Menu), new Canvas { tutorial.m_panels });
    }

    static SceneObject Lesson()
    {
        SceneObject wrong = Gate(Wrong), right = Gate(Right), naaman = Naaman();
        SceneObject heart = new Prop(Ui.LostHeart, at: (Start + 96, 62), scale: 1.3f) { Alpha = 0 }, joy = new Prop(Ui.Heart, at: (River, 99), scale: 0.95f) { Alpha = 0 };
        SceneObject wasp = new("Wasp", at: (Wrong, -46), scale: 0.8f) { new AnimalView(Animals.Bee) };
        return TutorialPage.Window(
            new Prop(Caves.Menu, at: (0, 214)), new Prop(Scenery.Jordan, at: (River + 250, 60), scale: 0.62f),
            new Prop(Caves.WayOut, at: (River - 148, Foot + 31 - Hill.Ground * Small), scale: Small),
            Behind(Pictures.Nest, Wrong), Behind(Pictures.Daylight, Right), wasp, wrong, right, naaman, heart, joy, new GuidedHand(Play));

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            (wrong.Angle, right.Angle, heart.Alpha, joy.Alpha) = (0, 0, 0, 0);
            wasp.Position = new(Wrong, -46);
            naaman.Position = new(Start, Foot);
            yield return hand.Tap(wrong.Child("Ring")!, () => wrong.TurnTo(Opened, Opens, Ease.OutBack).InRealTime());
            wasp.SlideTo(new Vector2(Start + 90, -16), 0.6f, Ease.OutSine).InRealTime();
            heart.FadeTo(1, 0.2f).InRealTime();
            yield return Wait.RealSeconds(Looks);
            wasp.SlideTo(new Vector2(Wrong, -46), 0.4f, Ease.InOutSine).InRealTime();
            wrong.TurnTo(0, Opens).InRealTime();
            yield return heart.FadeTo(0, 0.4f).InRealTime();
            yield return hand.Tap(right.Child("Ring")!, () => right.TurnTo(Opened, Opens, Ease.OutBack).InRealTime());
            yield return hand.FadeTo(0, 0.2f).InRealTime();
            yield return naaman.SlideTo(new Vector2(River, Foot), Walks, Ease.Linear).InRealTime();
            joy.FadeTo(1, 0.2f).InRealTime();
            yield return Wait.RealSeconds(Looks);
        }
    }

    static SceneObject Naaman()
    {
        var look = new FigureView(Cast.Naaman);
        return new SceneObject("Naaman", at: (Start, Foot), scale: 0.64f) { look, new Strides(look) };
    }

    /// <summary>Hangs on its upper left corner; its ring is where one takes it.</summary>
    static SceneObject Gate(float x) => new("Gate", at: (x - 90 * Small, Foot + 236 * Small), scale: Small) { new Image(Pictures.TapGate), new SceneObject("Ring", at: (90, -205)) };

    static Prop Behind(Picture picture, float x) => new(picture, at: (x, Foot + 118 * Small), scale: Small);
}
