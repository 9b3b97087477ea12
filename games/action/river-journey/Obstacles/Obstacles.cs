namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>
/// What comes towards Mary: six obstacles, each with a clock behind it, and the gate of the city. Each is laid out around its
/// own middle.
/// </summary>
static class Obstacles
{
    const float Start = 1000, End = -1300, Ground = Riverside.Ground, GateSize = 0.84f;

    /// <summary>What stands on the way, and what Mary is seen behind.</summary>
    public const int OnWay = -40, BeforeMary = -20;

    /// <summary>The logs from left to right.</summary>
    static readonly IReadOnlyList<Picture> logPictures =
    [
        .. Enumerable.Range(0, RJ2_UpDown.Order.Length).Select(i => Pictures.Log(flowers: RJ2_UpDown.Order.IndexOf(i) + 1)),
    ];

    static readonly Picture up = RoundButton.Look(Icon.Up, Olive, radius: 24);

    public static readonly Template Castle = new(() =>
    {
        var goal = new RJ2_ObjectsID { id = RJ2_ObjectsID.Goal, solved = true };
        SceneObject open = new Prop(Pictures.OpenGate, at: (0, Ground + 20), scale: GateSize, order: OnWay, active: false);
        open.Add(new Person(Cast.John with { InRight = null }, scale: 1.1f, gesture: Gesture.Cheer));
        return Scrolling("Castle",
            new Prop(Pictures.CityGate, at: (0, Ground + 20), scale: GateSize, order: OnWay), open, Mark(goal, 20),
            new SceneObject("Keeper") { new EachFrame(() => open.Active |= Journey.maria.Meets(goal)) });
    });

    public static List<Template> All() => [new(Boxes), new(Rocks), new(Crossings.StoneBridge), new(Logs), new(Crossings.Drawbridge), new(Crossings.Ferry)];

    public static SceneObject Turned(SceneObject it, float degrees)
    {
        it.Angle = degrees;
        return it;
    }

    static SceneObject Boxes()
    {
        var pile = new SceneObject("Boxes", order: OnWay)
        {
            Enumerable.Range(0, 3).Select(_ => new SceneObject("Box")
            {
                new Image(Pictures.Crate) { Touchable = true },
                new RJ2_ObjectsID(), new RJ2_BreakBox { breakSound = Sounds.Effect("crash") },
                new BoxCollider(new Vector2(230, 110), new Vector2(0, 60)) { IsSolid = false },
            }),
        };
        pile.Add(new EachFrame(() => Settle(pile)));
        Settle(pile);
        return Root("Break boxes", Cast.ChildWithLamb, 640, pile, Help(() =>
            pile.Children.FirstOrDefault(box => !box.Get<RJ2_BreakBox>().IsBroken) is SceneObject box
                ? new PointingHand(box.WorldPosition + new Vector2(20, 60)) : null));
    }

    /// <summary>What lies on a crate that breaks comes down with it.</summary>
    static void Settle(SceneObject pile)
    {
        float y = Ground;
        foreach (SceneObject box in pile.Children)
        {
            box.Y = y;
            y += Pictures.CrateSize * box.Scale.Y;
        }
    }

    static SceneObject Rocks()
    {
        var validator = new RJ2_ObjectsID();
        SceneObject root = Root("Break rocks", Cast.BoyWithLunch, 490, Mark(validator, -290));
        foreach (float x in new[] { -60f, 270f })
        {
            SceneObject target = new("Hammer", at: (x + 120, 60), order: BeforeMary) { new Image(Pictures.Hammer) };
            var rock = new RJ2_BreakRock { target = target, validator = validator, totalBroken = 2, breakSound = Sounds.Effect("crash") };
            root.Add(
            [
                new SceneObject("Rock", at: (x, Ground + 96), order: OnWay)
                {
                    new Image(Pictures.Rock) { Touchable = true }, new BoxCollider(new Vector2(200, 190)) { IsSolid = false }, rock,
                },
                target,
            ]);
        }
        root.Add(Help(() => root.Children.Select(it => it.Find<RJ2_BreakRock>()).FirstOrDefault(it => it?.Object.Alpha == 1) is RJ2_BreakRock rock
            ? new PointingHand(rock.Object.WorldPosition + new Vector2(30, -40)) { PressesWhile = () => rock.OnPoint } : null));
        return root;
    }

