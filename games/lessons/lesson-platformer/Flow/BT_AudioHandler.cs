namespace Managers;

/// <summary>The lesson's sounds, by number.</summary>
public sealed class BT_AudioHandler : Component
{
    public const int Begin = 0, Type = 1, Right = 2, Wrong = 3, Jump = 4, Shot = 5, Death = 6, Water = 7, Coin = 8;

    static readonly PerRun<BT_AudioHandler?> first = new();

    readonly AudioClip[] sharedSfx = [.. new[] { "harp-up", "type", "star", "wrong", "jump", "sling", "heart-lost", "splash", "coin" }.Select(Sounds.Effect)];
    readonly AudioClip step = Sounds.Effect("step");

    public static BT_AudioHandler? instance => first.Value.Alive() ? first.Value : null;

    public static void Play(int Id) => instance?.PlaySfx(Id);

    public static void Step() => instance?.step.Play(0.3f);

    public void PlaySfx(int Id) => sharedSfx[Id].Play();

    public void PlaySfx(AudioClip Clip) => Clip.Play();

    public void PlayMusic(AudioClip Music) => AudioController.Instance.Play(Music, AudioController.SoundType.Music);

    protected override void OnCreated()
    {
        if (instance is null) first.Value = this;
    }
}
