namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>One of a kind in this game, found by <c>instance</c>.</summary>
public abstract class Singleton<T> : FoundSingleton<T> where T : Singleton<T>;
