/*
 * Builds three scenes with lights: a person and flames in darkness, a beam beside flames in
 * growing wind, and wolves with their gazes.
 */
namespace Art.Gallery;

static class LampSheets
{
    static readonly Screen dark = new("lamps-darkness", scene =>
    {
        var night = new Darkness(() => 0.9f);
        var kiro = new Person(Cast.Kiro, at: (-330, -250));
        scene.Add(new Prop(Scenery.VillageStreet.In(Daylight.Evening)), kiro, night);
        // Light takes the object itself, so kiro and each flame are kept in variables to be both
        // shown and lit.
        night.Light(kiro, 210, up: 90);
        for (int i = 0; i < 3; i++)
        {
            var flame = new SceneObject("Flame", at: (i * 190 - 120, 60), scale: 0.7f) { new Flame() };
            scene.Add(flame);
            night.Light(flame, 100, up: 20);
        }
    });

    static readonly Screen beams = new("lamps-beams", scene =>
    {
        scene.Add(new Prop(Scenery.Cave), new SceneObject("Beam", at: (-60, -280)) { new Beam() });
        for (int i = 0; i < 5; i++)
        {
            // From 0 to 1 in steps of 0.25. Declared inside the loop, so the lambda of each flame
            // keeps its own value.
            float wind = i / 4f;
            scene.Add(new SceneObject("Flame", at: (i * 120 + 60, -290), scale: 1.5f) { new Flame(() => wind) });
        }
    }, seconds: 2);

    static readonly Screen gazes = new("lamps-gazes", scene =>
    {
        scene.Add(new Prop(Above.Ground(16, 9, (_, _) => Soil.Sand).In(Daylight.Night)));
        for (int i = 0; i < 3; i++)
        {
            // The first wolf gets 2, the others 0.3, and only the last has HasFound set.
            float untilLook = i == 0 ? 2 : 0.3f;
            scene.Add(new SceneObject("Wolf", at: (-330, 160 - i * 200))
            {
                new SceneObject("Eyes", scale: 80) { new Gaze(() => Vector2.UnitX, length: 7) { UntilLook = () => untilLook, HasFound = i == 2 } }, new AnimalView(Animals.Wolf),
            });
        }
    });
}
