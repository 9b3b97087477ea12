using Kelmo.Films;

namespace Kelmo.Games.Biblia;

/// <summary>The drawing fills the screen; who is missing lies below it on a strip of paper.</summary>
static class LevelScene
{
    const float StickerHeight = 172, StickerWidth = 215, Apart = 225, Floor = -352, Light = 470;

    /// <summary>A film puts its players far in front of each other; buttons and pause lie over all of them.</summary>
    const int BelowAll = -20_000;

    /// <summary>Of the film's pictures, on the screen.</summary>
    static readonly Vector2 middle = new(0, 360 - Still.Size.Y / 2);

    /// <summary>Here the first colours are, before any sticker: so one sees what is to come.</summary>
    static readonly Vector2 corner = new(-560, 130);

    public static void Build(Scene scene, int level)
    {
        Sheet sheet = Sheet.Of(level);
        var colours = new Colours();
        var drawing = new SceneObject("Drawing", middle) { colours, new WhenShown(() => colours.Spread(corner, Light * 0.75f)), new Prop(sheet.Page), colours.Of(sheet.Place) };
        var strip = new SceneObject("Strip", order: 100) { new Prop(Pictures.Strip, at: (0, Pictures.StripTop)) };
        var album = new SceneObject("Album") { drawing, strip };
        var (game, end) = Game(level, new LivingPicture(sheet.Scene, album) { Next = level + 1 }, sheet.Missing.Count);

        var slots = new List<SceneObject>();
        foreach (var (piece, order) in sheet.Pieces.Select((piece, i) => (piece, i + 1)))
        {
            Vector2 at = piece.Part.At;
            if (piece.Sticker is null) drawing.Add([new Prop(piece.Drawn, at, order: order), colours.Of(piece.Part.Picture, at, order)]);
            else slots.Add(Slot(piece, piece.Sticker, sheet.NumberOf(piece), order, () =>
            {
                colours.Spread(at, Light);
                game.Take(sheet.SentenceOf(piece));
            }, game.Refuse));
        }
        drawing.Add(slots);
        SceneObject[] stickers = [.. sheet.Missing.OrderBy(_ => Chance.Between(0, 1)).Select((piece, i) => Sticker(piece.Sticker!, sheet.NumberOf(piece), x: (i - (sheet.Missing.Count - 1) / 2f) * Apart, slots, level))];
        strip.Add(stickers);
        scene.Add(
            new SceneObject("Game") { game, new BackgroundMusic(Levels.Music) },
            new SceneObject("Story", order: BelowAll) { game.story },
            album,
            new SceneObject("Help", order: 200) { IdleHelp.HowToDrag(stickers, slots) },
            new Canvas { game.story.Page, game.sign, end, TopRow.Pause(Levels.SceneOf(level)), game.m_whiteIn });
    }

    /// <summary>A level of pictures first, then two of stickers.</summary>
    static (Drawing Game, SceneObject End) Game(int level, LivingPicture story, int count)
    {
        var white = new Cover(isClosed: true);
        string opening = Texts.Get($"level.{level}");
        var praise = new SceneObject("Check mark", at: Place.BottomRight(66, 66), active: false) { new PopIn(), new Prop(Ui.Seal(Icon.Check, Olive, radius: 54)) };
        if (level == 1)
        {
            praise.Add(new Ok_Checkmark { cheering = Sounds.Effect("party") });
            return (new VictoryController { m_whiteIn = white, opening = opening, sign = new SpokenSign { Stays = false }, story = story, seedsOfVictory = count, okVictory = praise, m_nextSceneNumber = 2 }, praise);
        }
        var game = new BI_GameManager
        {
            m_whiteIn = white, opening = opening, sign = new SpokenSign { Stays = false }, story = story, seedsOfVictory = count,
            IsFinalScene = level == 3, m_sceneToLoad = level == 3 ? null : Levels.SceneOf(level + 1),
        };
        return (game, new SceneObject("Popup") { new BI_VictoryPopup(game, praise), praise });
    }

    static ShapePlace Slot(Piece piece, Picture sticker, int number, int order, Action onTaken, Action onRefused)
    {
        var slot = new BI_Slot(piece.Drawn) { SlotIndex = number };
        var place = new ShapePlace(sticker, piece.Part.At, look: piece.Drawn, belongs: slot.Suits) { slot, slot.Ghost };
        place.Order = order;
        place.Place.onRefused = _ => onRefused();
        place.Place.onTaken += _ =>
        {
            slot.Fill();
            onTaken();
        };
        return place;
    }

    /// <summary>Small on its strip, and in the hand as large as in the drawing. In the first level it costs no cross to let it go beside everybody.</summary>
    static SceneObject Sticker(Picture picture, int number, float x, IReadOnlyList<SceneObject> slots, int level)
    {
        float scale = MathF.Min(StickerHeight / picture.Size.Y, StickerWidth / picture.Size.X);
        var item = new BI_Item { StickerIndex = number, small = scale };
        return new SceneObject("Sticker", at: (x, Floor + picture.Size.Y * scale / 2))
        {
            item,
            new DragPiece
            {
                targets = slots, size = 1 / scale, reach = 130, homeSeconds = 1, missIsWrong = level > 1, onRefused = item.OnWrongDrop,
                pickSound = Sounds.Effect("page"), refusedSound = Sounds.Effect("boing"),
            },
            new Image(picture) { Touchable = true },
        };
    }
}
