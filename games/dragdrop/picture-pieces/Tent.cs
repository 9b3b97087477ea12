namespace Kelmo.Games.GenteTaBiblia;

/// <summary>What the cloth is made of.</summary>
enum Weave { Sail, Curtain, Wool }

/// <summary>The tent of a week in its layers, from behind to the front.</summary>
sealed record TentLook(Picture Cloth, Picture Land, Picture Threads, Picture Inside, Picture Tray);

/// <summary>Inside the tent: a cloth with a lamp behind it. The week's land shines through.</summary>
sealed class Tent : SceneObject
{
    /// <summary>From one glass in the tray to the next.</summary>
    public const float GlassRoom = 190;

    const float Tray = -272;

    /// <summary>Of a single shadow.</summary>
    public static readonly Vector2 Middle = new(30, 26);

    public Tent() : base("Tent")
    {
        TentLook look = Week.Tent;
        var land = new SceneObject("Land") { new Clip(Pictures.Wall), new Image(look.Land) };
        land.IsFarOff = true;                                         // so faint that it may come a moment later
        var glow = new Prop(Pictures.Glow, at: Middle);
        Add(new Prop(look.Cloth));
        Add(land);
        Add(glow);
        Add(new Prop(look.Threads));
        Add(new Prop(look.Inside));
        float time = 0;
        Add(new EachFrame(() =>
        {
            time += Time.Delta;
            glow.Alpha = 0.86f + 0.09f * MathF.Sin(time * 2.3f) + 0.05f * MathF.Sin(time * 7.1f);
        }));
    }

    public static Vector2 PlaceInTray(int number, int count) => new((number - (count - 1) / 2f) * GlassRoom, Tray);
}
