/*
 * Builds the panel with the map: six small pictures of the lands, arrows along the way home, the
 * son where he is now and the father in the last land. Each land is drawn once in colour and once
 * hazy, and Show picks between the two by what FP1_GameController has seen, each time the panel
 * appears. PlaceOf sets pictures, people and arrows on the same grid, so they stay together when
 * the spacing changes.
 */
namespace Kelmo.Games.FilhoProdigo1;

/// <summary>The six lands on paper. Where he has been they have their colours; the father can be seen from everywhere.</summary>
static class MapPanel
{
    const float Wide = 330, High = 226, ApartX = 356, ApartY = 256;

    /// <summary>
    /// By the number of the land, as in Lands, not by the order of the way.
    /// </summary>
    static readonly SKColor[] grounds = [Mix(Mushroom, Linen, 0.42f), Mix(Straw, Linen, 0.3f), Mix(Meadow, Linen, 0.3f), Mix(Meadow, Mint, 0.3f), Mix(Lilac, Linen, 0.45f), Mix(Meadow, Mint, 0.3f)];

    /// <summary>
    /// Static fields are set from top to bottom: this one draws with grounds, and misty is made
    /// from this one, so the three must keep their order.
    /// </summary>
    static readonly Picture[] lands = [.. Enumerable.Range(0, Lands.Count).Select(land => Pen.Draw(pen => DrawLand(pen, land)))];

    static readonly Picture[] misty = [.. lands.Select(land => Ui.Hazy(land, Linen, 0.72f))];

    public static SceneObject Build(Action close)
    {
        // All begin hazy. The index is the land's number, both here and in Show.
        Image[] pictures = [.. misty.Select(it => new Image(it))];
        var son = new SceneObject("Son", scale: 1.05f) { new SceneObject("Look") { new FigureView(Pictures.Son), new Swing { Vertical = 6, Frequency = 3 } } };
        void Show()
        {
            // Without a running game the pictures and the son stay as they were.
            if (FP1_GameController.Found is not FP1_GameController game) return;
            for (int land = 0; land < Lands.Count; land++) pictures[land].Picture = game.HasSeen(land) ? lands[land] : misty[land];
            // Left of and below the middle of his land: in land 2, at (356, 128), he stands at
            // (256, 44).
            son.Position = PlaceOf(game.GetCameraIndex()) + new Vector2(-100, -84);
        }
        return new SceneObject("Map panel", active: false)
        {
            Ui.Dimmed(0.4f), new Panel(1130, 590), new WhenShown(Show),
            pictures.Select((picture, land) => new SceneObject("Land", at: PlaceOf(land)) { picture }),
            new Prop(TheWay, at: default), son, new Person(Cast.Father, at: PlaceOf(Lands.Count - 1) + new Vector2(76, -40), scale: 0.8f, Gesture.Wave),
            new SceneObject("Close", at: Place.TopRight(74, 66))
            {
                new RoundButton(Icon.Close, Lake, close, radius: 48) { Key = Key.Escape, OtherKey = Key.M },
            },
        };
    }

    /// <summary>
    /// Lands 0 to 2 are the upper row and 3 to 5 the lower, as in Lands.At. Land 2 lies at (356,
    /// 128), land 3 at (-356, -128).
    /// </summary>
    static Vector2 PlaceOf(int land) => new((land % Lands.Columns - 1) * ApartX, land < Lands.Columns ? ApartY / 2 : -ApartY / 2);

    /// <summary>Arrows from land to land, home.</summary>
    static readonly Picture TheWay = Pen.Draw(pen =>
    {
        // Stops one before the last, as each arrow needs the land after it: six lands, five
        // arrows.
        for (int i = 0; i + 1 < Lands.Way.Length; i++)
        {
            // The arrow sits halfway between two lands and is drawn pointing right, then turned.
            // Up is positive in the scene but negative for the pen, so y changes its sign in the
            // place and in the angle: from land 0 down to land 3 the way is (0, -1), which gives
            // 90 and points down.
            Vector2 from = PlaceOf(Lands.Way[i]), to = PlaceOf(Lands.Way[i + 1]), middle = (from + to) / 2, way = Vector2.Normalize(to - from);
            pen.At(middle.X, -middle.Y, 1.35f, () =>
            {
                pen.Fill(Shape.Oval(0, 0, 27, 27), Milk, 4);
                pen.Mark(Shape.Round(4, -9, -14, 15, 0, -9, 14), Olive);
            }, MathF.Atan2(-way.Y, way.X) * 180 / MathF.PI);
        }
    });

    /// <summary>
    /// Drawn by hand for each number and not read from map.txt, so a land that changes there must
    /// be changed here as well.
    /// </summary>
    static void DrawLand(Pen pen, int land)
    {
        SKPath paper = Shape.Box(-Wide / 2, -High / 2, Wide, High, 24);
        pen.Fill(paper, grounds[land], 5);
        void Put(Picture thing, float x, float y, float size) => pen.At(x, y, size, () => thing.Draw(pen.Canvas));
        switch (land)
        {
            case 0: Put(Above.House(Coral, 2, 2), -30, -16, 0.8f); Put(Above.House(Lake, 2, 2), 92, 6, 0.8f); Put(Above.Well, 24, 74, 0.8f); break;
            // Five sheaves in a zigzag, x from -60 to 132, y in turn 20 and 90.
            case 1: for (int i = 0; i < 5; i++) pen.At(-60 + i * 48, i % 2 * 70 + 20, 0.7f, () => Things.Sheaf(pen)); break;
            case 2:
                Put(Above.Fence(Sides.Left | Sides.Right), 20, -40, 1); Put(Above.Fence(Sides.Left | Sides.Right), 100, -40, 1);
                pen.At(70, 66, 0.95f, () => Animals.Pig.Draw(pen));
                break;
            case 3:
                Put(Above.FruitTree, -20, -40, 0.9f); Put(Above.Tree, 72, -26, 1);
                Put(Above.FruitTree, 118, 46, 0.9f); Put(Above.Tree, 24, 50, 0.9f);
                break;
            case 4:
                // The brook runs from -130 to 130, past the paper's edges at 113, and is given the
                // paper's path for that.
                pen.Stroke(Shape.Curve(40, -130, 24, -40, 56, 40, 36, 130), Mix(Lake, Sky, 0.45f), 46, paper);
                Put(Above.Wall(Fabric.Rock, Sides.None, Pictures.Cliff), -40, -40, 0.9f);
                Put(Above.Wall(Fabric.Rock, Sides.None, Pictures.Cliff), 112, 56, 0.9f);
                break;
            default:
                pen.Stroke(Shape.Curve(-70, -130, -84, -40, -60, 40, -76, 130), Mix(Lake, Sky, 0.45f), 46, paper);
                Put(Above.House(Plum, 2, 2), 70, -10, 0.95f);
                break;
        }
    }
}
