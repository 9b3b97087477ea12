/*
 * Builds the obstacles that scroll towards Mary, and the city gate. All lists one building method
 * per obstacle, and each ends in Root, which adds the scroller and, except for the gate, a clock
 * behind it. The RJ2 components do the playing; the code here places them and links them, often
 * through an RJ2_ObjectsID that the gesture's component and a Mark share. Help adds a hand that
 * shows the gesture while the journey waits.
 */
using Engine.Physics;

namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>
/// What comes towards Mary: six obstacles, each with a clock behind it, and the gate of the city. Each is laid out around its
/// own middle.
/// </summary>
static class Obstacles
{
    /// <summary>
    /// Root gives both ends to the scroller: an obstacle begins at x 1000 and travels left to
    /// -1150.
    /// </summary>
    const float Start = 1000, End = -1150, Ground = Riverside.Ground;

    /// <summary>The water, what stands on the way, what swims before it, and what Mary is seen behind.</summary>
    const int Water = -70, OnWay = -40, InWater = -38, Wave = -36, BeforeMary = -20;

    /// <summary>How wide the water is to each side of its middle.</summary>
    const float Narrow = 240, Broad = 340;

    /// <summary>
    /// The goal is marked as solved from the start, since no gesture belongs to it. Its Mark stands
    /// 60 before the middle of the gate.
    /// </summary>
    public static readonly Template Castle = new(() => Root("Castle", End, new Prop(Pictures.CityGate, at: (0, Ground + 20), order: OnWay), Mark(new RJ2_ObjectsID { id = RJ2_ObjectsID.Goal, solved = true }, -60)));

    /// <summary>
    /// Hands the same object back, so that it can be turned in the middle of an expression.
    /// </summary>
    public static SceneObject Turned(SceneObject it, float degrees)
    {
        it.Angle = degrees;
        return it;
    }

    /// <summary>
    /// Each template gets a method and not a finished object, so the building is left to the
    /// template. Everything an obstacle needs must therefore be made inside its own method.
    /// </summary>
    public static List<Template> All() => [new(Boxes), new(Rocks), new(StoneBridge), new(Logs), new(Drawbridge), new(Ferry)];

    static SceneObject Boxes()
    {
        // The crates have no place of their own here; Settle stacks them in the order of the
        // children, the first at the bottom.
        var pile = new SceneObject("Boxes", order: OnWay)
        {
            Enumerable.Range(0, 3).Select(_ => new SceneObject("Box")
            {
                new Image(Pictures.Crate) { Touchable = true },
                new RJ2_ObjectsID(), new RJ2_BreakBox { breakSound = Sounds.Effect("crash") },
                new BoxCollider(new Vector2(230, 110), new Vector2(0, 60)) { IsSolid = false },
            }),
        };
        // Crates shrink while they break, so the pile is stacked anew in each frame.
        pile.Add(new EachFrame(() => Settle(pile)));
        // Stacked once at once, or the three crates would lie in one place until the first frame.
        Settle(pile);
        // The hand points at the lowest crate that is not broken; null means there is nothing left
        // to show.
        return Root("Break boxes", 300, pile, Help(() => pile.Children.FirstOrDefault(box => !box.Get<RJ2_BreakBox>().IsBroken) is SceneObject box ? new PointingHand(box.WorldPosition + new Vector2(20, 60)) : null));
    }

    /// <summary>What lies on a crate that breaks comes down with it.</summary>
    static void Settle(SceneObject pile)
    {
        // With whole crates of size s the feet are at Ground, Ground + s and Ground + 2s. If the
        // lowest has shrunk to half its height, the other two stand s / 2 lower, and at height 0
        // it takes no room at all.
        float y = Ground;
        foreach (SceneObject box in pile.Children)
        {
            box.Y = y;
            y += Pictures.CrateSize * box.Scale.Y;
        }
    }

