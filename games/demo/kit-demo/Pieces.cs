/*
 * Lays out a page of nine cards and fills it with small working examples such as a clock, hearts,
 * dragging and a spawning pool. Show is the common layout: other pages call it with their own
 * cards and with objects to lie over them. Each card method returns its objects with positions
 * relative to the card, and Show hangs them under it. More is the button to the next page and is
 * also used by scenes without cards.
 */
using Dravon.Mechanics;

namespace Kelmo.Games.KitDemo;

/// <summary>Small pieces that games are made of, each alive on a card of its own.</summary>
static partial class Pieces
{
    /// <summary>
    /// These give columns at x = -412, 0 and 412 and rows at y = 152, -50 and -252. Card 5, for
    /// example, has 5 % 3 = 2 and 5 / 3 = 1 and stands at (412, -50).
    /// </summary>
    const float CardWidth = 400, CardHeight = 190, Gap = 12, Top = 152;

    static readonly Picture house = Pen.Draw(Things.Stable), apple = Pen.Draw(pen => Things.Fruit(pen, Coral));

    public static void Build(Scene scene) => Show(scene, "pieces", next: "Words",
    [
        ("walker", Walker()), ("clock", Clock()), ("hearts", Hearts()),
        ("drag", Drag()), ("swap", Swap()), ("fruit", Fruit()),
        ("quiz", Quiz()), ("typing", Typing()), ("board", Board()),
    ]);

    /// <summary>Nine cards, and what can lie over them.</summary>
    public static void Show(Scene scene, string title, string next, (string Term, SceneObject[] Things)[] cards, params SceneObject[] over) => scene.Add(
        new SceneObject("Ground") { new Curtain(Mint) },
        new Canvas
        {
            new SceneObject("Title", at: Place.Top(44)) { new Label(Texts.Get(title), Ui.Title(40)) },
            new SceneObject("Leave", at: Place.TopLeft(56, 50))
            {
                new RoundButton(Icon.Back, Lake, () => Scenes.Load("Menu"), radius: 40) { Key = Key.Escape, Once = true },
            },
            More(next),
            cards.Select((card, i) => new SceneObject(card.Term, at: ((i % 3 - 1) * (CardWidth + Gap), Top - i / 3 * (CardHeight + Gap)))
            {
                // The card's things are its children and are placed from its middle, so they have
                // to keep within about 200 to each side and 95 up and down.
                new Panel(CardWidth, CardHeight),
                new SceneObject("Name", at: Place.Top(32)) { new Label(Texts.Get(card.Term), Ui.Reading(CardWidth - 60, 20)) },
                card.Things,
            }),
        },
        new Canvas { over });

    public static SceneObject More(string next) => new("More", at: Place.TopRight(56, 50))
    {
        new RoundButton(Icon.Next, Olive, () => Scenes.Load(next), radius: 40) { Once = true },
    };

    static SceneObject[] Walker() =>
    [
        new SceneObject("Lamb", at: (-130, -64), scale: 0.7f)
        {
            Animals.Lamb.Moving(),
            new SplineFollower(new Spline([new(-130, -64), new(0, -40), new(130, -64)]), speed: 90) { BackAndForth = true },
        },
    ];

    static SceneObject[] Clock()
    {
        var text = new Label("1:30", Ui.Title(50));
        var bar = new ProgressBar(at: (40, -40), width: 220);
        // The chain runs from the timer through this handler to the bar: each second the timer
        // calls SetValue, the handler works out the share, and its callback sets the bar.
        var part = new ProgressionHandler { onPercentageChanged = value => bar.Value = value };
        // The range must match the timer's 90 seconds, and so must the first text, 1:30, or the
        // bar and the clock disagree.
        part.Setup(0, 90);
        var timer = new Dravon.Mekto.Timer { _startTimeInSeconds = 90, _timeText = text, onTickSecond = part.SetValue };
        return
        [
            new SceneObject("Time", at: (40, 14)) { text, timer, part },
            bar,
            new SceneObject("Hold", at: (-130, -20)) { new SignSwitch(Icon.Pause, Icon.Play, Apricot, runs => timer.Stopped = !runs, radius: 36) },
        ];
    }

