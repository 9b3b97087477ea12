namespace Kelmo.Tests.Games;

/// <summary>
/// Searches give what they gave before until something comes, goes, is shown or hidden. Here they are compared with fresh ones, in
/// several moments of each frame.
/// </summary>
public sealed class FindingsTests
{
    const float Seconds = 30;

    [Theory]
    [InlineData("creation-days"), InlineData("lost-sheep-2"), InlineData("grape-sorting"), InlineData("card-maker"), InlineData("spin-the-wheel-show")]
    public void However_a_game_is_played_its_searches_are_never_out_of_date(string game)
    {
        using Play play = Play.Game(game);
        Scenes.Keep(new SceneObject("Doubter") { new Doubter() });
        var child = new OddChild(play, GameShelf.Get(game), seed: 1);
        for (double end = Time.RealNow + Seconds; Time.RealNow < end; play.Frame()) child.PlayWell();
        child.PlayOddly(Seconds);
        Assert.NotNull(Scenes.Find<Doubter>());
    }

    [Fact]
    public void Whatever_changes_is_found_at_once()
    {
        SceneObject one = Thing("One"), two = Thing("Two"), three = Thing("Three"), late = Thing("Late"), panel = new("Panel") { one, two };
        var extra = new Image(Art.Scenery.Hills) { Touchable = true };
        using var bench = new Engine.Bench(panel, three);
        bench.World.Scenes.Shell.Add("Other", scene =>
        {
            scene.Add(Thing("Other"));
            Assert.Null(Scenes.Find("Other"));                        // not before it opens
        });
        (string What, Action Change)[] changes =
        [
            ("comes", () => panel.Add(late)),
            ("comes into the scene", () => Scenes.Active.Add(late)),
            ("goes elsewhere", () => late.MoveUnder(one)),
            ("is hidden", () => one.Active = false),
            ("is shown", () => one.Active = true),
            ("is hidden with its parent", () => panel.Active = false),
            ("is shown with its parent", () => panel.Active = true),
            ("stands elsewhere in its row", () => one.Index = 1),
            ("comes to the front", three.ToFront),
            ("is set into rows", () => panel.Add(new Grid(2, 100, 100))),
            ("comes to the front and keeps its cell", two.ToFront),
            ("gets a component", () => one.Add(extra)),
            ("has a component switched off", () => extra.Enabled = false),
            ("has a component switched on", () => extra.Enabled = true),
            ("loses a component", () => one.Remove(extra)),
            ("can't be touched", () => two.Get<Image>().Touchable = false),
            ("has another order", () => one.Order = 3),
            ("can be touched again", () => two.Get<Image>().Touchable = true),
            ("is deaf", () => panel.Deaf = true),
            ("hears again", () => panel.Deaf = false),
            ("has faded", () => panel.Alpha = 0),
            ("can be seen a little", () => panel.Alpha = 0.1f),
            ("is behind a window", () => panel.Add(new Clip(100, 100))),
            ("is kept", () => Scenes.Keep(three)),
            ("is about to go", two.Destroy),
            ("is gone", () => bench.Frames(1)),
            ("goes at once", one.DestroyNow),
            ("is in a scene that comes", () => { Scenes.Add("Other"); bench.Frames(1); }),
            ("is in a scene that goes", () => { Scenes.Remove("Other"); bench.Frames(1); }),
            ("is in a scene that takes the place of all", () => { Scenes.Load("Other"); bench.Frames(1); }),
        ];
        foreach (var (what, change) in changes)
        {
            IReadOnlyList<SceneObject> held = Scenes.Objects();
            SceneObject[] before = [.. held];
            change();
            Assert.Equal(before, held);                               // whoever holds a list still goes through it
            Assert.True(Fault() is null, $"Something {what}: {Fault()}");
        }
    }

    [Fact]
    public void Something_is_found_by_its_new_name_and_tag()
    {
        SceneObject thing = Thing("Caterpillar");
        using var bench = new Engine.Bench(thing);
        Assert.Same(thing, Scenes.Find("Caterpillar"));
        (thing.Name, thing.Tag) = ("Butterfly", "Flies");
        Assert.Null(Scenes.Find("Caterpillar"));
        Assert.Same(thing, Scenes.Find("Butterfly"));
        Assert.Same(thing, Assert.Single(Scenes.Tagged("Flies")));
    }

    static SceneObject Thing(string name) => new(name) { new Image(Art.Scenery.Hills) { Touchable = true } };

    /// <summary>The first search that gives something else than a fresh one.</summary>
    static string? Fault()
    {
        SceneObject[] objects = [.. World.Current.Scenes.Loaded.SelectMany(scene => scene.All).Where(IsShown)];
        Component[] components = [.. objects.SelectMany(it => it.Components)];
        if (!Scenes.Objects().SequenceEqual(objects)) return "objects";
        if (!Scenes.FindAll<Component>().SequenceEqual(components)) return "components";
        if (!Scenes.FindAll<Visual>().SequenceEqual(components.OfType<Visual>())) return "visuals";
        return Row(new Lineup(touchable: true)).SequenceEqual(Row(new Lineup())) ? null : "what a finger can meet";
    }

    static bool IsShown(SceneObject it) => it.Active && (it.Parent is null || IsShown(it.Parent));

    static (Visual, Depth, Clip?, bool)[] Row(Lineup lineup)
    {
        var row = new List<(Visual, Depth, Clip?, bool)>();
        foreach (Shown it in lineup.Gather())
            if (it.Visual.Touchable) row.Add((it.Visual, it.Depth, it.Clip, it.IsDeaf));
        return [.. row];
    }

    /// <summary>Searches before and after all others have done their part, so that what they change in between would be seen.</summary>
    sealed class Doubter : Component
    {
        protected override void OnPhysicsStep() => Compare();
        protected override void OnFrame() => Compare();
        protected override void OnAfterFrame() => Compare();

        static void Compare()
        {
            if (Fault() is string fault) throw new InvalidOperationException($"Out of date: {fault}");
        }
    }
}
