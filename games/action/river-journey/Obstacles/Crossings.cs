/*
 * Builds the three obstacles that cross water and lays out their pictures, marks and helping
 * hands. Each public method makes the RJ2 component for its gesture, gives it the objects it
 * moves, and passes all parts to Obstacles.Root. Whether Mary may go on is tracked by
 * RJ2_ObjectsID objects, shared between the component and a Mark or carried by the gaps. The water
 * pictures are static and shared, one of them with the defeat panel.
 */
namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>The obstacles with an arm of the river in them: a bridge with gaps, a drawbridge, and a boat in place of a bridge.</summary>
static class Crossings
{
    const float Ground = Riverside.Ground, Gap = 108;

    /// <summary>How wide the water is to each side of its middle.</summary>
    const float Narrow = 240, Broad = 340;

    /// <summary>The water, what swims in it below the bridge, and the wave in front of that.</summary>
    const int Water = -70, Swimming = -44, Wave = -36;

    /// <summary>
    /// Public because LastPicture shows the same water when time is up.
    /// </summary>
    public static readonly Picture NarrowWater = Riverside.Water(Narrow);

    /// <summary>
    /// Drawn once with the class, so building an obstacle again does not draw them again.
    /// </summary>
    static readonly Picture
        broadWater = Riverside.Water(Broad), broadWave = Riverside.Wave(Broad),
        stoneBridge = Pictures.Bridge(Narrow, Gap);

    static RJ2_ObstacleController Journey => RJ2_ObstacleController.instance;

    public static SceneObject StoneBridge()
    {
        // The gaps come first, because each stone's drag piece is given them.
        SceneObject[] gaps = [NewGap(1, -Gap, Pictures.RoundGap), NewGap(2, Gap, Pictures.PointedGap)];
        SceneObject[] stones = [NewStone(2, -90, Pictures.PointedStone, gaps), NewStone(1, 110, Pictures.RoundStone, gaps)];
        // Asked anew at each call, so the answer goes from two stones to one to none as they lose
        // their moveAllowed.
        SceneObject[] Loose() => [.. stones.Where(stone => stone.Get<RJ2_DragNDrop>().moveAllowed)];

        // Two helps take turns. While both stones are loose, HowToDrag shows the choice; with one
        // left, a hand drags it to its goal. The second reads Loose()[0], which exists only while
        // a stone is loose, hence the condition of exactly one.
        return Obstacles.Root("Drag and drop", Cast.BeachGirl, 420,
        [
            new Prop(NarrowWater, order: Water), new Prop(stoneBridge, at: (0, Ground), order: Obstacles.OnWay),
            new Prop(Pictures.Crane, at: (0, Ground), order: Obstacles.OnWay),
            .. gaps, .. stones,
            new SceneObject("Help", order: -1) { IdleHelp.HowToDrag(stones, gaps, () => Journey.Waits && Loose().Length == 2) },
            Obstacles.Help(() => new PointingHand(Loose()[0].WorldPosition, Loose()[0].Get<DragPiece>().Goal!.Object.WorldPosition) { Drags = true },
                runs: () => Loose().Length == 1),                     // there is only one way left
        ]);
    }

