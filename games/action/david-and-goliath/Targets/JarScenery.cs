/*
 * Puts together a level with jars from a JarLevel: rows of hidden jars behind walls, a controller
 * that shows them, and one or two rings with their buttons. Each ring gets the jars it may glide
 * to, while the controller draws from all of them. A ring's IsRightOver is passed to its button
 * and its look, so both turn gold together, and David is told when any ring is right. Jars start
 * inactive and rise only when the controller activates them.
 */
namespace Kelmo.Games.DaviEGolias;

/// <summary>A level with jars: two walls on a hillside, a ring with its button, or one for each side, and David with his sling.</summary>
static class JarScenery
{
    /// <summary>Height of each wall's upper edge.</summary>
    static readonly float[] walls = [66, -146];

    /// <summary>Of jars and rings.</summary>
    const float Size = 1.4f;

    public static SceneObject Build(Picture scenery, JarLevel level, bool hasTwoRings, params SceneObject[] bystanders)
    {
        // The row's index picks its wall height, so a level can have at most as many rows as walls
        // has entries.
        SceneObject[][] rows = [.. level.Rows.Select((row, wall) => row.Select(x => Jar(x, walls[wall], level.Shown)).ToArray())];
        List<SceneObject> jars = [.. rows.SelectMany(row => row)];
        var shots = new SceneObject("Shots");
        // All rings put their stones under the one "Shots" object; isFor decides which jars a ring
        // glides to.
        DG1_ReticleBehaviour Gliding(Func<SceneObject, bool> isFor) => new()
        {
            targets = [.. jars.Where(isFor)], speed = level.Glide, bullet = Thrower.Stone, bulletParent = shots,
            rightSound = Sounds.Effect("crash"), wrongSound = Sounds.Effect("stone-drop"),
        };
        // With two rings the jars are split by side. A jar at exactly x = 0 would belong to
        // neither, though the controller could still show it. A ring never glides to the same jar
        // twice running, so each side needs at least two.
        DG1_ReticleBehaviour[] rings = hasTwoRings ? [Gliding(jar => jar.X < 0), Gliding(jar => jar.X > 0)] : [Gliding(_ => true)];
        SceneObject[] buttons = hasTwoRings
            ?
            [
                Button("Reticle1", Place.BottomLeft(136, 136), rings[0], Aim.Round, Key.Left),
                Button("Reticle2", Place.BottomRight(136, 136), rings[1], Aim.Square, Key.Right),
            ]
            : [Button("Reticle", Place.BottomRight(136, 136), rings[0], Aim.Round, Key.Space)];
        SceneObject[] aims = hasTwoRings ? [.. Ring("Reticle1", -200, rings[0], Aim.Round), .. Ring("Reticle2", 200, rings[1], Aim.Square)] : Ring("Reticle", 0, rings[0], Aim.Round);
        return new SceneObject("Level")
        {
            new Prop(scenery),
            new DG1_TargetController
            {
                targets = jars, normalTarget = Pictures.Jar, blueTarget = Pictures.WaterJar, targetSound = Sounds.Effect("pop"),
                timeActiveTarget = level.Shown, timeEachSpawn = MathF.Max(0.2f, level.Every),
            },
            rows.SelectMany(Terrace),
            bystanders,
            Thrower.David(hasTwoRings ? 0 : -330, () => rings.Any(ring => ring.IsRightOver)),
            shots,
            aims, buttons, Thrower.Help(() => true, [.. buttons.Zip(rings, (button, ring) => (button, (Func<bool>)(() => ring.IsRightOver)))]),
        };
    }

    /// <summary>Jars that are going down are cut off by the wall's edge, since they are higher than it.</summary>
    static SceneObject[] Terrace(SceneObject[] jars, int wall) =>
    [
        new("Row") { new Clip(Shape.Box(-700, -walls[wall] - 400, 1400, 420, 0)), jars },
        new Prop(Pictures.Wall, at: (0, walls[wall]), scale: 1.16f, name: "Wall"),
    ];

    /// <summary>
    /// Seconds is the same level.Shown that the controller waits before hiding the jar. Peep starts
    /// down 0.7 seconds before that, so the jar is just out of sight when it is switched off.
    /// </summary>
    static SceneObject Jar(float x, float wall, float seconds)
    {
        SceneObject look = new("Jar") { new Image(Pictures.Jar) { Touchable = true }, new Peep(seconds, depth: 132) };
        look.Add(new Press(() => look.ShakeAngle(8, 0.4f)));               // only a stone breaks it
        // Keep this nesting: a ring touches "Reach" and takes its parent as the jar, then searches
        // that parent for DG1_TargetInfos and Peep. The height is the wall's edge plus 58 * 1.4 =
        // 81.2, so 147.2 for the upper wall.
        return new("Target", at: (x, wall + 58 * Size), scale: Size, active: false)
        {
            new SceneObject("Reach") { new CircleCollider(60), new DG1_TargetInfos() }, look,
        };
    }

    static SceneObject[] Ring(string name, float x, DG1_ReticleBehaviour ring, Aim aim) =>
        Thrower.Ring(name, new Vector2(x, 60), Size, ring, reach: 20, aim, () => ring.IsRightOver);

    static SceneObject Button(string reticle, Place at, DG1_ReticleBehaviour ring, Aim aim, Key key) =>
        Thrower.FireButton(reticle, at, aim, key, ring.FireBullet, () => ring.IsRightOver);
}
