using SkiaSharp;

namespace Kelmo.Tests.Engine;

public sealed class ScrollTests
{
    static readonly Picture square = new(canvas => canvas.DrawRect(-50, -50, 100, 100, new SKPaint()));

    sealed class Book(Action onClick) : Button(onClick)
    {
        public override IEnumerable<Picture> Pictures => [square];
        public override SKRect Bounds => square.Bounds;
        public override void Draw(Painter painter) { }
    }

    /// <summary>Ten books of 100 x 100 side by side, seen through a window of 400 x 100.</summary>
    static (Bench Bench, SceneObject Books, ScrollView View) Shelf(Action<int> onClick)
    {
        var books = new SceneObject("Books") { new Grid(10, 100, 100) };
        for (int i = 0; i < 10; i++)
        {
            int number = i;
            books.Add(new SceneObject("Book") { new Book(() => onClick(number)) });
        }
        var view = new ScrollView(400, 100, books);
        return (new Bench(new Canvas { new SceneObject("Shelf") { view, books } }), books, view);
    }

    [Fact]
    public void A_shelf_begins_at_its_first_book_and_follows_the_finger_and_runs_on_to_its_end()
    {
        int clicked = -1;
        var (bench, books, view) = Shelf(number => clicked = number);
        using (bench)
        {
            Tap(bench, new Vector2(-150, 0));
            Assert.Equal(0, clicked);
            clicked = -1;
            Drag(bench, from: 150, to: -150);
            Assert.Equal(-1, clicked);                                // the book under the finger was not meant
            float whenLeft = books.X;
            bench.Seconds(0.2f);
            Assert.True(books.X < whenLeft - 10, "it stops dead");
            bench.Seconds(3);
            Drag(bench, from: 150, to: -150);
            Drag(bench, from: 150, to: -150);
            bench.Seconds(3);
            Assert.Equal(new Vector2(1, 0), view.Scrolled);
            Tap(bench, new Vector2(150, 0));
            Assert.Equal(9, clicked);
        }
    }

    /// <summary>A busy machine tells of a whole push at once, or only of its end.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void A_push_that_is_told_late_moves_the_shelf_and_opens_no_book(bool tellsOfTheWay)
    {
        int clicked = -1;
        var (bench, books, _) = Shelf(number => clicked = number);
        using (bench)
        {
            float before = books.X;
            bench.World.Input.PointerDown(new Vector2(-145, 0));
            if (tellsOfTheWay) bench.World.Input.PointerMove(new Vector2(-195, 0));
            bench.World.Input.PointerUp(new Vector2(-195, 0));
            bench.Frames(3);
            Assert.Equal((-1, true), (clicked, books.X < before));
        }
    }

    /// <summary>The fingers of small children slip, also in the direction in which the shelf could move.</summary>
    [Theory]
    [InlineData(30, 2)]
    [InlineData(60, -1)]
    public void A_tap_that_slips_a_little_still_opens_a_book_and_a_longer_way_pushes_the_shelf(float slip, int expected)
    {
        int clicked = -1;
        var (bench, books, _) = Shelf(number => clicked = number);
        using (bench)
        {
            float before = books.X;
            bench.World.Input.PointerDown(new Vector2(80, 0));
            bench.Frames(1);
            bench.World.Input.PointerMove(new Vector2(80 - slip, 0));
            bench.World.Input.PointerMove(new Vector2(80 - slip - 1, 0));
            bench.World.Input.PointerUp(new Vector2(80 - slip - 1, 0));
            bench.Frames(5);
            Assert.Equal((expected, expected < 0), (clicked, books.X < before));
        }
    }

    [Fact]
    public void Of_two_fingers_the_shelf_goes_with_the_one_that_came_last()
    {
        var (bench, books, _) = Shelf(_ => { });
        using (bench)
        {
            Vector2[] at = [new(180, 0), new(-20, 0)];
            for (int finger = 0; finger < 2; finger++)
            {
                bench.World.Input.PointerDown(at[finger], finger);
                bench.World.Input.PointerMove(at[finger] -= new Vector2(50, 0), finger);
                bench.Frames(1);
            }
            for (int step = 0; step < 10; step++)
            {
                float before = books.X;
                for (int finger = 1; finger >= 0; finger--) bench.World.Input.PointerMove(at[finger] -= new Vector2(10, 0), finger);
                bench.Frames(1);
                Assert.Equal(before - 10, books.X, 0.1f);             // it never jumps from one to the other
            }
        }
    }

    [Fact]
    public void What_lies_outside_the_window_takes_no_taps()
    {
        int clicked = -1;
        var (bench, _, _) = Shelf(number => clicked = number);
        using (bench)
        {
            Tap(bench, new Vector2(250, 0));
            Assert.Equal(-1, clicked);
            Assert.Equal([true, true, true, true, false], Scenes.FindAll<Book>().Take(5).Select(book => book.IsOnScreen));
        }
    }

    [Fact]
    public void The_wheel_scrolls_to_the_end_and_no_further()
    {
        var (bench, books, view) = Shelf(_ => { });
        using (bench)
        {
            bench.World.Input.PointerMove(new Vector2(10, 10));
            bench.World.Input.TurnWheel(-2);
            bench.Frames(1);
            Assert.InRange(view.Scrolled.X, 0.1f, 0.9f);
            bench.World.Input.TurnWheel(-100);
            bench.Frames(1);
            Assert.Equal(1, view.Scrolled.X);
        }
    }

    static void Drag(Bench bench, float from, float to)
    {
        bench.World.Input.PointerDown(new Vector2(from, 0));
        for (int i = 1; i <= 10; i++)
        {
            bench.World.Input.PointerMove(new Vector2(from + (to - from) * i / 10, 0));
            bench.Frames(1);
        }
        bench.World.Input.PointerUp(new Vector2(to, 0));
        bench.Frames(1);
    }

    static void Tap(Bench bench, Vector2 place)
    {
        bench.World.Input.PointerDown(place);
        bench.World.Input.PointerUp(place);
        bench.Frames(2);
    }
}
