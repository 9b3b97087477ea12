using SkiaSharp;

namespace Kelmo.Tests.Engine;

public sealed class WidgetTests
{
    static readonly Picture square = new(canvas => canvas.DrawRect(-50, -50, 100, 100, new SKPaint()));

    sealed class Switch(Action<bool> onChange) : Toggle(onChange)
    {
        public override IEnumerable<Picture> Pictures => [square];
        public override SKRect Bounds => square.Bounds;
        public override void Draw(Painter painter) { }
    }

    sealed class Volume(Action<float> onChange) : Slider(200, onChange)
    {
        public override IEnumerable<Picture> Pictures => [];
        public override SKRect Bounds => new(-120, -20, 120, 20);
        public override void Draw(Painter painter) { }
    }

    static void Tap(Bench bench, float x)
    {
        bench.World.Input.PointerDown(new Vector2(x, 0));
        bench.World.Input.PointerUp(new Vector2(x, 0));
        bench.Frames(2);
    }

    [Fact]
    public void A_toggle_tells_of_taps_but_not_of_what_is_set_quietly()
    {
        var told = new List<bool>();
        var music = new Switch(told.Add);
        using var bench = new Bench(new SceneObject("Music") { music });
        music.SetQuietly(true);
        Assert.Empty(told);
        Tap(bench, 0);
        Tap(bench, 0);
        Assert.Equal([false, true], told);
    }

    [Fact]
    public void Of_a_choice_exactly_one_is_on()
    {
        var told = new List<int>();
        Switch[] languages = [new(_ => { }), new(_ => { }), new(_ => { })];
        using var bench = new Bench([.. languages.Select((language, i) => new SceneObject("Language", at: (i * 100, 0)) { language })]);
        var choice = new Choice(languages, told.Add, first: 1);
        Tap(bench, 200);
        Tap(bench, 200);
        Assert.Equal([2], told);
        Assert.Equal([false, false, true], languages.Select(l => l.IsOn));
        Assert.Equal(2, choice.Index);
    }

    [Fact]
    public void A_slider_follows_the_finger_and_stops_at_its_ends()
    {
        var told = new List<float>();
        var volume = new Volume(told.Add) { Most = 10 };
        using var bench = new Bench(new SceneObject("Volume") { volume });
        bench.World.Input.PointerDown(new Vector2(-50, 0));
        bench.World.Input.PointerMove(new Vector2(50, 0));
        bench.World.Input.PointerMove(new Vector2(900, 300));
        bench.World.Input.PointerUp(new Vector2(900, 300));
        bench.Frames(2);
        Assert.Equal([2.5f, 7.5f, 10], told);
        Assert.Equal(100, volume.KnobX);
        volume.SetQuietly(-3);
        Assert.Equal(3, told.Count);
        Assert.Equal(0, volume.Value);
    }

    [Fact]
    public void A_grid_closes_the_gap_of_what_is_hidden_or_about_to_go()
    {
        var cards = new SceneObject("Cards") { new Grid(2, 100, 80) };
        for (int i = 0; i < 4; i++) cards.Add(new SceneObject("Card"));
        using var bench = new Bench(cards);
        Assert.Equal([new(-50, 40), new(50, 40), new(-50, -40), new(50, -40)], cards.Children.Select(c => c.Position));
        cards.Children[0].Destroy();
        cards.Get<Grid>().Arrange();
        Assert.Equal(new Vector2(-50, 40), cards.Children[1].Position);
        cards.Children[2].Active = false;
        bench.Frames(1);
        Assert.Equal([new Vector2(-50, 0), new Vector2(50, 0)], cards.Children.Where(c => c.Active).Select(c => c.Position));
    }

    sealed class Stick() : Joystick(50)
    {
        public override IEnumerable<Picture> Pictures => [];
        public override SKRect Bounds => square.Bounds;
        public override void Draw(Painter painter) { }
    }

    [Fact]
    public void A_joystick_points_where_finger_or_arrow_keys_push_it()
    {
        var stick = new Stick();
        var panel = new SceneObject("Panel", active: false) { new Image(square) { Touchable = true } };
        using var bench = new Bench(new SceneObject("Stick") { stick }, panel);
        bench.World.Input.PointerDown(new Vector2(0, 25));
        bench.Frames(1);
        Assert.Equal(new Vector2(0, 0.5f), stick.Direction);
        bench.World.Input.PointerMove(new Vector2(-400, 0));
        bench.Frames(1);
        Assert.Equal(new Vector2(-50, 0), stick.Knob);
        panel.Active = true;
        Assert.Equal(default, stick.Direction);
        panel.Active = false;
        bench.World.Input.PointerUp(new Vector2(-400, 0));
        bench.World.Input.KeyDown(Key.Right);
        bench.World.Input.KeyDown(Key.Up);
        bench.Frames(1);
        Assert.Equal(1, stick.Direction.Length(), 0.001f);
        Assert.True(stick.Direction is { X: > 0.7f, Y: > 0.7f });
        stick.Object.Active = false;
        Assert.Equal(default, stick.Direction);
    }
}
