/*
 * Plays with draggable things and their drop places through simulated pointer input, and watches
 * the hints that show a child what to do. Place and Thing build the two sides; a Thing writes its
 * verdict, taken, refused or missed, into told. Open starts the scene, Tap and Drag send a whole
 * gesture and then run enough frames for the thing to arrive. Tests that stop in the middle of a
 * gesture send the pointer events themselves. All of them then compare verdicts with where things
 * lie.
 */
namespace Kelmo.Tests.Kit;

/// <summary>Things that a finger carries, and the hand that shows how.</summary>
public sealed class DragTests : WorldTests
{
    static readonly Picture square = new(canvas => canvas.DrawRect(-40, -40, 80, 80, new()));

    /// <summary>
    /// Collects the verdicts in their order. Tests clear it after moves that only prepare the
    /// scene, so that what remains belongs to the move in question.
    /// </summary>
    readonly List<string> told = [];

    /// <summary>A place for stars at 0, and beside it at 100 one for moons that is full already.</summary>
    [Theory]
    [InlineData("Star", 20, "taken", 0)]
    [InlineData("Star", 70, "taken", 0)]           // nearer to the other one, which has no room
    [InlineData("Moon", 60, "refused", -300)]
    [InlineData("Star", 400, "missed", -300)]
    public void Let_go_a_thing_is_judged_once(string name, float at, string says, float ends)
    {
        SceneObject stars = Place("Stars", 0, "Star"), moons = Place("Moons", 100, "Moon"), first = Thing("Moon", 300, [moons]), thing = Thing(name, -300, [stars, moons]);
        Open(stars, moons, first, thing);
        // Fills the place for moons. At 70 the star is 30 from that one and 70 from its own, yet
        // its own takes it; the second moon finds its place full and is refused by the stars.
        Drag(first, 100);
        told.Clear();
        Drag(thing, at);
        Assert.Equal((says, ends), (string.Join(" ", told), thing.X));
        Assert.Equal((0, says == "taken"), (thing.Order, stars.Get<DropPlace>().IsRight));
        // Without canLeave a thing that was taken can't be picked up again, so this drag must
        // leave it at 0.
        if (says == "taken") Drag(thing, -200);                       // for good
        Assert.Equal(ends, thing.X);
    }

    /// <summary>Who can't drag yet taps the thing, then where it goes; with one free place there is nothing to say.</summary>
    [Theory]
    [InlineData(1, false, "Star", null, "taken", 0)]
    [InlineData(1, false, "Moon", null, "refused", -300)]
    [InlineData(1, true, "Star", null, "", -300)]                       // the place is full
    [InlineData(1, true, "Star", 0f, "refused", -300)]
    [InlineData(2, false, "Star", null, "missed", -300)]                // older ones drag
    public void The_smallest_move_things_by_taps(int age, bool isFull, string name, float? then, string says, float ends)
    {
        SceneObject stars = Place("Stars", 0, "Star"), other = Thing("Star", 300, [stars]), thing = Thing(name, -300, [stars]);
        AppController.USER_AGE = age;
        Open(stars, other, thing);
        // Dragging still works at the age of 1, so the place can be filled in the usual way before
        // the taps begin.
        if (isFull) Drag(other, 0);
        told.Clear();
        // The thing reaches from -340 to -260, so both the touch and its slip to -282 are on it.
        Tap(-290);
        if (then is float at) Tap(at);
        Assert.Equal((says, ends, 0), (string.Join(" ", told), thing.X, thing.Order));
    }

    [Fact]
    public void With_several_places_the_second_tap_of_the_smallest_says_which()
    {
        SceneObject stars = Place("Stars", 0, "Star"), moons = Place("Moons", 200, "Moon");
        SceneObject star = Thing("Star", -300, [stars, moons]), moon = Thing("Moon", 400, [stars, moons]);
        AppController.USER_AGE = 1;
        Open(stars, moons, star, moon);
        // Nothing lies at 600, as the moon ends at 440. The five taps give a single verdict, that
        // of the moon: neither the second tap on the star nor the one beside everything is judged.
        foreach (float at in new float[] { -300, -290, 600, 400, 210 }) Tap(at);            // twice, beside everything, and then the moon is chosen instead
        Assert.Equal(("taken", -300, 200), (string.Join(" ", told), star.X, moon.X));
        foreach (float at in new float[] { -300, 10 }) Tap(at);
        Assert.Equal(("taken taken", 0), (string.Join(" ", told), star.X));
    }

