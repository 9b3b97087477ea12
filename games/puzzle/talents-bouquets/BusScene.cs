/*
 * Lays out the bus stop and hands its moving parts to PTB_BusController, which runs the scene from
 * its first frame. Buses, passengers, dream, dimming and the way on are built hidden, and the
 * controller shows them when their turn comes. The same objects are both hung into the scene and
 * given to the controller.
 */
namespace Kelmo.Games.ParabolaTalentosKiro;

/// <summary>The bus stop: Kiro with his flowers on the left, and a bus that fills the whole width.</summary>
static class BusScene
{
    public static void Build(Scene scene)
    {
        PTB_GameController game = PTB_GameController.In(scene);
        var kiro = new Person(Cast.Kiro, at: (-400, -262), scale: 1.75f, also: [Gesture.Cheer, Gesture.Wave]);
        // Buses, reflections and passengers share one index. A bus and its reflection hang on one
        // object, so that they drive together.
        SceneObject[] buses = [.. Street.Buses.Select((bus, i) => new SceneObject("Bus", at: (0, Street.Road), active: false)
        {
            new Prop(Street.Mirrored[i]) { Alpha = 0.34f }, new Prop(bus),
        })];
        // They must begin inactive: the controller's ShowPerson only toggles, so a visible
        // passenger would vanish on arrival, and ShowTexts would call the next bus.
        Person[] people = [.. Street.Passengers.Select(who =>
            new Person(who, at: (150, -288), scale: 1.8f, also: [Gesture.Walk], facesLeft: true, name: "Passenger") { Active = false })];
        var dream = new SceneObject("Dream", at: (440, 64), scale: 1.14f, active: false) { new PopIn(), new Prop(Pictures.Dream) };
        var dark = new SceneObject("Dark", active: false) { Ui.Dimmed(0.22f) };
        var sign = new SpokenSign();
        var on = new SceneObject("On", WayOn.Corner, active: false) { new WayOn(() => Scenes.Load("Bouquet"), at: default) };
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Street.Music) },
            new Prop(Street.Day),
            new SceneObject("Buses") { buses },
            dark,
            new Prop(Street.Stand, at: (-424, -262)), new Prop(Street.Sign, at: (-84, -196)),
            Street.Drips(),
            new SceneObject("People") { people, kiro },
            Street.Bucket('t', -566), Street.Bucket('m', -262, y: -318, scale: 1.05f),
            dream,
            new Canvas
            {
                new SceneObject("Stop")
                {
                    new PTB_BusController(game)
                    {
                        m_kiro = kiro, m_blackLayer = dark, m_busObj = buses, m_personObj = people, Dream = dream, Sign = sign, WayToFlowers = on,
                    },
                },
                sign, on, TopRow.Home(),
            });
    }
}
