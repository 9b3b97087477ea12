/*
 * Checks walking, drawing order, bridges, doors and boxes on fields made from rows of characters.
 * Most tests call Walker or Yard, which put the land and a shepherd into the bench's scene, and
 * then steer him with Go. The shepherd's Stroll reads the field way, so whatever Go writes there
 * holds until it is changed. One unit is one place of the map, and he covers about three of them
 * in a second, which the durations in the tests rely on. Where he stops is checked as a range,
 * because a few frames more or less shift him.
 */
using Art;
using Engine.Physics;

namespace Kelmo.Tests.Kit;

/// <summary>People in a land seen from above.</summary>
public sealed class FieldTests : IDisposable
{
    /// <summary>
    /// Columns count from the left and rows from the bottom, so '@' in the middle row has its
    /// centre at (1.5, 2.5) and the gap in the upper wall lies at (3.5, 3.5).
    /// </summary>
    static readonly LevelMap map = new(
    [
        "#######",
        "###.###",
        "#@....#",
        "#~#####",
        "#######",
    ]);

    readonly Engine.Bench bench = new();
    /// <summary>
    /// Not readonly, because Yard puts another field here before it calls Walker.
    /// </summary>
    Field field = new(map) { Walls = { ['#'] = _ => Above.Rock }, Floors = { ['~'] = Soil.Water }, Barred = "~" };
    Vector2 way;

    [Fact]
    public void A_shepherd_stops_at_walls_and_water_and_finds_the_gap_that_he_nearly_missed()
    {
        SceneObject shepherd = Walker();
        Assert.Equal(new Vector2(1.5f, 2.5f), field.PlaceOf('@'));
        Go(-Vector2.UnitY, 1);                                        // the water
        Assert.InRange(shepherd.Y, 2.3f, 2.5f);
        Go(Vector2.UnitX, 0.5f);                                      // to 3, half a place before the gap
        Assert.InRange(shepherd.X, 2.9f, 3.2f);
        // His middle is at the left edge of the gap, whose place reaches from 3 to 4. Going up has
        // to draw him sideways to 3.5 instead of stopping him at the corner.
        Go(Vector2.UnitY, 1);
        Assert.Equal(new Vector2(3.5f, 3.6f), shepherd.Position, (a, b) => Vector2.Distance(a, b) < 0.1f);
        Go(-Vector2.UnitY, 0.5f);
        Go(Vector2.UnitX, 2);
        Assert.InRange(shepherd.X, 5.5f, 5.7f);
    }

    [Fact]
    public void Who_stands_lower_hides_who_is_behind_him_and_steps_show_where_he_goes()
    {
        SceneObject shepherd = Walker(), rock = new("Rock", new Vector2(3.5f, 3)) { new ByHeight() };
        Scenes.Active.Add(rock);
        var steps = shepherd.Find<Strides>()!;
        bench.Frames(2);
        // He stands at 2.5 and the rock at 3, so he is lower and is drawn over it.
        Assert.True(shepherd.Order > rock.Order && shepherd.Order < 0 && !steps.IsWalking);
        // The way stays set, since a shepherd who already stands could not be caught walking. He
        // ends below the gap, ready to go up past the rock.
        Go(Vector2.UnitX, 0.7f, thenStands: false);
        Assert.True(steps.IsWalking);
        Go(Vector2.UnitY, 0.5f);
        Assert.True(shepherd.Order < rock.Order);
        bench.Seconds(0.3f);
        Assert.False(steps.IsWalking);
    }

    [Fact]
    public void Somebody_goes_along_a_way_without_a_stop_at_its_corners()
    {
        var view = new FigureView(Cast.Shepherd) { Also = Strides.All };
        Scenes.Active.Add(new SceneObject("Shepherd") { view });
        bench.Frames(1);
        bool isThere = false;
        view.WalkAlong([new(100, 0), new(100, 50), new(0, 50)], secondsEach: 0.2f).Then(() => isThere = true);
        bench.Seconds(0.3f);
        // Each leg takes 0.2 seconds, so after 0.3 he is halfway up the second, at (100, 25). A
        // frame there is about 4 units long, and the tolerance of 6 covers it.
        Assert.Equal(new Vector2(100, 25), view.Object.Position, (a, b) => Vector2.Distance(a, b) < 6);
        Assert.True(view.Object.Get<Strides>().IsWalking);
        bench.Seconds(0.4f);
        Assert.Equal((true, new Vector2(0, 50)), (isThere, view.Object.Position));
    }