    /// <summary>Cards in a grid: the row stays as it is, and after a gap has closed everybody knows the new home.</summary>
    [Fact]
    public void Who_comes_home_finds_the_own_place_in_the_row()
    {
        // The grid sets the homes, not the 0 given here: four cells of 100 around the middle lie
        // at -150, -50, 50 and 150.
        SceneObject[] cards = [.. Enumerable.Range(0, 4).Select(i => Thing($"{i}", 0, []))];
        Open(new SceneObject("Row") { new Grid(4, 100, 100), cards });
        float[] Row() => [.. cards.Where(card => card.Alive()).Select(card => card.X)];
        Drag(cards[1], 400);
        Assert.Equal([-150, -50, 50, 150], Row());
        cards[0].Destroy();
        // Gives the grid time to close the gap. Three cards then lie at -100, 0 and 100, so the
        // home of the third card has moved from 50 to 0 before it is dragged.
        Frames(2);
        Drag(cards[2], 400);
        Assert.Equal([-100, 0, 100], Row());
    }

    [Fact]
    public void When_time_is_up_the_hand_is_emptied_without_a_verdict()
    {
        SceneObject place = Place("Stars", 0, "Star"), star = Thing("Star", -300, [place]);
        bool runs = true;
        // The lambda reads the local variable each time, so setting it to false below stops the
        // piece while it is held.
        star.Get<DragPiece>().runs = () => runs;
        Open(place, star);
        world.Input.PointerDown(new(-300, 0));
        // The default vector is (0, 0), the middle of the place: a normal release here would be
        // taken.
        world.Input.PointerMove(default);
        Frames(3);
        runs = false;
        Frames(3);
        // The finger is lifted after the end, straight above a fitting place. The empty list and
        // the empty place show that this release isn't judged.
        world.Input.PointerUp(default);
        Frames(60);
        Assert.Equal((-300, 0, false), (star.X, told.Count, place.Get<DropPlace>().IsFull));
    }

    /// <summary>Another window has come to the front while it hung over its place.</summary>
    [Fact]
    public void What_is_in_the_hand_of_who_is_called_away_goes_home_without_a_verdict()
    {
        SceneObject place = Place("Stars", 0, "Star"), star = Thing("Star", -300, [place]);
        Open(place, star);
        world.Input.PointerDown(new(-300, 0));
        world.Input.PointerMove(default);
        Frames(3);
        // Ends the touch without a release of the pointer, so the thing must find home without
        // that event.
        world.Input.LetGoOfAll();
        Frames(60);
        Assert.Equal((-300, 0, false), (star.X, told.Count, place.Get<DropPlace>().IsFull));
    }

    /// <summary>One finger carries, another one presses pause, and the first is lifted: behind the panel nothing moves and nothing is judged.</summary>
    [Fact]
    public void What_is_in_the_hand_when_a_pause_begins_is_only_put_back()
    {
        SceneObject place = Place("Stars", 0, "Star"), star = Thing("Star", -300, [place]);
        Open(place, star);
        world.Input.PointerDown(new(-300, 0));
        world.Input.PointerMove(default);
        Frames(3);
        Time.Scale = 0;
        world.Input.PointerMove(new(50, 50));
        Frames(3);
        // Remembered before the finger is lifted: during the pause the star must stay exactly
        // here, though its Order is already back at 0.
        Vector2 lies = star.Position;
        world.Input.PointerUp(new(50, 50));
        Frames(60);
        Assert.Equal((lies, 0, 0), (star.Position, star.Order, told.Count));
        Time.Scale = 1;
        // The way home is left over from the pause and is made up for once time runs again, still
        // without a verdict.
        Frames(60);
        Assert.Equal((-300, 0), (star.X, told.Count));
    }

