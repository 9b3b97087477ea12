namespace Kelmo.Games.GraoMostarda1;

/// <summary>Three pages show the way up: the arrows, the snakes, and who climbs behind. What a shield does is told when one comes.</summary>
static class TutorialScene
{
    const float Branch = 110, Feet = -104, GrumoFeet = -124;

    /// <summary>Seconds that somebody stays on a branch.</summary>
    const float Each = 1.8f;

    public static void Build(Scene scene)
    {
        var tutorial = new GM1_TutorialController();
        SceneObject[][] pictures = [Steering(), Dodging(), Followed()];
        tutorial.m_panels = [.. pictures.Select((picture, i) => new TutorialPage(tutorial, Texts.Get($"page.{i + 1}"), picture))];
        scene.Add(new Prop(Heights.Evening), new Canvas { tutorial, tutorial.m_panels });
    }

    /// <summary>A hand taps the arrows, and Nuva goes where they say.</summary>
    static SceneObject[] Steering()
    {
        var hand = new PointingHand(new(310, -12), new(-310, -12));
        SceneObject nuva = Nuva(0);
        bool wasDown = false;
        float goal = 0;
        return
        [
            Trunk(0, 480, nuva), Arrow(-310, Icon.Left), Arrow(310, Icon.Right),
            new SceneObject("Hand")
            {
                hand,
                new EachFrame(() =>
                {
                    if (hand.IsDown && !wasDown) goal = goal == 0 ? Branch : 0;
                    wasDown = hand.IsDown;
                    nuva.X = Smooth.Towards(nuva.X, goal, 700 * Time.RealDelta);
                }),
            },
        ];
    }

    static SceneObject[] Dodging() => [Trunk(0, 760, Snake(-Branch, 62), Nuva(-Branch, -Branch, 0), new Prop(Ui.Heart, at: (290, 20), scale: 1.7f))];

    /// <summary>What she does, he does a second later. Until then her prints show his way.</summary>
    static SceneObject[] Followed()
    {
        float[] ways = [-Branch, 0, Branch, 0];
        SceneObject prints = new("Prints", at: (0, -18)) { Enumerable.Range(0, 4).Select(i => new Prop(Pictures.Track, at: (i * 28 - 42, i % 2 * 12), scale: 1.1f)) };
        return [Trunk(0, 760,
            new SceneObject("Way")
            {
                new EachFrame(() =>
                {
                    float steps = (float)Time.Now / Each;
                    int last = (int)steps;
                    prints.Alpha = last > 0 && (steps - last) * Each < GM1_GrumoBehavior.Behind ? 1 : 0;
                    prints.X = (ways[last % ways.Length] + ways[(last + ways.Length - 1) % ways.Length]) / 2;
                }),
            },
            Steps(new Person(Cast.Nuva, at: (0, -2), scale: 0.84f, Gesture.Climb), 0, ways),
            Steps(new SceneObject("Grumo", at: (0, GrumoFeet), scale: 0.84f) { Pictures.Climber.Moving() }, GM1_GrumoBehavior.Behind, ways),
            prints)];
    }

    static SceneObject Arrow(float x, Icon icon) => new Prop(RoundButton.Look(icon, Denim, 64), at: (x, 0));

    static SceneObject Snake(float x, float y) => new Prop(Pictures.Snake, at: (x, y), scale: 0.66f);

    static SceneObject Nuva(params float[] ways) => Steps(new Person(Cast.Nuva, at: (0, Feet), scale: 1.12f, Gesture.Climb), 0, ways);

    /// <summary>From branch to branch, each for a while.</summary>
    static SceneObject Steps(SceneObject it, float later, params float[] ways)
    {
        it.X = ways[0];
        if (ways.Length > 1) it.Add(new EachFrame(() => it.X = Smooth.Towards(it.X, ways[(int)(Math.Max(0, Time.Now - later) / Each) % ways.Length], 700 * Time.Delta)));
        return it;
    }

    /// <summary>A look at the tree with three of its branches.</summary>
    static SceneObject Trunk(float x, float width, params SceneObject[] things) => new("Tree", at: (x, 0))
    {
        new SceneWindow(width, TutorialPage.WindowHeight,
        [
            new Prop(Heights.Evening, scale: 0.62f), new Prop(Growing.Trunk, scale: 0.6f),
            .. new[] { -Branch, 0, Branch }.Select(at => new Prop(Growing.LeftTwig, at: (at, 0), scale: 0.7f)),
            .. things,
        ]),
    };
}
