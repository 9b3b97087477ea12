namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>One of a kind in this game, found by <c>instance</c>.</summary>
public abstract class JAA2_Singleton<T> : FoundSingleton<T> where T : JAA2_Singleton<T>;

public sealed class JAA2_MenuController : MenuController;

/// <summary>Clouds that go along with Kiro.</summary>
public sealed class JAA2_Parallax : PlayerParallax;
