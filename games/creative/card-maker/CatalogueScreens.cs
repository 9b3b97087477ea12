/*
 * Builds the panels from which messages, drawings and stickers are taken; the pictures come from
 * Catalogue, and each choice goes to the GameManager as a number.
 */
using Painting;

namespace Varnik.Kelmo.Games.VadudirOzEzizide;

/// <summary>The three catalogues, each on a panel of its own over the card.</summary>
static class CatalogueScreens
{
    /// <summary>
    /// The faces keep the order of Catalogue's arrays, from which the templates are built as well,
    /// so a reordering there moves both alike.
    /// </summary>
    public static IEnumerable<SceneObject> All(GameManager game) =>
    [
        Screen("Messages", game, columns: 5, 190, 178,
            Catalogue.Messages.Select(message => Cards.Face(message.Sign, Texts.Get(message.Term), message.Ribbon, 178, 166)), game.CreateMessage),
        Screen("Drawings", game, columns: 6, 162, 176,
            Catalogue.DrawingCards.Select(drawing => Cards.Face(drawing, "", Mix(Sky, Milk, 0.5f), 150, 164)), game.CreateDrawing),
        Screen("Stickers", game, columns: 7, 138, 134,
            Catalogue.Stickers.Select(sticker => Cards.Face(sticker, "", Mix(Mint, Milk, 0.4f), 126, 122)), game.CreateSticker),
    ];

    /// <summary>
    /// The name also leads to the title: "Stickers" looks up the text "stickers".
    /// </summary>
    static SceneObject Screen(string name, GameManager game, int columns, float width, float height, IEnumerable<Picture> cards, Action<int> create) =>
        CataloguePanel.Of(name, Texts.Get(name.ToLowerInvariant()), columns, new(width, height), cards, create,
            new BubbleButton(Icon.Close, Pomegranate, () => Close(game), radius: 44) { Sound = null });

    /// <summary>The child took nothing and goes on with the card.</summary>
    static void Close(GameManager game)
    {
        game.HidePopUps();
        game.StartGame();
    }
}