    static SceneObject Rocks()
    {
        // Both rocks share this one validator, which also sits on the Mark where Mary stops. Each
        // is told that two rocks must be broken.
        var validator = new RJ2_ObjectsID();
        SceneObject root = Root("Break rocks", 480, Mark(validator, -290));
        foreach (float x in new[] { -60f, 270f })
        {
            // Each hammer hangs 120 to the right of its rock, at 60 and 390, and the rock knows it
            // as its target.
            SceneObject target = new("Hammer", at: (x + 120, 60), order: BeforeMary) { new Image(Pictures.Hammer) };
            var rock = new RJ2_BreakRock { target = target, validator = validator, totalBroken = 2, breakSound = Sounds.Effect("crash") };
            root.Add(
            [
                new SceneObject("Rock", at: (x, Ground + 96), order: OnWay) { new Image(Pictures.Rock) { Touchable = true }, new BoxCollider(new Vector2(200, 190)) { IsSolid = false }, rock }, target,
            ]);
        }
        // Children without a rock give null and are passed over. A rock counts only while its
        // alpha is exactly 1, so the hand leaves one that has begun to fade and goes to the next.
        root.Add(Help(() => root.Children.Select(it => it.Find<RJ2_BreakRock>()).FirstOrDefault(it => it?.Object.Alpha == 1) is RJ2_BreakRock rock
            ? new PointingHand(rock.Object.WorldPosition + new Vector2(30, -40)) { PressesWhile = () => rock.OnPoint } : null));
        return root;
    }

    static SceneObject StoneBridge()
    {
        // Distance of each gap from the middle of the bridge, so the two gaps are 216 apart.
        const float Gap = 108;
        // A gap takes only the stone with its own id. Its collider is moved by -Narrow - 50 - x so
        // that it lies at -290 for both gaps: for the first, -108 - 182 = -290. Mary thus stops
        // before the bridge and not upon it.
        SceneObject NewGap(int id, float x, Picture look) => new($"Gap {id}", at: (x, Ground), order: OnWay)
        {
            new Image(look), new RJ2_ObjectsID { id = id }, new DropPlace(stone => stone.Get<RJ2_DragNDrop>().id == id),
            new BoxCollider(new Vector2(20, 100), new Vector2(-Narrow - 50 - x, 60)) { IsSolid = false },
        };
        SceneObject[] gaps = [NewGap(1, -Gap, Pictures.RoundGap), NewGap(2, Gap, Pictures.PointedGap)];
        SceneObject NewStone(int id, float x, Picture look)
        {
            // The same component goes into the stone and makes its drag piece, which knows both
            // gaps.
            var stone = new RJ2_DragNDrop { id = id };
            return new SceneObject($"Stone {id}", at: (x, 54), order: BeforeMary) { new Image(look) { Touchable = true }, stone, stone.Piece(gaps) };
        }
        // The stones hang in the opposite order to the gaps, so each has to cross to the other
        // side.
        SceneObject[] stones = [NewStone(2, -90, Pictures.PointedStone), NewStone(1, 110, Pictures.RoundStone)];
        return Root("Drag and drop", 560,
        [
            new Prop(Riverside.Water(Narrow), order: Water), new Prop(Pictures.Bridge(Narrow, Gap), at: (0, Ground), order: OnWay), new Prop(Pictures.Crane, at: (0, Ground), order: OnWay),
            .. gaps, .. stones,
            new SceneObject("Help", order: -1) { IdleHelp.HowToDrag(stones, gaps, () => RJ2_ObstacleController.instance.Waits) },
        ]);
    }

