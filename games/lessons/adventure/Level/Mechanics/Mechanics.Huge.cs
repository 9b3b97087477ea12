using System.Globalization;
using SkiaSharp;

namespace Brotevo;

// The one large thing of a week's story that is in Kiro's way, and with which he does something.
static partial class Mechanics
{
    const string Huge = "huge ", BounceOn = " to bounce on", Climb = " to climb", Ride = " to ride", HideIn = " to hide in";

    /// <summary>So high a child jumps without trouble; whoever is higher gives way a little below his feet.</summary>
    const float Jumpable = 2.6f;

    /// <summary>Steps on something to climb are so wide and no higher than this.</summary>
    const int StepWide = 2, StepHigh = 2;

    static readonly AudioClip rustle = Sounds.Effect("whoosh");

    /// <summary>
    /// "huge Sheep 3.2 to bounce on", "huge Ship 3 to climb", "huge Camel 2 to ride", "huge Basket 3 to hide in". Below 0 it looks to
    /// the other side.
    /// </summary>
    static SceneObject MakeHuge(Spot spot, string words)
    {
        string[] verbs = [BounceOn, Climb, Ride, HideIn];
        string verb = verbs.FirstOrDefault(it => words.EndsWith(it, StringComparison.Ordinal))
            ?? throw new FormatException($"what does Kiro do with it? It ends with{string.Join(",", verbs)}");
        string[] named = words[..^verb.Length].Split(' ');
        if (!float.TryParse(named[^1], CultureInfo.InvariantCulture, out float size))
            throw new FormatException("how large is it? \"huge Sheep 3 to bounce on\"");
        var giant = new Giant(string.Join(' ', named[..^1]), size);
        return verb switch
        {
            BounceOn => ToBounceOn(spot, giant),
            Climb => ToClimb(spot, giant),
            Ride => ToRide(spot, giant),
            _ => ToHideIn(spot, giant),
        };
    }

    /// <summary>How high above its foot one can stand on it, place by place from its left edge: for who asks what can be reached.</summary>
    public static (float Left, float[] Steps) Profile(string words)
    {
        string[] named = words[Huge.Length..].Split(" to ")[0].Split(' ');
        var giant = new Giant(string.Join(' ', named[..^1]), float.Parse(named[^1], CultureInfo.InvariantCulture));
        if (words.EndsWith(Climb, StringComparison.Ordinal)) return (giant.Left, giant.Steps());
        return (giant.Left, [.. Enumerable.Repeat(MathF.Min(giant.Back, Jumpable), (int)MathF.Ceiling(giant.Wide))]);
    }

    /// <summary>Its back is firm and springy: who jumps onto it flies on.</summary>
    static SceneObject ToBounceOn(Spot spot, Giant giant)
    {
        const float Edge = 0.4f, Force = 17.5f;
        float high = MathF.Min(giant.Back, Jumpable), wide = giant.Wide - 2 * Edge, middle = giant.Left + giant.Wide / 2;
        var area = new BoxCollider(new Vector2(wide, 0.3f), new Vector2(middle, high + 0.1f));
        var spring = new Animator { { "Jump", new Motion(0.7f, Wobble) } };
        return new SceneObject("Huge", spot.Foot, order: -1)
        {
            new SceneObject("Back", layer: Layers.Ground) { new BoxCollider(new Vector2(wide, high), new Vector2(middle, high / 2)) },
            new SceneObject("Spring", layer: Layers.Still)
            {
                area, new Trampoline_Effect { Animator = spring, collider = area, Trampolinesound = boing, Force = Force },
            },
            new SceneObject("Body") { spring, giant.Look() },
        };

        static void Wobble(SceneObject it, float t)
        {
            float swing = MathF.Sin(t * MathF.PI * 4) * (1 - t);
            it.Scale = new Vector2(1 + 0.08f * swing, 1 - 0.16f * swing);
        }
    }

    /// <summary>In steps that follow its outline.</summary>
    static SceneObject ToClimb(Spot spot, Giant giant)
    {
        float[] steps = giant.Steps();
        var huge = new SceneObject("Huge", spot.Foot, order: -1) { giant.Look() };
        for (int from = 0, to; from < steps.Length; from = to)
        {
            for (to = from + 1; to < steps.Length && steps[to] == steps[from]; to++) { }
            float high = steps[from];
            if (high <= 0) continue;
            huge.Add(new SceneObject("Step", layer: Layers.Ground)
            {
                new BoxCollider(new Vector2(to - from, high), new Vector2(giant.Left + (from + to) / 2f, high / 2)),
            });
        }
        return huge;
    }

    /// <summary>
    /// Carries Kiro on its back to the next "raft end" in the row, and comes back for him. In water its back and its face look out; on land he jumps up.
    /// </summary>
    static SceneObject ToRide(Spot spot, Giant giant)
    {
        const float Thin = 0.4f, Astride = 0.3f;                          // so much of it is above his soles: one sees its face
        const int OnLand = -1, InWater = -3;                        // behind the banks, and nothing shows below the surface
        bool swims = spot.Map[spot.X + 1, spot.Y - 1] is Sign.Water or Sign.WildWater;
        float half = giant.Neck / 2 - 0.2f, high = swims ? 0 : MathF.Min(giant.Saddle, Jumpable);              // in water one walks onto it from the bank
        float thick = swims ? Thin : high - Thin;
        SceneObject look = giant.Look();
        look.Position = new Vector2(-giant.Left - giant.Neck / 2, swims ? Astride * giant.High - giant.Saddle : 0);
        if (swims) look.Order = InWater - OnLand;
        int end = spot.X + 1;
        while (end < spot.Map.Width && spot.Map[end, spot.Y] != '>') end++;
        SceneObject from = new("From", at: (spot.X + half, spot.Y)), to = new("To", at: (end + 1 - half, spot.Y));
        var cabin = new SceneObject("Raft", at: from.Position, layer: Layers.Ground, order: OnLand)
        {
            new BoxCollider(new Vector2(2 * half, thick), new Vector2(0, high - thick / 2)), look, Seat(spot, new Vector2(0, high), 2 * half),
        };
        var way = new CableWayMovement { Cabin = cabin, InitialPosition = from, FinalPosition = to, Enabled = false };
        return new SceneObject("Ferry")
        {
            from, to, cabin, way,
            new GoesWithKiro { way = way, kiro = spot.Kiro, Speed = 4, Careful = swims ? 0 : half + 0.7f },
            new HoldsKiro(cabin, half, high, spot.Kiro, to),
        };
    }

