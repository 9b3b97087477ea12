namespace Kelmo.Games.DaviEGolias;

/// <summary>The last level: Goliath comes up the valley, and one ring looks for him.</summary>
static class GoliathScenery
{
    /// <summary>His way from far off to David: the feet, from the middle of the screen.</summary>
    static readonly (float X, float Y)[] way = [(-150, -124), (130, -134), (-120, -146), (110, -160), (-90, -176), (70, -194), (-40, -214), (0, -236)];

    /// <summary>Of his body, when he stands before David.</summary>
    const float Size = 2.4f;

    public static SceneObject Build()
    {
        var shots = new SceneObject("Shots");
        SceneObject left = new("Left end", at: (-500, -92)), right = new("Right end", at: (500, -92));
        SceneObject endLeft = new("Left goal", at: (-90, 70)), endRight = new("Right goal", at: (90, 70));
        SceneObject[] points = [.. way.Select(at => new SceneObject("Point", at: at))];
        var ring = new DG1_ReticleGolias
        {
            leftReticle = left, rightReticle = right, endLeftReticle = endLeft, endRightReticle = endRight,
            bullet = Thrower.Stone, bulletParent = shots, rightSound = Sounds.Effect("bell"), wrongSound = Sounds.Effect("stone-drop"),
        };
        return new SceneObject("Level")
        {
            new Prop(Pictures.Valley, name: "Land"),
            new SceneObject("Birds", at: (-560, 40))
            {
                new DG1_ScenarioSpawner { objects = [new(() => new SceneObject("Bird") { new AnimalView(Animals.Dove) })], endPos1 = new(-260, 190), endPos2 = new(60, 80), time_ = 4 },
            },
            points, left, right, endLeft, endRight,
            Goliath(points),
            Thrower.David(-345, () => ring.IsRightOver),
            shots,
            new Foreground(Front.Rock, Corner.Left, Daylight.Dawn, size: 0.8f),
            new SceneObject("Reticle", at: (0, -92))
            {
                ring,
                new CircleCollider(24),
                new Shining(() => ring.IsRightOver) { dull = JarScenery.LeftRing, shining = JarScenery.LeftRingShining },
                new Image(JarScenery.LeftRing),
            },
            Thrower.FireButton("Reticle", Place.BottomRight(124, 124), Coral, Key.Space, ring.FireBullet, JarScenery.LeftRing),
        };
    }

    static SceneObject Goliath(SceneObject[] points)
    {
        var body = new FigureView(Cast.Goliath, Gesture.WalkDown) { Also = [Gesture.Stagger, Gesture.Sit, Gesture.Sleep] };
        SceneObject stars = new("Stars", at: (0, 215), active: false) { new Prop(Pictures.Dizzy, at: (-50, 0)), new Prop(Pictures.Dizzy, at: (0, 22)), new Prop(Pictures.Dizzy, at: (50, 0)) };
        SceneObject spear = new Prop(Pictures.Spear, at: (66, 100), name: "Spear", active: false);
        var fall = new Fall(body, stars, spear, Size);
        var anim = new Animator { { "Dead", fall.Motion } };
        return new SceneObject("Goliath", at: (0, -122))
        {
            new DG1_GoliasController { points = [.. points], anim = anim, steps = Sounds.Effect("drum") },
            new Prop(Pictures.GiantsShadow, name: "Shadow", flip: true),
            new SceneObject("Reach", at: (0, 270)) { new BoxCollider(new Vector2(330, 540)) },
            new SceneObject("Helmet", at: (0, 480)),
            new SceneObject("Body", scale: Size) { body, anim, stars, spear },
        };
    }
}
