using Kelmo.Films;

namespace Brotevo;

// Who goes along with Kiro.
static partial class Mechanics
{
    const float Shoulder = 2;

    /// <summary>Waits at its sign, and hops along behind Kiro as soon as he has come by.</summary>
    static SceneObject Friend(Spot spot, string name) => new(name, spot.Foot, order: -1)
    {
        new HopsAlong { kiro = spot.Kiro, map = spot.Map, isHealed = name.EndsWith(" healed") },
        new SceneObject("Look", scale: Pixel)
        {
            Wardrobe.Somebody(name) is Figure person ? new FigureView(person, Gesture.Glad) : new AnimalView((Animal)Wardrobe.Somebody(name)),
        },
    };

    sealed class HopsAlong : Component
    {
        const float Speed = 6.5f, Fall = 9, High = 0.9f, HopSeconds = 0.5f, Rest = 2;

        public required SceneObject kiro;

        public required LevelMap map;

        /// <summary>Whoever couldn't walk before jumps for joy beside Kiro, too.</summary>
        public required bool isHealed;

        bool isOnTheWay;
        float ground, hop;

        protected override void OnFirstFrame() => ground = Object.Y;

        protected override void OnFrame()
        {
            Vector2 leader = kiro.WorldPosition;
            isOnTheWay |= leader.X > Object.X + Shoulder;
            if (!isOnTheWay) return;
            float way = leader.X - Shoulder - Object.X, step = Speed * Time.Delta, fall = Fall * Time.Delta;
            Object.X += Math.Clamp(way, -step, step);
            ground += Math.Clamp(Floor(leader.Y) - ground, -fall, fall);
            bool isThere = MathF.Abs(way) <= step;
            hop = hop > 0 || !isThere || isHealed ? hop + Time.Delta / HopSeconds : 0;
            if (hop >= (isThere && isHealed ? 1 + Rest : 1)) hop = 0;
            Object.Y = ground + High * MathF.Sin(MathF.Min(hop, 1) * MathF.PI);
        }

        /// <summary>Over water he stays as high as he was.</summary>
        float Floor(float from)
        {
            int x = (int)Object.X, y = map.Floor(x, (int)from + 1);
            return map[x, y] is Sign.Water or Sign.WildWater ? ground : y;
        }
    }
}
