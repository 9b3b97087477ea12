namespace Kelmo.Games.PreciosoPresente;

/// <summary>A present in the straw of the stable, and a bar of pictures to decorate it with.</summary>
static class ObjectiveTwoScene
{
    const float StickerSize = 1.15f;

    /// <summary>The place of the bow, which is pulled first.</summary>
    public static readonly Vector2 Bow = new(0, 254);

    static readonly Vector2 present = new(0, 50);

    static readonly Template stars = Bursts.Stars();

    static readonly AudioClip music = Sounds.Music("praise", new Dress(Shift: -2, Lead: "glock"));

    public static void Build(Scene scene)
    {
        Sticker[] stickers = GameFiles.Here.Json<Sticker[]>("stickers.json");
        Picture[] looks = [.. stickers.Select(sticker => Pictures.Decoration(sticker.Look))];
        PieceHudBehaviour[] counters = [.. stickers.Select((sticker, id) => Counter(sticker, id, looks[id]))];
        SceneObject[] spots = [.. stickers.SelectMany((sticker, id) => sticker.Places.Select(at => Spot(id, new Vector2(at[0], at[1]), looks[id])))];
        SceneObject[] ribbons =
        [
            Ribbon(Pictures.Upright, at: new(0, 0), pulledBy: new(0, 700)),
            Ribbon(Pictures.Across, at: new(0, -10), pulledBy: new(-1100, 0)),
            Ribbon(Pictures.Bow, at: Bow - present, pulledBy: new(500, 500)),
        ];

        var bar = new SceneObject("Bar", at: (0, -262)) { counters.Select((counter, slot) => Stock(counter, slot, counters.Length)) };
        var inHand = new SceneObject("In hand", order: 3);
        var box = new Prop(Pictures.Box, name: "Box") { spots.Select(spot => new Prop(Pictures.HoleFor(spot.Get<Image>().Picture!), spot.Position, StickerSize)), spots };
        var carrying = new PuzzlePiecesController
        {
            piecesRoot = inHand,
            pecaSelecionada = Sounds.Effect("pick-up"), pecaEncaixa = Sounds.Effect("fits"), erroEncaixe = Sounds.Effect("boing"),
        };
        Person kiro = new(Cast.Kiro, at: (-545, -330), scale: 1.25f, also: [Gesture.Hop]), nuva = new(Cast.Nuva, at: (545, -330), scale: 1.25f, also: [Gesture.Hop]);
        carrying.OnDropCorrectPieceCallback += (_, place) =>
        {
            place.Object.PunchScale(new Vector2(0.25f), 0.5f, vibrato: 4);
            stars.Copy(place.Object);
            (place.Object.X < 0 ? kiro : nuva).View.Do(Gesture.Hop);
        };
        var friends = new SceneObject("Friends") { Stable.Stands(Animals.Donkey, 520, -120, 1.7f), kiro, nuva };

        var ready = new AnimEventTrigger();
        var ending = new ObjectiveTwoEndAnimationBehaviour
        {
            m_endAnim = new Animator("wrap") { Enabled = false },
            m_animEvent = ready,
            m_fitas = [.. ribbons.Select(ribbon => ribbon.Get<FitaBehaviour>())],
            m_objectsToDisableOnEnd = [box, friends],
            m_hud = bar,
            m_puxandoFita = Sounds.Effect("whoosh"), m_estrelaEstourando = Sounds.Effect("sparkle"),
        };
        ending.m_endAnim.Add("wrap", new Motion(2.2f, (_, t) => Wrap(ribbons, t)).AtEnd(ready.DoTrigger));
        var taking = new PieceHudController { m_pieces = [.. counters] };

        scene.Add(
            new SceneObject("Game")
            {
                carrying, taking, ending, ready, new BackgroundMusic(music),
                new ObjectiveTwoGameManager { m_puzzlePieceController = carrying, m_piecesHudController = taking, m_endAnimation = ending },
            },
            Stable.Room(),
            new Prop(Pictures.Straw, at: (0, -92)),
            new SceneObject("Present", at: present) { ending.m_endAnim, box, ribbons },
            friends,
            bar,
            inHand,
            new SceneObject("Help", order: 5)
            {
                IdleHelp.HowToDrag(bar.Children, spots, runs: () => bar.Active),
                new IdleHelp(() => ribbons.LastOrDefault(IsToPull) is SceneObject ribbon ? new PointingHand(ribbon.WorldPosition) : null),
            },
            new Canvas { TopRow.Pause("GameObjectiveTwo") });
    }

    static PieceHudBehaviour Counter(Sticker sticker, int id, Picture look) =>
        new(new Template(() => new SceneObject("Sticker", scale: StickerSize) { new PuzzlePiece { PieceID = id }, new Image(look) { Touchable = true } }), sticker.Places.Length)
        {
            m_howManyText = new Label("", new TextStyle(28, Cocoa, Weight.Bold)),
            m_stock = [.. sticker.Places.Select((_, i) => new Prop(look, at: ((i - (sticker.Places.Length - 1) / 2f) * 78, 20), scale: 0.84f))],
        };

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
        picture.Tint = picture.Tint.WithAlpha(0);
        return new SceneObject("Spot", at, StickerSize) { new PuzzlePiecePlace { PieceID = id, IsJustOne = true }, new TapArea(116, 112), picture };
    }

    /// <summary>Comes when the present is ready. It can be tapped or pulled.</summary>
    static SceneObject Ribbon(Picture picture, Vector2 at, Vector2 pulledBy)
    {
        var ribbon = new FitaBehaviour { pull = new TweenPlayer("Pull", 0.7f, (it, t) => it.Position = at + pulledBy * t, Ease.InQuad) };
        return new SceneObject("Ribbon", at, active: false) { ribbon, ribbon.pull, new Press(ribbon.Click), new Image(picture) { Touchable = true } };
    }

    static bool IsToPull(SceneObject ribbon) => ribbon.Get<FitaBehaviour>() is { CanClick: true, IsAlreadyAnimated: false };

    /// <summary>One ribbon after the other grows out of the box.</summary>
    static void Wrap(SceneObject[] ribbons, float t)
    {
        for (int i = 0; i < ribbons.Length; i++)
        {
            float own = Math.Clamp(t * (ribbons.Length + 0.5f) - i, 0, 1);
            ribbons[i].Active = own > 0;
            ribbons[i].Scale = new Vector2(Ease.OutBack(own));
        }
    }
}
