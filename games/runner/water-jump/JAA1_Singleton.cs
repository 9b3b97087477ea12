namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>One of a kind in this game, found by <c>instance</c>.</summary>
public abstract class JAA1_Singleton<T> : FoundSingleton<T> where T : JAA1_Singleton<T>;
