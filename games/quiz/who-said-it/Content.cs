using Kelmo.Films;

namespace Kelmo.Games.QuemDisse;

/// <summary>Somebody whose face can be tapped.</summary>
/// <param name="Figure">The name of a person in the cast.</param>
sealed record Speaker(string Figure, Term Name)
{
    public Figure Look => Named.Person(Figure)!;
}

/// <summary>Something that was said, and by whom.</summary>
/// <param name="Sign">What it is about, or to whom it was said, for a child who can't read.</param>
/// <param name="Land">Where it was said.</param>
sealed record Line(string Who, string Sign, string Land, string Pt, string En, string Es)
{
    /// <summary>Whoever said it is only a shadow, the same for all: wings or a helmet would give him away.</summary>
    public Picture Asked => Draw(isKnown: false);

    public Picture Known => Draw(isKnown: true);

    public string Now => new Term(Pt, En, Es).Now;

    Picture Draw(bool isKnown) => Said.InItsLand(Wardrobe.Scenery(Land), isKnown ? Named.Person(Who)! : Cast.Neighbour, isKnown, Signs.Draw(Sign));
}

/// <summary>More about somebody, after every fifth right answer.</summary>
sealed record InformationCard(string Figure, string Sign, Term Title, Term Text);

/// <summary>What the files of this folder hold: people.json, lines.json and cards.json.</summary>
sealed record Content(Speaker[] People, Line[] Lines, InformationCard[] Cards)
{
    /// <summary>More lines than three hearts last for, if one errs now and then, would throw nearly everybody out.</summary>
    public const int InARound = 12;

    public static Content Read() => new(
        GameFiles.Here.Json<Speaker[]>("people.json"), GameFiles.Here.Json<Line[]>("lines.json"), GameFiles.Here.Json<InformationCard[]>("cards.json"));

    /// <summary>Other lines and cards in each round. Everybody whose face is there says something.</summary>
    public Content Draw()
    {
        List<Line> lines = [.. Lines];
        List<InformationCard> cards = [.. Cards];
        lines.Shuffle();
        cards.Shuffle();
        Line[] first = [.. lines.DistinctBy(line => line.Who)];
        return this with { Lines = [.. first, .. lines.Except(first).Take(InARound - first.Length)], Cards = [.. cards] };
    }
}

/// <summary>Small pictures that tell what a text is about.</summary>
static class Signs
{
    /// <summary>In a round frame.</summary>
    /// <param name="name">A drawing of the art kit, or a sign for buttons.</param>
    public static Picture Of(string name) =>
        Portraits.Round(Draw(name), Sky, 53);

    public static Picture Draw(string name) =>
        Wardrobe.Draws(name) ? Wardrobe.Picture(name) : Pen.Draw(pen => Icons.Draw(pen, Enum.Parse<Icon>(name), Denim, Clear(Plum, 0.2f)));
}
