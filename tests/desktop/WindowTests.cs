using Kelmo.Desktop;
using SDL;
using SkiaSharp;
using System.Threading;

namespace Kelmo.Tests.Desktop;

/// <summary>What the system tells a window, in one that nobody sees.</summary>
[Collection(nameof(Engine.Alone))]
public sealed class WindowTests : IDisposable
{
    readonly World world = new();
    readonly Window window;
    readonly Session session;

    public WindowTests()
    {
        SDL3.SDL_SetHint(SDL3.SDL_HINT_VIDEO_DRIVER, "dummy"u8);
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        window = Window.Open("Test", new WindowLook((640, 360)), card: false);
        session = new Session(world, window);
    }

    /// <summary>On a busy machine the first picture of a screen takes a while, and the old one is still seen.</summary>
    [Fact]
    public void Who_presses_while_the_first_picture_is_drawn_means_the_old_screen()
    {
        int presses = 0;
        var slow = new Slow(() => Tell(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN)) { Touchable = true };
        Open(slow, new Press(() => presses++));
        session.Play.Wait(0.1f);
        Assert.Equal((true, 0), (slow.IsSeen, presses));
        Tell(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP);
        Tell(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN);
        session.Play.Wait(0.1f);
        Assert.Equal(1, presses);
    }

    /// <summary>The system tells of a lifted button just before, though it is still held: that is no tap.</summary>
    [Fact]
    public void Nothing_stays_in_the_hand_or_is_tapped_when_another_window_takes_the_focus()
    {
        int taps = 0;
        Open(new TapArea(100, 100), new Tap(() => taps++));
        Tell(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN);
        session.Play.Wait(0.1f);
        Assert.True(Input.Pointer.IsDown);
        Tell(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP);
        Tell(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST);
        session.Play.Wait(0.1f);
        Assert.Equal((false, 0), (Input.Pointer.IsDown, taps));
    }

    /// <summary>The other hand brushes the touch pad: its pointer moves and taps somewhere else.</summary>
    [Fact]
    public void What_a_finger_carries_stays_in_it_while_the_mouse_moves_and_clicks()
    {
        int drops = 0;
        var carried = new Carried(() => drops++);
        Open(new TapArea(100, 100), carried);
        Touch(SDL_EventType.SDL_EVENT_FINGER_DOWN, 0.5f);
        session.Play.Wait(0.1f);
        Touch(SDL_EventType.SDL_EVENT_FINGER_MOTION, 0.75f);
        session.Play.Wait(0.1f);
        Vector2 place = carried.Object.Position;
        foreach (SDL_EventType what in new[] { SDL_EventType.SDL_EVENT_MOUSE_MOTION, SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP })
        {
            Tell(what);
            session.Play.Wait(0.1f);
        }
        Assert.Equal((320, place, 0), (place.X, carried.Object.Position, drops));
        Touch(SDL_EventType.SDL_EVENT_FINGER_UP, 0.75f);
        session.Play.Wait(0.1f);
        Assert.Equal(1, drops);
    }

    /// <summary>For a swipe from the edge, with which the system shows something of its own.</summary>
    [Theory]
    [InlineData(SDL_EventType.SDL_EVENT_FINGER_UP, 1)]
    [InlineData(SDL_EventType.SDL_EVENT_FINGER_CANCELED, 0)]
    public void A_touch_that_the_system_takes_away_is_no_tap(SDL_EventType end, int expected)
    {
        int taps = 0;
        Open(new TapArea(100, 100), new Tap(() => taps++));
        Touch(SDL_EventType.SDL_EVENT_FINGER_DOWN, 0.5f);
        session.Play.Wait(0.1f);
        Touch(end, 0.5f);
        session.Play.Wait(0.1f);
        Assert.Equal((false, expected), (Input.AnythingHeld, taps));
    }

    /// <summary>As in a small window, the key pauses a game. But no film ends, and nobody leaves a story.</summary>
    [Theory]
    [InlineData("Pause", 1)]
    [InlineData("Leave", 0)]
    public void Escape_leaves_the_full_screen_and_presses_only_the_pause(string button, int expected)
    {
        int presses = 0;
        Open(new SceneObject(button) { new Art.RoundButton(Art.Icon.Home, Art.Pal.Lake, () => presses++) { Key = Key.Escape } });
        window.IsFullScreen = true;
        Assert.True(window.IsFullScreen);
        Tell(SDL_EventType.SDL_EVENT_KEY_DOWN, SDL_Keycode.SDLK_ESCAPE);
        session.Play.Wait(0.1f);
        Assert.Equal((false, expected), (window.IsFullScreen, presses));
    }

    public void Dispose()
    {
        session.Dispose();
        world.Dispose();
    }

    void Open(params Component[] components)
    {
        var it = new SceneObject("It");
        foreach (Component component in components) it.Add(component);
        Open(it);
    }

    void Open(SceneObject it)
    {
        world.Scenes.Shell.Add("Test", scene => scene.Add(it));
        Scenes.Load("Test");
        session.Play.Frame();
    }

    /// <summary>In the middle of the window.</summary>
    static unsafe void Tell(SDL_EventType what, SDL_Keycode key = 0)
    {
        SDL_Event told = default;
        told.type = (uint)what;
        if (what is SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP) (told.button.button, told.button.x, told.button.y) = (1, 320, 180);
        if (key != 0) told.key.key = key;
        SDL3.SDL_PushEvent(&told);
    }

    /// <param name="x">From 0 at the left edge to 1 at the right one.</param>
    static unsafe void Touch(SDL_EventType what, float x)
    {
        SDL_Event told = default;
        told.type = (uint)what;
        (told.tfinger.fingerID, told.tfinger.x, told.tfinger.y) = ((SDL_FingerID)7, x, 0.5f);
        SDL3.SDL_PushEvent(&told);
    }

    sealed class Carried(Action onDrop) : Component, IDraggable
    {
        public void OnDrag(Pointer pointer) => Object.WorldPosition = pointer.Position;

        public void OnDragEnd(Pointer pointer) => onDrop();
    }

    /// <summary>Somebody presses while the window draws it for the first time, after the look at what has to be painted.</summary>
    sealed class Slow(Action whenDrawn) : Visual
    {
        /// <summary>It takes a while to paint: else it may be ready before anybody asks, and nothing has to be waited for.</summary>
        static readonly Picture square = new(canvas =>
        {
            Thread.Sleep(150);
            canvas.DrawRect(-50, -50, 100, 100, new SKPaint());
        });

        Painter? first;

        public bool IsSeen { get; private set; }

        public override IEnumerable<Picture> Pictures => [square];

        public override SKRect Bounds => square.Bounds;

        public override void Draw(Painter painter)
        {
            painter.Draw(square, Object, RestScale);
            first ??= painter;
            if (IsSeen || painter == first) return;
            IsSeen = true;
            whenDrawn();
        }
    }
}
