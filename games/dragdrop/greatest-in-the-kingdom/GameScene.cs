/*
 * Builds the screen on which a person is put together from legs, torso and head, and connects its
 * managers. The constructor makes the parts in the order in which they need each other, and All
 * arranges them for the scene. A dropped card is judged by the DropPlace of a slot, which reports
 * to the drop manager, and that one works with the game manager. When a message box is done, GoOn
 * asks the game manager for the next person.
 */
using static Kelmo.Games.MaiorNoReinoDoCeu.MRC_PeopleSettings;

namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>On the left who is wanted, then the turntable with three places, and on the right eight cards under the shelf.</summary>
sealed class GameScene
{
    /// <summary>How large a part is on the bench, compared with the turntable.</summary>
    public const float OnBench = 0.53f;

    /// <summary>
    /// Two rows of four: x is 70, 230, 390 or 550, and the row changes at the fifth. Number 5,
    /// counted from 0, lies at (230, -238).
    /// </summary>
    static readonly Vector2[] trays = [.. Enumerable.Range(0, 8).Select(i => new Vector2(70 + i % 4 * 160, i < 4 ? -62 : -238))];

    static readonly Template sparkle = Bursts.Stars();

    readonly Label time = new("", Plate.Style);
    readonly Plan plan = new(at: (-512, 62));
    readonly Cover white = new(isClosed: true);
    /// <summary>
    /// Shelf, figurines and message boxes each hold one entry for each person in the order of
    /// Peoples, so the same index means the same person in all of them.
    /// </summary>
    readonly SceneObject[] slots, cards, shelf = [.. Peoples.Select(OnShelf)];
    readonly Carved[] figurines = [.. Peoples.Select(person => new Carved(person.Figurine))];
    readonly MRC_HUDManager hud;
    readonly MRC_GameManager game;
    readonly MRC_DragNDropManager drops;

    /// <summary>
    /// The order counts: the cards take the slots as their targets, the game manager takes cards
    /// and hud, and the drop manager takes the game manager. The callbacks of slots and cards name
    /// managers that don't exist yet, which works because they read those fields only when they are
    /// called.
    /// </summary>
    GameScene()
    {
        slots = [Slot(MRC_Item.BodyPart.Legs, Figurine.LegsAt), Slot(MRC_Item.BodyPart.Torso, Figurine.TorsoAt), Slot(MRC_Item.BodyPart.Head, Figurine.HeadAt)];
        cards = [.. trays.Select(Card)];
        hud = new()
        {
            Timer = new MRC_Timer(time), Plan = plan, CompletedImages = shelf, TimeGameOver = Lost(),
            BoxMessages = [.. Peoples.Select(person => MRC_HUDManager.Box(person, GoOn))],
        };
        // Cards and trays go in with the same order, so a card and its first position share an
        // index.
        game = new()
        {
            Itens = [.. cards.Select(card => card.Get<MRC_Item>())], InitialPositions = trays,
            WhiteImage = white, SparkleEffect = sparkle, Hud = hud, Figurines = figurines,
        };
        drops = new(game);
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    /// <summary>
    /// The managers and the timer sit together in the object called Game, the name that is also
    /// given to the pause button, so change both together.
    /// </summary>
    SceneObject[] All() =>
    [
        new("Music") { new BackgroundMusic(Workshop.Music) },
        Workshop.Room(),
        new("Bench")
        {
            shelf, plan,
            new Prop(Pictures.Turntable, at: (Workshop.Turntable.X, Workshop.Turntable.Y)),
            trays.Select(tray => new Prop(Pictures.Tray, at: (tray.X, tray.Y))),
            slots, cards, figurines,
        },
        Workshop.Front(),
        new("Help", order: 5)
        {
            IdleHelp.HowToDrag(cards, slots, () => game.IsPlaying, fits: Belongs, leads: true),
            new Stuck(() => slots.Count(slot => slot.Get<MRC_SlotController>().HasItem), () => game.IsPlaying) { After = 21 },        // a person has 51 seconds
        },
        new Canvas
        {
            new SceneObject("Game") { game, drops, hud, hud.Timer },
            white, hud.BoxMessages, TopRow.Pause("Game"), TopRow.Clock(time), hud.TimeGameOver,
        },
    ];

    /// <summary>
    /// The boxes are made before the game manager, so they get this method, which looks the manager
    /// up only when it is called.
    /// </summary>
    void GoOn() => game.TransitionAndLoadNextPerson();

    SceneObject Slot(MRC_Item.BodyPart part, float height)
    {
        var slot = new MRC_SlotController(part);
        // The heights are in units of a person and grow with the figure: at 2.15 the legs come to
        // about 71 above the turntable, the torso to 193.5 and the head to about 305.
        return new($"{part} slot", at: (Workshop.Turntable.X, Workshop.Turntable.Y + height * Figurine.Scale))
        {
            slot,
            new Image(Pictures.Slot(part)),
            new DropPlace(slot.Takes)
            {
                changes = true,
                onTaken = piece =>
                {
                    // Undone in onLeft, so the outline is back as soon as the card is taken away.
                    slot.Object.Alpha = 0;                            // nothing of it looks out behind the card
                    drops.OnTaken(slot, piece.Object.Get<MRC_Item>());
                },
                onRefused = _ => drops.OnRefused(slot),
                onLeft = _ => slot.Object.Alpha = 1,
            },
        };
    }

    SceneObject Card(Vector2 tray, int number)
    {
        var image = new Image(Peoples[0].BodyParts[0].SlotImage) { Touchable = true };
        // The size undoes the scale of the bench: 0.53 times about 1.89 is 1, the scale of the
        // turntable. The piece has no sounds of its own for being taken or refused, as the slots
        // report both to the drop manager.
        var piece = new DragPiece
        {
            targets = slots, size = 1 / OnBench, reach = 80, homeSeconds = 0.5f,
            takenSound = null, refusedSound = null, runs = () => game.IsPlaying,
        };
        // Set after the piece is made, because the callback needs the piece's own home.
        piece.onMissed = () =>
        {
            // A card let go close to its home was merely tapped and isn't reported as a miss.
            if (Vector2.Distance(image.Object.Position, piece.Home) > DragPiece.OnlyTapped) drops.OnMissed();
        };
        return new($"Card {number + 1}", at: (tray.X, tray.Y), scale: OnBench) { image, piece, new MRC_Item(image, piece) };
    }

    /// <summary>
    /// The help may lead a card to a slot only if both hold: the card is marked as correct, and the
    /// place accepts it.
    /// </summary>
    static bool Belongs(SceneObject card, SceneObject slot) => card.Get<MRC_Item>().IsCorrect && slot.Get<DropPlace>().Suits(card);

    static SceneObject OnShelf(People person, int number)
    {
        Vector2 place = Workshop.ShelfPlace(number);
        var it = new SceneObject("Finished", at: (place.X, place.Y), scale: Workshop.OnShelf) { new FigureView(person.Figurine.Person) };
        // Invisible but already in its place, so the hud can let it appear without building
        // anything.
        it.Alpha = 0;
        return it;
    }

    /// <summary>
    /// Another try loads the scene anew, which makes new managers, cards and figurines, so nothing
    /// here has to be put back.
    /// </summary>
    static EndPanel Lost() =>
        new(Texts.Get("lost"), Texts.Get("lost.time"), again: () => Scenes.Load("Game"), leave: () => Scenes.Load("Menu"),
            why: new Why(Why.Time, Pictures.MixedUp()));
}
