namespace Kelmo.Games.HistoriaNaama2;

/// <summary>Puts gates into a phase, each with its rim that blinks.</summary>
static class Gates
{
    const int InFront = 6;

    /// <param name="at">Of a hanging gate's nail, or a sliding gate's middle.</param>
    public static SceneObject Of(string name, GateLook look, Place at, Gate gate, float angle = 0, string tag = "")
    {
        var it = new SceneObject(name, at, order: InFront, tag: tag) { Angle = angle };
        it.Add(new Image(look.Gate) { Touchable = true });
        it.Add(gate);
        it.Add(new SceneObject("Handle", at: (look.HandleAt.X, look.HandleAt.Y)) { new Image(look.Handle) { Touchable = true }, new Beckoning(gate) });
        it.Add(new SceneObject("Blink") { new Image(look.Rim), new HN2_BlinkEffect() });
        return it;
    }
}

/// <summary>Fires that bar the way.</summary>
static class Fires
{
    static readonly Template smoke = Bursts.Smoke();

    static readonly Picture logs = Pen.Draw(pen =>
    {
        pen.Glow(0, -40, 190, Clear(Apricot, 0.45f));
        foreach (int side in new[] { -1, 1 }) pen.At(0, -14, 1, () => pen.Fill(Shape.Box(-70, -13, 140, 26, 12), Chestnut, 6), side * 9);
    });

    public static SceneObject Build(float x) => new("Fire", at: (x, Hill.Ground), order: 4)
    {
        new Prop(logs),
        new SceneObject("Flames", at: (0, 14))
        {
            Flame(-46, 1.7f), Flame(46, 1.8f), Flame(0, 2.5f), new SoundWhile(Sounds.Effect("fire"), () => Camera.Position.X > x) { Volume = 0.15f },
        },
    };

    public static void PutOut(SceneObject fire)
    {
        SceneObject flames = fire.Child("Flames")!;
        smoke.Copy(at: flames.WorldPosition + new Vector2(0, 40));
        flames.ScaleTo(0, 0.6f).Then(flames.Destroy);
    }

    static SceneObject Flame(float x, float scale) => new("Flame", at: (x, 0), scale) { new Flame() };
}
