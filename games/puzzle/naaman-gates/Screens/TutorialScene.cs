namespace Kelmo.Games.HistoriaNaama2;

/// <summary>Before the first gate: how the two kinds are opened, and that one looks through them first.</summary>
static class TutorialScene
{
    const float Small = 0.53f, Foot = -96, Opened = 90, Opens = 0.7f, Looks = 1.3f;

    public static void Build(Scene scene)
    {
        var tutorial = new PageTurner { AtEnd = () => Scenes.Load("Game") };
        tutorial.m_panels = [new TutorialPage(tutorial, Texts.Get("open"), Handles()), new TutorialPage(tutorial, Texts.Get("look"), Choice())];
        scene.Add(new SceneObject("Tutorial") { tutorial }, new Prop(Caves.Menu), new Canvas { tutorial.m_panels });
    }

    /// <summary>A gate with a ring swings up at a tap; one with an arrow is pulled away, and what lay on it falls.</summary>
    static SceneObject Handles()
    {
        const float Ring = -190, Arrow = 205, Rail = 14, Way = 150, Floor = Foot + 26, Lies = 64;
        SceneObject gate = Gate(Ring), first = new Prop(Ui.Heart, at: (Ring, Foot + 76), scale: 1.2f), second = new Prop(Ui.Heart, scale: 1.2f);
        SceneObject slide = new("Slide", scale: 0.76f) { new Image(Pictures.Support.Gate), new Prop(Pictures.Support.Handle) }, goal = new("Goal", at: (Arrow - Way, Rail));
        return TutorialPage.Window(
            Cave(), new Prop(Pictures.Hollow, at: (Ring, Foot + 118 * Small), scale: Small), first, gate,
            new Prop(Pictures.Rail, at: (Arrow - Way / 2, Rail), scale: 0.76f), second, slide, goal, new GuidedHand(Play));

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            (gate.Angle, first.Scale, slide.Position, second.Position) = (0, new Vector2(0.9f), new(Arrow, Rail), new(Arrow, Lies));
            yield return hand.Tap(gate.Child("Ring")!);
            hand.FadeTo(0, 0.1f).InRealTime();
            yield return gate.TurnTo(Opened, Opens, Ease.OutBack).InRealTime();
            yield return first.ScaleTo(1.25f, 0.3f, Ease.OutBack).InRealTime();
            yield return Wait.RealSeconds(Looks / 2);
            yield return hand.Drag(slide, goal);
            hand.FadeTo(0, 0.1f).InRealTime();
            yield return second.SlideTo(new Vector2(Arrow, Floor), 0.5f, Ease.OutBounce).InRealTime();
            yield return Wait.RealSeconds(Looks);
        }
    }

    /// <summary>Behind one gate are wasps, and a heart breaks; behind the other one is the way out, and Naaman goes there.</summary>
    static SceneObject Choice()
    {
        const float Wrong = -20, Right = 230, Start = -270, Walks = 1.8f, Size = 0.78f, Nest = Foot + 34;
        SceneObject wrong = Gate(Wrong), right = Gate(Right), naaman = Naaman(Start, Size);
        SceneObject heart = new Prop(Ui.LostHeart, at: (Start + 100, 50), scale: 1.3f) { Alpha = 0 }, tick = new Prop(Ui.Right, at: (Right - 112, 40), scale: 1.3f) { Alpha = 0 };
        SceneObject wasp = new("Wasp", at: (Wrong, Nest), scale: 0.9f) { new AnimalView(Animals.Bee) };
        return TutorialPage.Window(
            Cave(), Behind(Pictures.Nest, Wrong), Behind(Pictures.Daylight, Right), wasp, wrong, right, naaman, heart, tick, new GuidedHand(Play));

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            (wrong.Angle, right.Angle, heart.Alpha, tick.Alpha, naaman.Alpha, naaman.Scale) = (0, 0, 0, 0, 1, new Vector2(Size));
            wasp.Position = new(Wrong, Nest);
            naaman.Position = new(Start, Foot);
            yield return hand.Tap(wrong.Child("Ring")!);
            hand.FadeTo(0, 0.1f).InRealTime();
            yield return wrong.TurnTo(Opened, Opens, Ease.OutBack).InRealTime();
            wasp.SlideTo(new Vector2(Start + 90, Nest + 22), 0.6f, Ease.OutSine).InRealTime();
            heart.FadeTo(1, 0.2f).InRealTime();
            yield return Wait.RealSeconds(Looks);
            wasp.SlideTo(new Vector2(Wrong, Nest), 0.4f, Ease.InOutSine).InRealTime();
            wrong.TurnTo(0, Opens).InRealTime();
            yield return heart.FadeTo(0, 0.4f).InRealTime();
            yield return hand.Tap(right.Child("Ring")!);
            hand.FadeTo(0, 0.1f).InRealTime();
            yield return right.TurnTo(Opened, Opens, Ease.OutBack).InRealTime();
            tick.FadeTo(1, 0.2f).InRealTime();
            yield return naaman.SlideTo(new Vector2(Right, Foot), Walks, Ease.Linear).InRealTime();
            naaman.ScaleTo(Size * 0.6f, 0.6f).InRealTime();
            yield return naaman.FadeTo(0, 0.6f).InRealTime();
            yield return Wait.RealSeconds(Looks);
        }
    }

    /// <summary>Its floor begins where the gates end.</summary>
    static Prop Cave() => new(Caves.Menu, at: (0, Foot + 250));

    static SceneObject Naaman(float x, float size)
    {
        var look = new FigureView(Cast.Naaman);
        return new SceneObject("Naaman", at: (x, Foot), scale: size) { look, new Strides(look) };
    }

    /// <summary>Hangs on its upper left corner; its ring is where one takes it.</summary>
    static SceneObject Gate(float x) => new("Gate", at: (x - 90 * Small, Foot + 236 * Small), scale: Small) { new Image(Pictures.TapGate), new SceneObject("Ring", at: (90, -232)) };

    static Prop Behind(Picture picture, float x) => new(picture, at: (x, Foot + 118 * Small), scale: Small);
}
