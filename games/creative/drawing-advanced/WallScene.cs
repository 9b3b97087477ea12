using Drawing;
using Drawing.Tools;
using Events;
using Figures;
using ObjectPool;
using Painting;
using Settings;

namespace Kelmo.Games.DrawingAdvanced;

/// <summary>
/// A light blue wall fills the screen, and the week's land looks over its top. At its foot stand the paint pot, brushes and boxes of
/// stickers, and a cat that watches every stroke.
/// </summary>
sealed class WallScene
{
    /// <summary>A brush is 0.2 to 1 wide: 12 to 58 units of the screen.</summary>
    const float WorldWidth = 22;

    const int Strokes = 400;
    const string Brush = "Brush";

    static readonly GameEvents toolChanged = new(), stickerSelected = new();

    readonly ResolutionFix fix = new() { sceneWidth = WorldWidth };

    /// <summary>One of the screen's, in the world.</summary>
    readonly float unit;

    /// <summary>What can be painted.</summary>
    readonly Area sheet;

    readonly Image view = new(Pictures.Frame), rainbow = new(Pictures.Colours) { Touchable = true }, paint = new(Pictures.Paint);
    readonly SceneObject colours, shade = new("Shade", active: false) { new Curtain(Clear(Plum, 0.22f)) };
    readonly AdvancedColorPicker picker;
    readonly CameraZoom zoom;
    readonly Tools tools;
    readonly FiguresMaster stickers;
    readonly LeavingPanel leaving;
    readonly Showing showing;
    readonly Canvas canvas;
    int handsShown;

    WallScene()
    {
        fix.Fix();
        unit = 1 / fix.UnitsOfScreen;
        sheet = new(Pictures.WallRoom.Least * unit, Pictures.WallRoom.Most * unit);
        colours = new("Colours", at: (-250, -30), active: false)
        {
            new PopIn(seconds: 0.25f), new Image(Pictures.Palette) { Touchable = true },
            new SceneObject("Rainbow") { rainbow },
        };
        picker = new()
        {
            AdvancedScene = true, resoFix = fix, changeToolEvent = toolChanged, Sheet = sheet, brushTemplate = Brush, currentColor = Pomegranate,
            colorPickerPanel = colours, colorButton = [paint], textureRectangle = rainbow,
        };
        var ring = new Prop(Pictures.InUse, name: "In use", active: false);
        zoom = new() { drawingScript = picker, gameBackground = view, zoomOutMin = fix.MaxOrtoSize / 3, selectedImage = ring };
        var (finished, toColour) = (Catalogue.Finished(unit), Catalogue.ToColour(unit));
        tools = new(picker, () => stickers!, ring, paint, finished[0].figureImage, toColour[0].figureImage);
        stickers = new()
        {
            drawingScript = picker, figureSelectionEvent = stickerSelected, interfaceButtons = tools.Buttons,
            figureSelectionBg = shade, figuresOptionsPanel = tools.Options,
            availableFigures = finished, coloredFigures = toColour, phrasesFigures = Catalogue.Phrases(unit),
        };
        leaving = new(() => !IsEmpty) { Painting = Made };
        showing = new(Made, LastPicture.Of);
        tools.Done = showing.Open;
        canvas = new() { tools.Bar, colours, leaving.Home, Tools.Catalogues(stickers), Help() };
    }

    /// <summary>The child has neither painted nor put anything on it.</summary>
    bool IsEmpty => picker.brushes.Count == 0 && !stickers.currentFiguresSpawned.Exists(sticker => sticker.IsWork);

    public static void Build(Scene scene)
    {
        var it = new WallScene();
        scene.Add(it.All());
        it.showing.PaintAhead();
    }

    SceneObject[] All() =>
    [
        DrawingAdvanced.Status(),
        new("Land", scale: unit) { view, new Prop(StoryLook.Now.Land, at: (0, 316)), Onlookers(), new Prop(Pictures.Wall, at: (0, -55)) },
        new(ObjectPooler.HolderName) { new Clip(Shape.Box(sheet.Least.X, -sheet.Most.Y, sheet.Size.X, sheet.Size.Y, 0)), shade },
        new("Pools")
        {
            new ObjectPooler { Pools = [new("strokes", new Template(() => BrushScript.Stroke(Brush)), Strokes) { Grows = true }, .. Catalogue.Pools(stickers)] },
        },
        new("Stickers' master") { stickers, new Begins(Sketch) },
        new("Painter")
        {
            fix, picker, zoom, new GlassTap(zoom),
            new GameEventListener { Event = toolChanged, Response = ChangeTool },
            new GameEventListener { Event = stickerSelected, Response = picker.FigureSelection },
        },
        canvas,
        new Canvas("Panels", order: 1500) { showing, new SceneObject("Leaving panel") { leaving, new AsksBeforeClosing(leaving, () => !IsEmpty) } },
    ];

    void ChangeTool()
    {
        picker.OnToolChange();
        zoom.OnToolChange();
        stickers.OnToolChange();
    }

    SceneObject Help() => new("Help", order: 5) { new IdleHelp(ShowHow, first: 1) { Runs = () => IsEmpty && !picker.showingPanel && !zoom.isSelected } };

    /// <summary>By turns a stroke on the wall, and a colour for who is drawn there.</summary>
    PointingHand ShowHow() => handsShown++ % 2 == 0 || stickers.currentFiguresSpawned is not [FigureObject sketch, ..]
        ? new PointingHand(new(-360, 0), new(-180, 130), new(0, 0)) { Drags = true }
        : new PointingHand(Camera.ToScreen(sketch.Middle));

    /// <summary>The first screens: a house in the street, whose wall waits for a painter.</summary>
    public static SceneObject[] Street() =>
    [
        new Prop(StoryLook.Now.MildLand),
        new Prop(Pictures.HouseWall, at: (0, -30)),
        .. new[] { (-480f, Pomegranate), (480, Sun), (590, Denim) }.Select(pot => new SceneObject("Pot of paint", at: (pot.Item1, -292), scale: 1.3f)
        {
            new Image(Pictures.Pot), new SceneObject("Paint") { new Image(Pictures.Paint) { Tint = pot.Item2 } }, new Prop(Pictures.BrushInPot),
        }),
        new Watcher().Cat,
    ];

    /// <summary>Somebody of the week and an animal or a thing stand on the right, still without colours. The rest of the wall is free.</summary>
    void Sketch()
    {
        (float X, float Y, float Size)[] places = [(352, 22, 1.75f), (512, -96, 1)];
        foreach (var (kind, (x, y, size)) in stickers.coloredFigures.Zip(places)) stickers.Sketch(kind, new Vector2(x, y) * unit, size);
    }

    sealed class Begins(Action begin) : Component
    {
        protected override void OnFirstFrame() => begin();
    }

    /// <summary>People of the week look over the wall: what is being painted there?</summary>
    static SceneObject[] Onlookers() => [.. new[] { -330, -40, 190, 330 }.Select((x, i) =>
    {
        const float Crown = 352, Scale = 0.8f;
        var person = new Person(StoryLook.Now.People[i], at: (x, 0), Scale);
        person.Y = Crown + person.View.Bounds.Top * Scale;            // children stand on tiptoe, so that they see something too
        return person;
    })];

    /// <summary>The whole wall, without anything that lies over it.</summary>
    Picture Made()
    {
        Camera.Position = default;
        fix.Fix();
        canvas.Alpha = 0;
        Dusk.Lift();
        Picture photo = Photo.Show(sheet);
        canvas.Alpha = 1;
        return photo;
    }
}