    static SceneObject[] Hearts()
    {
        const int Most = 5;
        var row = new HeartRow(Most, at: (-120, 10));
        var lives = new LifeCounter { maxLife = Most };
        void Change(int by)
        {
            // The sum is worked out before the pattern is tested, so a change that would leave the
            // range of 0 to 5 is dropped whole: at 5 hearts, plus one gives 6 and nothing happens.
            // The counter and the row therefore change together.
            if (lives.Life + by is < 0 or > Most) return;
            lives.IncrementLife(by);
            row.Show(lives.Life);
        }
        return
        [
            new SceneObject("Lives") { lives }, row,
            new SceneObject("Lose", at: (-50, -52)) { new RoundButton(Icon.Minus, Pomegranate, () => Change(-1), radius: 28) },
            new SceneObject("Win", at: (50, -52)) { new RoundButton(Icon.Plus, Olive, () => Change(1), radius: 28) },
        ];
    }

    static SceneObject[] Drag()
    {
        // Made first because the sheep's DragPiece needs it as a target; the same object is then
        // placed on the card.
        var stable = new Prop(house, at: (110, -72), scale: 0.42f, name: "Stable") { new DropPlace() };
        return
        [
            stable,
            new SceneObject("Sheep", at: (-110, -68), scale: 0.55f)
            {
                new Image(Pen.Draw(pen => Animals.Sheep.Draw(pen))) { Touchable = true }, new DragPiece { targets = [stable] },
            },
        ];
    }

    static SceneObject[] Swap()
    {
        // The star that marks the choice starts inactive. It is known to the group and also has to
        // be placed in the scene, which the return below does.
        var group = new PositionSwapGroup { positionSelector = new SceneObject("Chosen", active: false) { new Image(Ui.Star) } };
        // Empties the choice after each swap, so the next tap begins a new pair.
        group.OnPositionSwapped = (_, _) => group.EmptySelection();
        Animal[] animals = [Animals.Lion, Animals.Donkey, Animals.Dove];
        SceneObject[] places =
        [
            .. animals.Select((animal, i) =>
            {
                var swapper = new PositionSwapper { group = group, TransitionDuration = 0.5f };
                // Needs the finished swapper, so it can't stand in the initializer. The link goes
                // both ways: the swapper knows its group, and the group lists the swapper.
                swapper.swapAction = swapper.SwapTo;
                group.positions.Add(swapper);
                return new SceneObject($"Animal {i}", at: ((i - 1) * 110, -68), scale: 0.55f)
                {
                    new Image(Pen.Draw(pen => animal.Draw(pen))) { Touchable = true }, new Tap(swapper.SwapButtonClicked), swapper,
                };
            }),
        ];
        return [new SceneObject("Group") { group }, group.positionSelector, new SceneObject("Animals") { places }];
    }

    /// <summary>Falls from a pool, and goes back to it at the ground.</summary>
    static SceneObject[] Fruit()
    {
        var basket = new SceneObject("Fruit");
        // The template's function builds an apple with its own body, collider and image, while the
        // picture is the shared one. Spawned fruit hangs under the object given as the parent, so
        // that object must be on the card too.
        var pool = new SpawnPoolController
        {
            _customParent = basket,
            _spawnRates = [new("apple", new Template(() => new SceneObject("Apple", scale: 0.45f)
            {
                new BaseSpawnable(), new Image(apple), new Engine.Physics.CircleCollider(20), new Engine.Physics.Body { GravityScale = 12, Upright = true },
            }), 8)],
        };
        // The spawner takes apples from the pool, their bodies let them fall, and the DespawnZone
        // ends the fall. The ground spans y from -94 to -78, just within the card's lower edge at
        // -95.
        return
        [
            basket, new SceneObject("Pool") { pool },
            new SceneObject("Tree", at: (0, 34), scale: 0.45f)
            {
                new EndlessSpawner { _pool = pool, _spawnRange = 140, _interval = 0.5f, _spawnsPerInterval = 2, _frequency = 0.7f },
            },
            new SceneObject("Ground", at: (0, -86)) { new Engine.Physics.BoxCollider(new(CardWidth, 16)), new DespawnZone() },
        ];
    }
}