    /// <summary>Beside an upright picture a wide window shows only its surroundings, and in a corner a button may lie.</summary>
    [Theory]
    [InlineData(900, -100, 320, -100)]
    [InlineData(-345, -635, -320, -600)]
    [InlineData(100, 300, 100, 300)]
    [InlineData(330, 610, -300, 0)]                // under the button: it goes home
    public void What_stays_where_it_was_let_go_can_be_taken_again(float x, float y, float liesAtX, float liesAtY)
    {
        SceneObject star = Thing("Star", -300, []);
        star.Get<DragPiece>().missed = LetGo.Stays;
        Open(star, new Canvas { new SceneObject("Pause", at: (320, 600)) { new Art.RoundButton(Art.Icon.Pause, Art.Pal.Olive, () => { }, radius: 50) } });
        // At a half height of 640 this shape shows 360 units to each side. A square reaches 40
        // from its middle, so the limits are 320 and 600: (900, -100) becomes (320, -100), and
        // (-345, -635) becomes (-320, -600).
        world.Camera.ScreenSize = new(720, 1280);
        Camera.HalfHeight = 640;
        world.Input.PointerDown(star.WorldPosition);
        world.Input.PointerMove(new(x, y));
        Frames(2);
        world.Input.PointerUp(new(x, y));
        // The last case is held at (320, 600), right under the button of radius 50 where no finger
        // could reach it, and therefore flies home to (-300, 0).
        Frames(60);
        Assert.Equal(new Vector2(liesAtX, liesAtY), star.Position);
    }

    /// <summary>For games that judge everything at the end.</summary>
    [Fact]
    public void A_place_for_everything_knows_what_is_right_and_gives_it_back()
    {
        SceneObject place = Place("Stars", 0, "Star"), star = Thing("Star", -300, [place]), moon = Thing("Moon", 300, [place]);
        DropPlace stars = place.Get<DropPlace>();
        // With takesAll a wrong thing is accepted too, so IsFull and IsRight can differ. With
        // changes a newcomer sends the one inside home, where a full place would otherwise turn it
        // away.
        stars.takesAll = stars.changes = true;
        foreach (SceneObject it in new[] { star, moon }) it.Get<DragPiece>().canLeave = true;
        Open(place, star, moon);
        Drag(moon, 0);
        Assert.Equal((true, false), (stars.IsFull, stars.IsRight));
        Drag(star, 0);                                                // the moon makes room
        Assert.Equal((300, 0, true), (moon.X, star.X, stars.IsRight));
        // Possible because of canLeave: the star is pulled out, dropped beside everything and goes
        // home, which empties the place.
        Drag(star, -200);
        Assert.Equal((-300, false), (star.X, stars.IsFull));
    }

    /// <summary>Who interrupts it sees the same example again; who has seen it whole only sees things lifted.</summary>
    [Fact]
    public void The_hand_gives_one_right_example_and_then_only_lifts_things()
    {
        world.Random = new Random(1);                                 // once in 8,000 runs one of three was never lifted
        SceneObject[] places = [Place("Moons", -200, "Moon"), Place("Suns", 0, "Sun"), Place("Stars", 200, "Star")];
        // Each thing lies straight below a place that is not its own, so a hand that merely went
        // upwards would give a wrong example.
        SceneObject[] things = [Thing("Star", -200, places), Thing("Moon", 0, places), Thing("Sun", 200, places)];
        foreach (SceneObject it in things) it.Y = -300;
        Open([.. places, .. things, new("Help") { IdleHelp.HowToDrag(things, places) }]);
        var strokes = new List<(Vector2 From, Vector2 To)>();
        bool wasDown = false;
        for (int frame = 0; frame < 60 * 60; frame++)
        {
            // Touches empty ground and slips by 24 and 10 units. That breaks off the first example
            // without moving a thing, so it has to be shown again.
            if (frame == 180) world.Input.PointerDown(new(0, 300));          // the likeness is on its way
            if (frame == 200) world.Input.PointerUp(new(24, 310));
            Frames(1);
            if (frame == 260) Assert.NotNull(Scenes.Find<Art.PointingHand>());          // a finger that slipped hasn't dragged anything
            // Turns the frames into strokes. When the hand comes down a new entry starts with both
            // ends at the tip; while it stays down the last entry keeps its start and gets the new
            // tip as its end. A mere lifting therefore ends where it began.
            if (Scenes.Find<Art.PointingHand>() is { IsDown: true, Object.WorldPosition: Vector2 tip }) strokes = wasDown ? [.. strokes[..^1], (strokes[^1].From, tip)] : [.. strokes, (tip, tip)];
            wasDown = Scenes.Find<Art.PointingHand>()?.IsDown == true;
        }
        // The first stroke is the one broken off, the second its repetition from the same thing.
        Assert.Equal(strokes[0].From, strokes[1].From);
        SceneObject thing = things.First(it => it.WorldPosition == strokes[1].From), place = places.First(it => it.WorldPosition == strokes[1].To);
        Assert.True(place.Get<DropPlace>().Suits(thing));
        // The last stroke is left out, because the minute may end in the middle of it.
        Assert.All(strokes[2..^1], stroke => Assert.Equal(stroke.From, stroke.To));
        Assert.Equal(3, strokes[2..^1].Select(stroke => stroke.From).Distinct().Count());
    }

