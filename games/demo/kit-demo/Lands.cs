/*
 * Turns a text map into a playable field in which each marker letter says where a figure starts.
 * Build sets the camera, reads the map into a Field, then asks that field for the places of Kiro
 * and of the two ends of the wolf's path. The steering cross is one shared object: it is shown on
 * the canvas, and Kiro's Stroll reads its Way through a lambda.
 */
namespace Kelmo.Games.KitDemo;

/// <summary>A small land seen from above: Kiro walks by arrows, a wolf goes to and fro, and a hand helps.</summary>
static class Lands
{
    const string Maze = """
        ttttttttttttttttttt
        t        t       ot
        t ##### ## ##### #t
        t #~~~#      #    t
        t #~~~# ###### ## t
        t       #    # #  t
        ######  #    # # ##
        t       # #### #  t
        t ###          ## t
        t   #w@    v##    t
        ttttttttttttttttttt
        """;

    public static void Build(Scene scene)
    {
        // Figures are placed in world units, which is why their looks are scaled by Field.Pixel.
        Camera.HalfHeight = 3;
        var map = new LevelMap(Maze.Split('\n'));
        var field = new Field(map)
        {
            Walls = { ['#'] = joined => Above.Wall(Fabric.Hedge, joined) },
            Trees = { ['t'] = [Above.Tree, Above.OliveTree, Above.Bush, Above.FruitTree] },
            Floors = { ['~'] = Soil.Water },
            Barred = "~",
        };
        var cross = new SteerCross();
        var view = new FigureView(Cast.Kiro) { Also = Strides.All };
        SceneObject kiro = new("Kiro", field.PlaceOf('@'), tag: "Player")
        {
            new Stroll(() => cross.Way), new ByHeight(), new SceneObject("Look", at: (0, -0.15f), scale: 0.65f * Field.Pixel) { view, new Strides(view) },
        };
        // In the maze w stands in column 5 and v in column 11 of one row, so the straight path
        // crosses Kiro's start in column 6.
        var way = new Spline([field.PlaceOf('w'), field.PlaceOf('v')], straight: true);
        SceneObject wolf = new("Wolf")
        {
            new SplineFollower(way, speed: 1.5f) { BackAndForth = true }, new ByHeight(),
            new SceneObject("Look", at: (0, -0.3f), scale: 0.6f * Field.Pixel) { new AnimalView(Animals.Wolf) },
        };
        var steering = new SceneObject("Cross", at: SteerCross.Corner) { cross };
        scene.Add(
            field.Land(), wolf, kiro,
            new SceneObject("Camera") { new FollowCamera(kiro) { Limits = field.Area, Offset = Field.ToHisMiddle } },
            new Canvas
            {
                steering, new ShownWay(steering, () => wolf.WorldPosition - kiro.WorldPosition),
                TopRow.Home(() => Scenes.Load("Menu")), Pieces.More("Running"),
            });
    }
}
