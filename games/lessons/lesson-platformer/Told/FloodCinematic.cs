using Kelmo.Games.LessonPlatformer;
using Managers;

namespace Cinematics;

/// <summary>"storm": a storm breaks, and it rains until the lesson's last person talks. Under a roof it is only heard.</summary>
class FloodCinematic : CinematicBase
{
    const float Screen = LevelScene.HalfHeight / 360;

    /// <summary>Between the sky and what stands in the land.</summary>
    const int BeforeSky = -990;

    static readonly AudioClip thunderStruck = Sounds.Effect("thunder");

    readonly Cover dark = new(colour: Mix(Night, Denim, 0.2f)) { Order = -3 };

    float rain;

    public FloodCinematic(Stage stage) : base(stage)
    {
        dark.Get<Curtain>().Touchable = false;                        // answers are no less in front of it
        SceneObject lightning = Weather.Lightning(Seen, Screen);
        lightning.Order = BeforeSky;
        stage.Add(lightning);
        stage.Add(new SceneObject("Darkness") { new Parallax(1), dark });
        stage.Add(Weather.Rain(Seen, Screen));
        stage.Add(new SceneObject("Storm's sound") { new WeatherSound(() => rain) });
    }

    protected bool IsStormy => rain > 0;

    float Seen() => Stage.IsOutside ? rain : 0;

    protected override void OnFrame()
    {
        if (IsStormy && Stage.IsOver) Clear();
    }

    protected override IEnumerator<Wait> Tell() => Flood();

    protected IEnumerator<Wait> Flood()
    {
        BT_AudioHandler.instance?.PlaySfx(thunderStruck);
        dark.FadeTo(0.35f, 0.7f);
        yield return Flash(() => rain = 1);
    }

    protected void Clear()
    {
        rain = 0;
        dark.FadeTo(0, 1);
    }
}
