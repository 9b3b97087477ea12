namespace Kelmo.Games.Semeador1;

/// <summary>One of a kind in this game, found by <c>instance</c>.</summary>
public abstract class OS1_Singleton<T> : FoundSingleton<T> where T : OS1_Singleton<T>;
