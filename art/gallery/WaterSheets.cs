namespace Art.Gallery;

static class WaterSheets
{
    static readonly Screen calm = On("water-mirror", 0, Daylight.Night), light = On("water-breeze", 0.25f, Daylight.Noon), storm = On("water-storm", 1, Daylight.Storm);

    static readonly Screen boats = new("boats", scene =>
    {
        var water = new Water(() => 0.15f, 0);
        water.Carry(new Boat(Hull.Ship, Cast.Paul, Cast.Sailor, Cast.Julius, Cast.Captain) { Scale = new(0.8f) }, -280, layer: 1);
        water.Carry(new Boat(Hull.Rowing, Cast.Kiro, Cast.Nuva), 330, layer: 4);
        water.Carry(new Boat(Hull.Fishing, Cast.Peter, Cast.Andrew) { Scale = new(0.8f), Wind = () => 0 }, 350, layer: 1);
        scene.Add(new Prop(Scenery.Sea), water);
    });

    static readonly Screen lanes = new("water-lanes", scene =>
    {
        Picture land = Scenery.Galilee.In(Daylight.Night);
        var water = new Water(() => 1, -40, land, Daylight.Night, lanes: [-120, -180, -260]);
        for (int lane = 0; lane < 3; lane++) water.Carry(new Boat(Hull.Rowing, Cast.Children[lane]) { Scale = new(0.7f + 0.1f * lane) }, 360 * lane - 360, layer: 2 + lane);
        scene.Add(new Prop(land), new Prop(StormClouds.Gloom), new Prop(StormClouds.Near, at: (-300, 280)), new Prop(StormClouds.Dark, at: (250, 300)), water);
    }, seconds: 3);

    static readonly Screen wall = new("water-wall", scene => scene.Add(
        new Prop(Scenery.Desert), new SceneObject("Wall", at: (0, -170)) { new WaterWall(1280, 420, Animals.BlueFish, Animals.Dolphin, Animals.OrangeFish, Animals.Octopus, Animals.Whale) },
        new Person(Cast.Joshua, at: (-200, -300))), seconds: 3);

    static Screen On(string name, float heave, Daylight hour) => new(name, scene =>
    {
        Picture land = Scenery.Galilee.In(hour);
        var water = new Water(() => heave, -40, land, hour);
        water.Carry(new Boat(Hull.Fishing, Cast.Peter, Cast.Jesus, Cast.Andrew) { Wind = () => heave }, 0);
        scene.Add(new Prop(land), water);
    }, seconds: 3);
}
