namespace Kelmo.Games.Semeador1;

/// <summary>Three pages that show the game itself: where to sow, where not to, and how to get past a bird.</summary>
static class TutorialScene
{
    /// <summary>Where things stand in a page's window.</summary>
    const float Bed = -74;

    public static void Build(Scene scene)
    {
        var tutorial = new OS1_TutorialController();
        SceneObject[] pictures = [Sowing(), Soils(), Dodging()];
        tutorial.m_panels = [.. pictures.Select((picture, i) => new TutorialPage(tutorial, Texts.Get($"page.{i + 1}"), picture))];
        scene.Add(new Prop(Fields.Still), new Canvas { tutorial, tutorial.m_panels });
    }

    /// <summary>A hand presses the button, a seed falls onto the ring, a sunflower grows.</summary>
    static SceneObject Sowing()
    {
        const float Full = 0.52f, Falls = 0.45f, Grows = 0.4f, From = -30;
        var hand = new PointingHand(new Vector2(-262, -14));
        SceneObject seed = new Prop(Pictures.Seed, at: (60, From), scale: 0.8f),
            flower = new Prop(Pictures.Flower, at: (60, Bed), scale: Full, active: false),
            ring = new Prop(Pictures.Target, at: (60, Bed), scale: 0.7f);
        SceneObject nuva = Flyer.Hanging(at: (60, 30), scale: 0.42f);
        float since = 9;
        bool wasDown = false;
        return Window(
            Ground.Bed(Ground.Good, 3, at: (60, Bed), scale: 0.72f), ring, flower, seed, nuva,
            SeedButton(at: (-262, -10), scale: 0.95f),
            new SceneObject("Hand")
            {
                hand,
                new EachFrame(() =>
                {
                    since = hand.IsDown && !wasDown ? 0 : since + Time.RealDelta;
                    wasDown = hand.IsDown;
                    seed.Active = since < Falls;
                    seed.Y = float.Lerp(From, Bed, since * since / (Falls * Falls));
                    ring.Active = since < Falls || since > 1.9f;
                    flower.Active = !ring.Active;
                    nuva.X = Smooth.Towards(nuva.X, flower.Active ? 210 : 60, 260 * Time.RealDelta);
                    flower.Scale = new Vector2(Full, Full * Ease.OutBack(Math.Clamp((since - Falls) / Grows, 0, 1)));
                }),
            });
    }

    /// <summary>Good soil has its flower, and the others a cross.</summary>
    static SceneObject Soils()
    {
        SceneObject Place(char sign, float x, bool isGood) => new("Soil", at: (x, 0))
        {
            Ground.Bed(sign, 1, at: (0, Bed), scale: 0.92f),
            isGood ? new Prop(Pictures.Flower, at: (0, Bed), scale: 0.8f) : new Prop(Pictures.Seed, at: (0, 22), scale: 1),
            new Prop(isGood ? Ui.Right : Ui.Wrong, at: (52, 84), scale: 1.15f),
        };
        return Window(Place(Ground.Good, -282, true), Place(Ground.Path, -94, false), Place(Ground.Stones, 94, false), Place(Ground.Thorns, 282, false));
    }

    /// <summary>A bird pops a balloon. When it comes again the arrow is pressed, Nuva sinks, and it flies past above her.</summary>
    static SceneObject Dodging()
    {
        const float Low = -58, High = 12, BirdAt = 38, Cycle = 3, Meets = 1.3f, SinksAt = 0.4f;
        SceneObject nuva = Flyer.Hanging(at: (60, High), scale: 0.42f), bird = new("Bird", scale: 0.62f) { Pictures.Raven.Moving(flip: true, seconds: 0.5f) };
        SceneObject balloon = nuva.Children.First(it => it.Name == "Balloon" && it.X > 0),
            hand = new Prop(PointingHand.Look(pressing: true), at: (-270, -58), name: "Hand");
        SceneObject good = new Prop(Ui.Right, at: (290, 60), scale: 1.5f), bad = new Prop(Ui.Wrong, at: (290, 60), scale: 1.5f);
        float now = 0;
        return Window(bird, nuva, Arrow(Icon.Up, 60), Arrow(Icon.Down, -52), hand, good, bad, new SceneObject("Time")
        {
            new EachFrame(() =>
            {
                now = (now + Time.RealDelta) % (2 * Cycle);
                bool sinks = now > Cycle;
                float since = now % Cycle;
                bird.Position = new Vector2(460 - 260 * since, BirdAt);
                hand.Active = sinks && since > SinksAt;
                good.Active = sinks && since > Meets + 0.5f;
                bad.Active = !sinks && since > Meets;
                balloon.Active = sinks || since < Meets;
                nuva.Y = Smooth.Towards(nuva.Y, hand.Active ? Low : High, 180 * Time.RealDelta);
            }),
        });

        static Prop Arrow(Icon way, float y) => new(RoundButton.Look(way, Denim, 48), at: (-270, y));
    }

    /// <summary>The look of the button that lets a seed fall.</summary>
    public static SceneObject SeedButton(Place at, float scale) => new("Seed button", at, scale)
    {
        new Prop(RoundButton.Look(Icon.Drop, Coral, 72)), new Prop(Pictures.Sow),
    };

    static SceneObject Window(params SceneObject[] things) => TutorialPage.Window([new Prop(Fields.Still, at: (0, 66), scale: 0.62f), .. things]);
}