    [Fact]
    public void A_hand_of_a_games_own_leaves_when_the_child_gets_on_and_comes_back_later()
    {
        int hits = 0;
        bool isPlaying = true;
        var hand = new SceneObject("Hand") { new Art.PointingHand(default(Vector2)) };
        Open([new ComesBack(hand, [], () => hits, () => isPlaying)]);
        Frames(5);
        Assert.True(hand.Active);
        // Counted while the hand is visible, so this success sends it away.
        hits++;                                                       // with its help: it comes again soon
        Frames(60 * 4);
        Assert.False(hand.Active);
        hits++;                                                       // without it
        // A success without the hand starts a longer wait: it is still away after 19 seconds and
        // back before 21.
        Frames(60 * 19);
        Assert.False(hand.Active);
        Frames(60 * 2);
        Assert.True(hand.Active);
        // Level and Loses act at once: two frames are enough to hide the hand and to bring it
        // back, with no new wait of twenty seconds.
        Led.Level = 1;
        Frames(2);
        Assert.False(hand.Active);
        Led.Loses();
        Frames(2);
        Assert.True(hand.Active);
        isPlaying = false;
        Frames(2);
        Assert.False(hand.Active);
    }

    [Fact]
    public void Answers_hop_one_after_the_other_and_none_is_pointed_at()
    {
        SceneObject[] answers = [Thing("Right", 200, []), Thing("Wrong", -200, []), Thing("Silly", 0, [])];
        // Starting at index 1 the turn goes 1, 2, 0, which gives Wrong, Silly, Right.
        SceneObject panel = new("Panel", active: false) { Art.Ui.Dimmed() }, help = new("Help") { IdleHelp.HowToChoose(answers, first: 1) };
        Open([.. answers, help, new Canvas { panel }]);
        var hopped = new List<string>();
        for (int frame = 0; frame < 180; frame++)
        {
            Frames(1);
            // A hop lasts several frames, so a name is added when it differs from the last one.
            // The limit of 20 units leaves out the beginning and the end of a hop.
            if (answers.MaxBy(it => it.Nudge.Y) is { Nudge.Y: > 20 } it && hopped.LastOrDefault() != it.Name) hopped.Add(it.Name);
        }
        Assert.Equal(["Wrong", "Silly", "Right"], hopped);
        Assert.Null(Scenes.Find<Art.PointingHand>());
        // Hops go through Nudge and leave the position alone, so layout and homes aren't
        // disturbed.
        Assert.Equal([200, -200, 0], answers.Select(it => it.X));
        // An open panel must stop the help at once: its children are gone and nobody is left
        // hanging in the air.
        panel.Active = true;
        Frames(2);
        Assert.Equal((0, 0f), (help.Children.Count, answers.Max(it => it.Nudge.Y)));
    }

    /// <summary>
    /// The place judges by name alone, so Thing("Star", ...) suits a place that wants "Star"
    /// wherever it comes from.
    /// </summary>
    static SceneObject Place(string name, float x, string wants) => new(name, at: (x, 0)) { new DropPlace(piece => piece.Name == wants), new Image(square) };

    SceneObject Thing(string name, float x, SceneObject[] places) => new(name, at: (x, 0))
    {
        new Image(square) { Touchable = true },
        new DragPiece { targets = places, onTaken = () => told.Add("taken"), onRefused = () => told.Add("refused"), onMissed = () => told.Add("missed") },
    };

    void Tap(float x)
    {
        world.Input.PointerDown(new(x, 0));
        Frames(3);
        // Slips by 8 units, as a small finger does; it must still count as a tap and not as a
        // drag.
        world.Input.PointerMove(new(x + 8, 0));
        Frames(1);
        world.Input.PointerUp(new(x + 8, 0));
        Frames(90);
    }

    void Drag(SceneObject it, float to)
    {
        world.Input.PointerDown(it.WorldPosition);
        Frames(1);
        // Stops 20 units short first, so that the thing is already moving when the pointer reaches
        // its end at height 0.
        world.Input.PointerMove(new(to - 20, 0));
        world.Input.PointerMove(new(to, 0));
        Frames(1);
        world.Input.PointerUp(new(to, 0));
        // A second and a half lets the flight to the place or back home end before positions are
        // compared.
        Frames(90);
    }
}
