/*
 * Checks the questions a game asks of colliders: what a ray meets, what lies at a point or in an
 * area, and whether two shapes touch. Most tests build objects with Thing, open them in a Bench
 * and ask the static Colliders, or ask a shape directly. Several move, turn, mirror or switch off
 * an object afterwards and ask again at once, without a frame between, so the answers must follow
 * the objects' present state.
 */
using Engine.Physics;

namespace Kelmo.Tests.Engine;

public sealed class ColliderTests
{
    static SceneObject Thing(string name, Collider collider, float x = 0, float y = 0, int layer = 0) => new(name, at: (x, y), layer: layer) { collider };

    [Fact]
    public void A_ray_meets_the_nearest_thing_of_its_layers()
    {
        // The rays begin at the origin, inside the Hero's box. Without startInside that box is
        // passed over, and the coin at 60 with radius 10 is met at 50.
        using var bench = new Bench(
            Thing("Hero", new BoxCollider(new Vector2(40, 80)), layer: 1),
            Thing("Coin", new CircleCollider(10), 60, 0, layer: 2),
            Thing("Wall", new BoxCollider(new Vector2(20, 200)), 100, 0, layer: 8),
            Thing("Hill", new CircleCollider(100), 0, -200, layer: 8));
        Hit coin = Colliders.Ray(Vector2.Zero, Vector2.UnitX, 500)!.Value;
        Assert.Equal(("Coin", 50f, -Vector2.UnitX), (coin.Collider.Object.Name, coin.Distance, coin.Normal));
        // The direction is 5 long, yet the distance comes back in units of the world: the wall's
        // near side is at 100 - 10 = 90. The mask leaves out the coin in front of it.
        Assert.Equal(90, Colliders.Ray(Vector2.Zero, new Vector2(5, 0), 500, LayerMask.Of(8))!.Value.Distance, 0.01f);
        Assert.Null(Colliders.Ray(Vector2.Zero, Vector2.UnitX, 80, LayerMask.Of(8)));
        Assert.Equal(100, Colliders.Ray(Vector2.Zero, -Vector2.UnitY, 300)!.Value.Distance, 0.01f);
        Hit own = Colliders.Ray(Vector2.Zero, Vector2.UnitX, 500, startInside: true)!.Value;
        Assert.Equal(("Hero", 0f), (own.Collider.Object.Name, own.Distance));
    }

    /// <summary>The world of an earlier run may still be there when the objects of the next one are made.</summary>
    [Fact]
    public void What_was_built_in_an_earlier_world_is_met_where_it_goes()
    {
        using var earlier = new World();
        SceneObject hero = new("Hero"), hand = Thing("Hand", new CircleCollider(10));
        hero.Add(hand);
        // Moves the hand many times while the earlier world is the one at hand. It ends at X = 1,
        // since 999 % 2 is 1.
        for (int i = 0; i < 1000; i++) hand.X = i % 2;
        using var bench = new Bench(hero);
        Assert.NotNull(Colliders.At(hand.Position));
        // Only the parent moves. The hand's own Position stays (1, 0), where nothing may be found
        // any more, while its WorldPosition is now (301, 0).
        hero.X = 300;
        Assert.Equal((true, true), (Colliders.At(hand.Position) is null, Colliders.At(hand.WorldPosition) is not null));
    }

    /// <summary>Who stands on the ground finds it with a ray from his very feet, and doesn't bump into it when he jumps.</summary>
    [Theory]
    [InlineData(33.3f, 0.1f)]
    [InlineData(-217.77f, 1234.5f)]
    public void A_ray_from_the_edge_meets_what_lies_ahead_and_not_what_it_leaves(float y, float x)
    {
        // Both tops lie exactly at y: the ground's middle is 10 below with half a height of 10,
        // the stone's 30 below with radius 30. The ground ends at 2500, so the rays at x + 3000
        // meet the stone alone.
        using var bench = new Bench(Thing("Ground", new BoxCollider(new Vector2(5000, 20)), 0, y - 10), Thing("Stone", new CircleCollider(30), x + 3000, y - 30));
        foreach (float place in new[] { x, x + 3000 })
            foreach (float off in new[] { -1e-4f, 0, 1e-4f })
            {
                Assert.Equal(0, Colliders.Ray(new Vector2(place, y + off), -Vector2.UnitY, 10)!.Value.Distance, 0.01f);
                Assert.Null(Colliders.Ray(new Vector2(place, y + off), Vector2.UnitY, 10));
            }
    }

