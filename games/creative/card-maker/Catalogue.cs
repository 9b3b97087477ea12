using System.Collections.Concurrent;
using Kelmo.Films;
using Kelmo.Games.GreetingCards;

namespace Varnik.Kelmo.Games.VadudirOzEzizide;

using Items = CardItems<Drawing, Chunk>;

/// <summary>Everything that can be put on a card, with the picture by which it is chosen.</summary>
static class Catalogue
{
    const int OfTheStory = 3, Most = 12;

    /// <summary>Suits every card. The longer side is as large as each needs.</summary>
    static readonly (string Drawn, float Size)[] always =
    [
        ("Heart", 330), ("Lamb", 330), ("Butterfly", 380), ("Lion", 370), ("Rainbow", 460), ("Bouquet", 330), ("Cake", 340), ("Kiro", 400), ("Gift", 320),
        ("Dove with twig", 380), ("Whale", 420), ("Ark", 430),
    ];

    static readonly ConcurrentDictionary<string, Picture> pages = [];

    /// <summary>First what the week's story tells of.</summary>
    static (string Drawn, float Size)[] Drawings =>
        [.. ThemeBook.Now.Favourites.Where(thing => Wardrobe.Pen(thing.Drawn) is not null).Take(OfTheStory).Select(thing => (thing.Drawn, 380f)).Concat(always).DistinctBy(it => it.Drawn).Take(Most)];

    /// <summary>As they are before somebody colours them.</summary>
    public static Picture[] DrawingCards => [.. Drawings.Select(it => pages.GetOrAdd(it.Drawn, name => new ColouringPage(Wardrobe.Pen(name)!).Picture))];

    /// <summary>By their terms in texts.json.</summary>
    public static readonly (string Term, Picture Sign, SKColor Ribbon)[] Messages =
    [
        ("say.love", In(Coral, Things.Heart), Rose), ("say.thanks", Sign(Things.Bouquet), Mint), ("say.birthday", Sign(Things.Cake), Sky),
        ("say.god", Sign(Things.Rainbow), Lilac), ("say.friends", In(Meadow, Things.Kite), Straw), ("say.well", Sign(Things.SunWithRays), Sky),
        ("say.mom", In(Coral, Things.Flower), Rose), ("say.dad", Sign(Things.Crown), Denim), ("say.christmas", Sign(Things.GuidingStar), Cypress),
        ("say.easter", In(Lake, Things.Lily), Sun),
    ];

    public static readonly Picture[] Stickers =
    [
        Sign(Things.Star), In(Coral, Things.Heart), Sign(Things.SunWithRays), Sign(Things.Moon), In(Coral, Things.Flower), In(Lake, Things.Lily), Sign(Things.Sparkle),
        Animals.Ladybird.Standing, Animals.Bee.Standing, Animals.BlueButterfly.Standing, Animals.OrangeFish.Standing, Animals.Chick.Standing, Animals.Cat.Standing, Animals.Dog.Standing,
        In(Lake, Things.PartyBalloon), In(Plum, Things.Gift), Sign(Things.Crown), In(Meadow, Things.Kite), Sign(Things.Cloud), In(Sun, Things.Ball),
    ];

    public static Template[] DrawingTemplates => [.. Drawings.Select(drawing => Items.Drawing(Wardrobe.Pen(drawing.Drawn)!, at: new(0, -30), drawing.Size))];

    /// <summary>Lies on the card from the beginning.</summary>
    public static Template First => Items.Drawing(Pictures.LambInTheSun, at: new(0, -36), 470);

    /// <summary>At the upper and the lower edge of the card by turns.</summary>
    public static Template[] MessageTemplates => [.. Messages.Select((message, i) =>
        Items.Message(Texts.Get(message.Term), message.Sign, message.Ribbon, at: new(0, i % 2 == 0 ? 224 : -224), SoundManager.Say))];

    /// <summary>To the left and right of the drawing, between the messages.</summary>
    public static Template[] StickerTemplates => [.. Stickers.Select((sticker, i) =>
        Items.Sticker(sticker, at: new(i % 2 == 0 ? -235 : 235, (i / 2 % 5 - 2) * 48)))];

    static Picture Sign(Action<Pen> draw) => Pen.Draw(draw);

    static Picture In(SKColor colour, Action<Pen, SKColor> draw) => Pen.Draw(pen => draw(pen, colour));
}
