/*
 * Checks Controller2D, moving platforms, jumping and the camera in small levels of boxes. Level
 * makes a bench, sets the camera and adds the objects, which Kiro and Block have built with the
 * layers that the masks ask for. Two movers drive the hero: Runner does its own falling and
 * jumping, while Jumper calls the steps of PlatformerMovement. Both act once in a frame, so time
 * passes only through the bench. The expected places follow from the box sizes, since a position
 * is the middle of its box.
 */
using Engine.Physics;
using Kelmo.Tests.Engine;

namespace Kelmo.Tests.Kit;

public sealed class PlatformTests
{
    const int Hero = 1, Ground = 8;

    /// <summary>Falls, and runs where he is told to.</summary>
    sealed class Runner : Component, IContactListener
    {
        public Vector2 Velocity;
        public bool Jumps;
        public string Met = "";

        public Controller2D Mover => Get<Controller2D>();

        /// <summary>
        /// The names are strung together in the order of the touches, so a contact that began twice
        /// would show up as well.
        /// </summary>
        public void OnContactBegin(Collider other) => Met += other.Object.Name;

        protected override void OnFrame()
        {
            // Uses the collisions of the last move, and comes before the jump, which it would
            // otherwise wipe out. The pull is added afterwards even on the ground, so that the
            // next move presses down and feels the ground again.
            if (Mover.m_collisions.m_below || Mover.m_collisions.m_above) Velocity.Y = 0;
            if (Jumps) Velocity.Y = 15;
            Jumps = false;
            Velocity.Y -= 50 * Time.Delta;
            Mover.Move(Velocity * Time.Delta);
        }
    }

    static SceneObject Kiro(Runner runner, float x, float y) => new("Kiro", at: (x, y), layer: Hero)
    {
        new BoxCollider(new Vector2(0.8f, 1.6f)), new Controller2D { m_layerMask = LayerMask.Of(Ground) }, runner,
    };

    static SceneObject Block(string name, float x, float y, float width, float height) => new(name, at: (x, y), layer: Ground) { new BoxCollider(new Vector2(width, height)) };

    static Bench Level(params SceneObject[] objects)
    {
        var bench = new Bench();
        Camera.HalfHeight = 5;
        Scenes.Active.Add(objects);
        // One frame runs before the level is handed over, so the components have begun before a
        // test changes them.
        bench.Frames(1);
        return bench;
    }

    /// <summary>Far to the right numbers are coarse, and the hero must still feel the wall that he is flush with.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(700.3f)]
    public void A_hero_lands_on_the_ground_and_stops_flush_at_a_wall_and_both_are_felt(float x)
    {
        var runner = new Runner();
        using Bench bench = Level(Kiro(runner, x, 2), Block("Ground", x, -1, 40, 1), Block("Wall", x + 5, 2, 1, 6));
        bench.Seconds(1);
        // The ground's middle is at -1 and its top at -0.5; half of the hero's height of 1.6 puts
        // him at 0.3.
        Assert.Equal(-0.5f + 0.8f, runner.Object.Y, 0.001f);
        Assert.True(runner.Mover.m_collisions.m_below);
        runner.Velocity.X = 8;
        bench.Seconds(1);
        // The wall's near side is at x + 4.5, and he stops half his width before it.
        Assert.Equal(x + 4.5f - 0.4f, runner.Object.X, 0.001f);
        Assert.True(runner.Mover.m_collisions is { m_right: true, m_left: false });
        Assert.Equal("GroundWall", runner.Met);
        runner.Jumps = true;
        // After a jump he must come free, and not be held to the ground that he just touched.
        bench.Frames(3);
        Assert.False(runner.Mover.m_collisions.m_below);
    }

    /// <summary>One finger can't hold an arrow and jump; with keys one can at any moment.</summary>
    [Fact]
    public void A_finger_leads_up_to_an_edge_and_a_key_over_it_but_nobody_twice_into_the_same_water()
    {
        var runner = new Runner { Velocity = new(5, 0) };
        using Bench bench = Level(Kiro(runner, 0, 1.3f), Block("Ground", 0, 0, 10, 1));
        bench.World.Input.PointerDown(default);
        bench.Seconds(2);
        // The ground ends at 5. A finger that is down lets him run up to there, but not over,
        // though his speed stays at 5.
        Assert.InRange(runner.Object.X, 4, 5);
        bench.World.Input.KeyDown(Key.Right);
        bench.Seconds(0.5f);
        Assert.True(runner.Object.Y < 0);
        // The test never lets the key go, and still he must stop at the edge this time: being
        // brought back ends the leave to run over it.
        runner.Mover.BringBack(new(0, 1.3f));
        bench.Seconds(2);
        Assert.InRange(runner.Object.X, 4, 5);
    }

