/*
 * Turns one sign of a level's map into a scene object. Make looks the sign up in a table of
 * builders and hands the builder a Spot, which carries the cell, the map and the world. Raft and
 * Ladder read on through the map to learn how long they are, and Box asks it for the floor.
 * Pictures, sounds and templates are static and shared, while colliders and components are made
 * anew for each piece.
 */
using Engine.Physics;

namespace Brotevo;

/// <summary>What moves Kiro, what he collects and what he had better not touch. Each has its own sign in the level's file.</summary>
static class Mechanics
{
    const float Pixel = LevelScene.Pixel;

    static readonly Picture star = Ui.Star, box = Pen.Draw(Art.Things.SurpriseBox), crate = Pen.Draw(Art.Things.Crate), thorns = Pen.Draw(Art.Things.Thorns),
        trampoline = Pen.Draw(Art.Things.Trampoline), planks = Pen.Draw(DrawPlanks), raft = Pen.Draw(DrawRaft), rung = Pen.Draw(DrawRung);

    static readonly AudioClip starSound = Sounds.Effect("star"), breaks = Sounds.Effect("pop"), boing = Sounds.Effect("boing");

    static readonly Template sparkle = new(() => new SceneObject("Sparkle", scale: Pixel, order: 20) { Particles.Burst(10, 300, Pictures.Sparks) }),
        dust = new(() => new SceneObject("Dust", scale: Pixel, order: 20) { Particles.Burst(8, 200, Pictures.Dust) }),
        flyingStar = new(() => Star(default));

    /// <summary>
    /// A column of '|' is one ladder, built by its lowest sign. With signs at heights 2, 3 and 4,
    /// the one at 2 builds all three rungs; the others find '|' beneath them and give an empty
    /// object, since null would tell the caller that the sign means something else. '&gt;' has no
    /// entry, because Raft reads it.
    /// </summary>
    static readonly IReadOnlyDictionary<char, Func<Spot, SceneObject>> all = new Dictionary<char, Func<Spot, SceneObject>>
    {
        ['*'] = spot => Star(spot.Middle),
        ['?'] = spot => Box(spot, box, hasStar: true),
        ['%'] = spot => Box(spot, crate, hasStar: false),
        ['&'] = spot => new SceneObject("Thorns", spot.Foot, tag: Tags.OBSTACLE_TAG, layer: Layers.Still, order: -1) { new BoxCollider(new Vector2(0.6f, 0.7f), new Vector2(0, 0.4f)), new SceneObject("Look", scale: Pixel * 0.8f) { new Image(thorns) } },
        ['_'] = Trampoline,
        ['='] = spot => new Prop(planks, spot.Foot, Pixel, name: "Planks", order: -2),
        ['<'] = Raft,
        ['|'] = spot => spot.Map[spot.X, spot.Y - 1] == '|' ? new SceneObject("Rung") : Ladder(spot),
    };

    readonly record struct Spot(int X, int Y, LevelMap Map, SceneObject World)
    {
        /// <summary>
        /// Y grows upwards, so this is the middle of the cell's lower edge: cell (4, 2) gives (4.5,
        /// 2).
        /// </summary>
        public Vector2 Foot => new(X + 0.5f, Y);

        public Vector2 Middle => new(X + 0.5f, Y + 0.5f);
    }

    /// <returns>Nothing if the sign means something else.</returns>
    public static SceneObject? Make(char sign, int x, int y, LevelMap map, SceneObject world) => all.GetValueOrDefault(sign)?.Invoke(new Spot(x, y, map, world));

    static SceneObject Star(Vector2 at) => new("Star", at)
    {
        new CircleCollider(0.55f),
        new Collectable { effect = sparkle, m_onContactAudio = starSound },
        new SceneObject("Look", scale: Pixel * 0.85f) { new Image(star), new Sway(8, 1.6f) },
    };

    /// <summary>It can be stood upon, and breaks when it is touched.</summary>
    static SceneObject Box(Spot spot, Picture look, bool hasStar) => new(hasStar ? "Surprise box" : "Crate", spot.Middle)
    {
        new BoxCollider(new Vector2(1, 1)),
        new DestoryAndInstantiate
        {
            m_spawnStar = hasStar, m_star = flyingStar, m_particle = dust, m_onDeath = breaks, m_starHeight = spot.Map.Floor(spot.X, spot.Y) + 1.2f,
        },
        new SceneObject("Look", at: (0, -0.5f), scale: 1 / 82f) { new Image(look) },
    };

    static SceneObject Trampoline(Spot spot)
    {
        // Covers heights 0.6 to 0.9 above the foot, and reaches 0.3 past the cell on either side.
        var area = new BoxCollider(new Vector2(1.6f, 0.3f), new Vector2(0, 0.75f));
        var look = new SceneObject("Look", scale: Pixel * 0.85f) { new Image(trampoline) };
        // A wobble that dies away: the height is 0.75 at t = 1/6, 1.15 at 1/2, 0.95 at 5/6 and 1
        // again at the end. It sets the scale of "Spring", which holds only the picture, so the
        // look keeps its own scale and the collider its size.
        var spring = new Animator { { "Jump", new Motion(0.5f, (it, t) => it.Scale = new Vector2(1, 1 - 0.3f * MathF.Sin(t * MathF.PI * 3) * (1 - t))) } };
        return new SceneObject("Trampoline", spot.Foot, layer: Layers.Still, order: -1)
        {
            area, new Trampoline_Effect { Animator = spring, collider = area, Trampolinesound = boing }, new SceneObject("Spring") { spring, look },
        };
    }

