namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>One of a kind in this game, found by <c>instance</c>.</summary>
public abstract class JAT1_Singleton<T> : FoundSingleton<T> where T : JAT1_Singleton<T>;