    [Theory]
    [InlineData(4, 0)]                                                // aside
    [InlineData(0, 4)]                                                // a lift
    public void A_platform_carries_its_rider_there_and_back(float x, float y)
    {
        var runner = new Runner();
        SceneObject platform = Block("Platform", 0, 0, 3, 0.5f);
        platform.Add(new PlatformerController { m_passengerMask = LayerMask.Of(Hero), m_speed = 2, m_localWaypoints = [new(0, 0), new(x, y)] });
        using Bench bench = Level(platform, Kiro(runner, 0.3f, 1.05f));
        // At speed 2 the platform needs two seconds for the 4 units to its second waypoint.
        bench.Seconds(2);
        Vector2 apart = runner.Object.Position - platform.Position;
        Assert.Equal(new Vector2(x, y), Vector2.Round(platform.Position));
        // He started 0.3 beside the middle and 1.05 above it, which is half the platform's height
        // and half his own. Both must be kept on the way, whether he is carried aside or lifted.
        Assert.Equal(0.3f, apart.X, 0.05f);
        Assert.Equal(0.25f + 0.8f, apart.Y, 0.05f);
        bench.Seconds(1.5f);
        apart = runner.Object.Position - platform.Position;
        Assert.Equal((0.3f, 1.05f), (MathF.Round(apart.X, 1), MathF.Round(apart.Y, 2)));
        // After 1.5 seconds of the way back it has covered about 3 of 4 units, so it must have
        // turned round and be near its start.
        Assert.True(platform.Position.Length() < 2);
    }

    /// <summary>Runs and jumps as the page about the kit shows it.</summary>
    sealed class Jumper : PlatformerMovement
    {
        public float Highest;

        protected override void OnFrame()
        {
            StopFalling();
            // The ground gives a new jump only in a frame without one. Otherwise the collisions of
            // the last move, which still say ground, would hand it back at once and allow a second
            // jump in the air.
            if (!JumpIfAsked() && m_controller.m_collisions.m_below) m_grounded = true;
            Advance();
            Highest = MathF.Max(Highest, Object.Y);
        }
    }

    /// <summary>Whoever runs over an edge can still jump, once: small fingers are often a little late.</summary>
    [Fact]
    public void A_jump_is_as_high_as_told_and_there_is_one_for_each_time_on_the_ground()
    {
        var jumper = new Jumper { m_jumpHeight = 3 };
        using Bench bench = Level(
            new SceneObject("Kiro", at: (0, 1), layer: Hero) { new BoxCollider(new Vector2(1, 1)), new Controller2D { m_layerMask = LayerMask.Of(Ground) }, jumper },
            Block("Ground", 0, 0, 10, 1));
        bench.Frames(5);
        jumper.JumpMovement(false);
        bench.Seconds(0.3f);
        jumper.JumpMovement(false);                                   // in the air: nothing
        bench.Seconds(1);
        // He stands at 1, so a jump of 3 must peak near 4; the press in the air would have taken
        // him higher.
        Assert.Equal(1 + 3, jumper.Highest, 0.3f);
        Assert.Equal(1, jumper.Object.Y, 0.01f);
        bench.World.Input.KeyDown(Key.Right);                         // a finger alone would stop him at the edge
        jumper.m_input.X = 1;
        while (jumper.Object.X < 5.8f) bench.Frames(1);
        Assert.True(jumper.m_velocity.Y < 0);
        jumper.JumpMovement(false);
        bench.Frames(2);
        Assert.True(jumper.m_velocity.Y > 0);
        jumper.JumpMovement(false);
        // The late jump was the only one left, so the second press is lost and he is falling again
        // after half a second.
        bench.Seconds(0.5f);
        Assert.True(jumper.m_velocity.Y < 0);
    }

    [Fact]
    public void The_camera_rests_while_the_hero_moves_about_and_looks_ahead_while_he_walks_on()
    {
        float steered = 0;
        var box = new BoxCollider(new Vector2(0.8f, 1.6f));
        var hero = new SceneObject("Kiro") { box };
        using Bench bench = Level(hero, new SceneObject("Camera")
        {
            new CameraFollow { m_target = box, m_inputs = () => steered, m_focusArea = new Vector2(4, 3), m_rightLimit = 20 },
        });
        Vector2 rest = Camera.Position;
        void Walk(float way)
        {
            // The camera learns the direction from m_inputs and not from the hero's way, so it is
            // set here along with the movement.
            steered = MathF.Sign(way);
            for (int i = 0; i < 60; i++)
            {
                hero.X += way / 60;
                bench.Frames(1);
            }
        }
        // His half width of 0.4 puts his sides at 1.9 and then, after the way back to -1.5, at
        // -1.9. Both are inside the focus area, which reaches 2 to either side.
        Walk(1.5f);
        Walk(-3);
        Assert.Equal(rest, Camera.Position);
        Walk(8);
        // His right side pushes the area along, so its middle is 2 behind that side, and the
        // camera looks 4 further ahead: 6.5 + 0.4 - 2 + 4 = 8.9.
        Assert.Equal(hero.X + 0.4f - 2 + 4, Camera.Position.X, 0.3f);
        Walk(20);
        // The same sum would now give 28.9, but m_rightLimit holds the camera at 20.
        Assert.Equal(20, Camera.Position.X);
    }
}
