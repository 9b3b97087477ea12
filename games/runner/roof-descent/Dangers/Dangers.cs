/*
 * Turns one obstacle of the house into a scene object with its picture, collider and behaviour.
 * Build chooses the builder by kind; bird and plank go through OnPerch, which puts a perch under
 * them, while bag and press stand within the mat's way. Groups that hold a flyer or a bag have no
 * place of their own, so the positions inside them are those of the house, which the behaviours
 * compare with the mat's. Side and Across turn IsLeft into a sign and a direction, and Scaled
 * mirrors the art for the right side.
 */
namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>Builds what is in the way of the mat. Where it stands says <c>house.txt</c>.</summary>
static class Dangers
{
    /// <summary>
    /// Distances from the middle line, in units of the house. The perch at 7.1 is beyond the mat's
    /// Reach of 4.6; bag and press are within it.
    /// </summary>
    const float Perch = 7.1f, BagAt = 3.2f, PressAt = 2.2f, RopeLength = 2.5f, Open = 1.9f;

    static readonly Template splinters = Bursts.Of(14, 420, House.Pixel, Pictures.Splinter, Bursts.Star);

    static readonly AudioClip raven = Sounds.Effect("raven"), rocket = Sounds.Effect("whoosh");

    public static SceneObject Build(Obstacle it) => it.Kind switch
    {
        "bird" => Bird(it),
        "plank" => Plank(it),
        "bag" => Bag(it),
        "press" => Press(it),
        _ => throw new FormatException($"house.txt knows no {it.Kind}"),
    };

    static float Side(Obstacle it) => it.IsLeft ? -1 : 1;

    static Flyer.MoveDirection Across(Obstacle it) => it.IsLeft ? Flyer.MoveDirection.Right : Flyer.MoveDirection.Left;

    static SceneObject Bird(Obstacle it)
    {
        var touch = new CircleCollider(0.45f, new Vector2(0, 0.5f)) { IsSolid = false };
        return OnPerch(it, new SceneObject("Bird", at: (Side(it) * Perch, it.Y), layer: House.Dangers)
        {
            // Behaviour and object share one collider: the bird switches it off at a hit and from
            // then on counts as harmless. From 7.1 at speed 3 it takes about 2.4 seconds to the
            // middle.
            touch, new JCP2_RageBirdBehaviour { m_collider = touch, m_direction = Across(it), m_speed = 3, SetsOffAt = 3.5f, Cry = raven },
            new SceneObject("Look", scale: House.Pixel * 1.6f) { new AnimalView(Pictures.AngryBird) { FacesLeft = !it.IsLeft } },
        });
    }

    static SceneObject Plank(Obstacle it)
    {
        // The flame shows this wallpaper and the behaviour moves its Offset, so both must get the
        // same object.
        var fire = new Wallpaper(Pictures.Fire, 80, 60);
        // A neighbour of the plank, not its child, so he stays on the perch when the plank flies
        // off.
        SceneObject grumo = new("Grumo", at: (Side(it) * (Perch + 0.2f), it.Y - 0.35f), scale: House.Pixel * 0.8f)
        {
            new AnimalView(Animals.Grumo) { FacesLeft = !it.IsLeft },
        };
        return OnPerch(it, grumo, new SceneObject("Plank", at: (Side(it) * (Perch + 0.5f), it.Y), layer: House.Dangers)
        {
            new BoxCollider(new Vector2(2.2f, 0.5f)) { IsSolid = false },
            new JCP2_RocketPlankBehaviour
            {
                m_direction = Across(it), m_speed = 4.2f, SetsOffAt = 2.8f, m_particlesTemplate = splinters, m_material = fire, Cry = rocket,
            },
            new SceneObject("Look")
            {
                Scaled(it.IsLeft, new Prop(Pictures.RocketPlank), new SceneObject("Fire", at: (-126, 0)) { new Clip(Pictures.Flame), fire }),
            },
        });
    }

    static SceneObject Bag(Obstacle it)
    {
        float x = Side(it) * BagAt, lean = 14;
        // With the pivot at 90 degrees, (-2.5, 0) points straight down, which brings the bag to
        // it.Y.
        var bag = new SceneObject("Bag", at: (-RopeLength, 0), layer: House.Dangers)
        {
            new CircleCollider(0.62f, new Vector2(0, -0.55f)) { IsSolid = false },
            new SceneObject("Look", scale: 1.35f * House.Pixel) { new Image(Pictures.SandBag) },
        };
        var pivot = new SceneObject("Swing", at: (x, it.Y + RopeLength))
        {
            new JCP2_SandBagMovement
            {
                RopeLength = RopeLength, m_bagTransform = bag,
                m_movingRightBagTransform = (new Vector2(-RopeLength, 0), -90 - lean), m_movingLeftBagTransform = (new Vector2(-RopeLength, 0), -90 + lean),
            },
            new SceneObject("Rope", scale: House.Pixel) { new Image(Pictures.BagRope(RopeLength / House.Pixel)) }, bag,
        };
        // The left end of the swing. The movement starts with Right, so it first turns from here
        // to 150.
        pivot.Angle = 30;
        // The bracket is outside the pivot and so doesn't turn with the rope.
        return new SceneObject("Sandbag") { new SceneObject("Beam", at: pivot.Position) { Scaled(it.IsLeft, new Prop(Pictures.Bracket)) }, pivot };
    }

    static SceneObject Press(Obstacle it)
    {
        SceneObject left = Jaw("Left jaw", -Open), right = Jaw("Right jaw", Open);
        var touch = new BoxCollider(new Vector2(3.4f, 1)) { IsSolid = false };
        return new SceneObject("Press", at: (Side(it) * PressAt, it.Y), layer: House.Dangers)
        {
            touch, new JCP2_PressBehaviour { m_collider = touch, m_leftPress = left, m_rightPress = right },
            new SceneObject("Rail") { Scaled(it.IsLeft, new Prop(Pictures.Rail)) }, left, right,
        };
    }

    static SceneObject OnPerch(Obstacle it, params SceneObject[] who) =>
        new("On a perch") { new SceneObject("Perch", at: (Side(it) * Perch, it.Y - 0.35f)) { Scaled(it.IsLeft, new Prop(Pictures.Perch)) }, who };

    /// <summary>
    /// The press finds the child by the name "Look" and shakes that, which leaves the jaw's own X
    /// free for closing.
    /// </summary>
    static SceneObject Jaw(string name, float x) => new(name, at: (x, 0))
    {
        new SceneObject("Look", scale: House.Pixel) { new Image(Pictures.Jaw) { Flip = x > 0 } },
    };

    /// <summary>Drawn in the art kit's units, for the left side of the house.</summary>
    static SceneObject Scaled(bool isLeft, params SceneObject[] parts)
    {
        var side = new SceneObject("Side") { parts };
        side.Scale = new Vector2(isLeft ? House.Pixel : -House.Pixel, House.Pixel);
        return side;
    }
}
