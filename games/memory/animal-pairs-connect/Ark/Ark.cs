namespace Kelmo.Games.ParesNaArca;

/// <summary>The ark from outside, out on the water by night: awake with lit windows, or asleep, when its roof swells with each breath.</summary>
static class Ark
{
    const float Breath = 3.2f, Swells = 0.22f;

    static readonly Animal[] guests = [Animals.Lion, Animals.Elephant, Animals.Giraffe, Animals.Sheep, Animals.Monkey];

    public static SceneObject[] Sea(bool isAsleep)
    {
        var sea = new Water(() => isAsleep ? 0.02f : 0.22f, horizon: -150, Pictures.Sky, Daylight.Night);
        sea.Carry(Make(isAsleep), x: 0, layer: 2, draught: 70, width: 900);
        return isAsleep ? [new Prop(Pictures.Sky), sea] : [new Prop(Pictures.Sky), sea, Weather.Rain(() => 0.45f)];
    }

    /// <summary>Its keel is at 0.</summary>
    public static SceneObject Make(bool isAsleep, float scale = 1)
    {
        var roof = new Prop(Pictures.Roof, at: (0, 262), name: "Roof");
        var ark = new SceneObject("Ark", scale: scale)
        {
            new Prop(isAsleep ? Pictures.DarkHouse : Pictures.House),
            guests.Select((animal, i) => new SceneObject("Guest", at: (i * 112 - 224, 190)) { new HeadView(animal, 72) { Sleeps = isAsleep } }),
            roof, new Prop(Pictures.Hull),
        };
        if (!isAsleep) return ark;
        roof.Add(new EachFrame(() => roof.Scale = new Vector2(1 + Swells * 0.12f * Lifted, 1 + Swells * Lifted)));
        ark.Add(new SceneObject("Snore", at: (200, 400)) { Particles.Sparkle(new(60, 10), 0.8f, Pictures.LoudSnore) });
        ark.Add(new SoundWhile(Sounds.Effect("purr"), () => Lifted > 0.15f) { Volume = 0.6f, Pitch = () => 0.45f + 0.1f * Lifted });
        return ark;
    }

    /// <summary>From 0 to 1, with a rest between two breaths.</summary>
    static float Lifted => MathF.Max(0, MathF.Sin((float)(Time.Now / Breath % 1) * MathF.Tau));
}
