using Dravon.Mechanics.TopDown;
using Dravon.Mekto;
using Dravon.Mekto.Mechanics;
using Kelmo.TopDown;
using global::Engine.Physics;

namespace Kelmo.Tests.Kit;

public sealed class TopDownTests
{
    [Fact]
    public void A_fox_walks_along_its_way_until_it_falls_into_the_water()
    {
        var drowned = new List<SceneObject>();
        var way = new SplineContainer(new Spline([default, new(100, 0), new(100, -400)], straight: true));
        var walk = new AIActionMoveSpline { spline = way };
        var brain = new AIBrain();
        brain.AddState("Walk", walk);
        brain.AddState("Rest");
        var looks = new CharacterOrientation2D();
        var swapper = new TopDownDirectionalSwapper { characterOrientationScript = looks, directionStates = [new("Side", FacingDirections.East), new("Front", FacingDirections.South)] };
        var animator = new Animator { { "Side", new SceneObject("Side") }, { "Front", new SceneObject("Front") } };
        var fox = new SceneObject("Fox", layer: 3) { new Character(), new CharacterMovement { WalkSpeed = 100 }, looks, new Health(), new CircleCollider(5), walk, brain, animator, swapper };
        using var bench = new Engine.Bench(
            new SceneObject("Way") { way }, fox,
            new SceneObject("Pond", at: (100, -300)) { new CircleCollider(50), new KillZoneEvents { TargetLayerMask = LayerMask.Of(3), onKill = drowned.Add } });

        bench.Seconds(2);
        Assert.InRange(Vector2.Distance(new(100, -100), fox.WorldPosition), 0, 15);
        Assert.Equal("Front", swapper.currentState?.name);
        walk.SavePercentage();
        brain.TransitionToState("Rest");
        bench.Seconds(1);
        brain.TransitionToState("Walk");                              // goes on where it was
        bench.Seconds(3);
        Assert.Equal([fox], drowned);
        Assert.Empty(bench.World.Log.Errors);
        Vector2 end = fox.WorldPosition;
        bench.Seconds(1);
        Assert.InRange(Vector2.Distance(end, fox.WorldPosition), 0, 1);
    }

    [Fact]
    public void A_present_is_put_into_the_hero_s_hand()
    {
        var bag = new CharacterInventory();
        var talk = new DialogueSceneActions();
        using var bench = new Engine.Bench(new SceneObject("Hero") { bag }, new SceneObject("Talk") { talk });
        talk.SetInventoryItemRegistry(new InventoryItem("staff"));
        talk.AddItemToPlayer(2);
        Assert.Equal((2, "staff"), (bag.MainInventory.Values.Single(), bag.CurrentWeapon));
    }
}
