using Kelmo.Games.GreetingCards;
using Painting;

namespace Kelmo.Games.DarevodOviz;

using Items = CardItems<Drawing, Chunk>;

/// <summary>What the week has for a card: its three drawings, its phrases, its people, animals and things.</summary>
sealed class Catalogue
{
    const int MostSentences = 5, MostStickers = 20;
    const float DrawingSize = 488, WordsWide = 300, Letters = 40, Edge = 178;      // the drawing's own edge is cut off

    static readonly SKColor[] ribbons = [Rose, Sky, Mint, Lilac, Straw, Denim, Coral, Cypress];

    readonly string[] messages;

    /// <summary>By which the messages are known to who can't read.</summary>
    readonly Picture[] signs;

    public Catalogue()
    {
        ThemeBook book = ThemeBook.Now;
        Pages = book.Drawings;
        (string Words, Picture Sign)[] said =
        [
            .. Pages.Select(page => (page.Phrase.Now, Films.Wardrobe.Picture(page.Items[0].Drawn))),
            .. book.Things.Take(MostSentences).Select(thing => (thing.Sentence.Now, thing.Picture)),
        ];
        messages = [.. said.Select(message => message.Words)];
        signs = [.. said.Select(message => message.Sign)];
        Drawings = [.. Pages.Select(page => Items.Drawing(page.NewCard, at: default, DrawingSize, PageToColour.Card))];
        Messages = [.. messages.Select((words, i) => Items.Message(words, signs[i], ribbons[i],
            at: new(0, i % 2 == 0 ? Edge : -Edge), SoundManager.Say, WordsWide, Letters))];
        Stickers = [.. StickerPictures.Select((sticker, i) => Items.Sticker(sticker, at: new(i % 2 == 0 ? -180 : 180, (i / 2 % 5 - 2) * 40), size: 120))];
    }

    public IReadOnlyList<PageToColour> Pages { get; }

    public Template[] Drawings { get; }

    public Template[] Messages { get; }

    public Template[] Stickers { get; }

    static Picture[] StickerPictures => [.. ThemeBook.Now.Things.Take(MostStickers).Select(thing => thing.Picture)];

    public SceneObject[] Screens(GameManager game) =>
    [
        Screen("Messages", game, [.. signs.Select((sign, i) => (sign, messages[i], ribbons[i]))], game.CreateMessage),
        Screen("Stickers", game, [.. StickerPictures.Select(sticker => (sticker, "", Mix(Mint, Milk, 0.4f)))], game.CreateSticker),
    ];

    static SceneObject Screen(string name, GameManager game, (Picture Sign, string Words, SKColor Colour)[] things, Action<int> take)
    {
        var (columns, cell) = CataloguePanel.RoomFor(things.Length);
        return CataloguePanel.Of(name, Texts.Get(name.ToLowerInvariant()), columns, cell,
            things.Select(it => Cards.Face(it.Sign, it.Words, it.Colour, cell.X - 12, cell.Y - 12)), take,
            new BubbleButton(Icon.Close, Pomegranate, () => Close(game), radius: 44) { Sound = null });
    }

    /// <summary>The child took nothing and goes on with the card.</summary>
    static void Close(GameManager game)
    {
        game.HidePopUps();
        game.StartGame();
    }
}