    [Fact]
    public void A_bridge_opens_the_way_when_its_last_plank_lies_there()
    {
        LevelMap river = new(["#########", "#@.==.o.#", "#########", "#...x...#", "#########"]);
        var field = new Field(river) { Walls = { ['#'] = _ => Above.Rock }, Floors = { ['='] = Soil.Water } };
        var bridge = new BrokenBridge(Field.Middle(3, 3), planks: 5);
        Scenes.Active.Add(field.Land(), bridge);
        bench.Frames(2);
        var ways = new Ways(field);
        // Lost lists the marks that can't be reached from '@'. The 'x' lies in a chamber of its
        // own and stays lost even with the bridge whole.
        Assert.Equal(['=', 'o', 'x'], ways.Lost('@').Order());
        for (int i = 0; i < 5; i++)
        {
            Assert.Empty(ways.Find(field.PlaceOf('@'), field.PlaceOf('o')));
            bridge.Lay();
            // The same Ways is asked again after these frames, so it has to notice the planks by
            // itself.
            bench.Frames(2);
        }
        // The way leaves out the place he starts from, (1, 3), and ends with that of 'o'.
        Assert.Equal([(2, 3), (3, 3), (4, 3), (5, 3), (6, 3)], ways.Find(field.PlaceOf('@'), field.PlaceOf('o')));
        Assert.Equal(['x'], ways.Lost('@'));
    }

    [Fact]
    public void A_door_leads_to_the_other_screen_and_not_at_once_back()
    {
        SceneObject shepherd = Walker();
        shepherd.Tag = "Player";
        SceneObject Door(Vector2 at, Vector2 to) => new("Door", at) { new BoxCollider(new Vector2(0.5f)) { IsSolid = false }, new Doorway(to) };
        Scenes.Active.Add(Door(Field.Middle(3, 2), Field.Middle(5, 2)), Door(Field.Middle(5, 2), Field.Middle(3, 2)));
        // 0.6 seconds carry him from 1.5 to the door at 3.5, which puts him on the one at 5.5.
        Go(Vector2.UnitX, 0.6f);
        Assert.InRange(shepherd.X, 5.3f, 5.8f);
        bench.Seconds(1);
        Assert.InRange(shepherd.X, 5.3f, 5.8f);                       // he rests on the other door
        Go(-Vector2.UnitX, 0.35f);
        Go(Vector2.UnitX, 0.3f);                                      // he has left it: now it leads back
        Assert.InRange(shepherd.X, 3.2f, 4.3f);
    }

    [Fact]
    public void A_box_goes_one_place_for_each_press_and_comes_back_from_what_bars_its_way()
    {
        BoxYard yard = Yard("#########", "#@.b..b.#", "#########");
        SceneObject box = yard.Boxes.First();
        Go(Vector2.UnitX, 1.5f);                                      // held on, he rests against it
        // A push moves the box from 3.5 to 4.5. Holding on for the rest of the time must not move
        // it a second place.
        Assert.Equal(4.5f, box.X);
        Assert.True(yard.IsTouched);
        Go(Vector2.UnitX, 0.05f);
        // The box is still on its way to 5.5, and neither letting go nor turning back may stop it
        // between two places.
        Go(-Vector2.UnitX, 0.05f);                                    // whatever he does meanwhile
        bench.Seconds(0.5f);
        Assert.Equal(5.5f, box.X);
        Go(Vector2.UnitX, 1);                                         // the other box stands there
        // The other box is at 6.5, so this one returns to where it was.
        Assert.Equal(5.5f, box.X);
        Assert.False(yard.IsMoving);
        box.WorldPosition = Field.Middle(7, 1);                       // before the wall, and the other one behind it
        yard.Boxes.Last().WorldPosition = Field.Middle(1, 1);
        Go(Vector2.UnitX, 2);
        Assert.Equal(7.5f, box.X);
    }

