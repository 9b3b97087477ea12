/*
 * Tests Tour.Run, which plays a script of one step a line: what the steps do to fingers and keys,
 * how a failing or wrong step is reported, and which pictures are saved. Run writes the steps into
 * a file in the test's folder and plays them on the given Play; pictures go to the same folder,
 * which Dispose deletes. Where the app isn't needed, a bare World gets a scene "Test", which must
 * be added before it is loaded. In one of these a Watcher sits and writes what it sees into a list
 * that the test compares.
 */
using SkiaSharp;

namespace Kelmo.Tests.App;

public sealed class TourTests : IDisposable
{
    /// <summary>
    /// xUnit makes an instance for each test, so tests don't share this folder.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("kelmo-tour").FullName;

    [Fact]
    public void Steps_reach_the_game_as_fingers_and_keys()
    {
        var diary = new List<string>();
        using var world = new World();
        world.Scenes.Shell.Add("Test", scene => scene.Add(new SceneObject("Box", at: (100, 50))
        {
            new Image(new Picture(canvas => canvas.DrawCircle(0, 0, 40, new SKPaint()))) { Touchable = true },
            new Watcher(diary),
        }));
        Scenes.Load("Test");
        Run(new Play(world, world.Step), """
            # a remark
            tap "Box"
            hold 10 20 0.5
            drag "Box" 300 50
            swipe left
            key Right 0.2
            down 2 "Box"
            tap 0 0
            up 2
            """);
        // Seconds become frames at 60 a second: 0.5 gives 30 and 0.2 gives 12. A line is written
        // when a finger goes up, so the second finger comes last although it went down before the
        // tap, and its 3 frames span that tap.
        Assert.Equal(
        [
            "1 from <100, 50> to <100, 50> in 1", "1 from <10, 20> to <10, 20> in 30", "1 from <100, 50> to <300, 50> in 25",
            "1 from <150, 0> to <-150, 0> in 8", "Right for 12", "1 from <0, 0> to <0, 0> in 1", "2 from <100, 50> to <100, 50> in 3",
        ], diary);
    }

    /// <summary>For who wants to know what a child sees who can't read: a single letter is a shape that it can find again.</summary>
    [Fact]
    public void Words_can_be_shown_as_bars()
    {
        using var world = new World();
        world.Scenes.Shell.Add("Test", scene => scene.Add(new SceneObject("Words")
        {
            new Label("il il il", new TextStyle(60, SKColors.Red)),
            new SceneObject("Letter", at: (0, 200)) { new Label("I", new TextStyle(60, SKColors.Blue)) },
        }));
        Scenes.Load("Test");
        var play = new Play(world, world.Step);
        // Gray is in neither text, so it can only come from the bars.
        Assert.Equal((true, false), (Shows(SKColors.Red), Shows(SKColors.Gray)));
        Run(play, "words-as-bars");
        Assert.Equal((false, true, true), (Shows(SKColors.Red), Shows(SKColors.Gray), Shows(SKColors.Blue)));
        Assert.True(play.Sees("il il il"));                           // tours find their way as before

        // One pixel of exactly this colour is enough; the blended ones at the rims of letters
        // don't count. The frame before the painting lets a change take effect.
        bool Shows(SKColor colour)
        {
            play.Frame();
            using SKBitmap seen = SKBitmap.Decode(play.Paint(1280, 720));
            return seen.Pixels.Contains(colour);
        }
    }

    [Fact]
    public void A_failed_expectation_tells_what_was_there()
    {
        using Play play = Play.Program();
        var fault = Assert.Throws<PlayException>(() => Run(play, "wait 0.1\nexpect \"Noah\""));
        Assert.Contains("line 2", fault.Message);
        Assert.Contains("\"Noah\" can be read", fault.Message);
        Assert.Contains($"\"{play.Scene}\" shows:", fault.Message);
    }

    /// <summary>
    /// In turn: an unknown step, a number missing, a word for a number, one number too many, an
    /// unknown game, an unknown key, and a finger 11.
    /// </summary>
    [Theory]
    [InlineData("dance")]
    [InlineData("wait")]
    [InlineData("wait soon")]
    [InlineData("wait 1 2")]
    [InlineData("open no-such-game")]
    [InlineData("key Banana")]
    [InlineData("down 11 0 0")]
    public void A_wrong_step_is_named(string step)
    {
        using Play play = Play.Program();
        Assert.Contains($"line 1, {step}: ", Assert.Throws<PlayException>(() => Run(play, step)).Message);
    }

    [Fact]
    public void The_same_tour_gives_the_same_pictures()
    {
        // Each call plays a new game from the start and writes over the same two files, so their
        // bytes are read before it returns.
        byte[][] Pictures()
        {
            using Play play = Play.Game("shepherd-water-balloons");
            Run(play, $"""
                tap "Play"
                tap "Next"
                tap "Next"
                play-until "3/50"
                picture "{folder}/game.png"
                language es
                wait 2
                picture "{folder}/spanish.png"
                """);
            return [File.ReadAllBytes($"{folder}/game.png"), File.ReadAllBytes($"{folder}/spanish.png")];
        }
        // The pictures are compared byte by byte, the one taken after the change of language too.
        Assert.Equal(Pictures(), Pictures());
    }

    [Fact]
    public void A_portrait_screen_is_saved_upright()
    {
        using var world = new World();
        world.Scenes.Shell.Add("Test", scene => { });
        Dravon.Loading.LoadingManager.Scene.Load("Test", orientation: ScreenOrientation.Portrait);
        Run(new Play(world, world.Step), $"picture \"{folder}/tall.png\"");
        using SKBitmap saved = SKBitmap.Decode($"{folder}/tall.png");
        // The step names no size, so width and height must follow from the orientation given when
        // the scene was loaded.
        Assert.Equal((720, 1280), (saved.Width, saved.Height));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// The name of the file is the same each time, so a second tour in one test replaces the first.
    /// </summary>
    void Run(Play play, string steps)
    {
        string file = Path.Combine(folder, "test.tour");
        File.WriteAllText(file, steps);
        Tour.Run(file, play);
    }

    /// <summary>Writes down what fingers and keys did, with their frames.</summary>
    sealed class Watcher(List<string> diary) : Component
    {
        /// <summary>
        /// Index 0 is finger 1 of a tour. Each entry keeps where the finger went down and the
        /// frames since.
        /// </summary>
        readonly (Vector2 From, int Frames)[] fingers = new (Vector2, int)[2];
        int keyFrames;

        /// <summary>
        /// The count starts at 0 when the finger goes down and grows after the check for going up.
        /// So the first frame counts and the last doesn't: down in one frame and up in the next is
        /// "in 1".
        /// </summary>
        protected override void OnFrame()
        {
            for (int i = 0; i < fingers.Length; i++)
            {
                Pointer finger = World.Current.Input.Pointers[i];
                if (finger.WentDown) fingers[i] = (finger.ScreenPosition, 0);
                if (finger.WentUp) diary.Add($"{i + 1} from {fingers[i].From} to {finger.ScreenPosition} in {fingers[i].Frames}");
                fingers[i].Frames++;
            }
            if (Input.Held(Key.Right)) keyFrames++;
            else if (keyFrames > 0)
            {
                // Written in the first frame without the key, when its whole time is known.
                diary.Add($"Right for {keyFrames}");
                keyFrames = 0;
            }
        }
    }
}
