namespace Kelmo.Games.HistoriaNaama2;

/// <summary>A bear hops where Naaman must pass: he smells the honey up in the wood. Above him a lattice can be slid open, and then the door.</summary>
static class BearPhase
{
    const float Shaft = 560, Door = 194;

    static readonly Picture honey = Pen.Draw(Things.HoneyPot), tree = Pen.Draw(Things.OliveTree), bush = Pen.Draw(pen => Things.Bush(pen, Olive));

    static readonly Picture shadow = Pen.Draw(pen => pen.Shadow(4, 0, 70));

    /// <summary>What he thinks of; the small bubbles lead to his head, on the left.</summary>
    static readonly Picture longing = Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Fill(Shape.Oval(-136, 44, 11, 9), Milk, 4);
        pen.Fill(Shape.Oval(-108, 24, 16, 13), Milk, 4);
        pen.Fill(Shape.Fluff(0, 0, 84, 66, 9), Milk, 6);
        pen.At(0, 42, 1.25f, () => Things.HoneyPot(pen));
    });

    public static SceneObject Build()
    {
        SceneObject thought = new Prop(longing, at: (Shaft + 276, 6), name: "Thought", order: 9) { new PopIn(seconds: 0.4f) };
        SceneObject bear = new("Bear", at: (Shaft, Hill.Ground), tag: HN2_Player.Bear, scale: 1.3f, order: 10) { new AnimalView(Pictures.Bear with { Jumps = true }) };
        bear.Add(new SceneObject("Body", at: (0, 60), tag: HN2_Player.Bear) { new CircleCollider(62) { IsSolid = false } });
        bear.Add(new HN2_EnemyPath
        {
            minDist = Hill.Ground, maxDist = Hill.Ground + 70, home = Hill.Grass - 30,
            OnHome = () =>
            {
                bear.ScaleTo(0.85f, 0.6f);
                bear.HopTo(new Vector2(Shaft + 190, Hill.Grass), 40, 0.6f);
            },
        });
        SceneObject shade = new Prop(shadow, at: (Shaft, Hill.Ground), scale: 1.3f, order: 8);
        shade.Add(new EachFrame(() => shade.Alpha = Math.Clamp(1.2f - (bear.Y - Hill.Ground) / 200, 0, 1)));
        return new SceneObject("Phase 1")
        {
            new HN2_FaseManager(1) { pathToVictory = [576, Hill.Phase] },
            new Prop(tree, at: (Shaft + 390, Hill.Grass), scale: 0.8f), new Prop(bush, at: (Shaft - 200, Hill.Grass), scale: 0.8f),
            new Prop(honey, at: (Shaft + 275, Hill.Grass), scale: 1.1f),
            new Prop(Pictures.Rail, at: (Shaft - 110, 132)),
            Gates.Of("Trapdoor", Pictures.Trapdoor, at: (Shaft, 132), new HN2_GateDragBehaviour(Pictures.Trapdoor.Width) { OnMoved = () => thought.FadeTo(0, 0.4f) }),
            Gates.Of("Door", Pictures.Barrier, at: (Door, Hill.Ground + 248), new HN2_GateClickBehaviour { imRightMove = true }),
            shade, bear, thought,
        };
    }
}
