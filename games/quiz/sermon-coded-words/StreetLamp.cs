namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>A lamp at the road, with the houses around it. Lit, it lights them too.</summary>
sealed class StreetLamp : SceneObject
{
    /// <summary>From its foot to the flame.</summary>
    public const float Height = 92 * Large;

    const float Large = 1.2f;

    const float SecondsToLight = 0.9f;

    readonly SceneObject glow, houses, flame;

    float light;

    /// <param name="number">From 1 on.</param>
    /// <param name="tapped">Left out, it only stands there, without its number.</param>
    /// <param name="side">Where its houses stand: -1 on the left, 1 on the right.</param>
    public StreetLamp(int number, Vector2 at, int side, bool isLit = false, Action? tapped = null) : base("Street lamp", at: (at.X, at.Y))
    {
        IsLit = isLit;
        light = isLit ? 1 : 0;
        Add([
            new Prop(Pictures.Houses(number, lit: false), at: (side * 74, 12), flip: side < 0),
            houses = new Prop(Pictures.Houses(number, lit: true), at: (side * 74, 12), flip: side < 0),
            glow = new Prop(Pictures.Glow, at: (0, Height)),
            Post = new Prop(Pictures.Stand, scale: Large, name: "Post"),
        ]);
        Post.Add(flame = new SceneObject("Light") { new Prop(Pictures.LitGlass), new SceneObject("Flame", at: (0, 64), scale: 0.5f) { new Flame() } });
        if (tapped is not null)
            Post.Add([
                new SceneObject("Number", at: (0, 13)) { new Label($"{number}", new TextStyle(25, Cocoa, Weight.Bold)) },
                new SceneObject($"Lamp {number}", at: (0, 62)) { new TapArea(112, 136), new Tap(tapped) },
            ]);
        Add(new EachFrame(Shine));
        Shine();
    }

    public bool IsLit { get; set; }

    /// <summary>The lamp without its houses.</summary>
    public SceneObject Post { get; }

    void Shine()
    {
        light = Smooth.Towards(light, IsLit ? 1 : 0, Time.Delta / SecondsToLight);
        glow.Alpha = light * (0.9f + 0.1f * MathF.Sin((float)Time.Now * 3 + X));
        houses.Alpha = light;
        flame.Active = light > 0.05f;
    }
}
