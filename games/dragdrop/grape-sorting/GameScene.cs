/*
 * Sets up the sorting game: a belt brings bunches, and the child drags them to the funnel, the tub
 * or the bin. The constructor makes the game first, since its dispatcher is what the grape
 * manager, the drop places and the display all talk through. The grape manager calls NewBelt for a
 * belt, whose Next picks a template, and each template builds its bunch with Bunch. What happens
 * to a bunch is told as events, and hearts, cards and bursts of stars are driven from there.
 */
using static TrabalhadoresNaVinha2Events;

namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>The belt runs through the yard, past the funnel of the vat and the box in which the worms live.</summary>
sealed class GameScene
{
    const float HalfBelt = 730;

    static readonly Vector2 vat = new(-158, Yard.Ground);

    static readonly Template stars = Bursts.Stars();

    /// <summary>
    /// One timer shared by the game, the grape manager and the display.
    /// </summary>
    readonly Timer clock = new();
    readonly TV2_GameManager game;
    readonly EventDispatcher events;
    readonly TV2_GrapeManager grapes;
    readonly SceneObject funnel = new("Tube", at: (268, 34)) { new Image(Pictures.Funnel) };
    readonly SceneObject tub = new("Tub", at: vat + new Vector2(0, 170)) { new TapArea(470, 300) { Touchable = false } };      // right at Kiro's feet
    readonly SceneObject bin = new("Trash", at: (510, Yard.Ground - 16)) { new Image(Pictures.Bin) };
    /// <summary>
    /// As long as the way of the belt, 1460, and also handed to each Belt as its Look.
    /// </summary>
    readonly Wallpaper track = new(Pictures.Track, HalfBelt * 2, Pictures.TrackHeight);
    readonly Template[] good, spoiled;

    GameScene()
    {
        game = new(clock);
        events = game.Dispatcher;
        grapes = new(events, clock) { NewBelt = NewBelt };
        // The place in this array is the number of the kind, as in Kind.All, so good, spoiled and
        // Wanted can share one index.
        good = [.. Kind.All.Select((_, kind) => new Template(() => Bunch(kind, isCorrect: true)))];
        spoiled = [.. Kind.All.Select((_, kind) => new Template(() => Bunch(kind, isCorrect: false)))];
        funnel.Add(new TV2_TubeManager(events, middle: 110));
        // The same manager class as the funnel, so a bunch dropped at the vat itself counts like
        // one in the funnel.
        tub.Add(new TV2_TubeManager(events, middle: -110));
        bin.Add(new TV2_TrashManager(events, middle: 90));
        events.Subscribe<OnCorrectDropItem>(it => Kind.All[it.Kind].Splash.Copy(at: vat + new Vector2(60, 190)));
        events.Subscribe<OnSecondLevel>(_ => Shine());
        events.Subscribe<OnThirdLevel>(_ => Shine());
        events.Subscribe<OnLoadVictory>(_ => Shine());
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    /// <summary>
    /// The vat gets functions rather than values, so its level and colour follow the grape manager
    /// during play.
    /// </summary>
    SceneObject[] All() =>
    [
        Yard.Land(),
        Yard.Vat(vat, () => grapes.Full, () => Kind.All[grapes.Wanted].Colour.Colour),
        new Prop(Pictures.Thought, at: (-330, 130)),
        funnel, bin, tub,
        new SceneObject("Track", at: (0, Yard.Belt - 14)) { track },
        new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(Bunches(), [funnel, bin], () => grapes.IsPlaying, leads: true) },
        Display(),
    ];

    Canvas Display()
    {
        var time = new Label("", Plate.Style);
        var sign = new CalledSign(at: (-500, 150));
        HeartRow hearts = TopRow.Hearts(TV2_GrapeManager.Lives);
        Tally count = TopRow.Count(Pictures.SmallBarrel, TV2_GrapeManager.GrapeLevelCount);
        // One card for each level; its button emits OnStartLevel. The cards go both to the display
        // manager and onto the canvas, so both hold the same objects.
        SceneObject[] cards = [.. Enumerable.Range(0, TV2_GrapeManager.Levels).Select(level => LevelCard.Build(level, () => events.Emit(new OnStartLevel())))];
        var ui = new TV2_UIManager(events, clock) { Hearts = hearts, GrapeCount = count, GrapeToCollect = sign, TimerTxt = time, Cards = cards };
        var menus = new TV2_UI_MenusManager(events);
        return new Canvas
        {
            new SceneObject("Game") { game, grapes, clock, ui, menus, new TV2_SoundManager(events) },
            TopRow.Pause("TV2_Game"), hearts, count, TopRow.Clock(time), sign,
            cards, menus.LifeDeathMenu, menus.TimeDeathMenu,
        };
    }

    /// <summary>Every third thing is spoiled. In the last level all kinds lie there when the wish changes.</summary>
    Belt NewBelt()
    {
        // Belongs to this belt alone and is kept alive by Next, so each new belt begins its
        // pattern afresh.
        int came = 0;
        float every = Led.Now ? 1.3f : 1;
        return new Belt(from: new(HalfBelt, Yard.Belt), to: new(-HalfBelt, Yard.Belt)) { Seconds = 10, Every = every, Look = track, Next = Next };

        Template Next()
        {
            // In the last level, (came + 1) / 3 is the number of spoiled ones so far. Without them
            // the good ones run 0, 1, 2, 0 with no gap, and a spoiled one takes the kind of the
            // good one after it: good 0, spoiled 1, good 1, good 2, spoiled 0, good 0.
            int kind = TV2_GrapeManager.IsLast ? (came - (came + 1) / 3) % Kind.All.Count : grapes.Wanted;
            // The count goes up only here, after the kind has been worked out from the old value.
            return (came++ % 3 == 1 ? spoiled : good)[kind];
        }
    }

    SceneObject Bunch(int kind, bool isCorrect)
    {
        var item = new TV2_Item(grapes, kind, isCorrect);
        var carried = new DragPiece
        {
            targets = [funnel, bin, tub], refused = LetGo.Vanishes,
            runs = () => grapes.IsPlaying, takenSound = null, refusedSound = null, onPick = item.Pick,
        };
        // Reads carried.missed, which the EachFrame below keeps up to date: near its home the
        // bunch stays, further off it vanishes. So a spoiled one that was merely tapped emits
        // nothing, and neither does a good one dropped beside.
        carried.onMissed = () =>
        {
            if (!isCorrect && carried.missed == LetGo.Vanishes) events.Emit(new OnSpoiledGrapeTrash());
        };
        return new(isCorrect ? "Grapes" : "Spoiled")
        {
            item, carried,
            new EachFrame(() => carried.missed = Vector2.Distance(item.Object.Position, carried.Home) < DragPiece.OnlyTapped ? LetGo.Stays : LetGo.Vanishes),      // it rides on
            new Image(isCorrect ? Kind.All[kind].Good : Kind.All[kind].Spoiled) { Touchable = true },
        };
    }

    static void Shine() => stars.Copy(at: vat + new Vector2(0, 200));

    /// <summary>Those that lie on the belt whenever the help asks.</summary>
    static IEnumerable<SceneObject> Bunches()
    {
        // As an iterator it searches the scene anew each time it is gone through. Both bounds are
        // exclusive and take in the stretch around funnel and bin.
        foreach (TV2_Item bunch in Scenes.FindAll<TV2_Item>())
            if (bunch.Object.X is > -60 and < 560) yield return bunch.Object;
    }
}
