namespace Kelmo.Games.DaviEGolias;

/// <summary>A level with jars, from levels.json.</summary>
/// <param name="Shown">Seconds that a jar can be seen.</param>
/// <param name="Every">Seconds from one appearance to the next, at least a fifth.</param>
/// <param name="Glide">Seconds that a ring takes from jar to jar.</param>
/// <param name="Rows">Where jars come up behind the far and the near wall, from the middle of the screen.</param>
sealed record JarLevel(float Shown, float Every, float Glide, float[][] Rows);
