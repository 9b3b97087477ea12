using ObjectPool;

namespace Kelmo.Tests.Kit;

public sealed class ObjectPoolerTests
{
    sealed class Spark : Component, IPooledObjects
    {
        public int Spawned;

        public void OnObjectSpawn() => Spawned++;
    }

    [Fact]
    public void Copies_are_handed_out_in_turn_and_taken_back_when_all_are_out()
    {
        var template = new Template(() => new SceneObject("Sparkle") { new Spark() });
        var holder = new SceneObject(ObjectPooler.HolderName, at: (100, 0));
        using var bench = new Engine.Bench(holder, new SceneObject("Pools") { new ObjectPooler { Pools = [new("sparks", template, 3)] } });
        ObjectPooler pooler = ObjectPooler.instance!;
        Assert.Equal(3, holder.Children.Count(copy => !copy.Active));

        SceneObject?[] handedOut = [.. Enumerable.Range(1, 4).Select(x => pooler.SpawnFromPool("Sparkle", new Vector2(x, 5), 90))];

        Assert.Equal(3, handedOut.Distinct().Count());
        Assert.Same(handedOut[0], handedOut[3]);
        Assert.Equal((new Vector2(4, 5), 90, 2), (handedOut[0]!.WorldPosition, handedOut[0]!.Angle, handedOut[0]!.Get<Spark>().Spawned));
    }

    [Fact]
    public void A_pool_is_asked_for_by_its_template_not_by_its_label()
    {
        var lines = new List<string>();
        using var bench = new Engine.Bench(new SceneObject("Pools") { new ObjectPooler { Pools = [new("coins", new Template(() => new SceneObject("A Coin")), 1)] } });
        bench.World.Log.Sink = lines.Add;
        Assert.Null(ObjectPooler.instance!.SpawnFromPool("coins", default));
        Assert.Equal(["Pool with name: \"coins\" doesn't exist."], lines);
        Assert.NotNull(ObjectPooler.instance.SpawnFromPool("A Coin", default));
    }
}
