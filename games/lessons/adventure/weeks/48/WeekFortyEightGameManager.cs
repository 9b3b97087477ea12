/*
 * Keeps one storm for the whole voyage: Special hands the same rain and white sheet to the
 * captain, who turns the rain on, and to Paul, who turns it off. Dress fills the rain with clouds
 * and lightning and adds it to the scene with its sound and the ship.
 */
namespace Brotevo;

/// <summary>Paul's voyage. The captain sails into the rain, and Paul sees the stars again.</summary>
public sealed class WeekFortyEightGameManager : StandardWeekManager
{
    /// <summary>The letter of the level where masts stand.</summary>
    const char Mast = 'm';

    readonly SceneObject rain = Tempest.Rain(), whiteTransition = Tempest.White();

    internal override NpcBehaviour? Special(Cue cue) => cue.Person.Is switch
    {
        nameof(GenericBehaviorCapitaoBarco) => new GenericBehaviorCapitaoBarco { rain = rain, whiteTransition = whiteTransition },
        nameof(GenericBehaviourPaulo) => new GenericBehaviourPaulo { rain = rain, whiteTransition = whiteTransition },
        _ => null,
    };

    internal override void Dress(Scene scene, LevelMap map)
    {
        rain.Add(Tempest.BehindClouds(StormClouds.Gloom));
        rain.Add(Tempest.Clouds(StormClouds.Dark, 300, 1.15f));
        rain.Add(Tempest.Clouds(StormClouds.Near, 210, 0.9f));
        rain.Add(Tempest.Lightning());
        // First throws if the map has no stretch in storm light, so the level must have one.
        int torn = map.Stretches.First(it => it.Light == Daylight.Storm).From;
        scene.Add(rain, whiteTransition, Tempest.SoundOf(rain), LongShip.On(map, Mast, () => rain.Active ? 1 : 0, torn));
    }
}
