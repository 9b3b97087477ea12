/*
 * Plays answer cards, tile boards, letter rows, traced rings, pairs, check buttons, stocks and
 * belts with simulated fingers, one part to a test. Each test builds its part with callbacks that
 * count or note what is reported, opens it in the inherited world and lets frames pass at sixty a
 * second. Tap and Drag send whole gestures; where the moment matters, tests send pointer events or
 * call the part directly. Results are read from the notes, from positions and from the part's own
 * state.
 */
using Art;
using SkiaSharp;

namespace Kelmo.Tests.Kit;

/// <summary>Answers, letters, pairs and whatever else quizzes and puzzles are made of.</summary>
public sealed class PuzzleTests : WorldTests
{
    static readonly Picture square = new(canvas => canvas.DrawRect(-40, -40, 80, 80, new()));

    [Theory]
    [InlineData("wrong, then right, then the button", true)]
    [InlineData("right, but time is up", true)]
    [InlineData("nothing, and time is up", false)]
    public void A_question_has_one_verdict(string way, bool expected)
    {
        var told = new List<bool>();
        // With Confirms a tap merely chooses and can be changed; the verdict comes from the button
        // or from Judge.
        var answers = new AnswerCards { Confirms = true, OnJudged = told.Add };
        answers.Ask([("Noah", null, true), ("Moses", null, false), ("David", null, false)]);
        Open(answers);
        // The right card is asked for instead of taken by its index, so the test doesn't depend on
        // the order of the cards.
        SceneObject right = answers.Right!, wrong = answers.Cards.First(card => card != right);
        if (way.StartsWith("wrong", StringComparison.Ordinal)) Tap(wrong);
        if (way.Contains("right", StringComparison.Ordinal)) Tap(right);
        Assert.Empty(told);
        // When time is up the game itself asks for the verdict. It then goes by the card chosen so
        // far, and with none chosen it is false.
        if (way.EndsWith("up", StringComparison.Ordinal)) answers.Judge();
        else Tap(answers.Child("Confirm/Press")!);
        Tap(wrong);
        Tap(right);
        // After the verdict neither taps nor another Judge may add a second one to the list.
        answers.Judge();
        Assert.Equal([expected], told);
    }

    /// <summary>Who can't read must have heard all of them before the first tap counts.</summary>
    [Fact]
    public void Answers_are_read_aloud_before_a_tap_counts()
    {
        int told = 0;
        var answers = new AnswerCards { OnJudged = _ => told++ };
        answers.Ask([("Noah", null, true), ("Moses", null, false)]);
        Open(answers);
        Tap(answers.Right!);
        Assert.Equal((0, false), (told, answers.IsOpen));
        // Waits until the voice is through, at most 20 seconds, so a voice that never ends fails
        // the test instead of hanging it.
        for (int frame = 0; frame < 1200 && !answers.IsOpen; frame++) Frames(1);
        Tap(answers.Right!);
        Assert.Equal(1, told);
    }

    /// <summary>Who pauses while the question is asked still hears every answer at its card.</summary>
    [Fact]
    public void In_a_pause_no_answer_is_read()
    {
        var answers = new AnswerCards { OnJudged = _ => { } };
        answers.Ask([("Noah", null, true), ("Moses", null, false)]);
        Open(answers);
        Time.Scale = 0;
        // As long as the limit above: had the reading gone on during the pause, the cards would be
        // open by now.
        Frames(1200);
        Assert.False(answers.IsOpen);
        Time.Scale = 1;
        for (int frame = 0; frame < 1200 && !answers.IsOpen; frame++) Frames(1);
        Assert.True(answers.IsOpen);
    }

    /// <summary>Two pieces of sky may change places: nobody could tell.</summary>
    [Fact]
    public void On_a_board_only_tiles_that_look_wrong_are_wrong()
    {
        var picture = new Picture(canvas =>
        {
            // The upper half is sky, so tiles 0 and 1 look the same, while 2 is coral and 3 olive.
            canvas.DrawRect(-40, -40, 80, 40, new() { Color = Pal.Sky });
            canvas.DrawRect(-40, 0, 40, 40, new() { Color = Pal.Coral });
            canvas.DrawRect(0, 0, 40, 40, new() { Color = Pal.Olive });
        }, SKRect.Create(-40, -40, 80, 80));
        var board = new TileBoard(picture, columns: 2, rows: 2);
        board.Exchange(board.Tiles[0], board.Tiles[1]);
        Assert.Empty(board.Wrong);
        // Tiles counts by part and At by place. Part 1 lies on place 0 since the first exchange,
        // so it now goes to place 3 and part 3 to place 0; both look wrong there, while part 0 on
        // place 1 still passes.
        board.Exchange(board.Tiles[1], board.At(3));
        Assert.Equal([1, 3], board.Wrong.Select(tile => tile.Part));
        Assert.Equal(board.PlaceOf(3), board.Tiles[1].Object.Position);
    }

