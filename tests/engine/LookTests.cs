using SkiaSharp;

namespace Kelmo.Tests.Engine;

/// <summary>What is cut off, coloured, filled and repeated, looked at pixel by pixel.</summary>
public sealed class LookTests
{
    /// <summary>
    /// A red square of 100 by 100 around its middle, so an image of it at the origin covers -50 to
    /// 50 both ways. The points looked at below are chosen from that.
    /// </summary>
    static readonly Picture red = new(canvas => canvas.DrawRect(-50, -50, 100, 100, new SKPaint { Color = SKColors.Red }));

    /// <summary>Half of each tile is white, half is blue.</summary>
    static readonly Picture stripes = new(canvas =>
    {
        canvas.DrawRect(0, 0, 10, 20, new SKPaint { Color = SKColors.White });
        canvas.DrawRect(10, 0, 10, 20, new SKPaint { Color = SKColors.Blue });
    }, new SKRect(0, 0, 20, 20))
    { Repeats = true };

    /// <summary>
    /// Ties a Bench to a surface of 1280 by 720 and reads colours back by places in the world. The
    /// constructor draws once. After a later change a test must call Draw again, or At still gives
    /// the old pixels.
    /// </summary>
    sealed class Screen : IDisposable
    {
        readonly SKSurface surface = SKSurface.Create(new SKImageInfo(1280, 720));
        readonly Bench bench;

        public Screen(params SceneObject[] objects)
        {
            bench = new Bench(objects);
            Draw();
        }

        public void Draw() => new Painter(bench.World).Draw(surface.Canvas, 1280, 720);

        public World World => bench.World;

        /// <summary>
        /// Turns a place measured from the middle, with y upwards, into a pixel counted from the
        /// top left: (0, 30) becomes (640, 330).
        /// </summary>
        public SKColor At(float x, float y)
        {
            using SKPixmap pixels = surface.PeekPixels();
            return pixels.GetPixelColor((int)(640 + x), (int)(360 - y));
        }

        public void Dispose()
        {
            surface.Dispose();
            bench.Dispose();
        }
    }

    [Fact]
    public void A_clip_hides_and_makes_deaf_what_lies_outside_of_it_and_of_the_one_around_it()
    {
        var square = new SceneObject("Square") { new Image(red) { Touchable = true } };
        // The door lets through -10 to 50 across. The hole's middle is at 20 - 20 = 0, and its
        // radius of 40 makes it a circle. (-20, 0) is within the circle but left of the door, and
        // (36, 36) is about 51 from the middle, outside the circle.
        using var screen = new Screen(new SceneObject("Door", at: (20, 0))
        {
            new Clip(60, 200),
            new SceneObject("Hole", at: (-20, 0)) { new Clip(80, 80, radius: 40), square },
        });
        Assert.Equal(SKColors.Red, screen.At(0, 30));
        Assert.Equal(SKColors.Black, screen.At(-20, 0));               // left of the door
        Assert.Equal(SKColors.Black, screen.At(36, 36));               // in the corner of the round hole
        Assert.Equal([square], screen.World.Input.HitsAt(new Vector2(0, 30)));
        Assert.Empty(screen.World.Input.HitsAt(new Vector2(-20, 0)));
        Assert.Empty(screen.World.Input.HitsAt(new Vector2(36, 36)));
    }

    [Theory]
    [InlineData(FillFrom.Left, -40, 0, 40, 0)]
    [InlineData(FillFrom.Right, 40, 0, -40, 0)]
    [InlineData(FillFrom.Bottom, 0, -40, 0, 40)]
    [InlineData(FillFrom.Top, 0, 40, 0, -40)]
    [InlineData(FillFrom.Clockwise, 30, 40, -30, 40)]
    [InlineData(FillFrom.Anticlockwise, -30, 40, 30, 40)]
    public void An_image_fills_from_the_side_that_was_told(FillFrom from, float x, float y, float emptyX, float emptyY)
    {
        // From the left, 0.4 of 100 covers -50 to -10, so -40 is red and 40 isn't. Going round,
        // 0.4 is 144 degrees from the top: clockwise (30, 40) lies at about 37 and is filled,
        // (-30, 40) at about 323 and is not.
        var image = new Image(red) { Fill = 0.4f, From = from };
        using var screen = new Screen(new SceneObject("Bar") { image });
        Assert.Equal(SKColors.Red, screen.At(x, y));
        Assert.Equal(SKColors.Black, screen.At(emptyX, emptyY));
        image.Fill = 1;
        screen.Draw();
        Assert.Equal(SKColors.Red, screen.At(emptyX, emptyY));
    }

    [Fact]
    public void Colours_can_be_tinted_taken_away_and_turned()
    {
        SceneObject Square(float x, Image image) => new("Square", at: (x, 0)) { image };
        using var screen = new Screen(
            Square(-400, new Image(red) { Tint = new SKColor(128, 255, 255) }),
            Square(-200, new Image(red) { Shift = ColourShift.Grey }),
            Square(0, new Image(red) { Shift = new ColourShift(Hue: 1 / 3f) }),
            Square(200, new Image(red) { Tint = SKColors.White.WithAlpha(0) }));
        // The tint multiplies each channel, so 255 of red becomes about 128. A little room is left
        // for rounding.
        Assert.InRange(screen.At(-400, 0).Red, 126, 130);
        SKColor grey = screen.At(-200, 0), green = screen.At(0, 0);
        Assert.True(grey.Red > 30 && Math.Abs(grey.Red - grey.Green) < 3 && Math.Abs(grey.Green - grey.Blue) < 3, grey.ToString());
        // A third of the way round the circle of hues leads from red to green. Only a clear lead
        // over the other two channels is asked for, not an exact colour.
        Assert.True(green.Green > green.Red + 60 && green.Green > green.Blue + 60, green.ToString());
        Assert.Equal(SKColors.Black, screen.At(200, 0));
    }