    static SceneObject Logs()
    {
        const float Apart = 116;
        var onLog = new Vector2(10, 60);
        var validator = new RJ2_ObjectsID();
        SceneObject[] logs = [.. Enumerable.Range(0, 4).Select(i => new SceneObject($"Log {i + 1}", at: ((i - 1.5f) * Apart, Ground), order: OnWay)
        {
            new Image(logPictures[i]) { Touchable = true }, new Prop(up, at: (0, 28), name: "Up"), new Prop(Ui.Right, at: (0, 28), name: "Down", active: false),
        })];
        SceneObject sign = new Prop(Pictures.NextSign, at: (RJ2_UpDown.PlaceOnBoard(0), Pictures.BoardHeight), name: "Next log") { new Sway(3) };
        var gate = new RJ2_UpDown { logs = logs, sign = sign, validator = validator, min = Ground, max = Ground + 196, noise = Sounds.Effect("stone-slide") };
        return Root("Raise logs", Cast.GirlWithFlower, 430,
        [
            new SceneObject("Gate", at: (0, Ground), order: OnWay) { gate, new Image(Pictures.Gate) }, .. logs,
            new SceneObject("Order", at: (0, Ground), order: OnWay + 1) { new Image(Pictures.OrderBoard), sign }, Mark(validator, -350),
            new SceneObject("Help", order: -1) { IdleHelp.HowToChoose(logs, () => Journey.Waits && !gate.HasFallen, together: true) },
            Help(() => gate.Next is SceneObject log ? new PointingHand(log.WorldPosition + onLog) : null, runs: () => gate.HasFallen),
        ]);
    }

    static RJ2_ObstacleController Journey => RJ2_ObstacleController.instance;

    /// <param name="beyond">Where somebody waits for her behind the obstacle. Further on lies more time.</param>
    public static SceneObject Root(string name, Figure friend, float beyond, params SceneObject[] parts) =>
        Scrolling(name, [.. parts, NewFriend(friend, beyond), NewClock(beyond + 240)]);

    static SceneObject NewFriend(Figure who, float x)
    {
        var view = new FigureView(who with { InRight = null, Mood = Mood.Laugh }) { Also = [Gesture.Wave, Gesture.Cheer] };
        return new("Friend", at: (x, Ground + 26), scale: 0.9f, order: OnWay - 5)
        {
            view, new EachFrame(() => view.Do(Journey.Goes ? Gesture.Cheer : Gesture.Wave)),
        };
    }

    /// <summary>Mary takes it when she comes by. Who taps it sees that it is alive, but not for a finger.</summary>
    static SceneObject NewClock(float x)
    {
        AudioClip flutter = Sounds.Effect("pop");
        SceneObject clock = new("Clock", at: (x, Ground + 110), order: OnWay)
        {
            new Image(Pictures.Clock) { Touchable = true }, new Sway(7), new RJ2_ObjectsID { id = RJ2_ObjectsID.Clock, solved = true },
            new CircleCollider(46) { IsSolid = false },
        };
        clock.Add(new Press(() =>
        {
            flutter.Play(0.5f);
            clock.PunchScale(new Vector2(0.2f), 0.4f);
        }));
        return clock;
    }

    /// <summary>Here Mary stops until it is solved.</summary>
    public static SceneObject Mark(RJ2_ObjectsID id, float x) => new("Mark", at: (x, Ground))
    {
        id, new BoxCollider(new Vector2(20, 100), new Vector2(0, 60)) { IsSolid = false },
    };

    /// <summary>A hand that shows the gesture as soon as Mary stands there.</summary>
    public static SceneObject Help(Func<PointingHand?> hand, Func<bool>? runs = null) =>
        new("Help", order: -1) { new AtWorld(), new IdleHelp(hand, first: 0.8f, patience: 1.5f) { Runs = () => Journey.Waits && runs?.Invoke() != false } };

    /// <summary>It is painted while the child reads what to do.</summary>
    static SceneObject Scrolling(string name, params SceneObject[] parts)
    {
        var root = new SceneObject(name, at: (Start, 0))
        {
            new RJ2_ObjectiveScroller { startPosition = Start, endPosition = End, passed = Sounds.Effect("whoosh") }, parts,
        };
        root.IsFarOff = true;
        return root;
    }

    /// <summary>Its hands are given places in the world.</summary>
    sealed class AtWorld : Component
    {
        protected override void OnFrame() => Object.WorldPosition = Vector2.Zero;
    }
}
