/*
 * Builds a playable stage from a text map. Build sets the camera's half height, the constructor
 * reads the map and makes the parts that others refer to, and All joins them with what is placed
 * straight from the map's signs, such as hearts, bears, bridges and fireflies. Game state lives in
 * one OP1_GameManager, which is handed to shepherd, sheep, fold, hearts and bears. One Darkness
 * covers the land, with lights cut for what should be seen from afar.
 */
namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>A part of the ravine as its file shows it, and the night over it.</summary>
sealed class StageScene
{
    /// <summary>
    /// Unit is the world length of one step when half the view's height counts 360 steps: 2.9 / 360
    /// is about 0.008.
    /// </summary>
    const float View = 2.9f, Pixel = Field.Pixel, Unit = View / 360;

    /// <summary>So many places his lantern lights up.</summary>
    const float Lantern = 2.6f;

    const int InFrontOfTheNight = 880;

    public static Field ReadField(int level) => new(new LevelMap(GameFiles.Here.Lines($"Stage_{level}.txt")))
    {
        Path = Soil.Sand, Under = Soil.Sand, Barred = "~f",
        Walls = { ['#'] = Pictures.HedgeAt }, Trees = { ['t'] = [Above.Bush, Above.Rock, Above.OliveTree], ['f'] = [Above.Campfire] },
        Floors = { ['~'] = Soil.Water, ['_'] = Soil.Water, [','] = Soil.Earth, ['b'] = Soil.Earth, ['o'] = Soil.Earth },
    };

    readonly Field field;
    readonly OP1_GameManager game;
    /// <summary>
    /// Kept because others point at the same objects that All adds: camera, bears and brook at the
    /// shepherd, the night at flames and lane, the ravine at sheep and fold.
    /// </summary>
    readonly SceneObject shepherd, sheep, fold, flames, lane;
    readonly SceneObject[] gates;
    readonly OP1_Pile pile;

    StageScene(int level, float initialTime)
    {
        // Field and game must come first: Shepherd, Fold and Sheep use both, and the remaining
        // places are read from the field.
        field = ReadField(level);
        game = new(level, initialTime);
        shepherd = Shepherd();
        pile = new(field.PlaceOf('P'));
        // Each digit on the map becomes a gate of its own, so a pair of equal digits gives two
        // gates that lead to each other.
        gates = [.. field.Map.Signs.Where(it => char.IsDigit(it.Sign)).Select(it => Gate(field, it.X, it.Y, it.Sign))];
        fold = Fold(game, field.PlaceOf('E'));
        // The map may mark several places with S; one is drawn at random for each build, and the
        // sheep lies there.
        sheep = Sheep(game, field.PlacesOf('S').ToList().GetRandomItem());
        flames = new("Fire", field.PlaceOf('f'));
        // Halfway between the signs b and o, so that one light covers the way between them.
        lane = new("Lane", (field.PlaceOf('b') + field.PlaceOf('o')) / 2);
    }

    public static void Build(Scene scene, int level, float initialTime)
    {
        Camera.HalfHeight = View;
        scene.Add(new StageScene(level, initialTime).All());
    }