    /// <summary>In front of Kiro, until he is in it; then one sees him, and what else is there.</summary>
    static SceneObject ToHideIn(Spot spot, Giant giant)
    {
        const float Within = 0.5f;
        SceneObject look = giant.Look();
        return new SceneObject("Huge", spot.Foot, order: SeeThrough.InFront)
        {
            look,
            new SceneObject("Inside", at: (giant.Left + giant.Wide / 2, 1), layer: Layers.Still)
            {
                new BoxCollider(new Vector2(giant.Wide * Within, 2)), new HidesKiro(look, rustle),
            },
        };
    }

    sealed class HidesKiro(SceneObject look, AudioClip sound) : Component, IContactListener
    {
        const float Seconds = 0.3f, Seen = 0.5f;

        public void OnContactBegin(Collider other)
        {
            if (!Layers.IsKiro(other)) return;
            sound.Play();
            look.FadeTo(Seen, Seconds);
        }

        public void OnContactEnd(Collider other)
        {
            if (Layers.IsKiro(other)) look.FadeTo(1, Seconds);
        }
    }

    /// <summary>Somebody or something of the art kit in the size of a hill. Lengths are places, from its foot.</summary>
    sealed class Giant
    {
        readonly string name;
        readonly float scale;
        readonly Picture picture;
        readonly SKRect seen;

        public Giant(string name, float size)
        {
            (this.name, scale) = (name, size * Pixel);
            picture = looks.GetOrAdd("huge " + name, _ => Kelmo.Films.Wardrobe.Draws(name) ? Kelmo.Films.Wardrobe.Picture(name) : Named.Picture(name));
            seen = picture.Seen;
        }

        bool IsMirrored => scale < 0;

        float Scale => MathF.Abs(scale);

        public float Left => (IsMirrored ? -seen.Right : seen.Left) * Scale;

        public float Wide => seen.Width * Scale;

        public float High => seen.Height * Scale;

        /// <summary>Where most of it ends above: the back of an animal, not its head.</summary>
        public float Back
        {
            get
            {
                float[] tops = [.. Enumerable.Range(0, 9).Select(i => Top(0.25f + i * 0.0625f)).Order()];
                return tops[3];
            }
        }

        /// <summary>How high one sits on it.</summary>
        public float Saddle => IsBeast ? Top(0.25f) : Back;

        /// <summary>How far from its left edge its head begins; its whole width if it has none of its own.</summary>
        public float Neck
        {
            get
            {
                const float Head = 0.5f;
                float part = IsBeast ? 0.35f : 1;
                while (part < 1 && Top(part) < Saddle + Head) part += 0.05f;
                return MathF.Min(part, 1) * Wide;
            }
        }

        bool IsBeast => !IsMirrored && Kelmo.Films.Wardrobe.Knows(name) && Kelmo.Films.Wardrobe.Role(name, 0) is Beast;

        /// <summary>Animals blink and breathe.</summary>
        public SceneObject Look()
        {
            Animal? animal = Kelmo.Films.Wardrobe.Knows(name) ? Kelmo.Films.Wardrobe.Role(name, 0) as Animal : null;
            return new("Look", scale: Scale) { animal is null ? new Image(picture) { Flip = IsMirrored } : new AnimalView(animal) { FacesLeft = IsMirrored } };
        }

        /// <summary>For each place of its width; neighbours differ by what one can jump.</summary>
        public float[] Steps()
        {
            int wide = (int)MathF.Ceiling(Wide), count = (wide + StepWide - 1) / StepWide;
            float[] steps = [.. Enumerable.Range(0, count).Select(i => MathF.Floor(2 * MathF.Min(TopAt(i, 0.5f), TopAt(i, 1.5f))) / 2)];
            float TopAt(int i, float places) => Top((i * StepWide + places) / Wide);

            for (int i = 0; i < count; i++) steps[i] = MathF.Min(steps[i], (i == 0 ? 0 : steps[i - 1]) + StepHigh);
            for (int i = count - 1; i >= 0; i--) steps[i] = MathF.Min(steps[i], (i == count - 1 ? 0 : steps[i + 1]) + StepHigh);
            return [.. Enumerable.Range(0, wide).Select(x => steps[x / StepWide])];
        }

        /// <summary>The height of its outline at a part of its width.</summary>
        float Top(float part)
        {
            float x = float.Lerp(seen.Left, seen.Right, Math.Clamp(IsMirrored ? 1 - part : part, 0.02f, 0.98f)), y = seen.Top;
            while (y < 0 && !picture.IsPaintedAt(x, y)) y += 2;
            return -y * Scale;
        }
    }
}
