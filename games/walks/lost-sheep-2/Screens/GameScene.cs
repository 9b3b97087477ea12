/*
 * Turns the signs of map.txt into the playing scene. ReadField says what each sign looks like and
 * what bars the way; Build then asks the field where the signs are and puts a bridge, yard, plank
 * or print there. The game manager is made first, because its dispatcher ties bridges, camera and
 * shepherd together. The HUD is not built here: the manager adds it in its first frame.
 */
namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>The land between the shepherd and his sheep, as map.txt shows it.</summary>
static class GameScene
{
    const float Pixel = Field.Pixel;

    /// <summary>Of people, beside what the art kit draws from above.</summary>
    public const float Person = 0.9f;

    static readonly Picture[] growth = [Above.OliveTree, Above.Bush, Above.OliveTree, Above.Rock];
    static readonly Picture[] grove = [Above.OliveTree, Above.Tree, Above.OliveTree, Above.Bush];

    /// <summary>
    /// Reads the map anew at each call. The sign '=' has water for its floor but is not among the
    /// barred ones, since there the bridge decides who gets over.
    /// </summary>
    public static Field ReadField() => new(new LevelMap(GameFiles.Here.Lines("map.txt")))
    {
        Path = Soil.Grass, Barred = "~",
        Walls = { ['#'] = joined => Above.Wall(Fabric.Stone, joined, Pictures.Stone), ['-'] = Above.Fence }, Trees = { ['t'] = growth, ['*'] = grove },
        Floors =
        {
            ['~'] = Soil.Water, ['='] = Soil.Water, ['_'] = Soil.Water, [':'] = Soil.Sand, ['@'] = Soil.Sand,
            [','] = Soil.Rock, ['b'] = Soil.Rock, ['o'] = Soil.Rock,
        },
    };

    public static void Build(Scene scene)
    {
        Field field = ReadField();
        // The view is 6.4 places high until the sheep is found; then the camera controller brings
        // it closer.
        Camera.HalfHeight = 3.2f;
        var game = new OP2_GameManager();
        var view = new FigureView(Cast.Shepherd) { Also = Strides.All };
        var shepherd = new SceneObject("Shepherd", field.PlaceOf('@'), tag: "Player")
        {
            new ByHeight(), new Footprints(Footprints.Sandal), new SceneObject("Look", at: (0, -0.2f), scale: Person * Pixel) { view, new Strides(view) },
        };
        // Nearest to the shepherd first. The bridges are made in the same order, so gaps[0], where
        // the planks fly, and bridges[0], which the camera shows, are the same bridge.
        Vector2[] gaps = [.. field.PlacesOf('=').OrderBy(at => Vector2.Distance(at, shepherd.Position))];
        SceneObject[] bridges = [.. gaps.Select(at => Bridge(game.Dispatcher, at))];
        var puddles = new Puddles(field.Map, shepherd);
        // Added only now: the puddles need the shepherd, and his controller needs the puddles to
        // know where it is wet.
        shepherd.Add(new OP2_PlayerController(game, puddles.AreAt));
        // Prints lie on every second ':' only: of five signs, the first, third and fifth get one.
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) },
            new SceneObject("Game") { game },
            UnderTheLand(),
            field.Land(), puddles,
            new SceneObject("Prints") { field.PlacesOf(':').Where((_, i) => i % 2 == 0).Select(at => Prints(field.Map, at)) },
            new SceneObject("Yards") { field.PlacesOf('b').Select(box => Yard(game, field, box, shepherd)) },
            new SceneObject("Bridges") { bridges },
            new SceneObject("Planks") { field.PlacesOf('P').Select(at => Plank(game, at, gaps[0])) },
            Sheep(game, field.PlaceOf('S')), shepherd,
            new SceneObject("Camera") { new OP2_CameraController(game.Dispatcher, shepherd, bridges[0], field.Area) });
    }

    /// <summary>Green like the land: as the view comes close, a seam in it would else be dark.</summary>
    static SceneObject UnderTheLand() => new("Meadow", order: 2 * Field.Flat) { new Curtain(Mix(Meadow, Mint, 0.3f)) { Touchable = false } };

    /// <summary>The sheep went along the way.</summary>
    static SceneObject Prints(LevelMap map, Vector2 at)
    {
        var (x, y) = Ways.PlaceOf(at);
        // If the way goes on to the left or right, the prints are turned on their side; else they
        // run up and down. At a bend sideways wins.
        bool isAside = map[x - 1, y] is ':' or '"' or '=' || map[x + 1, y] is ':' or '"' or '=';
        return new Prop(Pictures.Hooves, at, Pixel, name: "Hooves", order: Field.Flat - 5) { Angle = isAside ? -90 : 0 };
    }

    /// <summary>
    /// Called once for each 'b' in the map, so two of them within the same walls would make two
    /// yards.
    /// </summary>
    static SceneObject Yard(OP2_GameManager game, Field field, Vector2 box, SceneObject shepherd)
    {
        var yard = new BoxYard(field, inside: box) { Ground = "," };
        return new SceneObject("Yard") { yard, new SceneObject("Puzzle") { new OP2_Puzzle(game, yard, shepherd) } };
    }

    /// <summary>
    /// The trigger on the bank is not solid, so he can walk into it. It shares its planks with the
    /// bridge, and so can tell how many are missing.
    /// </summary>
    static SceneObject Bridge(EventDispatcher events, Vector2 at)
    {
        var planks = new BrokenBridge(default, planks: 3);
        return new SceneObject("Bridge", at)
        {
            planks, new Prop(Above.Bridge(), at: (1, 0), scale: Pixel, order: Field.Flat),
            new SceneObject("Bank", at: (-1, 0)) { new BoxCollider(new Vector2(1.4f, 1)) { IsSolid = false }, new OP2_Bridge(events, planks) },
        };
    }

    /// <summary>
    /// The picture is a child of its own, so that swaying and scale leave the round trigger as it
    /// is.
    /// </summary>
    static SceneObject Plank(OP2_GameManager game, Vector2 at, Vector2 gap) => new("Plank", at, order: Field.OrderAt(at.Y))
    {
        new CircleCollider(0.4f) { IsSolid = false }, new OP2_Plank(game, gap),
        new SceneObject("Look", scale: Pixel) { new Image(Pictures.ShiningPlank), new Sway(7, 2) },
    };

    /// <summary>
    /// The sheep stands still, so its drawing order is reckoned once from its height; the shepherd
    /// carries ByHeight, because he moves.
    /// </summary>
    static SceneObject Sheep(OP2_GameManager game, Vector2 at) => new("Sheep", at, order: Field.OrderAt(at.Y))
    {
        new CircleCollider(0.7f) { IsSolid = false }, new OP2_Sheep(game),
        new SceneObject("Look", at: (0, -0.3f), scale: 0.9f * Pixel) { new AnimalView(Animals.LostLamb) { FacesLeft = true } },
    };
}
