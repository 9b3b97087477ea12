namespace Kelmo.Games.QuemDisse;

/// <summary>Somebody who can be tapped.</summary>
/// <param name="Figure">The name of a person in the cast.</param>
sealed record Person(string Figure, Term Name)
{
    public Figure Look => Content.FigureOf(Figure);
}

/// <summary>Something that was said, and by whom.</summary>
sealed record Line(string Who, string Pt, string En, string Es);

/// <summary>More about somebody, after every fifth right answer.</summary>
sealed record InformationCard(string Figure, Term Title, Term Text);

/// <summary>What the files of this folder hold: people.json, lines.json and cards.json.</summary>
sealed record Content(Person[] People, Line[] Lines, InformationCard[] Cards)
{
    public static Content Read() => new(
        GameFiles.Here.Json<Person[]>("people.json"), GameFiles.Here.Json<Line[]>("lines.json"), GameFiles.Here.Json<InformationCard[]>("cards.json"));

    public static Figure FigureOf(string name) =>
        typeof(Cast).GetField(name)?.GetValue(null) as Figure ?? throw new InvalidDataException($"Nobody in the cast is called {name}");
}
