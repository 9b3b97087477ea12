using Dravon.Mechanics;
using Dravon.Mekto.Mechanics;
using Dravon.Mekto.UI;
using global::Engine.Physics;

namespace Kelmo.Tests.Kit;

public sealed class MechanicsTests : IDisposable
{
    readonly Engine.Bench bench = new();

    [Theory]
    [InlineData("", 0, 0, true)]
    [InlineData("Door", 0, 0, false)]           // the others are stones
    [InlineData("", -1, 1, false)]              // the first and the third are no neighbours
    public void Two_stones_change_places_when_both_agree(string tag, int before, int behind, bool mayChange)
    {
        int swapped = 0;
        var group = new PositionSwapGroup { swapSiblings = true, OnPositionSwapped = (_, _) => swapped++, positionSelector = new SceneObject("Hand") };
        for (int i = 0; i < 3; i++)
            group.positions.Add(new PositionSwapper { group = group, TransitionDuration = 1, siblingSwapRange = new(before, behind), validSwapTags = tag == "" ? [] : [tag] });
        var wall = new SceneObject("Wall") { group.positions.Select((it, i) => new SceneObject($"Stone {i}", at: (100 * i, 0), tag: "Stone") { it }) };
        Scenes.Active.Add(wall, new SceneObject("Group") { group }, group.positionSelector);
        bench.Frames(1);
        PositionSwapper first = group.positions[0], third = group.positions[2];
        first.SwapButtonClicked();
        Assert.True(group.positionSelector.Active);
        third.SwapButtonClicked();
        bench.Seconds(0.5f);
        if (mayChange) group.positions[1].SwapButtonClicked();        // in vain: the two are on their way
        bench.Seconds(1);
        Assert.Equal((mayChange ? 1 : 0, mayChange ? 200f : 0, mayChange ? 2 : 0), (swapped, MathF.Round(first.Object.X), first.Object.Index));
        group.ResetPositions();
        Assert.Equal((0f, 0, false), (first.Object.X, first.Object.Index, group.positionSelector.Active));
    }

    [Fact]
    public void A_dragged_thing_knows_where_it_was_let_go_and_never_leaves_the_screen()
    {
        var story = new List<string>();
        var item = new DragItemUI { onDropInSpot = () => story.Add("in"), onDropOutSpot = () => story.Add("out") };
        Scenes.Active.Add(
            new SceneObject("Nest", at: (300, 0)) { new TapArea(100, 100), new DropSpot() },
            new SceneObject("Egg", at: (-300, 0)) { new TapArea(60, 60), item });
        Drag(new(-300, 0), new(300, 0));
        Assert.Equal(new Vector2(300, 0), item.Object.WorldPosition);
        Drag(new(300, 0), new(300, 500));
        Assert.Equal(["in", "out"], story);
        Assert.InRange(item.Object.WorldPosition.Y, 0, 330);
        item.BackToOrigin();
        Assert.Equal(new Vector2(300, 0), item.Object.WorldPosition);
    }

    [Fact]
    public void A_boat_stops_at_both_ends_of_its_river()
    {
        var boat = new SplineNavigation { splineContainer = new(new Spline([default, new(100, 0)], straight: true)) };
        Scenes.Active.Add(new SceneObject("River", at: (0, 50)) { boat.splineContainer }, new SceneObject("Boat") { new Body(Moved.ByHand), boat });
        boat.IncrementInput(80);
        bench.Seconds(2);
        Assert.Equal(new Vector2(100, 50), boat.Object.WorldPosition);
        boat.IncrementInput(-160);
        bench.Seconds(0.5f);
        Assert.InRange(boat.Object.X, 55, 65);
        bench.Seconds(2);
        Assert.Equal(0, boat.percentage);
    }

    [Fact]
    public void A_sledge_stays_on_its_track()
    {
        var sledge = new TranslationController { speedMultiplier = 20 };
        Scenes.Active.Add(new SceneObject("Sledge", at: (5, 0)) { new Body(Moved.ByHand), sledge });
        sledge.IncrementInput(1);
        bench.Seconds(2);
        Assert.Equal(15, sledge.Object.X);
        sledge.IncrementInput(-1);
        bench.Seconds(1);
        Assert.Equal(15, sledge.Object.X);
    }

