namespace Brotevo;

// What is dangerous costs a few steps back, never the level, and nothing who stands: a small child waits there until a hand shows the way on.
static partial class Mechanics
{
    static readonly Picture
        stone = Pen.Draw(pen => pen.At(0, 0, 0.62f, () => Things.RoundStone(pen))),
        arm = Pen.Draw(pen => pen.Fill(Shape.Box(-6, -210, 12, 210, 5), Heather, 2));

    /// <summary>The post on which the ball hangs.</summary>
    static Picture Crane(int high) => Pen.Draw(pen =>
    {
        float top = -high * LevelScene.PerPlace;
        pen.Piece(() =>
        {
            pen.Fill(Shape.Round(6, -11, top, 11, top, 16, 0, -16, 0), Straw, 5);
            for (float y = top + 60; y < -30; y += 70) pen.Stroke(Shape.Curve(-13, y, 0, y + 8, 13, y), Clay, 9);
            pen.Fill(Shape.Oval(0, top, 20, 20), Clay, 5);
        });
    });

    /// <summary>Walks up and down as long as Kiro is near, and roars when he comes too close.</summary>
    static SceneObject Lion(Spot spot)
    {
        var way = new Oscilate { Horizontal = 2.5f, Frequency = 0.9f, Enabled = false };
        var mood = new Animator { { "Walk", new Motion(0.3f, (_, _) => { }) }, { "Iddle", new Motion(0.3f, (_, _) => { }) } };
        var leap = new Animator { { "Attack", new Motion(0.4f, (it, t) => it.Y = 0.5f * MathF.Sin(t * MathF.PI)) } };
        return new SceneObject("Lion's place", spot.Foot)
        {
            new SceneObject("Near", at: (0, 2), layer: Layers.Still)
            {
                new BoxCollider(new Vector2(14, 6)), new LionBehavior { m_anim = mood, m_oscilate = way }, mood,
            },
            new SceneObject("Lion", order: -1)
            {
                way,
                new SceneObject("Body", layer: Layers.Still)
                {
                    new BoxCollider(new Vector2(1.4f, 1.4f), new Vector2(0, 0.7f)),
                    leap,
                    new EnemyAttackAnimation { enemyAttackSound = roar },
                    new SceneObject("Look", scale: Pixel) { new AnimalView(Animals.Lion) },
                },
            },
        };
    }

    /// <summary>A stone drops out of its place every few seconds, rolls to the left and breaks on Kiro. Who runs into it is stopped.</summary>
    static SceneObject RollingStones(Spot spot) => new("Rolling stones", spot.Foot)
    {
        new SpawnManagerController
        {
            m_spawnPosition = new SceneObject("Place", spot.Middle), m_spawnTimer = 3,
            Thing = new Template(() => new SceneObject("Stone", layer: Layers.Still)
            {
                new CircleCollider(0.45f), new Fireball { m_speed = 5, m_impactForce = -6 }, new BreaksOnKiro { Dust = dust }, new SceneObject("Look", scale: Pixel) { new Image(stone) },
            }),
        },
    };

    /// <summary>Turns around the place five above its sign. Who is hit begins a little earlier again.</summary>
    static SceneObject WreckingBall(Spot spot)
    {
        const float Length = 3;
        SceneObject pivot = new("End", at: (0, Length)), back = new("Back", at: (spot.X - 5.5f, spot.Map.Floor(spot.X - 6, spot.Y + 4)));
        var ball = new SceneObject("Ball", layer: Layers.Still)
        {
            new CircleCollider(0.7f),
            new ObstacleRestarter { RestartPoint = back, Smoke = dust, CrashSound = crash },
            new SceneObject("Look", scale: Pixel * 1.5f) { new Image(stone) },
        };
        int ground = spot.Map.Floor(spot.X, spot.Y + 4);
        return new SceneObject("Wrecking ball")
        {
            back,
            new Prop(Crane(spot.Y + 5 - ground), at: (spot.X + 0.5f, ground), scale: Pixel, name: "Crane", order: -3),
            new SceneObject("Arm", spot.Foot + new Vector2(0, 5))
            {
                new WreckingBallMovement { m_pivot = pivot, m_ball = ball }, pivot, new SceneObject("Look", scale: Pixel, order: -1) { new Image(arm) },
            },
            ball,
        };
    }
}