    /// <summary>Floats from the sign "&lt;" to the next "&gt;" in its row; both stand on the water.</summary>
    static SceneObject Raft(Spot spot)
    {
        const float Half = 1.25f;
        // A '>' must follow further right in the same row, for this search stops at nothing else.
        int end = spot.X;
        while (spot.Map[end, spot.Y] != '>') end++;
        // Found by position: Kiro has to be the world's first child when a raft is built.
        SceneObject kiro = spot.World.Children[0];
        // The deck is 0.2 above the raft's middle. "Top" covers 0.25 to 0.55, a thin zone just
        // over it, where Kiro's feet are when he stands on board.
        var raftObject = new SceneObject("Raft", at: (spot.X + Half, spot.Y - 0.2f), layer: Layers.Ground)
        {
            new BoxCollider(new Vector2(2 * Half, 0.4f)),
            new SceneObject("Look", scale: Pixel, order: -1) { new Image(raft) },
            new SceneObject("Top", at: (0, 0.4f), layer: Layers.Still) { new BoxCollider(new Vector2(2 * Half, 0.3f)), new AttatchToPlataform { Target = kiro, Root = spot.World } },
        };
        // The raft's edges stop at the outer edges of both signs. With '<' at 3 and '>' at 10 its
        // middle goes from 4.25 to 9.75. That way of 5.5, divided by 2.2, gives a speed of 2.5, so
        // wide and narrow waters take equally long. The signs must be at least two columns apart,
        // or the speed falls below zero.
        SceneObject from = new("From", at: (spot.X + Half, spot.Y - 0.2f)), to = new("To", at: (end + 1 - Half, spot.Y - 0.2f));
        return new SceneObject("Ferry") { from, to, raftObject, new CableWayMovement { Cabin = raftObject, InitialPosition = from, FinalPosition = to, CabinSpeed = (end - spot.X - 1.5f) / 2.2f } };
    }

    /// <summary>As high as there are signs above each other.</summary>
    static SceneObject Ladder(Spot spot)
    {
        int high = 1;
        while (spot.Map[spot.X, spot.Y + high] == '|') high++;
        // Each stands on the origin of its object. On a ladder of three signs "up" covers heights
        // 0 to 1 and "down" 3.05 to 4.05, so they don't overlap.
        BoxCollider up = new(new Vector2(0.3f, 1), new Vector2(0, 0.5f)), down = new(new Vector2(0.3f, 1), new Vector2(0, 0.5f));
        // Both views are the same, so climbing doesn't change how much of the level is seen.
        var ladder = new LadderMovement { UpCollider = up, DownCollider = down, RightExit = true, m_climbingView = CameraFollow.HalfHeight, m_walkingView = CameraFollow.HalfHeight };
        return new SceneObject("Ladder", spot.Foot)
        {
            ladder,
            new SceneObject("Foot", layer: Layers.Still) { up, new TriggerEventCollider { OnTrigger = ladder.TriggerUpMovement } },
            new SceneObject("Head", at: (0, high + 0.05f), layer: Layers.Still) { down, new TriggerEventCollider { OnTrigger = ladder.TriggerDownMovement } },
            Enumerable.Range(0, high).Select(i => new Prop(rung, at: (0, i), scale: Pixel, order: -3)),
        };
    }

    static void DrawPlanks(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Box(-37, -70, 74, 20, 6), Straw, 4);
        // Starts 4 above the board's lower edge at -50, so that no gap shows between them.
        pen.Fill(Shape.Box(-30, -54, 12, 16, 3), Clay, 2);
        pen.Fill(Shape.Box(18, -54, 12, 16, 3), Clay, 2);
    });

    static void DrawRaft(Pen pen) => pen.Piece(() =>
    {
        // Logs 36 wide stand 35 apart and so overlap by 1; together they reach from -88 to 88,
        // even about the middle.
        for (int i = 0; i < 5; i++) pen.Fill(Shape.Box(-88 + i * 35, -14, 36, 28, 12), i % 2 == 0 ? Clay : Straw, 5);
        pen.Fill(Shape.Box(-84, -4, 168, 7, 3), Linen, 1);
    });

    static void DrawRung(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Box(-27, -72, 10, 74, 3), Clay, 2);
        pen.Fill(Shape.Box(17, -72, 10, 74, 3), Clay, 2);
        pen.Fill(Shape.Box(-24, -58, 48, 9, 4), Straw, 2);
        pen.Fill(Shape.Box(-24, -23, 48, 9, 4), Straw, 2);
    });
}
