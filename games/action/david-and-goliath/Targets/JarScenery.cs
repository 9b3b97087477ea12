namespace Kelmo.Games.DaviEGolias;

/// <summary>A level with jars: three walls on a hillside, a ring with its button, or one for each side, and David with his sling.</summary>
static class JarScenery
{
    public static readonly Picture
        LeftRing = Pictures.Ring(Coral, isRound: true, shines: false), LeftRingShining = Pictures.Ring(Coral, isRound: true, shines: true),
        RightRing = Pictures.Ring(Plum, isRound: false, shines: false), RightRingShining = Pictures.Ring(Plum, isRound: false, shines: true);

    /// <summary>Height of each wall's upper edge, and the size of all that belongs to it.</summary>
    static readonly (float Y, float Size)[] walls = [(122, 0.84f), (-4, 0.96f), (-138, 1.1f)];

    public static SceneObject Build(Picture scenery, JarLevel level, bool hasTwoRings, params SceneObject[] bystanders)
    {
        SceneObject[][] rows = [.. level.Rows.Select((row, wall) => row.Select(x => Jar(x, walls[wall], level.Shown)).ToArray())];
        List<SceneObject> jars = [.. rows.SelectMany(row => row)];
        var shots = new SceneObject("Shots");
        DG1_ReticleBehaviour Ring(Func<SceneObject, bool> isFor) => new()
        {
            targets = [.. jars.Where(isFor)], speed = level.Glide, bullet = Thrower.Stone, bulletParent = shots,
            rightSound = Sounds.Effect("crash"), wrongSound = Sounds.Effect("stone-drop"),
        };
        DG1_ReticleBehaviour[] rings = hasTwoRings ? [Ring(jar => jar.X < 0), Ring(jar => jar.X > 0)] : [Ring(_ => true)];
        return new SceneObject("Level")
        {
            new Prop(scenery),
            new DG1_TargetController
            {
                targets = jars, normalTarget = Pictures.Jar, blueTarget = Pictures.WaterJar, targetSound = Sounds.Effect("pop"),
                timeActiveTarget = level.Shown, timeEachSpawn = level.Every,
            },
            rows.SelectMany(Terrace),
            bystanders,
            Thrower.David(0, () => rings.Any(ring => ring.IsRightOver)),
            shots,
            hasTwoRings
                ?
                [
                    Reticle("Reticle1", -200, rings[0], LeftRing, LeftRingShining), Reticle("Reticle2", 200, rings[1], RightRing, RightRingShining),
                    Thrower.FireButton("Reticle1", Place.BottomLeft(112, 112), Coral, Key.Left, rings[0].FireBullet, LeftRing),
                    Thrower.FireButton("Reticle2", Place.BottomRight(112, 112), Plum, Key.Right, rings[1].FireBullet, RightRing),
                ]
                : new[]
                {
                    Reticle("Reticle", 0, rings[0], LeftRing, LeftRingShining),
                    Thrower.FireButton("Reticle", Place.BottomRight(124, 124), Coral, Key.Space, rings[0].FireBullet, LeftRing),
                    Thrower.Hand(() => rings[0].IsRightOver),
                },
        };
    }

    /// <summary>Jars that are going down are cut off by the wall's edge, since they are higher than it.</summary>
    static SceneObject[] Terrace(SceneObject[] jars, int wall) =>
    [
        new("Row") { new Clip(Shape.Box(-700, -walls[wall].Y - 400, 1400, 420, 0)), jars },
        new Prop(Pictures.Wall, at: (0, walls[wall].Y), scale: walls[wall].Size, name: "Wall"),
    ];

    static SceneObject Jar(float x, (float Y, float Size) wall, float seconds) => new("Target", at: (x, wall.Y + 58 * wall.Size), scale: wall.Size, active: false)
    {
        new SceneObject("Reach") { new CircleCollider(74), new DG1_TargetInfos() },
        new SceneObject("Jar") { new Image(Pictures.Jar), new Peep(seconds, depth: 132) },
    };

    static SceneObject Reticle(string name, float x, DG1_ReticleBehaviour ring, Picture dull, Picture shining) => new(name, at: (x, 60))
    {
        ring,
        new CircleCollider(34),
        new Shining(() => ring.IsRightOver) { dull = dull, shining = shining },
        new Image(dull),
    };
}
