/*
 * Checks how several kinds of singleton are made, kept and ended. Choir and Cache derive from two
 * classes of the same name in different namespaces, Guide and Listener from two further bases. The
 * tests ask for an instance or place one in the bench's scene, change scenes through Scenes, and
 * let some frames pass so that loading and destroying take effect. The instances are reached
 * through static members, so each test opens a bench before it asks for one.
 */
namespace Kelmo.Tests.Kit;

public sealed class SingletonTests
{
    sealed class Choir : SingletonBehaviour<Choir>;

    sealed class Cache : global::Kelmo.Games.Generics.SingletonBehaviour<Cache>;

    sealed class Guide : Dravon.Singleton<Guide>
    {
        public string Name = "made";
        /// <summary>
        /// Counts the runs of OnCreated, so that a second set-up of the same instance would show.
        /// </summary>
        public int Created;

        protected override void OnCreated()
        {
            base.OnCreated();
            Created++;
        }
    }

    sealed class Listener : Utils.Singleton<Listener>;

    [Fact]
    public void One_that_nobody_placed_is_made_and_outlives_its_scene()
    {
        using var bench = new Engine.Bench();
        Choir choir = Choir.Instance;
        Assert.Equal("__" + typeof(Choir).FullName, choir.Object.Name);
        Assert.Equal("Guide_AutoCreated", Guide.Instance.Object.Name);
        // Reading this one makes nothing, unlike Instance on the two above.
        Assert.Null(Listener.instance);
        Scenes.Load("Test");
        bench.Frames(2);
        Assert.Same(choir, Choir.Instance);
        Assert.Equal(1, Guide.Instance.Created);
    }

    [Fact]
    public void One_that_stands_in_the_scene_is_taken_out_of_it_when_it_is_first_asked_for()
    {
        var placed = new Choir();
        using var bench = new Engine.Bench(new SceneObject("Church") { new SceneObject("Gallery") { placed } });
        Assert.Same(placed, Choir.Instance);
        // It stood two objects deep. Had it stayed under its parent, it would have gone with the
        // old scene.
        Assert.Null(placed.Object.Parent);
        bench.World.Scenes.Shell.Add("Other", _ => { });
        Scenes.Load("Other");
        bench.Frames(2);
        Assert.Same(placed, Choir.Instance);
    }

    [Fact]
    public void After_its_end_there_is_a_new_one_even_in_the_same_frame()
    {
        using var bench = new Engine.Bench();
        Choir first = Choir.Instance;
        // No frame passes between the end of the first and the next request, so Instance must not
        // hand out the one that is going.
        first.Destroy();
        Choir second = Choir.Instance;
        Assert.NotSame(first, second);
        // Lets the first one finish going, which must not take the second one's place from it.
        bench.Frames(2);
        Assert.Same(second, Choir.Instance);
    }

    [Theory]
    [InlineData(true, true, false)]
    [InlineData(false, true, true)]
    [InlineData(false, false, false)]
    public void One_can_be_told_to_go_with_the_next_scene(bool addedOnesCount, bool added, bool stays)
    {
        using var bench = new Engine.Bench();
        bench.World.Scenes.Shell.Add("Other", _ => { });
        Choir choir = Choir.Instance;
        Cache cache = Cache.Instance;
        // Decides whether a scene that is merely added counts as the next one. With false, Choir
        // outlives the added scene but still goes when one is loaded in place of the old; Cache
        // goes in all three cases.
        choir.DestroyOnLoadSceneAdditive = addedOnesCount;
        choir.SetToDestroOnLoad();
        cache.SetToDestroOnLoad();
        if (added) Scenes.Add("Other");
        else Scenes.Load("Other");
        bench.Frames(2);
        Assert.Equal(stays, choir.Alive());
        Assert.False(cache.Alive());
    }

    [Theory]
    [InlineData(true, "first")]
    [InlineData(false, "second")]
    public void Of_two_the_oldest_stays_unless_they_say_otherwise(bool keepOldest, string who)
    {
        // keepOldest is set before the bench creates the scene, since the choice between the two
        // falls while they are created.
        Guide first = new() { Name = "first", keepOldest = keepOldest }, second = new() { Name = "second", keepOldest = keepOldest };
        using var bench = new Engine.Bench(new SceneObject("Tour") { new SceneObject("First") { first }, new SceneObject("Second") { second } });
        bench.Frames(1);
        Assert.Equal(who, Guide.Instance.Name);
        Assert.Single(Scenes.FindAll<Guide>());
        // The one that has to go was created as well, and neither of them twice.
        Assert.Equal((1, 1), (first.Created, second.Created));
    }

    [Fact]
    public void An_object_that_leaves_its_scene_while_it_is_created_is_created_in_order()
    {
        var pages = new List<string>();
        using var bench = new Engine.Bench(new SceneObject("Guide") { new Leaver(pages), new Engine.Diary("next", pages) });
        // Each component is created and enabled before the next one's turn. The move in the middle
        // must neither skip the second component nor start the first one again.
        Assert.Equal(["left", "enabled", "next created", "next enabled", "next first frame"], pages);
    }

    sealed class Leaver(List<string> pages) : Component
    {
        protected override void OnCreated()
        {
            // Takes the object out of its scene while its second component is still waiting to be
            // created.
            World.Current.Scenes.Keep(Object);
            pages.Add("left");
        }

        protected override void OnEnabled() => pages.Add("enabled");
    }
}