    [Fact]
    public void A_hole_takes_one_box_and_bars_the_way_until_then_and_again_after_a_new_beginning()
    {
        int stored = 0, solved = 0;
        BoxYard yard = Yard("########", "#@.bo.x#", "#..#####", "########");
        (yard.Stored, yard.Solved) = (() => stored++, () => solved++);
        bench.Seconds(0.2f);
        // One push solves the yard: the box in column 3, row 2 goes one place to the right, into
        // the hole.
        Assert.Equal([new BoxPush(3, 2, 1, 0)], yard.Ahead!);
        Assert.Empty(yard.Ways.Find(field.PlaceOf('@'), Field.Middle(5, 2)));
        Go(Vector2.UnitX, 2);
        Assert.Equal((1, 1, true), (stored, solved, yard.IsSolved));
        // He could get here only over column 4, which was barred while the hole was open.
        Assert.InRange(Scenes.Find("Shepherd")!.X, 5.3f, 7);          // over the full hole
        yard.Again();
        bench.Frames(2);
        Assert.False(yard.IsSolved || yard.IsTouched);
        Assert.Equal(3.5f, yard.Boxes.Single().X);
    }

    [Fact]
    public void A_yard_knows_when_a_box_is_stuck_and_no_box_leaves_it()
    {
        BoxYard yard = Yard("########", "#@,,,..#", "##,b,..#", "##,,o..#", "########");
        SceneObject box = yard.Boxes.Single();
        bench.Seconds(0.3f);
        Assert.False(yard.IsStuck);
        (box.WorldPosition, Scenes.Find("Shepherd")!.WorldPosition) = (Field.Middle(4, 2), Field.Middle(3, 2));
        bench.Seconds(0.3f);
        Assert.False(yard.IsStuck);                                   // it can still go down
        Go(Vector2.UnitX, 1);
        Assert.Equal(4.5f, box.X);                                    // the road isn't for boxes
        // A corner, with wall to the left and below. To push the box right or up he would have to
        // stand in that wall, so it can't be moved any more.
        box.WorldPosition = Field.Middle(2, 1);
        bench.Seconds(0.3f);
        Assert.True(yard.IsStuck);
    }

    /// <summary>With a shepherd, on ground that is written as a comma where there is any.</summary>
    BoxYard Yard(params string[] rows)
    {
        field = new Field(new LevelMap(rows)) { Walls = { ['#'] = _ => Above.Rock } };
        Walker().Tag = "Player";
        // Where a comma is used, boxes are held to it and the dots are left to people.
        var yard = new BoxYard(field) { Ground = rows.Any(row => row.Contains(',')) ? "," : " @" };
        Scenes.Active.Add(new SceneObject("Yard") { yard });
        bench.Frames(2);
        return yard;
    }

    /// <summary>
    /// Steers him for the given time. Unless told otherwise he then stands, and the two further
    /// frames let that take effect before anything is checked.
    /// </summary>
    void Go(Vector2 to, float seconds, bool thenStands = true)
    {
        way = to;
        bench.Seconds(seconds);
        if (thenStands) way = default;
        bench.Frames(2);
    }

    SceneObject Walker()
    {
        Camera.HalfHeight = 3;
        var view = new FigureView(Cast.Shepherd) { Also = Strides.All };
        // The look is scaled by Field.Pixel because figures are drawn in pixels, while the field
        // counts in places.
        SceneObject it = new("Shepherd", field.PlaceOf('@')) { new Stroll(() => way), new ByHeight(), new SceneObject("Look", scale: Field.Pixel) { view, new Strides(view) } };
        Scenes.Active.Add(field.Land(), it);
        bench.Frames(2);
        return it;
    }

    public void Dispose() => bench.Dispose();
}