    public static SceneObject Drawbridge()
    {
        // Scales a half bridge to the length of Broad, so that two halves hinged at -340 and 340
        // meet in the middle when they lie flat.
        const float WheelY = -200, Size = Broad / Pictures.HalfBridgeLength;
        var validator = new RJ2_ObjectsID();
        SceneObject AtWheel(Picture picture, int order, bool active = true) => new Prop(picture, at: (0, WheelY), order: order, active: active);
        // Side is -1 for left and 1 for right. It sets the place, the flip and the angle at once:
        // left gives x -340 and 45 degrees, right gives x 340, flipped, and -45.
        SceneObject HalfBridge(int side) =>
            Obstacles.Turned(new Prop(Pictures.HalfBridge, at: (side * Broad, Ground), scale: Size, order: Obstacles.OnWay, flip: side > 0), -45 * side);
        // Side is here the direction from the hinge to the tip, the opposite of the bank: the left
        // half gets 1, as its tip points right. The rope's order is one below the bridge, so it
        // runs behind it.
        SceneObject RopeTo(SceneObject half, int side) =>
            new Rope(new(0, WheelY), half, new Vector2(side * Pictures.HalfBridgeLength, 54) * Size, Obstacles.OnWay - 1);
        // The crank owns the moving parts, and the scene below takes them from it again, so each
        // is made only once.
        var crank = new RJ2_HandCrank
        {
            wheel = AtWheel(Pictures.Wheel, Obstacles.BeforeMary), sign = AtWheel(Pictures.TurnSign, Obstacles.BeforeMary),
            red = AtWheel(Pictures.WaitSign, Obstacles.BeforeMary, active: false),
            leftBridge = HalfBridge(-1), rigthBridge = HalfBridge(1),
            whale = new SceneObject("Whale", scale: 0.85f, active: false, order: Swimming) { Animals.Whale.View(flip: true) },
            foam = new SceneObject("Foam", at: (150, -190), scale: 0.9f, active: false, order: Wave) { new Image(Pictures.Foam), new Sway(7, 0.5f) },
            point1 = new(180, -215), point2 = new(-180, -400), validator = validator, rigth = Sounds.Effect("right"),
        };
        // The sign is a child, so it can be hidden while the object that checks it stays active.
        SceneObject halt = new("Halt", at: (0, WheelY + 136), scale: 0.6f, order: Obstacles.BeforeMary) { new Prop(Pictures.WaitSign, name: "Sign", active: false) };
        // Shown while foam or whale is in the way, but not once the bridge is solved and not while
        // the crank shows its own red sign, so the two never appear together.
        halt.Add(new EachFrame(() => halt.Child("Sign")!.Active = !validator.solved && !crank.red.Active && (crank.foam.Active || crank.whale.Active)));
        // The crank's tap area covers 360 by 360 round the wheel. The hand has two points, the
        // start and end of a pull down the right side, and rests while foam or whale is there.
        return Obstacles.Root("Hand crank", Cast.BoyWithBoat, 410,
            new Prop(broadWater, order: Water), RopeTo(crank.leftBridge, 1), RopeTo(crank.rigthBridge, -1),
            crank.whale, new Prop(broadWave, order: Wave), crank.foam, crank.leftBridge, crank.rigthBridge,
            AtWheel(Pictures.Winch, Obstacles.OnWay), crank.wheel, crank.sign, halt, crank.red,
            new SceneObject("Crank", at: (0, WheelY), order: Obstacles.BeforeMary)
            {
                crank, new TapArea(360, 360), new SoundWhile(Sounds.Effect("clock"), () => crank.IsTurning) { Volume = 0.7f, Pitch = () => 3 },
            },
            Obstacles.Mark(validator, -Broad - 50),
            Obstacles.Help(() => new PointingHand(new Vector2[2]) { Drags = true, Moving = () => Pull(crank.wheel.WorldPosition) },
                runs: () => !crank.foam.Active && !crank.whale.Active));
    }

    public static SceneObject Ferry()
    {
        const float Size = 0.8f;
        // Each id has one holder: the boat carries its own, and each bank's Mark carries another.
        RJ2_ObjectsID own = new(), leftBank = new(), rightBank = new();
        var boat = new RJ2_Boat { min = -170, max = 176, validator = own, validatorLeft = leftBank, validatorRigth = rightBank };
        // The boat starts at its max, on the far side. The banks are marked at -380 and 340, and
        // the wave lies one step in front of the near hull.
        return Obstacles.Root("Boat", Cast.GirlWithJar, 410,
            new Prop(broadWater, order: Water), new Prop(broadWave, order: Obstacles.BeforeMary + 1),
            new SceneObject("Boat", at: (boat.max, Ground - 20))
            {
                boat, own, new BoxCollider(new Vector2(10, 100), new Vector2(0, 80)) { IsSolid = false }, new TapArea(320, 160),
                new Prop(Hull.Rowing.Far, scale: Size, order: Obstacles.OnWay), new Prop(Hull.Rowing.Near, scale: Size, order: Obstacles.BeforeMary),
                new SoundWhile(Sounds.Effect("bubbles"), () => boat.IsRowing) { Volume = 0.4f },
            },
            Obstacles.Mark(leftBank, -Broad - 40), Obstacles.Mark(rightBank, Broad));
    }

    /// <summary>It stops Mary at the near end of the bridge, not only when she has come to it.</summary>
    static SceneObject NewGap(int id, float x, Picture look) => new($"Gap {id}", at: (x, Ground), order: Obstacles.OnWay)
    {
        new Image(look), new RJ2_ObjectsID { id = id }, new DropPlace(stone => stone.Get<RJ2_DragNDrop>().id == id),
        new BoxCollider(new Vector2(20, 100), new Vector2(-Narrow - 50 - x, 60)) { IsSolid = false },
    };

    static SceneObject NewStone(int id, float x, Picture look, SceneObject[] gaps)
    {
        // One component serves the stone and its drag piece. Its id must equal that of a gap, or
        // no gap would take the stone.
        var stone = new RJ2_DragNDrop { id = id };
        return new SceneObject($"Stone {id}", at: (x, 54), order: Obstacles.BeforeMary) { new Image(look) { Touchable = true }, stone, stone.Piece(gaps) };
    }

    /// <summary>Down on the right side of the wheel.</summary>
    static Vector2[] Pull(Vector2 middle) => [middle + new Vector2(50, 100), middle + new Vector2(90, -100)];
}
