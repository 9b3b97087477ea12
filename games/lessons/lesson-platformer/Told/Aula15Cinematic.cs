/*
 * Tells one of two scenes, chosen by turnWindOn when it is made. The wind's telling is over after
 * a second, but its sound and leaves go on for as long as wind is above 0. The walk stops at each
 * NextMoment until the talk brings the next cue, and its last moment also ends the wind.
 */
using Kelmo.Games.LessonPlatformer;

namespace Cinematics;

/// <summary>"on the water": Peter walks to Jesus over the water, sinks, and is held. "wind" only brings the wind.</summary>
sealed class Aula15Cinematic(Stage stage) : CinematicBase(stage)
{
    const float WindEvery = 5, Screen = LevelScene.HalfHeight / 360;

    static readonly AudioClip windSFX = Sounds.Effect("wind");

    WaterWalk? walk;
    float wind;

    public bool turnWindOn { get; init; }

    protected override void OnCreated()
    {
        if (turnWindOn) Stage.Add(Weather.Wind(() => wind, Carried.Leaves, Screen));
        else walk = new WaterWalk(Stage);
    }

    protected override IEnumerator<Wait> Tell() => turnWindOn ? Blow() : Walk();

    IEnumerator<Wait> Blow()
    {
        // Set before PlayWind runs, whose loop would otherwise end at once.
        wind = 1;
        Run(PlayWind());
        yield return Wait.Seconds(1);
    }

    /// <summary>Heard again and again, until all are ashore.</summary>
    IEnumerator<Wait> PlayWind()
    {
        while (wind > 0)
        {
            windSFX.Play();
            yield return Wait.Seconds(WindEvery);
        }
    }

    IEnumerator<Wait> Walk()
    {
        yield return Wait.Seconds(1);
        yield return walk!.JesusAppear(2);
        yield return Wait.Seconds(1);

        yield return NextMoment();
        yield return Wait.Seconds(2);
        yield return Flash(walk.PedroStepsOut);
        yield return walk.PedroWalks();
        yield return Wait.Seconds(2);

        yield return NextMoment();
        yield return walk.JesusHolds();

        yield return NextMoment();
        yield return Wait.Seconds(3);
        yield return Flash(() =>
        {
            walk.AllAshore();
            // The wind blows in another instance than the one that tells the walk, so it is
            // stilled in all that the scene holds.
            foreach (Aula15Cinematic it in Scenes.FindAll<Aula15Cinematic>()) it.wind = 0;
        });
        yield return Wait.Seconds(1);
        walk.JesusGoes();
    }
}
