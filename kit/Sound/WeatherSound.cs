namespace Kelmo;

/// <summary>
/// Rain and wind, as loud as the weather is strong, and thunder a moment after each flash. Silent with the parents' switch for sounds
/// and behind a pause: <c>new SceneObject("Storm") { new WeatherSound(() => game.IsStormy ? 1 : 0) }</c>
/// </summary>
public sealed class WeatherSound(Func<float> strength) : Component
{
    const float Loudness = 0.5f, ThunderAfter = 0.9f;

    readonly AudioClip rain = Sounds.Effect("rain"), wind = Sounds.Effect("wind"), thunder = Sounds.Effect("thunder");
    readonly AudioSource drops = new() { Volume = 0 }, gusts = new() { Volume = 0 };
    Lightning? lightning;

    protected override void OnCreated()
    {
        Object.Add(drops);
        Object.Add(gusts);
    }

    protected override void OnFirstFrame()
    {
        drops.Play(rain);
        gusts.Play(wind);
        lightning = Scenes.FindAll<Lightning>(hiddenToo: true).FirstOrDefault();       // its storm may come later
        if (lightning is not null) lightning.Struck += Rumble;
    }

    protected override void OnFrame()
    {
        bool isHeard = !AudioController.Instance.IsSoundMuted && Time.Scale > 0;
        float goal = isHeard ? Loudness * Math.Clamp(strength(), 0, 1) : 0;
        drops.Volume = isHeard ? Smooth.Towards(drops.Volume, goal, Time.RealDelta * 0.5f) : 0;
        gusts.Volume = drops.Volume * 0.8f;
        drops.Pause(drops.Volume == 0);
        gusts.Pause(drops.Volume == 0);
    }

    protected override void OnDestroyed()
    {
        if (lightning is not null) lightning.Struck -= Rumble;
    }

    void Rumble() => Object.Later(ThunderAfter, () => thunder.Play(0.6f));
}
