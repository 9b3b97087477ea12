namespace Kelmo.Games.RiverCrossing;

/// <summary>Who walks in a level, what comes out of the sand there, each once, and where the way ends.</summary>
public sealed record TRJ2_LevelSettings(Template character, Template[] obstacles, Template finalOne);