    [Fact]
    public void Areas_find_what_lies_in_them_and_not_what_is_switched_off()
    {
        // The line is only 0.1 thick and lies 30 above its object, so it is found by its shape and
        // not by the object's position.
        SceneObject seed = Thing("Seed", new CircleCollider(10)), line = Thing("Line", new BoxCollider(new Vector2(200, 0.1f), middle: new Vector2(0, 30)));
        using var bench = new Bench(seed, line, Thing("Far", new CircleCollider(10), 300));
        string Names(IReadOnlyList<Collider> found) => string.Join(" ", found.Select(c => c.Object.Name));
        Assert.Equal("Seed", Names(Colliders.AllAt(new Vector2(5, 5))));
        Assert.Equal("Seed Line", Names(Colliders.InCircle(new Vector2(0, 20), 15)));
        Assert.Equal("Seed Line", Names(Colliders.InBox(new Vector2(0, 20), new Vector2(10, 30))));
        // This box spans 55 to 65 across. The seed ends at 10, but the line reaches to 100.
        Assert.Equal("Line", Names(Colliders.InBox(new Vector2(60, 20), new Vector2(10, 30))));
        seed.Active = false;
        Assert.Null(Colliders.At(new Vector2(5, 5)));
    }

    /// <summary>A hero who turns round takes his sword to the other side.</summary>
    [Theory]
    [InlineData(1, 30, true)]
    [InlineData(1, -30, false)]
    [InlineData(-1, -30, true)]
    [InlineData(-1, 30, false)]
    public void A_negative_scale_mirrors_every_shape(float side, float x, bool there)
    {
        var sword = new BoxCollider(new Vector2(30, 10), middle: new Vector2(30, 0));
        using var bench = new Bench(Thing("Sword", sword));
        // The blade covers 15 to 45 beside its object. With a scale of -1 the offset is mirrored
        // too, so it covers -45 to -15.
        sword.Object.Scale = new Vector2(side, 1);
        Assert.Equal(there, sword.Contains(new Vector2(x, 0)));
    }

    /// <summary>Some games stop a box exactly at another and still want to hear of it.</summary>
    [Fact]
    public void Shapes_touch_as_they_look()
    {
        var box = new BoxCollider(new Vector2(33.3f, 20));
        var wall = new BoxCollider(new Vector2(33.3f, 20));
        var leaning = new BoxCollider(new Vector2(100, 10));
        var ball = new CircleCollider(10);
        // Half of 33.3 on each side puts both edges at 16.75. These numbers have no exact float,
        // so the test needs touching to bear a little rounding, yet a gap of 0.1 must count as
        // apart.
        using var bench = new Bench(Thing("Box", box, 0.1f), Thing("Wall", wall, 33.4f), Thing("Leaning", leaning, 1000), Thing("Ball", ball));
        Assert.True(box.Touches(wall));
        wall.Object.X += 0.1f;
        Assert.False(box.Touches(wall));
        leaning.Object.Angle = 45;
        // At 45 degrees the box runs up to the right. (1030, 30) is about 42 along it, within its
        // half length of 50, while (1030, -30) is as far across it, well beyond 5 + 10.
        foreach (var (x, y, touches) in new[] { (1000f, 0f, true), (1030, 30, true), (1030, -30, false), (1000, 200, false) })
        {
            ball.Object.Position = new Vector2(x, y);
            Assert.Equal((x, y, touches), (x, y, ball.Touches(leaning)));
        }
    }

    sealed class Walker : Component
    {
        protected override void OnPhysicsStep() => Object.X += 6;
    }

    [Fact]
    public void What_walks_in_physics_steps_is_drawn_evenly_and_read_as_it_is()
    {
        var hero = new SceneObject("Hero") { new Walker() };
        using var bench = new Bench(hero);
        bench.Frames(10);
        float before = hero.DrawnPosition.X;
        for (int i = 0; i < 60; i++)
        {
            bench.Frames(1);
            Assert.Equal(5, hero.DrawnPosition.X - before, 0.1f);
            // Reading X gives the place after whole steps, a multiple of 6, even while the drawn
            // place lies between two steps.
            Assert.Equal(0, hero.X % 6);
            before = hero.DrawnPosition.X;
        }
        hero.X = 77;                                      // put somewhere by the game: seen there at once
        Assert.Equal(77, hero.DrawnPosition.X);
    }
}