    [Fact]
    public void A_word_is_done_when_every_letter_has_its_box()
    {
        int done = 0;
        var word = new LetterRow("Ana é", at: (0, 150)) { OnDone = () => done++ };
        // The space gets no box, so there are four letters; with three extra ones that makes seven
        // tiles.
        SceneObject letters = word.Letters(extra: 3, at: (0, -150));
        Open(word, letters);
        Assert.Equal((4, 7), (word.Boxes.Count, letters.Children.Count));
        SceneObject[] a = [.. letters.Children.Where(tile => tile.Name == "A")];
        // Box 2 is the last letter of Ana and box 0 its first, so the two tiles fill them
        // crosswise.
        Drag(a[0], word.Boxes[2].Object);                             // equal letters can change places
        Drag(a[1], word.Boxes[0].Object);
        Drag(letters.Child("N")!, word.Boxes[3].Object);              // is no é
        Assert.False(word.Boxes[3].IsFull);
        // An accent makes another letter: e isn't accepted for é.
        Assert.False(word.Type('e'));
        Assert.True(word.Type('é'));
        // Takes away the letter that came last, the é; the two that were dragged before it stay.
        word.TakeBack();
        Frames(60);
        Assert.False(word.Boxes[3].IsFull);
        Drag(letters.Child("N")!, word.Boxes[1].Object);
        Drag(letters.Child("É")!, word.Boxes[3].Object);
        // The row celebrates before it calls OnDone, so this waits long enough to see a second
        // call too.
        Frames(400);
        Assert.Equal((true, 1), (word.IsRight, done));
    }

    [Fact]
    public void A_row_that_the_game_judges_says_nothing_by_itself()
    {
        int done = 0;
        // TakesAll lets a wrong letter in and IsJudged leaves the ending to the game, so a full
        // row, even a right one, must not call OnDone.
        var word = new LetterRow("Ana", at: (0, 150)) { TakesAll = true, IsJudged = true, Drag = it => it.missed = LetGo.Stays, OnDone = () => done++ };
        Open(word);
        foreach (char letter in "ano") word.Type(letter);
        Frames(200);
        Assert.Equal((true, false, 0), (word.IsFull, word.IsRight, done));
        // Removes the o and puts an a in its box, which makes the row right.
        word.TakeBack();
        word.Type('a');
        Frames(200);
        Assert.Equal((true, 0), (word.IsRight, done));
        word.Celebrate();
        // A second call must not lead to a second ending.
        word.Celebrate();
        Frames(400);
        Assert.Equal(1, done);
    }

    [Fact]
    public void A_quick_finger_runs_over_all_that_lies_on_its_way()
    {
        var told = new List<string>();
        bool runs = true;
        // The first three lie in a line at 0, 100 and 200; d lies apart at (300, 100).
        SceneObject[] rings = [.. "abcd".Select((name, i) => new SceneObject($"{name}", at: (i * 100, name == 'd' ? 100 : 0)) { new Image(square) { Touchable = true } })];
        // Declared first because OnTouched uses the trace itself; it is set long before a ring can
        // be touched.
        Trace trace = null!;
        trace = new Trace(rings)
        {
            Runs = () => runs,
            OnTouched = ring =>
            {
                told.Add(ring.Name);
                if (ring.Name == "d") trace.Reset();
            },
            OnLifted = row => told.Add($"{row.Count}"),
        };
        Open(new SceneObject("Rings") { trace, rings });
        void Go(params (float X, float Y)[] way)
        {
            world.Input.PointerDown(new(way[0].X, way[0].Y));
            Frames(2);
            foreach (var (x, y) in way[1..])
            {
                world.Input.PointerMove(new(x, y));
                Frames(1);
            }
            world.Input.PointerUp(new(way[^1].X, way[^1].Y));
            Frames(2);
        }
        // The pointer jumps from 0 to 200 within one frame and still touches b between them. The
        // way back adds nothing, and lifting reports a row of three.
        Go((0, 0), (200, 0), (0, 0));                                 // each once, in their order
        Assert.Equal(["a", "b", "c", "3"], told);
        told.Clear();
        // Reset at d ends the stroke, so b is not touched on the way back and the lifted finger
        // reports no count.
        Go((200, 0), (300, 100), (100, 0));                           // a wrong one ends the stroke: what follows needs a new touch
        Assert.Equal(["c", "d"], told);
        told.Clear();
        runs = false;
        Go((0, 0), (200, 0));
        (runs, Time.Scale) = (true, 0);
        // Runs is true again here but time stands still, which must silence the trace just as Runs
        // did before.
        Go((0, 0), (200, 0));
        Assert.Empty(told);
    }

