using Kelmo.Films;

namespace Kelmo.Games.Biblia;

/// <summary>The drawing fills the screen; who is missing lies below it on a strip of paper.</summary>
static class LevelScene
{
    const float StickerHeight = 148, StickerWidth = 205, Apart = 225, Floor = -352, Light = 300;

    /// <summary>A film puts its players far in front of each other; buttons and pause lie over all of them.</summary>
    const int BelowAll = -20_000;

    /// <summary>Of the film's pictures, on the screen.</summary>
    static readonly Vector2 middle = new(0, 360 - Still.Size.Y / 2);

    public static void Build(Scene scene, int level)
    {
        ThemeBook book = ThemeBook.Now;
        int number = Levels.Scenes(book)[level - 1];
        StillParts picture = book.Apart(number);
        IReadOnlyList<StillPart> missing = Levels.Missing(picture, level);

        var colours = new Colours();
        var drawing = new SceneObject("Drawing", middle) { colours, new Prop(Pictures.Page(picture.Place)), colours.Of(picture.Place) };
        var strip = new SceneObject("Strip", order: 100) { new Prop(Pictures.Strip, at: (0, Pictures.StripTop)) };
        var album = new SceneObject("Album") { drawing, strip };
        var (game, end) = Game(level, new LivingPicture(book.Film.Scenes[number], album), missing.Count);

        var slots = new List<SceneObject>();
        foreach (var (part, order) in picture.Parts.Select((part, i) => (part, i + 1)))
        {
            if (missing.Contains(part))
            {
                SceneObject slot = Slot(part, IndexOf(part, missing), game, () => colours.Spread(part.At, Light), Levels.Sentence(book, part));
                slot.Order = order;
                slots.Add(slot);
            }
            else drawing.Add([new Prop(Pictures.Pencilled(part.Picture), part.At, order: order), colours.Of(part.Picture, part.At, order)]);
        }
        drawing.Add(slots);
        SceneObject[] stickers = [.. missing.OrderBy(_ => Chance.Between(0, 1)).Select((part, i) => Sticker(part, IndexOf(part, missing), x: (i - (missing.Count - 1) / 2f) * Apart, slots))];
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
        var white = new SceneObject("White") { new Curtain(Milk) };
        string opening = Texts.Get($"level.{level}");
        var praise = new SceneObject("Check mark", at: Place.TopRight(110, 104), active: false) { new PopIn(), new Prop(Ui.Seal(Icon.Check, Olive, radius: 76)) };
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

    /// <summary>Two who have the same name, such as two angels, may change places.</summary>
    static int IndexOf(StillPart part, IReadOnlyList<StillPart> all) => all.TakeWhile(it => !it.Names.SequenceEqual(part.Names)).Count();

    static ShapePlace Slot(StillPart part, int index, Drawing game, Action light, string sentence)
    {
        Picture outline = Pictures.Outline(part.Picture);
        var slot = new BI_Slot(outline) { SlotIndex = index };
        var place = new ShapePlace(Pictures.Sticker(part.Picture), part.At, look: outline, belongs: piece => piece.Get<BI_Item>().StickerIndex == index) { slot };
        place.Place.onRefused = _ => game.Refuse();
        place.Place.onTaken += _ =>
        {
            slot.Fill();
            light();
            game.Take(sentence);
        };
        return place;
    }

    /// <summary>Small on its strip, and in the hand as large as in the drawing.</summary>
    static SceneObject Sticker(StillPart part, int index, float x, IReadOnlyList<SceneObject> slots)
    {
        Picture picture = Pictures.Sticker(part.Picture);
        float scale = MathF.Min(StickerHeight / picture.Size.Y, StickerWidth / picture.Size.X);
        var item = new BI_Item { StickerIndex = index };
        return new SceneObject("Sticker", at: (x, Floor + picture.Size.Y * scale / 2), scale)
        {
            item,
            new DragPiece
            {
                targets = slots, size = 1 / scale, reach = 130, homeSeconds = 1, missIsWrong = true, onRefused = item.OnWrongDrop,
                pickSound = Sounds.Effect("page"), refusedSound = Sounds.Effect("boing"),
            },
            new Image(picture) { Touchable = true },
        };
    }
}