    [Fact]
    public void A_stone_flies_nose_ahead_and_lies_ready_again()
    {
        var stone = new Dravon.Mechanics.Projectile { _startVelocity = new(100, 100) };
        Scenes.Active.Add(new SceneObject("Stone", at: (10, 10)) { new Body { GravityScale = 0, Upright = true }, new CircleCollider(5), stone });
        for (int throws = 0; throws < 2; throws++)
        {
            bench.Seconds(1);
            Assert.InRange(stone.Object.X, 100, 112);
            Assert.Equal(45, stone.Object.Angle, 0.5f);
            stone.Object.Active = false;
            Assert.Equal(new Vector2(10, 10), stone.Object.WorldPosition);
            stone.Object.Active = true;
        }
    }

    [Fact]
    public void A_runner_who_is_hurt_slows_down_and_is_then_spared_for_a_while()
    {
        var speeds = new List<float>();
        int ends = 0;
        var bar = new ProgressionHandler();
        var runner = new ForwardRunner2DEngine { Distance = 300, onSpeedChange = speeds.Add, onFinish = () => ends++, progressionHandler = bar };
        Scenes.Active.Add(new SceneObject("Runner") { runner, bar });
        bench.Seconds(1);
        runner.Damage();
        bench.Seconds(5);
        runner.Damage();                                              // spared
        Assert.Equal([20, 10, 20], speeds);
        Assert.InRange(bar.Value, 88, 92);                            // 3 of 6 seconds at half the speed
        bench.Seconds(9);
        runner.Damage();
        bench.Frames(1);
        Assert.Equal((4, 0), (speeds.Count, ends));
        bench.Seconds(4);
        Assert.True(ends > 0);
    }

    [Theory]
    [InlineData(5, new[] { 3, 1 }, 0)]
    [InlineData(5, new[] { 2, 1 }, -1)]         // of five tries three are needed
    [InlineData(0, new[] { 4, 4 }, -1)]
    [InlineData(0, new[] { 1, 0, 2 }, 2)]
    [InlineData(0, new[] { 9 }, -1)]            // nobody to win against
    public void Who_leads_clearly_wins(int tries, int[] scores, int expected)
    {
        int winner = -1;
        var match = new ScoreCounter { maxTryouts = tries, scoreHandlers = [.. scores.Select((score, i) => new ScoreHandler { score = score, OnWin = () => winner = i })] };
        match.VerifyScores();
        Assert.Equal(expected, winner);
        Assert.False(match.TryGetScore(scores.Length, out _));
    }

    [Fact]
    public void Marks_fill_their_row_from_the_start()
    {
        Art.SignSwitch Mark() => new(Art.Icon.Sound, Art.Icon.SoundOff, Art.Pal.Lake, _ => { }, isOn: false);
        var row = new FlagToggleHandler { flagDictionary = [.. "abc".Select(key => new FlagToggleHandler.FlagToggler(key.ToString(), Mark()))] };
        row.IncrementFlag("b");
        row.IncrementFlag();
        row.IncrementFlag("none");
        Assert.Equal([true, true, false], row.flagDictionary.Select(flag => flag.toggle.IsOn));
        row.DecrementFlag();
        Assert.Equal([true, false, false], row.flagDictionary.Select(flag => flag.toggle.IsOn));
    }

    void Drag(Vector2 from, Vector2 to)
    {
        bench.Frames(1);
        bench.World.Input.PointerDown(from);
        for (int step = 1; step <= 10; step++) bench.World.Input.PointerMove(Vector2.Lerp(from, to, step / 10f));
        bench.Frames(1);
        bench.World.Input.PointerUp(to);
        bench.Frames(2);
    }

    public void Dispose()
    {
        Assert.Empty(bench.World.Log.Errors);
        bench.Dispose();
    }
}