    static SceneObject Logs()
    {
        const float Apart = 116;
        var validator = new RJ2_ObjectsID();
        // Logs and gate need each other. The logs' press handlers catch this variable and read it
        // only when pressed, so it must be set before the obstacle is in play.
        RJ2_UpDown gate = null!;
        // Subtracting 1.5 centres the four logs: they stand at -174, -58, 58 and 174.
        SceneObject[] logs = [.. Enumerable.Range(0, 4).Select(i => new SceneObject($"Log {i + 1}", at: ((i - 1.5f) * Apart, Ground), order: OnWay)
        {
            // The picture's number is the log's position in RJ2_UpDown.Order plus one, so the
            // picture follows the order the gate uses. Each log has to occur in Order: for a
            // missing one IndexOf gives -1 and the number would be 0.
            new Image(Pictures.Log(Array.IndexOf(RJ2_UpDown.Order, i) + 1)) { Touchable = true }, new Press(() => gate.Raise(i)),
            new Prop(RoundButton.Look(Icon.Up, Olive, radius: 24), at: (0, 28), name: "Up"), new Prop(Ui.Right, at: (0, 28), name: "Down", active: false),
        })];
        // The logs' lowest height is Ground, where they were placed above, and the highest is 212
        // over it.
        gate = new RJ2_UpDown { logs = logs, validator = validator, min = Ground, max = Ground + 212, noise = Sounds.Effect("stone-slide") };
        return Root("Raise logs", 500,
        [
            new SceneObject("Gate", at: (0, Ground), order: OnWay) { gate, new Image(Pictures.Gate) }, .. logs, Mark(validator, -350),
            new SceneObject("Help", order: -1) { IdleHelp.HowToChoose(logs, () => RJ2_ObstacleController.instance.Waits) },
        ]);
    }

    static SceneObject Drawbridge()
    {
        var validator = new RJ2_ObjectsID();
        // The halves stand at the two banks and are mirror images, one turned by 45 degrees and
        // the other flipped and turned by -45.
        SceneObject left = Turned(new Prop(Pictures.HalfBridge, at: (-Narrow, Ground), order: OnWay), 45), right = Turned(new Prop(Pictures.HalfBridge, at: (Narrow, Ground), order: OnWay, flip: true), -45);
        // Wheel, turn sign and wait sign share one place. Whale, foam and wait sign start hidden
        // and are handed to the crank.
        SceneObject wheel = new("Wheel", at: (390, 10), order: BeforeMary) { new Image(Pictures.Wheel) }, sign = new Prop(Pictures.TurnSign, at: (390, 10), order: BeforeMary),
            whale = new("Whale", scale: 1.1f, active: false, order: InWater) { Animals.Whale.View(flip: true) }, foam = new Prop(Pictures.Foam, at: (90, -250), order: Wave, active: false), red = new Prop(Pictures.WaitSign, at: (390, 10), order: BeforeMary, active: false);
        var crank = new RJ2_HandCrank
        {
            wheel = wheel, leftBridge = left, rigthBridge = right, whale = whale, foam = foam, red = red, sign = sign, validator = validator,
            point1 = new(80, -196), point2 = new(-80, -360), rigth = Sounds.Effect("right"),
        };
        // The clock lies at 640, farther off than at the other obstacles, as the wheel already
        // stands at 390. The hand's nine points match Circle, which steps by an eighth of a turn
        // and ends where it began. It is not shown while foam or whale is there.
        return Root("Hand crank", 640,
            new Prop(Riverside.Water(Narrow), order: Water), whale, new Prop(Riverside.Wave(Narrow), order: Wave), foam, left, right,
            new Prop(Pictures.Winch, at: (390, 10), order: OnWay), wheel, sign, red,
            new SceneObject("Crank", at: (390, 10), order: BeforeMary) { crank, new TapArea(360, 360), new SoundWhile(Sounds.Effect("clock"), () => crank.IsTurning) { Volume = 0.7f, Pitch = () => 3 } },
            Mark(validator, -Narrow - 50),
            Help(() => new PointingHand(new Vector2[9]) { Drags = true, Moving = () => Circle(wheel.WorldPosition) }, runs: () => !foam.Active && !whale.Active));
    }

