namespace Kelmo.Games.RiverCrossing;

/// <summary>Who walks in a level, what comes out of the sand there, each once, and where the way ends.</summary>
/// <param name="First">Comes before all others and hurts nobody: small hands press first, and see later how things come.</param>
public sealed record TRJ2_LevelSettings(Template character, Template[] obstacles, Template finalOne, params Template[] First);
