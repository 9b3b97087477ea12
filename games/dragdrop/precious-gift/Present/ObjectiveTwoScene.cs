/*
 * Builds the scene in which the present is decorated and unwrapped. The constructor makes the
 * objects that refer to each other, and All then hangs them into the tree. A sticker's index in
 * the JSON list is the PieceID of its piece and of its spots, and so decides what fits where. When
 * all is placed, the manager starts the ending: its animator calls Wrap, then the trigger, and
 * after a modal the ribbons can be pulled.
 */
namespace Kelmo.Games.PreciosoPresente;

/// <summary>A present in the straw of the stable, and a bar of pictures to decorate it with.</summary>
sealed class ObjectiveTwoScene
{
    const float StickerSize = 1.15f;

    /// <summary>The place of the bow, which is pulled first.</summary>
    public static readonly Vector2 Bow = new(0, 254);

    /// <summary>
    /// The ribbons hang under the present, so their places count from here: the bow at (0, 254)
    /// becomes (0, 204).
    /// </summary>
    static readonly Vector2 present = new(0, 50);

    static readonly Template stars = Bursts.Stars();

    static readonly AudioClip music = Sounds.Music("praise", new Dress(Shift: -2, Lead: "glock"));

    /// <summary>
    /// The order matters twice: Wrap lets them grow from first to last, while the pointing hand
    /// takes the last one still to be pulled, so it begins with the bow.
    /// </summary>
    readonly SceneObject[] spots, ribbons =
    [
        Ribbon(Pictures.Upright, at: new(0, 0), pulledBy: new(0, 700)),
        Ribbon(Pictures.Across, at: new(0, -10), pulledBy: new(-1100, 0)),
        Ribbon(Pictures.Bow, at: Bow - present, pulledBy: new(500, 500)),
    ];
    readonly Person kiro = Friend(Cast.Kiro, x: -545), nuva = Friend(Cast.Nuva, x: 545);
    readonly SceneObject box, friends, bar, inHand = new("In hand", order: 3);
    readonly PuzzlePiecesController carrying;
    readonly PieceHudController taking;
    /// <summary>
    /// Shared by the animator, which fires it, and the ending, which listens to it.
    /// </summary>
    readonly AnimEventTrigger ready = new();
    readonly ObjectiveTwoEndAnimationBehaviour ending;

    ObjectiveTwoScene()
    {
        Sticker[] stickers = GameFiles.Here.Json<Sticker[]>("stickers.json");
        PieceHudBehaviour[] counters = [.. stickers.Select(Counter)];
        // One spot for each place, all with their sticker's id: a sticker with three places gives
        // three spots, and its piece fits any of them.
        spots = [.. stickers.SelectMany((sticker, id) => sticker.Places.Select(at => Spot(id, new Vector2(at[0], at[1]), sticker.Picture)))];
        // Each spot gets a dark hole of the same position and size. The holes are added before the
        // spots.
        box = new Prop(Pictures.Box, name: "Box")
        {
            spots.Select(spot => new Prop(Pictures.HoleFor(spot.Get<Image>().Picture!), spot.Position, StickerSize)), spots,
        };
        friends = new("Friends") { Stable.Stands(Animals.Donkey, 520, -120, 1.7f), kiro, nuva };
        bar = new("Bar", at: (0, -262)) { counters.Select((counter, slot) => Stock(counter, slot, counters.Length)) };
        taking = new() { m_pieces = [.. counters] };
        // This handler must be set before the manager's Initial adds its own with +=; a later
        // plain assignment would throw that one out.
        carrying = new()
        {
            piecesRoot = inHand, pecaSelecionada = Sounds.Effect("pick-up"), pecaEncaixa = Sounds.Effect("fits"), erroEncaixe = Sounds.Effect("boing"),
            OnDropCorrectPieceCallback = (_, place) => Praise(place.Object),
        };
        // The animator stays off until DoEndAnimation. The ribbons are no children of the box, so
        // the last one can still fly when box and friends are switched off. Hiding the bar also
        // ends the help for dragging, which runs only while the bar is active.
        ending = new()
        {
            m_endAnim = new Animator("wrap") { Enabled = false }, m_animEvent = ready,
            m_fitas = [.. ribbons.Select(ribbon => ribbon.Get<FitaBehaviour>())], m_objectsToDisableOnEnd = [box, friends], m_hud = bar,
            m_puxandoFita = Sounds.Effect("whoosh"), m_estrelaEstourando = Sounds.Effect("sparkle"),
        };
        // AtEnd leads through the trigger to the ending's modal, and only that modal's callback
        // lets the ribbons be clicked.
        ending.m_endAnim.Add("wrap", new Motion(2.2f, (_, t) => Wrap(t)).AtEnd(ready.DoTrigger));
    }

    public static void Build(Scene scene) => scene.Add(new ObjectiveTwoScene().All());