    /// <summary>Once round the wheel, clockwise from its top.</summary>
    static Vector2[] Circle(Vector2 middle) => [.. Enumerable.Range(0, 9).Select(i => middle + 95 * new Vector2(MathF.Sin(i * MathF.Tau / 8), MathF.Cos(i * MathF.Tau / 8)))];

    static SceneObject Ferry()
    {
        const float Size = 0.8f, Keel = Ground - 20;
        // Three separate ids: one travels with the boat, the others mark the two banks. The boat
        // component knows all three.
        RJ2_ObjectsID own = new(), leftBank = new(), rightBank = new();
        // The boat is placed at 176, its max, so it starts on the far side from Mary.
        var boat = new RJ2_Boat { min = -170, max = 176, validator = own, validatorLeft = leftBank, validatorRigth = rightBank };
        // The wave's order is one above BeforeMary, so it covers the near side of the hull, while
        // Mary is seen between the hull's two halves.
        return Root("Boat", 520,
            new Prop(Riverside.Water(Broad), order: Water), new Prop(Riverside.Wave(Broad), order: BeforeMary + 1),
            new SceneObject("Boat", at: (176, Keel))
            {
                boat, own, new BoxCollider(new Vector2(10, 100), new Vector2(0, 80)) { IsSolid = false },
                new Prop(Hull.Rowing.Far, scale: Size, order: OnWay), new Prop(Hull.Rowing.Near, scale: Size, order: BeforeMary),
                new SoundWhile(Sounds.Effect("bubbles"), () => boat.IsRowing) { Volume = 0.4f },
            },
            Mark(leftBank, -Broad - 40), Mark(rightBank, Broad));
    }

    /// <summary>
    /// Read anew at each use, so no journey has to exist when the class is first touched.
    /// </summary>
    static RJ2_ObstacleController Journey => RJ2_ObstacleController.instance;

    /// <param name="clock">Where more time lies, behind the obstacle.</param>
    static SceneObject Root(string name, float clock, params SceneObject[] parts)
    {
        // The root stands at Start with its parts around x 0, so their places are measured from
        // the obstacle's own middle.
        var root = new SceneObject(name, at: (Start, 0)) { new RJ2_ObjectiveScroller { startPosition = Start, endPosition = End, passed = Sounds.Effect("whoosh") }, parts };
        root.IsFarOff = true;                                         // painted while the child reads what to do
        // The name decides: an obstacle called anything but "Castle" gets a clock, so renaming the
        // gate would put one behind it. The clock's id is solved from the start, as it asks for no
        // gesture.
        if (name != "Castle") root.Add(new SceneObject("Clock", at: (clock, Ground + 110), order: OnWay)
        {
            new Image(Pictures.Clock), new Sway(7), new RJ2_ObjectsID { id = RJ2_ObjectsID.Clock, solved = true }, new CircleCollider(46) { IsSolid = false },
        });
        return root;
    }

    /// <summary>Here Mary stops until it is solved.</summary>
    static SceneObject Mark(RJ2_ObjectsID id, float x) => new("Mark", at: (x, Ground)) { id, new BoxCollider(new Vector2(20, 100), new Vector2(0, 60)) { IsSolid = false } };

    /// <summary>A hand that shows the gesture as soon as Mary stands there.</summary>
    static SceneObject Help(Func<PointingHand?> hand, Func<bool>? runs = null) =>
        new("Help", order: -1) { new AtWorld(), new IdleHelp(hand, first: 0.8f, patience: 5) { Runs = () => Journey.Waits && runs?.Invoke() != false } };

    /// <summary>Its hands are given places in the world.</summary>
    sealed class AtWorld : Component
    {
        /// <summary>
        /// The obstacle moves and would carry its children along. Setting this object back to the
        /// world's origin in each frame keeps the hand's world positions true.
        /// </summary>
        protected override void OnFrame() => Object.WorldPosition = Vector2.Zero;
    }
}