    [Fact]
    public void Tiles_repeat_over_their_area_only_and_run_on()
    {
        var waves = new Wallpaper(stripes, 200, 40) { Speed = new Vector2(60, 0) };
        using var screen = new Screen(new SceneObject("Waves") { waves });
        // The area begins at -100 and a tile is 20 wide, so tiles start at 0 and 80. Five into a
        // tile is white and fifteen into it is blue.
        Assert.Equal([SKColors.White, SKColors.Blue, SKColors.White, SKColors.Blue], new[] { 5, 15, 85, 95 }.Select(x => screen.At(x, 0)));
        Assert.Equal([SKColors.White, SKColors.Blue], new[] { -95, -85 }.Select(x => screen.At(x, 0)));
        Assert.Equal([SKColors.Black, SKColors.Black], new[] { screen.At(105, 0), screen.At(0, 25) });
        // At 60 units a second these steps move the pattern by about 10, half a tile, so blue
        // comes to where white was.
        for (int i = 0; i < 10; i++) screen.World.Step();
        screen.Draw();
        Assert.Equal(SKColors.Blue, screen.At(5, 0));
    }

    [Fact]
    public void What_has_faded_out_takes_no_taps()
    {
        var panel = new SceneObject("Panel") { new SceneObject("Square") { new Image(red) { Touchable = true } } };
        using var screen = new Screen(panel);
        Assert.Single(screen.World.Input.HitsAt(Vector2.Zero));
        panel.Alpha = 0;
        Assert.Empty(screen.World.Input.HitsAt(Vector2.Zero));
        // Far too faint to see, yet still touchable: taps stop at an alpha of 0, not at some small
        // value. Deaf then stops them whatever the alpha is.
        panel.Alpha = 0.0001f;
        Assert.Single(screen.World.Input.HitsAt(Vector2.Zero));
        panel.Deaf = true;
        Assert.Empty(screen.World.Input.HitsAt(Vector2.Zero));
    }

    /// <summary>No black bars beside a portrait screen, and nothing of the game hangs out over its edge.</summary>
    [Fact]
    public void A_portrait_screen_stands_in_scenery()
    {
        var sky = new Picture(canvas => canvas.DrawRect(0, 0, 100, 100, new SKPaint { Color = SKColors.SkyBlue }), new SKRect(0, 0, 100, 100));
        using var screen = new Screen();
        screen.World.Camera.Surroundings = sky;
        screen.World.Camera.NextScreenSize = new Vector2(720, 1280);
        // Ten times as large, the square is 1000 wide and would reach far over both sides if it
        // weren't cut off at the edge of the game's screen.
        screen.World.Scenes.Shell.Add("Tall", scene => scene.Add(new SceneObject("Wide", scale: 10) { new Image(red) }));
        Scenes.Load("Tall");
        screen.World.Step();
        screen.Draw();
        // A screen of 720 by 1280 fitted into a height of 720 is 405 wide, about 202 to each side.
        // So 195 is just inside it and 300 lies in the scenery.
        Assert.Equal([SKColors.SkyBlue, SKColors.Red, SKColors.Red, SKColors.SkyBlue], new[] { -300, -195, 195, 300 }.Select(x => screen.At(x, 200)));
    }

    /// <summary>A child's drawing of many strokes must not get slower with each of them.</summary>
    [Fact]
    public void Of_a_growing_line_only_the_end_is_drawn_anew()
    {
        var stroke = new Line(20, SKColors.Red) { Soft = true };
        using var screen = new Screen(new SceneObject("Stroke") { stroke });
        var painter = new Painter(screen.World);
        for (int i = 0; i < 100; i++) stroke.Add(new Vector2(i * 10 - 500, 0));
        // The first call takes in the hundred points there are, so that the next one has to deal
        // with the new point alone. Without it the whole line would count as changed.
        painter.Compose(1280, 720);
        stroke.Add(new Vector2(500, 0));
        Assert.True(painter.Compose(1280, 720));
        // The line is about 1000 long. Changed areas narrower than 420 show that most of it was
        // left as it was.
        Assert.All(painter.Changed, area => Assert.True(area.Width < 420, area.ToString()));
        screen.Draw();
        // Looks along the whole length, since a line drawn in parts could show gaps between them.
        // Half its width is 10, so 5 above the middle is red and 15 is not.
        Assert.All(new[] { -495, -340, 0, 170, 495 }, x => Assert.Equal(SKColors.Red, screen.At(x, 5)));
        Assert.Equal(SKColors.Black, screen.At(0, 15));
    }

    [Fact]
    public void A_photo_holds_what_is_seen_in_its_part_of_the_screen()
    {
        // The card covers 50 to 150 across and 0 to 100 upwards. The photo is 100 by 200 around
        // (150, 50), so it begins at 100 across and its top is at 150.
        using var screen = new Screen(new SceneObject("Card", at: (100, 50)) { new Image(red) });
        using SKBitmap photo = SKBitmap.Decode(Photo.Take(Area.Of(new Vector2(100, 200), new Vector2(150, 50))));
        Assert.Equal((100, 200), (photo.Width, photo.Height));
        // Pixel (20, 100) is the place (120, 50) on the card. (80, 100) is (180, 50), to the right
        // of it, and (20, 10) is (120, 140), above it. Where nothing was drawn the photo is white,
        // though the screen is black there.
        Assert.Equal([SKColors.Red, SKColors.White, SKColors.White], [photo.GetPixel(20, 100), photo.GetPixel(80, 100), photo.GetPixel(20, 10)]);
    }
}
