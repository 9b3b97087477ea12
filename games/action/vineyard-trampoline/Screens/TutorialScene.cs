namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>Two pages on which the worker does it himself: steer to the grapes in the colour of his shirt, and jump high.</summary>
static class TutorialScene
{
    const float Small = 0.5f, Large = 0.66f, Mat = -78, High = 122, Cycle = 3.2f, Bounce = 0.64f, Low = 34;

    public static void Build(Scene scene)
    {
        var tutorial = new TV1_TutorialManager();
        SceneObject[] pages = [Steering(), Jumping()];
        string[] terms = ["called", "jump"];
        tutorial.m_panels = [.. pages.Zip(terms, (page, term) => new TutorialPage(tutorial, Texts.Get(term), page))];
        scene.Add(Pergola.Land(), Pergola.Leaves(), Pergola.Posts(), new Canvas { tutorial, tutorial.m_panels });
    }

    /// <summary>Blue is wanted: the hand holds the arrow, the worker gets below the blue ones and catches them.</summary>
    static SceneObject Steering()
    {
        SceneObject worker = Worker(Large), caught = Caught(worker), blue = Grapes(GrapeColor.Blue, 200, High), hand = Hand(-232);
        SceneObject right = new Prop(Ui.Right, at: (268, 40), scale: 1.3f, active: false);
        return Window(Grapes(GrapeColor.Pink, 20, High), blue, worker, Button(Icon.Left, Denim, -324), Button(Icon.Right, Denim, -232), hand, right, Film(now =>
        {
            bool holds = now is > 0.6f and < 1.6f;
            worker.X = 110 + 80 * Math.Clamp(now - 0.6f, 0, 1);
            worker.Y = Mat + Low * Arc(now);
            hand.Active = holds;
            blue.Active = now < 1.6f;
            caught.Active = right.Active = !blue.Active;
        }));
    }

    /// <summary>The hand presses the other button, and the next jump reaches the upper ones.</summary>
    static SceneObject Jumping()
    {
        SceneObject worker = Worker(Small), caught = Caught(worker), blue = Grapes(GrapeColor.Blue, 110, High), hand = Hand(-270);
        SceneObject right = new Prop(Ui.Right, at: (182, 40), scale: 1.3f, active: false);
        return Window(blue, worker, Button(Icon.Jump, Coral, -270), hand, right, Film(now =>
        {
            const float Begins = 2 * Bounce, Lasts = 1;
            float high = (now - Begins) / Lasts;
            worker.X = 110;
            worker.Y = Mat + (high is > 0 and < 1 ? 112 * 4 * high * (1 - high) : Low * Arc(now < Begins ? now : now - Begins - Lasts));
            hand.Active = now is > 0.5f and < Begins;
            blue.Active = high < 0.35f;
            caught.Active = right.Active = !blue.Active;
        }));
    }

    static SceneObject Window(params SceneObject[] things) => TutorialPage.Window(
    [
        new Prop(Pictures.Alley, at: (0, 40), scale: 0.62f),
        new SceneObject("Trampoline", at: (110, Mat - Pergola.Mat * Small), scale: Small) { Pergola.Trampoline(GrapeColor.Blue) },
        .. things,
    ]);

    static SceneObject Worker(float size) => new("Worker", scale: size) { new FigureView(Pergola.Dressed(GrapeColor.Blue), Gesture.Fall) };

    /// <summary>The blue ones in his hands: he has got them.</summary>
    static SceneObject Caught(SceneObject worker)
    {
        var grapes = new Prop(Pictures.Bunches.Map[GrapeColor.Blue], at: (44, 150), scale: 0.72f, active: false);
        worker.Add(grapes);
        return grapes;
    }

    static Prop Grapes(GrapeColor colour, float x, float y) => new(Pictures.Bunches.Map[colour], at: (x, y), scale: 0.58f);

    static Prop Button(Icon sign, SKColor colour, float x) => new(RoundButton.Look(sign, colour, 42), at: (x, -62));

    static SceneObject Hand(float x) => new("Hand", at: (x, -66)) { new Prop(PointingHand.Look(pressing: true)) };

    /// <summary>Again and again, from 0 seconds on.</summary>
    static SceneObject Film(Action<float> show)
    {
        float now = 0;
        return new SceneObject("Film") { new EachFrame(() => show(now = (now + Time.RealDelta) % Cycle)) };
    }

    static float Arc(float now) => MathF.Abs(MathF.Sin(now / Bounce * MathF.PI));
}