    SceneObject[] All() =>
    [
        new SceneObject("Game")
        {
            carrying, taking, ending, ready, new BackgroundMusic(music),
            new ObjectiveTwoGameManager { m_puzzlePieceController = carrying, m_piecesHudController = taking, m_endAnimation = ending },
        },
        Stable.Room(),
        new Prop(Pictures.Straw, at: (0, -92)),
        new SceneObject("Present", at: present) { ending.m_endAnim, box, ribbons },
        friends, bar, inHand,
        new SceneObject("Help", order: 5)
        {
            IdleHelp.HowToDrag(bar.Children, spots, runs: () => bar.Active, leads: true),
            new IdleHelp(() => ribbons.LastOrDefault(IsToPull) is SceneObject ribbon ? new PointingHand(ribbon.WorldPosition) : null),
        },
        new Canvas { TopRow.Pause("GameObjectiveTwo") },
    ];

    static Person Friend(Figure who, float x) => new(who, at: (x, -330), scale: 1.25f, also: [Gesture.Hop]);

    static PieceHudBehaviour Counter(Sticker sticker, int id)
    {
        int count = sticker.Places.Length;
        var piece = new Template(() => new SceneObject("Sticker", scale: StickerSize)
        {
            new PuzzlePiece { PieceID = id }, new Image(sticker.Picture) { Touchable = true },
        });
        // The stock is one picture for each place, 78 apart and centred: three lie at -78, 0 and
        // 78, two at -39 and 39.
        return new(piece, count)
        {
            m_howManyText = new Label("", new TextStyle(28, Cocoa, Weight.Bold)),
            m_stock = [.. Enumerable.Range(0, count).Select(i => new Prop(sticker.Picture, at: ((i - (count - 1) / 2f) * 78, 20), scale: 0.84f))],
        };
    }

    /// <summary>
    /// Counters stand 230 apart about the middle of the bar: four of them at -345, -115, 115 and
    /// 345.
    /// </summary>
    static SceneObject Stock(PieceHudBehaviour counter, int slot, int count) => new("Counter", at: ((slot - (count - 1) / 2f) * 230, 0))
    {
        counter,
        new Image(Pictures.Counter) { Touchable = true },
        counter.m_stock,
        new SceneObject("Left", at: (0, -52)) { counter.m_howManyText },
    };

    /// <summary>The picture lies over its dark shape already. It is seen as soon as its piece is there.</summary>
    static SceneObject Spot(int id, Vector2 at, Picture look)
    {
        var picture = new Image(look);
        // Only the alpha goes to 0, so the rest of the tint is kept for when the right piece
        // raises it to 255.
        picture.Tint = picture.Tint.WithAlpha(0);
        return new SceneObject("Spot", at, StickerSize) { new PuzzlePiecePlace { PieceID = id, IsJustOne = true }, new TapArea(116, 112), picture };
    }

    /// <summary>Comes when the present is ready. It can be tapped or pulled.</summary>
    static SceneObject Ribbon(Picture picture, Vector2 at, Vector2 pulledBy)
    {
        // Moves from its place by the whole of pulledBy as t goes from 0 to 1: the bow flies from
        // (0, 204) to (500, 704).
        var ribbon = new FitaBehaviour { pull = new TweenPlayer("Pull", 0.7f, (it, t) => it.Position = at + pulledBy * t, Ease.InQuad) };
        return new SceneObject("Ribbon", at, active: false) { ribbon, ribbon.pull, new Press(ribbon.Click), new Image(picture) { Touchable = true } };
    }

    /// <summary>
    /// False for every ribbon until the modal has let them be clicked, so the hand doesn't point
    /// too early.
    /// </summary>
    static bool IsToPull(SceneObject ribbon) => ribbon.Get<FitaBehaviour>() is { CanClick: true, IsAlreadyAnimated: false };

    /// <summary>The friend on its side hops for joy.</summary>
    void Praise(SceneObject spot)
    {
        spot.PunchScale(new Vector2(0.25f), 0.5f, vibrato: 4);
        stars.Copy(spot);
        (spot.X < 0 ? kiro : nuva).View.Do(Gesture.Hop);
    }

    /// <summary>One ribbon after the other grows out of the box.</summary>
    void Wrap(float t)
    {
        for (int i = 0; i < ribbons.Length; i++)
        {
            // Each ribbon has its own stretch of t. With three, t is multiplied by 3.5: the first
            // grows until about 0.29, the second until 0.57, the third until 0.86. The half left
            // over shows all of them full before the end is reported.
            float own = Math.Clamp(t * (ribbons.Length + 0.5f) - i, 0, 1);
            ribbons[i].Active = own > 0;
            // OutBack goes a little beyond full size and comes back.
            ribbons[i].Scale = new Vector2(Ease.OutBack(own));
        }
    }
}
