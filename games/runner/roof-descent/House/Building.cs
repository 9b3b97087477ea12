/*
 * Puts the still parts of the house together from the list of floors: sky, rooms, ground floor,
 * boards with people on them, and the two columns. Each part is placed in units of the house and
 * scaled by Pixel, so what is inside it is measured in the art's units, 72 to one. Room walls and
 * columns are also given to the scroller, which moves them later as the mat sinks.
 */
namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>What stands still in the house: its walls, its floors and those who live there.</summary>
static class Building
{
    /// <summary>
    /// Ledge is in units of the house and becomes 7.35 * 72 = 529 in the art's units; Width and
    /// High, which is 792, are in the art's units already.
    /// </summary>
    const float Ledge = 7.35f, Width = 1284, High = House.FloorHeight / House.Pixel;

    public static SceneObject Of(House house, JCP2_BackgroundScroller scroller)
    {
        var building = new SceneObject("House") { new Prop(Rooms.Sky, at: (0, House.Roof + 3), scale: House.Pixel) };
        for (int floor = 0; floor < house.Floors.Count; floor++) building.Add(Floor(floor, house.Floors[floor], scroller));
        building.Add(Ground(house));
        // One more round than there are floors: boards 0 are the roof, and boards n are what the
        // people of room n - 1 stand on.
        for (int floor = 0; floor <= house.Floors.Count; floor++) building.Add(Boards(floor, floor == 0 ? Friends() : [Neighbour(house.Floors[floor - 1])]));
        foreach (int side in new[] { -1, 1 }) building.Add(Column(side, house, scroller));
        // Needs the finished tree, so it comes last. The limit is -16.5: the second room, with its
        // middle at -16.1, is still near, and the boards below it at -21.6 are far off.
        foreach (SceneObject it in building.Tree()) it.IsFarOff = it.WorldPosition.Y < -1.5f * House.FloorHeight;
        return building;
    }

    static SceneObject Floor(int floor, string name, JCP2_BackgroundScroller scroller)
    {
        float middle = House.Ceiling(floor) - House.FloorHeight / 2;
        var wall = new Prop(Rooms.Of(name));
        // The wall is in its place when the mat is at this height; above and below it the scroller
        // shifts it inside the clip.
        scroller.Add(wall, middle);
        return new SceneObject("Floor", at: (0, middle), scale: House.Pixel) { new Clip(Width, High), wall, new Prop(Rooms.Light(floor)) };
    }

    static SceneObject Ground(House house) => new("Ground floor", at: (0, house.Ground + House.FloorHeight / 2), scale: House.Pixel)
    {
        new Prop(Rooms.Ground), new Prop(Rooms.Light(house.Floors.Count)),
        new SceneObject("Listeners", at: (-420, -250), scale: 0.9f) { new CrowdView(new Crowd(Seating.Slope, 4)) },
        new SceneObject("Listeners", at: (470, -250), scale: 0.9f) { new CrowdView(new Crowd(Seating.Slope, 3, First: 5)) },
        new Prop(Pictures.Glory, at: (130, -150)), new Person(Cast.Jesus, at: (130, -290), scale: 1.75f, Gesture.Welcome),
    };

    static SceneObject Boards(int floor, SceneObject[] people) => new("Boards", at: (0, House.Ceiling(floor)), scale: House.Pixel)
    {
        new Prop(Pictures.Edge), people, new Prop(Pictures.Boards, at: (-640, 0)), new Prop(Pictures.Boards, at: (640, 0), flip: true),
    };

    /// <summary>Stands nearer than everybody at the side of the house, from the roof to the ground.</summary>
    static SceneObject Column(int side, House house, JCP2_BackgroundScroller scroller)
    {
        // From the roof to the ground floor's bottom: with six floors 7 * 792 = 5544. The scroller
        // moves only the pattern, so the shaft itself must be this long.
        float height = (House.Ceiling(0) - house.Ground) / House.Pixel;
        var column = new Wallpaper(Pictures.Column, Pictures.ColumnWidth, height);
        scroller.Add(column);
        return new SceneObject("Column", at: (side * 8.55f, House.Ceiling(0)), scale: House.Pixel)
        {
            new SceneObject("Shaft", at: (0, -height / 2)) { column }, new Prop(Pictures.Capital),
        };
    }

    /// <summary>They hold the ropes.</summary>
    static SceneObject[] Friends() => [.. Cast.FourFriends.Select((friend, i) => new Person(
        friend with { InRight = null, HeldBehind = false }, at: (new[] { -590f, -505, 505, 590 }[i], 0), scale: 0.95f, Gesture.Pull, facesLeft: i > 1))];

    /// <summary>Who lives on a floor, at which side, and with what they work.</summary>
    static (int Side, Figure Who, Action<Pen> Tool) Inhabitant(string floor) => floor switch
    {
        "Dovecot" => (1, Cast.BoyWithBowl, Held.Bowl),
        "Attic" => (1, Cast.Grandfather, Held.Rake),
        "Loom" => (-1, Cast.Naomi, Held.Comb),
        "Laundry" => (-1, Cast.Ruth, Held.Towel),
        "Workshop" => (-1, Cast.JosephOfNazareth, Held.Hammer),
        "Kitchen" => (-1, Cast.Martha, Pictures.Ladle),
        _ => (1, Cast.Children[1], Held.Bread),
    };

    /// <summary>
    /// A name that Inhabitant doesn't list gets the child with bread. A misspelt one doesn't come
    /// this far, as Rooms.Of has already thrown for it.
    /// </summary>
    static Person Neighbour(string floor)
    {
        var (side, who, tool) = Inhabitant(floor);
        var person = new Person(who, at: (side * Ledge / House.Pixel, 0), scale: 0.95f, Onlooker.Working(tool));
        // Someone on the left faces left, to the wall, while working, and right, to the hole, when
        // the mat is near.
        person.Add(new Onlooker(person.View, isLeft: side < 0));
        return person;
    }
}
