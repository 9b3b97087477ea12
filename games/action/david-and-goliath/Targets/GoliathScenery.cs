/*
 * Puts together the level in which Goliath walks up the valley and a single ring is aimed at him.
 * Build works out his path and the ring's end places from the same few constants, then shares one
 * DG1_ReticleGolias among the button, the ring, David and the giant, so that all of them react to
 * the same IsRightOver. The private Goliath method nests his drawn body inside the object that
 * walks and grows, and Gapes chooses his face on each frame until he is hit.
 */
namespace Kelmo.Games.DaviEGolias;

/// <summary>The last level: Goliath comes up the valley, and one ring looks for him.</summary>
static class GoliathScenery
{
    /// <summary>His way from far off to David, from side to side; the feet, from the middle of the screen.</summary>
    static readonly float[] aside = [-150, 130, -120, 110, -90, 70, -40, 0];

    const float Far = -136, Near = -306;

    /// <summary>Of his body, when he stands before David, and how high his face is then.</summary>
    const float Size = 2.5f, Face = 440;

    /// <summary>The ring grows with him, and flies as high as his face.</summary>
    const float RingSize = 2.2f;

    public static SceneObject Build()
    {
        var shots = new SceneObject("Shots");
        // His face is 440 above his feet at full scale, and proportionally lower when he is small:
        // -136 + 440 * 0.3 = -4 at the start, -306 + 440 = 134 at the end.
        float first = Far + Face * DG1_GoliasController.FarAway, last = Near + Face;
        SceneObject left = new("Left end", at: (-440, first)), right = new("Right end", at: (440, first));
        SceneObject endLeft = new("Left goal", at: (-90, last)), endRight = new("Right goal", at: (90, last));
        // Counting from i + 1 makes the first point already a step nearer, at y = -157.25, and the
        // eighth exactly Near. The controller spends 3.75 seconds on each, so the number of
        // entries in aside sets the length of the level: 8 * 3.75 = 30 seconds.
        SceneObject[] points = [.. aside.Select((x, i) => new SceneObject("Point", at: (x, float.Lerp(Far, Near, (i + 1f) / aside.Length))))];
        var ring = new DG1_ReticleGolias
        {
            leftReticle = left, rightReticle = right, endLeftReticle = endLeft, endRightReticle = endRight,
            bullet = Thrower.Stone, bulletParent = shots, rightSound = Sounds.Effect("bell"), wrongSound = Sounds.Effect("stone-drop"),
            size = RingSize,
        };
        SceneObject button = Thrower.FireButton("Reticle", Place.BottomRight(136, 136), Aim.Round, Key.Space, ring.FireBullet, () => ring.IsRightOver);
        // Fall looks for the names "Goliath", "Birds" and "Land" to leave them still when the
        // ground shakes; under another name they would hop too.
        return new SceneObject("Level")
        {
            new Prop(Pictures.Valley, name: "Land"),
            new SceneObject("Birds", at: (-560, 40))
            {
                new DG1_ScenarioSpawner
                {
                    objects = [new(() => new SceneObject("Bird") { new AnimalView(Animals.Dove) })], endPos1 = new(-260, 190), endPos2 = new(60, 80), time_ = 4,
                },
            },
            points, left, right, endLeft, endRight,
            new SceneObject("Sheep", at: (-560, -190), scale: 1.1f) { new LivingView(Animals.Sheep), new Sway(1.2f) },
            Goliath(points, () => ring.IsRightOver),
            Thrower.David(-345, () => ring.IsRightOver),
            new SceneObject("Lamb", at: (-190, -348), scale: 1.1f) { new LivingView(Animals.Lamb), new Sway(1.2f) },
            shots,
            Thrower.Ring("Reticle", right.Position, RingSize * DG1_GoliasController.FarAway, ring, reach: 20, Aim.Round, () => ring.IsRightOver),
            button, Thrower.Help(() => ring.IsFar, (button, () => ring.IsRightOver)),
        };
    }

    static SceneObject Goliath(SceneObject[] points, Func<bool> isAimedAt)
    {
        var body = new FigureView(Cast.Goliath, Gesture.WalkDown) { Also = [Gapes.Surprised, Gesture.Stagger, Gesture.Sit, Gesture.Sleep] };
        SceneObject stars = new("Stars", at: (0, 215), active: false)
        {
            new Prop(Pictures.Dizzy, at: (-50, 0)), new Prop(Pictures.Dizzy, at: (0, 22)), new Prop(Pictures.Dizzy, at: (50, 0)),
        };
        SceneObject spear = new Prop(Pictures.Spear, at: (66, 100), name: "Spear", active: false);
        // Fall moves these very objects, so the same body, stars and spear must also go into
        // "Body" below.
        var fall = new Fall(body, stars, spear, Size);
        var anim = new Animator { { "Dead", fall.Motion } };
        // The controller scales this outer object from 0.3 to 1 while "Body" stays at 2.5 within
        // it, so he is drawn at 0.75 to 2.5. Far is also where he staggers back to, since the
        // controller remembers his first position.
        return new SceneObject("Goliath", at: (0, Far))
        {
            new DG1_GoliasController { points = [.. points], anim = anim, steps = Sounds.Effect("drum") },
            new Prop(Pictures.GiantsShadow, name: "Shadow", flip: true),
            new SceneObject("Reach", at: (0, 270)) { new BoxCollider(new Vector2(330, 540)) },
            new SceneObject("Helmet", at: (0, 480)),
            new SceneObject("Body", scale: Size) { body, new Gapes(body, isAimedAt), anim, stars, spear },
        };
    }
}

/// <summary>He comes along grimly, and gapes while the ring is right over him.</summary>
sealed class Gapes(FigureView body, Func<bool> isAimedAt) : Component
{
    public static readonly Gesture Surprised = Gesture.WalkDown with { Mood = Mood.Surprised };

    protected override void OnFrame()
    {
        // Stops once he is hit; otherwise it would overwrite the stagger, sit and sleep gestures
        // that Fall sets.
        if (DG1_GoliasController.instance.isAlive) body.Do(isAimedAt() ? Surprised : Gesture.WalkDown);
    }
}
