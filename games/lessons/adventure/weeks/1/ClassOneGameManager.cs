namespace Brotevo;

/// <summary>The creation. It is dark until the child has let the first light shine, and from one place on the jungle is heard.</summary>
public sealed class ClassOneGameManager : FadingWeekManager
{
    /// <summary>Letters of the level: where it is night, where birds fly up, and where the jungle begins.</summary>
    const char Night = 'N', Birds = 'D', Jungle = 'J';

    public ActionOnTrigger JungleSoundTrigger = new();

    public AudioClip m_jungleSound = Sounds.Music("run", new Dress(Shift: -4, Pace: 0.9, Lead: "marimba"));

    public bool m_enabled;

    static readonly Picture dark = Pen.Draw(pen =>
        pen.Gradient(Shape.Box(-1300, -480, 2600, 960, 0), -480, 480, Mix(Cocoa, Denim, 0.25f), Mix(Plum, Denim, 0.5f)));

    NpcBehaviour? herald;
    SceneObject? spark;

    public void EnableJungleSounds(Collider other)
    {
        m_enabled = true;
        PlayGameplayMusic(m_jungleSound);
    }

    internal override void Dress(Scene scene, LevelMap map)
    {
        var birds = new ActionOnTrigger();
        scene.Add(
            Darkness(),
            Area(map.PlaceOf(Night), new ChangeMusic { m_music = Sounds.Music("lullaby", new Dress(Shift: 1, Lead: "glock")) }),
            Area(map.PlaceOf(Birds), birds),
            Area(map.PlaceOf(Jungle), JungleSoundTrigger),
            new SceneObject("Birds") { new Kelmo.App.AudioHolder { audios = [Sounds.Effect("bird")] }, new PlayAudioFromTrigger { Triggers = [birds] } });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        JungleSoundTrigger.OnTriggerCallbackEnter2D = EnableJungleSounds;
    }

    protected override void OnNpcCollision(NpcBehaviour npc)
    {
        base.OnNpcCollision(npc);
        herald ??= npc;
    }

    protected override void FinishTalk(NpcBehaviour npc)
    {
        base.FinishTalk(npc);
        if (m_enabled) PlayGameplayMusic(m_jungleSound);
    }

    /// <summary>Before the sky, behind the ground.</summary>
    SceneObject Darkness()
    {
        const int BeforeSky = -990;
        const float Seconds = 1.5f;
        var darkness = new SceneObject("Darkness", scale: CameraFollow.Wider * Camera.HalfHeight / 360, order: BeforeSky) { new Parallax(1), new Image(dark) };
        darkness.Add(new EachFrame(() =>
        {
            spark ??= Scenes.Find("sparkle");                         // of the moment: when it vanishes, the light is there
            if (herald is { State: not NpcBehaviour.NPCstates.Introduction } && spark is not { Alpha: > 0 }) darkness.Alpha = MathF.Max(0, darkness.Alpha - Time.Delta / Seconds);
        }));
        return darkness;
    }

    static SceneObject Area(Vector2 at, Component what)
    {
        const float High = 40;
        return new SceneObject("Area", at, layer: Layers.Still) { new BoxCollider(new Vector2(0.5f, High), new Vector2(0, High / 2)), what };
    }
}
