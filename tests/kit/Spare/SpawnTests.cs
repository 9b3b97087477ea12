using Dravon.Mechanics;
using Dravon.Mekto;
using global::Engine.Physics;

namespace Kelmo.Tests.Kit;

public sealed class SpawnTests : IDisposable
{
    readonly SceneObject sky = new("Sky");
    readonly SpawnPoolController pool;
    readonly Engine.Bench bench;

    public SpawnTests()
    {
        pool = new SpawnPoolController { _customParent = sky, _spawnRates = [new("cloud", new Template(Cloud), 3), new("bird", new Template(Cloud), 1)] };
        bench = new Engine.Bench(sky, new SceneObject("Pool") { pool });
    }

    [Fact]
    public void A_pool_hands_out_what_it_has_and_no_more()
    {
        BaseSpawnable[] all = [.. Enumerable.Range(0, 4).Select(_ => pool.Spawn(new(7, 8))!)];
        Assert.Equal(["bird", "cloud", "cloud", "cloud"], all.Select(it => it.Key).Order());
        Assert.True(all.All(it => it.Object is { Active: true, WorldPosition: { X: 7, Y: 8 } }));
        Assert.Null(pool.Spawn(default));
        all[2].Despawn();
        Assert.Same(all[2], pool.Spawn(default));
    }

    [Fact]
    public void Its_things_go_with_it_and_come_back_with_it()
    {
        pool.Object.Active = false;
        bench.Frames(1);
        Assert.Empty(sky.Children);
        pool.Object.Active = true;
        Assert.Equal(4, sky.Children.Count);
    }

    [Fact]
    public void A_lifetime_can_be_made_longer_while_it_runs()
    {
        BaseSpawnable cloud = pool.Spawn(default)!;
        bench.Seconds(0.5f);
        cloud.Get<SpawnLifetime>().SetLifespan(3);
        bench.Seconds(2.9f);
        Assert.True(cloud.Spawned);
        bench.Seconds(0.2f);
        Assert.False(cloud.Spawned);
    }

    [Fact]
    public void A_spawner_keeps_its_rhythm_and_sends_things_along_its_own_way()
    {
        var spawned = new List<BaseSpawnable>();
        pool._spawnRates = [new("boat", new Template(() => new SceneObject("Boat") { new BaseSpawnable(), new SplineFollower(new Spline([default, new(1, 0)]), speed: 30) }), 4)];
        pool.Object.Active = false;
        pool.Object.Active = true;
        var spawner = new EndlessSpawner { _pool = pool, onSpawned = spawned.Add };
        Scenes.Active.Add(new SceneObject("Spawner", at: (100, 0)) { spawner, new SplineContainer(new Spline([new(0, 50), new(60, 50)], straight: true)) });
        bench.Seconds(0.4f);
        Assert.Empty(spawned);
        bench.Seconds(0.2f);
        Assert.Equal(new Vector2(100, 50), Vector2.Round(Assert.Single(spawned).Object.WorldPosition / 10) * 10);
        bench.Seconds(2.1f);
        Assert.Equal(3, spawned.Count);                               // in a rhythm of a second
    }

    [Theory]
    [InlineData("", 0, false)]
    [InlineData("Rain", 0, true)]       // only another tag
    [InlineData("", 5, true)]           // only another layer
    public void A_zone_gives_back_what_it_is_meant_for(string tag, int layer, bool stays)
    {
        Scenes.Active.Add(new SceneObject("Ground", at: (0, -200)) { new CircleCollider(50), new DespawnZone { SpawnTag = tag, SpawnLayers = LayerMask.Of(layer) } });
        BaseSpawnable cloud = pool.Spawn(new(0, -200))!;
        bench.Frames(3);
        Assert.Equal(stays, cloud.Spawned);
    }

    public void Dispose()
    {
        Assert.Empty(bench.World.Log.Errors);
        bench.Dispose();
    }

    static SceneObject Cloud() => new("Cloud")
    {
        new BaseSpawnable(), new SpawnLifetime { lifespan = 60 }, new CircleCollider(10),
    };
}
