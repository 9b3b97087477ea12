namespace Kelmo.Games.GraoMostarda1;

/// <summary>A page shows the arrows. What snakes and shields do is told when the first ones come.</summary>
static class TutorialScene
{
    const float Branch = 110, Feet = -104;

    public static void Build(Scene scene)
    {
        var tutorial = new GM1_TutorialController();
        tutorial.m_panels = [new TutorialPage(tutorial, Texts.Get("steer"), Steering())];
        scene.Add(new Prop(Heights.Day), new Canvas { tutorial, tutorial.m_panels });
    }

    /// <summary>A hand taps the arrows, and Nuva goes where they say.</summary>
    static SceneObject[] Steering()
    {
        var hand = new PointingHand(new(310, -12), new(-310, -12));
        SceneObject nuva = Nuva();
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

    static SceneObject Arrow(float x, Icon icon) => new Prop(RoundButton.Look(icon, Denim, 64), at: (x, 0));

    static SceneObject Nuva() => new Person(Cast.Nuva, at: (0, Feet), scale: 1.12f, GM1_NuvaCollider.Climbs);

    /// <summary>A look at the tree with three of its branches.</summary>
    static SceneObject Trunk(float x, float width, params SceneObject[] things) => new("Tree", at: (x, 0))
    {
        new SceneWindow(width, TutorialPage.WindowHeight,
        [
            new Prop(Heights.Day, scale: 0.62f),
            .. new[] { -Branch, 0, Branch }.Select(at => new Prop(Growing.LeftTwig, at: (at, 0), scale: 0.7f)),
            .. things,
        ]),
    };
}