    [Fact]
    public void Parts_that_look_the_same_have_one_number()
    {
        var sky = new Picture(canvas =>
        {
            canvas.Clear(SKColors.SkyBlue);
            canvas.DrawRect(0, 0, 100, 100, new SKPaint { Color = SKColors.Gold });
        }, SKRect.Create(0, 0, 300, 200));
        // The picture is cut into six parts of 100 by 100. Gold fills exactly the first one; the
        // other five are plain sky and share the number 1.
        Assert.Equal([0, 1, 1, 1, 1, 1], PictureParts.Numbers(sky, 3, 2));
        Picture[] parts = PictureParts.Cut(sky, 3, 2);
        Assert.Equal((SKColors.Gold, SKColors.SkyBlue), (parts[0].ColourAt(0, 0), parts[5].ColourAt(0, 0)));
    }

    [Fact]
    public void Two_picks_are_judged_also_when_the_second_one_comes_too_early_and_two_taps_meanwhile_are_kept()
    {
        var told = new List<string>();
        // Stands for the game's own scene after a verdict: it notes the cards and keeps the picker
        // busy for half a second, which is 30 frames.
        IEnumerator<Wait> Tell(string what, SceneObject one, SceneObject other)
        {
            told.Add($"{what} {one.Name}{other.Name}");
            yield return Wait.Seconds(0.5f);
        }
        var pairs = new PairPicker
        {
            Lift = card => card.ScaleTo(1.2f, 0.2f), Suit = (one, other) => one.Name == "a" && other.Name == "b",
            OnPair = (one, other) => Tell("pair", one, other), OnMiss = (one, other) => Tell("miss", one, other), OnSettled = () => told.Add("settled"),
        };
        SceneObject a = new("a"), b = new("b"), c = new("c"), d = new("d");
        Open(new SceneObject("Cards") { pairs, a, b, c, d });
        void Pick(SceneObject card, int frames)
        {
            pairs.Pick(card);
            Frames(frames);
        }
        Pick(a, 5);
        Pick(a, 1);                                                   // is no partner of its own
        // Comes about 6 frames after a, so b is kept until a has risen, and so is c after it. The
        // d is the third and is dropped, which is why c is the first card of the next pair.
        Pick(b, 1);                                                   // a still rises
        Pick(c, 1);
        Pick(d, 30);                                                  // two taps are kept, not three
        Pick(b, 60);                                                  // is judged already
        Assert.Equal(["pair ab", "settled"], told);
        Assert.Equal(c, pairs.First);
        // Forgets c, which was already chosen; otherwise the next a would be judged together with
        // it.
        pairs.Clear();                                                // a new deal
        Pick(a, 20);
        Pick(c, 60);
        Assert.Equal(["pair ab", "settled", "miss ac", "settled"], told);
        Pick(a, 20);
        // After 14 frames both have risen and the miss is still being told, so this is the moment
        // at which they must be deaf.
        Pick(c, 14);
        Assert.True(a.Deaf && c.Deaf);                                // they are on their way
        // Clearing in the middle of a miss must make the cards touchable again, or a new deal
        // would begin with dead ones.
        pairs.Clear();
        Assert.False(a.Deaf || c.Deaf);
    }

