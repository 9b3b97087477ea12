using static Kelmo.Games.MaiorNoReinoDoCeu.MRC_PeopleSettings;

namespace Kelmo.Games.MaiorNoReinoDoCeu;

/// <summary>On the left who is wanted, then the turntable with three places, and on the right eight cards under the shelf.</summary>
static class GameScene
{
    /// <summary>How large a part is on the bench, compared with the turntable.</summary>
    public const float OnBench = 0.53f;

    static readonly Template sparkle = Bursts.Stars();

    public static void Build(Scene scene)
    {
        MRC_GameManager game = null!;
        MRC_DragNDropManager drops = null!;
        var time = new Label("", Plate.Style);
        var timer = new MRC_Timer(time);
        var plan = new Plan(at: (-512, 62));
        Vector2[] places = [.. Enumerable.Range(0, 8).Select(i => new Vector2(70 + i % 4 * 160, i < 4 ? -62 : -238))];
        SceneObject[] slots = [Slot(MRC_Item.BodyPart.Legs, Figurine.LegsAt), Slot(MRC_Item.BodyPart.Torso, Figurine.TorsoAt), Slot(MRC_Item.BodyPart.Head, Figurine.HeadAt)];
        SceneObject[] cards = [.. places.Select((_, i) => Card(i))];
        var white = new Cover(isClosed: true);
        Carved[] figurines = [.. Peoples.Select(person => new Carved(person.Figurine))];
        SceneObject[] shelf = [.. Peoples.Select((person, i) => OnShelf(person, i))];
        var hud = new MRC_HUDManager
        {
            Timer = timer, Plan = plan, CompletedImages = shelf,
            BoxMessages = [.. Peoples.Select(person => MRC_HUDManager.Box(person, () => game.TransitionAndLoadNextPerson()))],
            TimeGameOver = new EndPanel(Texts.Get("lost"), Texts.Get("lost.time"), again: () => Scenes.Load("Game"), leave: () => Scenes.Load("Menu"), why: new Why(Why.Time, Pictures.MixedUp())),
        };
        game = new MRC_GameManager
        {
            Itens = [.. cards.Select(card => card.Get<MRC_Item>())], InitialPositions = places,
            WhiteImage = white, SparkleEffect = sparkle, Hud = hud, Figurines = figurines,
        };
        drops = new MRC_DragNDropManager(game);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Workshop.Music) },
            Workshop.Room(),
            new SceneObject("Bench")
            {
                shelf, plan,
                new Prop(Pictures.Turntable, at: (Workshop.Turntable.X, Workshop.Turntable.Y)),
                places.Select(place => new Prop(Pictures.Tray, at: (place.X, place.Y))),
                slots, cards, figurines,
            },
            Workshop.Front(),
            new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(cards, slots, () => game.IsPlaying, fits: (card, slot) => card.Get<MRC_Item>().IsCorrect && slot.Get<DropPlace>().Suits(card)) },
            new Canvas { new SceneObject("Game") { game, drops, hud, timer }, white, hud.BoxMessages, TopRow.Pause("Game"), TopRow.Clock(time), hud.TimeGameOver });

        SceneObject Slot(MRC_Item.BodyPart part, float height)
        {
            var slot = new MRC_SlotController(part);
            return new SceneObject($"{part} slot", at: (Workshop.Turntable.X, Workshop.Turntable.Y + height * Figurine.Scale))
            {
                slot,
                new Image(Pictures.Slot(part)),
                new DropPlace(slot.Takes)
                {
                    changes = true,
                    onTaken = piece =>
                    {
                        slot.Object.Alpha = 0;                        // nothing of it looks out behind the card
                        drops.OnTaken(slot, piece.Object.Get<MRC_Item>());
                    },
                    onRefused = _ => drops.OnRefused(slot),
                    onLeft = _ => slot.Object.Alpha = 1,
                },
            };
        }

        SceneObject Card(int number)
        {
            var image = new Image(Peoples[0].BodyParts[0].SlotImage) { Touchable = true };
            var piece = new DragPiece
            {
                targets = slots, size = 1 / OnBench, reach = 80, homeSeconds = 0.5f,
                takenSound = null, refusedSound = null, runs = () => game.IsPlaying, onMissed = () => drops.OnMissed(),
            };
            var item = new MRC_Item(image, piece);
            return new SceneObject($"Card {number + 1}", at: (places[number].X, places[number].Y), scale: OnBench) { image, piece, item };
        }
    }

    static SceneObject OnShelf(People person, int number)
    {
        Vector2 place = Workshop.ShelfPlace(number);
        var it = new SceneObject("Finished", at: (place.X, place.Y), scale: Workshop.OnShelf) { new FigureView(person.Figurine.Person) };
        it.Alpha = 0;
        return it;
    }
}