    SceneObject[] All() =>
    [
        new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) },
        new SceneObject("Game") { game, new Ravine(field, pile, sheep, fold) },
        field.Land(), new SceneObject("Flowers") { Flowers(field) },
        new SceneObject("Bridges") { field.PlacesOf('_').Select(at => new Prop(Above.Bridge(), at, Pixel, order: Field.Flat)) },
        new SceneObject("Yard") { new BoxYard(field) { Ground = ",", Solved = pile.OnPuzzleCompleted } }, lane, pile,
        new SceneObject("Gates") { gates }, flames, fold, sheep,
        new SceneObject("Lives") { field.PlacesOf('h').Select(at => Life(game, at)) },
        new SceneObject("Bears") { field.PlacesOf('B').Select(at => new OP1_BearBehavior(game, at, shepherd)) },
        new SceneObject("Brook")
        {
            new SoundWhile(Sounds.Effect("river"), () => game.GameRunning && IsNearWater(field.Map, shepherd.Position)) { Volume = 0.25f },
        },
        shepherd, Dark(), new SceneObject("Fireflies") { Fireflies(field) },
        new SceneObject("Camera") { new FollowCamera(shepherd) { Limits = field.Area, Offset = Field.ToHisMiddle } },
    ];

    /// <summary>He with his lantern; later he with the sheep round his neck.</summary>
    SceneObject Shepherd()
    {
        const float Size = 0.85f * Pixel;
        var feet = new Vector2(0, -0.25f);
        var view = new FigureView(Pictures.Shepherd) { Also = Strides.All };
        // Both looks hang on one shepherd and share feet and size, so OP1_PlayerController, which
        // receives both, can change one for the other without moving him. The second starts
        // inactive.
        SceneObject look = new("Look", feet, Size) { view, new Strides(view) };
        SceneObject withSheep = new("With the sheep", feet, Size, active: false) { Pictures.Bearer.View() };
        return new("Shepherd", field.PlaceOf('@'), tag: "Player")
        {
            look, withSheep,
            new ByHeight(), new OP1_PlayerController(game, look, withSheep), new SeenThrough(look, withSheep), new Footprints(Footprints.Sandal),
        };
    }

    /// <summary>Also lit are gates, fire, thorns, and the lane of the box: one sees from afar that there is something to do.</summary>
    Darkness Dark()
    {
        var night = new Darkness(() => 0.4f, Mix(Night, Lilac, 0.2f), Unit);
        // The radius is given in the night's own units, so the 2.6 places are divided by Unit:
        // about 323.
        night.Light(shepherd, Lantern / Unit, up: 20);
        foreach (SceneObject gate in gates) night.Light(gate, 62);
        night.Light(pile, 85);
        night.Light(flames, 170);
        night.Light(lane, 190);
        return night;
    }

    /// <summary>
    /// Takes every fifth hedge, at 2, 7, 12 and so on. The second i counts only the chosen ones, so
    /// the pictures follow each other in turn and begin again after the last.
    /// </summary>
    static IEnumerable<SceneObject> Flowers(Field field) => field.PlacesOf('#').Where((_, i) => i % 5 == 2).Select((at, i) =>
        new Prop(Pictures.Flowers[i % Pictures.Flowers.Length], at + new Vector2(0, 0.1f), Pixel, name: "Flowers", order: Field.OrderAt(at.Y - 0.6f)));

    /// <summary>Here and there over the hedges.</summary>
    static IEnumerable<SceneObject> Fireflies(Field field) => field.PlacesOf('#').Where((_, i) => i % 13 == 0).Select((at, i) =>
        new SceneObject("Firefly", at, order: InFrontOfTheNight)
        {
            new SceneObject("Shine", scale: Pixel)
            {
                // The index spreads the movement: frequencies go 1, 1.3, 1.6 and round again, and
                // each firefly has its own offset, so neighbours don't swing in step.
                new Image(Pictures.Firefly), new Swing { Horizontal = 0.3f, Vertical = 0.2f, Frequency = 1 + i % 3 * 0.3f, Offset = i },
            },
        });

    static bool IsNearWater(LevelMap map, Vector2 at)
    {
        // Looks through the square of 7 by 7 places around him, so water three places away, even
        // diagonally, still counts. Only '~' is water here; a bridge place '_' is not. The rim of
        // the square may lie outside the map.
        var (x, y) = Ways.PlaceOf(at);
        for (int aside = -3; aside <= 3; aside++)
            for (int up = -3; up <= 3; up++)
                if (map[x + aside, y + up] == '~') return true;
        return false;
    }

    /// <summary>A lamp hangs there, so one sees it in the dark.</summary>
    static SceneObject Gate(Field field, int x, int y, char sign)
    {
        // Each digit must stand on the map exactly twice. Without its own place just the partner
        // may remain, since Single throws on none or on several.
        Vector2 at = Field.Middle(x, y), to = field.PlacesOf(sign).Single(other => other != at);
        // The picture follows the longer distance to the partner: 7 across and 1 up gives the side
        // gate, while equal distances give the plain one.
        Func<float, Picture> gate = MathF.Abs(to.X - at.X) > MathF.Abs(to.Y - at.Y) ? Above.SideGate : Above.Gate;
        var look = new Image(gate(1));
        return new SceneObject("Gate", at)
        {
            new BoxCollider(new Vector2(0.5f)) { IsSolid = false }, new Doorway(to), new OP1_GateSettings(look, gate),
            new SceneObject("Look", scale: Pixel, order: Field.OrderAt(at.Y)) { look },
        };
    }

    /// <summary>An empty bed beside the fire: here the sheep belongs.</summary>
    static SceneObject Fold(OP1_GameManager game, Vector2 at)
    {
        // Rests at 0.8 until the sheep is found; then the sine moves it between 0.8 and 1.0 about
        // once a second, which calls the player back here.
        var bed = new Prop(Pictures.Bed, at: (0, -0.1f), scale: 0.8f * Pixel);
        return new SceneObject("Fold", at, tag: "LUA", order: Field.Flat)
        {
            new CircleCollider(0.6f) { IsSolid = false }, new OP1_OnContact(game), bed,
            new EachFrame(() => bed.Scale = new Vector2(Pixel * (game.isSheepFound ? 0.9f + 0.1f * MathF.Sin((float)Time.Now * 6) : 0.8f))),
        };
    }

    /// <summary>
    /// Reacts from 0.9 around its place, further than fold (0.6) or heart (0.45). Not solid, so he
    /// can walk into it.
    /// </summary>
    static SceneObject Sheep(OP1_GameManager game, Vector2 at) => new("Sheep", at, order: Field.OrderAt(at.Y), tag: "SOL")
    {
        new CircleCollider(0.9f) { IsSolid = false }, new OP1_OnContact(game),
        new SceneObject("Look", at: (0, -0.3f), scale: 0.8f * Pixel) { new AnimalView(Animals.LostLamb) { FacesLeft = true } },
    };

    static SceneObject Life(OP1_GameManager game, Vector2 at) => new("Life", at, order: Field.OrderAt(at.Y))
    {
        new CircleCollider(0.45f) { IsSolid = false }, new OP1_OnContact(game), new Prop(Pictures.Heart, scale: Pixel),
    };
}