    [Fact]
    public void One_press_judges_everything_and_nothing_can_be_touched_until_the_wrong_ones_are_home()
    {
        int hearts = 3;
        SceneObject[] places = [.. new[] { "a", "b" }.Select((name, i) => new SceneObject(name, at: (i * 200, 0))
        {
            new DropPlace(it => it.Name == name) { takesAll = true }, new Image(square),
        })];
        // Each thing lies below the wrong place: b below a and a below b.
        SceneObject[] things = [.. new[] { "b", "a" }.Select((name, i) => new SceneObject(name, at: (i * 200, -200))
        {
            new DragPiece { targets = places, canLeave = true }, new Image(square) { Touchable = true },
        })];
        DropPlace[] drops = [.. places.Select(place => place.Get<DropPlace>())];
        // The lambda is asked when the button is pressed, so it names the places that are wrong at
        // that moment.
        var check = new CheckButton(() => drops.Where(drop => !drop.IsRight), at: (-400, 0))
        {
            Comes = () => drops.All(drop => drop.IsFull),
            OnWrong = wrong =>
            {
                hearts--;
                foreach (DropPlace drop in wrong) drop.Clear();
            },
        };
        Open([.. places, .. things, check]);
        Drag(things[0], places[0]);
        // One place is still empty, so Comes is false and there is no button yet.
        Assert.False(check.Child("Button")!.Active);
        Drag(things[1], places[1]);
        Frames(40);
        Tap(check.Child("Button/Press")!);
        // Right after the verdict a thing is pulled and the button is pressed eight more times.
        // Had one of these presses counted, more than one heart would be gone.
        Drag(things[0], places[1]);
        for (int press = 0; press < 8; press++) Tap(check.Child("Button/Press")!);
        Frames(200);
        // Both things were wrong, yet a single press costs a single heart. They are back at 0 and
        // 200, where they started, and both places are empty.
        Assert.Equal((2, 0, 200), (hearts, things[0].X, things[1].X));
        Assert.DoesNotContain(drops, drop => drop.IsFull);
    }

    [Fact]
    public void A_stock_gets_back_what_found_no_place()
    {
        var place = new SceneObject("Place", at: (300, 0)) { new DropPlace(), new Image(square) };
        var piece = new Template(() => new SceneObject("Piece") { new DragPiece { targets = [place] }, new Image(square) { Touchable = true } });
        var stock = new PieceStock(piece, count: 2);
        var box = new SceneObject("Stock", at: (-300, 0)) { stock, new Image(square) { Touchable = true } };
        Open(place, box);
        // This target is never opened and merely gives the drag a position where no place lies.
        Drag(box, new SceneObject("Nowhere", at: (0, 200)));
        Assert.Equal(2, stock.Left);
        // The finger goes down on the stock, which hands out a piece; once a place has taken it,
        // one is left.
        Drag(box, place);
        Assert.Equal((1, true), (stock.Left, place.Get<DropPlace>().IsFull));
    }

    [Fact]
    public void What_is_in_the_hand_does_not_ride_and_rides_on_from_where_it_was_picked_up()
    {
        var thing = new Template(() => new SceneObject("Thing") { new DragPiece { targets = [], missed = LetGo.Stays }, new Image(square) { Touchable = true } });
        // 1000 units in 10 seconds make 100 a second. A new thing comes every 100 seconds, so
        // there is a single one in this test, and after 2 seconds it is near -300.
        var belt = new Belt(new(-500, 0), new(500, 0)) { Seconds = 10, Every = 100, Next = () => thing };
        Open(belt);
        Frames(120);
        SceneObject it = belt.Things.Single();
        Assert.InRange(it.X, -310, -290);
        world.Input.PointerDown(it.WorldPosition);
        Frames(2);
        world.Input.PointerMove(new(-200, 100));
        // Five seconds in the hand would carry it 500 units along if it still rode.
        Frames(300);
        Assert.Equal(100, it.Y, 0.5f);
        world.Input.PointerUp(new(-200, 100));
        Frames(60);
        Assert.Equal(0, it.Y);
        // The ride goes on at -300, where it was picked up, so one second later it is near -200.
        Assert.InRange(it.X, -210, -190);
        // The last 700 units take 7 seconds; after 7.5 it has passed the end and is destroyed.
        Frames(450);
        Assert.False(it.Alive());
    }

    void Tap(SceneObject it)
    {
        world.Input.PointerDown(it.WorldPosition);
        Frames(2);
        world.Input.PointerUp(it.WorldPosition);
        Frames(2);
    }

    void Drag(SceneObject it, SceneObject to)
    {
        world.Input.PointerDown(it.WorldPosition);
        Frames(1);
        // Comes from 20 units above, so the thing is already moving when the pointer reaches its
        // target.
        world.Input.PointerMove(to.WorldPosition + new Vector2(0, 20));
        world.Input.PointerMove(to.WorldPosition);
        Frames(1);
        world.Input.PointerUp(to.WorldPosition);
        Frames(70);
    }
}
