using Kelmo.Games.GreetingCards;

namespace Varnik.Kelmo.Games.VadudirOzEzizide;

using Items = CardItems<Drawing, Chunk>;

/// <summary>Everything that can be put on a card, with the picture by which it is chosen.</summary>
static class Catalogue
{
    public static readonly (Action<Pen> Draw, float Size)[] Drawings =
    [
        (Things.Rainbow, 460), (pen => Animals.Lamb.Draw(pen), 330), (pen => Things.Heart(pen, Coral), 330), (pen => Animals.Butterfly.Draw(pen), 380),
        (Things.Ark, 430), (pen => Animals.Lion.Draw(pen), 370), (Things.Bouquet, 330), (pen => Animals.DoveWithTwig.Draw(pen), 380),
        (pen => Animals.Whale.Draw(pen), 420), (Things.Cake, 340), (pen => Cast.Kiro.Draw(pen, Cast.Kiro.Stance), 400), (pen => Things.Gift(pen, Plum), 320),
    ];

    /// <summary>As they are before somebody colours them.</summary>
    public static readonly Picture[] DrawingCards = [.. Drawings.Select(drawing => new ColouringPage(drawing.Draw).Picture)];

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

    public static Template[] DrawingTemplates => [.. Drawings.Select(drawing => Items.Drawing(drawing.Draw, at: new(0, -30), drawing.Size))];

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
