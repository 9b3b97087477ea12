namespace Kelmo.Games.GraoMostarda1;

/// <summary>One of a kind in this game, found by <c>instance</c>.</summary>
public abstract class GM1_Singleton<T> : FoundSingleton<T> where T : GM1_Singleton<T>;
