using Kelmo.Films;

namespace Kelmo.Games.Biblia;

/// <summary>The drawing fills the screen; who is missing lies below it on a strip of paper.</summary>
sealed class LevelScene
{
    const float StickerHeight = 172, StickerWidth = 215, Apart = 225, Floor = -352, Light = 470;

    /// <summary>A film puts its players far in front of each other; buttons and pause lie over all of them.</summary>
    const int BelowAll = -20_000;

    /// <summary>Of the film's pictures, on the screen.</summary>
    static readonly Vector2 middle = new(0, 360 - Still.Size.Y / 2);

    /// <summary>Here the first colours are, before any sticker: so one sees what is to come.</summary>
    static readonly Vector2 corner = new(-560, 130);

    readonly int level;
    readonly Sheet sheet;
    readonly Colours colours = new();
    readonly SceneObject album = new("Album"), praise, white = new Cover(isClosed: true);
    readonly Drawing game;
    readonly SceneObject[] slots, stickers;

    LevelScene(int level)
    {
        (this.level, sheet) = (level, Sheet.Of(level));
        praise = new("Check mark", at: Place.BottomRight(66, 66), active: false) { new PopIn(), new Prop(Ui.Seal(Icon.Check, Olive, radius: 54)) };
        game = Game(Texts.Get($"level.{level}"), new SpokenSign { Stays = false }, new LivingPicture(sheet.Scene, album) { Next = level + 1 });
        slots = [.. sheet.Missing.Select(Slot)];
        stickers = [.. sheet.Missing.OrderBy(_ => Chance.Between(0, 1)).Select(Sticker)];
        album.Add([Sketch(), new SceneObject("Strip", order: 100) { new Prop(Pictures.Strip, at: (0, Pictures.StripTop)), stickers }]);
    }

    public static void Build(Scene scene, int level) => scene.Add(new LevelScene(level).All());

    SceneObject[] All() =>
    [
        new SceneObject("Game") { game, new BackgroundMusic(Levels.Music) },
        new SceneObject("Story", order: BelowAll) { game.story },
        album,
        new SceneObject("Help", order: 200) { IdleHelp.HowToDrag(stickers, slots, first: level == 1 ? 1.5f : 7, leads: true) },
        new Canvas { game.story.Page, game.sign, End(), TopRow.Pause(Levels.SceneOf(level)), white },
    ];

    /// <summary>A level of pictures first, then two of stickers.</summary>
    Drawing Game(string opening, SpokenSign sign, LivingPicture story) => level == 1
        ? new VictoryController
        {
            m_whiteIn = white, opening = opening, sign = sign, story = story, seedsOfVictory = sheet.Missing.Count,
            okVictory = praise, m_nextSceneNumber = 2,
        }
        : new BI_GameManager
        {
            m_whiteIn = white, opening = opening, sign = sign, story = story, seedsOfVictory = sheet.Missing.Count,
            IsFinalScene = level == 3, m_sceneToLoad = level == 3 ? null : Levels.SceneOf(level + 1),
        };

    SceneObject End()
    {
        if (game is BI_GameManager manager) return new("Popup") { new BI_VictoryPopup(manager, praise), praise };
        praise.Add(new Ok_Checkmark { cheering = Sounds.Effect("party") });
        return praise;
    }

    /// <summary>All as the pencil left it, and over it the colours, which nobody sees yet.</summary>
    SceneObject Sketch() => new("Drawing", middle)
    {
        colours, new WhenShown(() => colours.Spread(corner, Light * 0.75f)), new Prop(sheet.Page), colours.Of(sheet.Place),
        sheet.Pieces.Where(piece => piece.Sticker is null).SelectMany(Pencilled),
        slots,
    };

    SceneObject[] Pencilled(Piece piece) =>
    [
        new Prop(piece.Drawn, piece.Part.At, order: piece.Order), colours.Of(piece.Part.Picture, piece.Part.At, piece.Order),
    ];

    SceneObject Slot(Piece piece)
    {
        var slot = new BI_Slot(piece.Drawn) { SlotIndex = sheet.NumberOf(piece) };
        var place = new ShapePlace(piece.Sticker!, piece.Part.At, look: piece.Drawn, belongs: slot.Suits) { slot, slot.Ghost };
        place.Order = piece.Order;
        place.Place.onRefused = _ => game.Refuse();
        place.Place.onTaken += _ =>
        {
            slot.Fill();
            colours.Spread(piece.Part.At, Light);
            game.Take(sheet.SentenceOf(piece));
        };
        return place;
    }

    /// <summary>Small on its strip, and in the hand as large as in the drawing. In the first level it costs no cross to let it go beside everybody.</summary>
    SceneObject Sticker(Piece piece, int slot)
    {
        Picture picture = piece.Sticker!;
        float small = MathF.Min(StickerHeight / picture.Size.Y, StickerWidth / picture.Size.X);
        var item = new BI_Item { StickerIndex = sheet.NumberOf(piece), small = small };
        return new("Sticker", at: ((slot - (sheet.Missing.Count - 1) / 2f) * Apart, Floor + picture.Size.Y * small / 2))
        {
            item,
            new DragPiece
            {
                targets = slots, size = 1 / small, reach = 130, homeSeconds = 1, missIsWrong = level > 1, onRefused = item.OnWrongDrop,
                pickSound = Sounds.Effect("page"), refusedSound = Sounds.Effect("boing"),
            },
            new Image(picture) { Touchable = true },
        };
    }
}
