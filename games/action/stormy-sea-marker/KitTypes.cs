namespace Kelmo.Games.JesusAndaSobreAsAguas2;

public sealed class JAA2_MenuController : MenuController;

/// <summary>Clouds that go along with Kiro.</summary>
public sealed class JAA2_Parallax : PlayerParallax;
